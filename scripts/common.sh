# Shared by all commands here: Debian packages, the build folders, the drawn and rendered resources.
set -euo pipefail
cd "$(dirname "${BASH_SOURCE[0]}")/.."
root=$PWD

# ccache answers for every checkout on this machine, wherever it lies.
export CCACHE_BASEDIR=$root CCACHE_NOHASHDIR=1
export CMAKE_BUILD_PARALLEL_LEVEL=${CMAKE_BUILD_PARALLEL_LEVEL:-$(nproc)}

packages=(g++ cmake ninja-build ccache pkg-config libsdl2-dev libsdl2-image-dev libsdl2-ttf-dev
    libsdl2-mixer-dev nlohmann-json3-dev librsvg2-dev libmp3lame-dev
    fonts-lxgw-wenkai fonts-wqy-microhei)

# need PACKAGE...: installs those that are missing, and asks nothing when all are there.
need() {
    local missing=()
    for package in "$@"; do
        [ "$(dpkg-query -W -f '${db:Status-Status}' "$package" 2>/dev/null)" = installed ] || missing+=("$package")
    done
    [ ${#missing[@]} = 0 ] && return
    local as_root=()
    if [ "$(id -u)" != 0 ]; then
        command -v sudo >/dev/null || { echo "Please install these packages: ${missing[*]}"; exit 1; }
        as_root=(sudo)
    fi
    echo "Installing ${missing[*]}"
    "${as_root[@]}" apt-get update -qq
    DEBIAN_FRONTEND=noninteractive "${as_root[@]}" apt-get install -y -qq --no-install-recommends "${missing[@]}" >/dev/null
}

# configure FOLDER [CMAKE OPTION...]: once for each build folder; ninja notices later changes itself.
configure() {
    local folder=$1; shift
    [ -f "$folder/build.ninja" ] || cmake -S . -B "$folder" -G Ninja "$@"
}

# Pictures and sounds are made by optimised tools, once, for every build.
make_resources() {
    configure build/play -DCMAKE_BUILD_TYPE=Release
    cmake --build build/play --target resources
}
