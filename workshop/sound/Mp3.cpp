#include "Mp3.h"

#include <lame/lame.h>

#include <memory>
#include <stdexcept>

namespace {
// Samples that the format needs to settle. A loop is encoded with so much of its end before the beginning,
// and of its beginning after the end, or it would tick at each turn. Players skip them.
constexpr int extra = 1152;

Wave withNeighbours(const Wave& loop) {
    Wave wave(loop.size() + 2 * extra);
    for (std::size_t i = 0; i < wave.size(); ++i)
        wave[i] = loop[(i + loop.size() - extra % loop.size()) % loop.size()];
    return wave;
}

// The first frame holds no sound but tells players how many samples to skip at both ends: two numbers of
// twelve bits, guarded with the rest of the frame by a check sum.
void skipNeighbours(std::string& file) {
    constexpr std::size_t skips = 177, check = 190;
    const auto byte = [&](std::size_t at) { return static_cast<unsigned char>(file[at]); };
    const int before = (byte(skips) << 4 | byte(skips + 1) >> 4) + extra;
    const int after = ((byte(skips + 1) & 15) << 8 | byte(skips + 2)) + extra;
    file[skips] = static_cast<char>(before >> 4);
    file[skips + 1] = static_cast<char>((before & 15) << 4 | after >> 8);
    file[skips + 2] = static_cast<char>(after);
    unsigned sum = 0;
    for (std::size_t i = 0; i < check; ++i) {
        sum ^= byte(i);
        for (int bit = 0; bit < 8; ++bit) sum = sum & 1 ? sum >> 1 ^ 0xa001 : sum >> 1;
    }
    file[check] = static_cast<char>(sum >> 8);
    file[check + 1] = static_cast<char>(sum);
}
}  // namespace

std::string encodeMp3(const Stereo& sound, bool loop) {
    const Wave left = loop ? withNeighbours(sound.left) : sound.left;
    const Wave right = loop ? withNeighbours(sound.right) : sound.right;
    const std::unique_ptr<lame_global_flags, decltype(&lame_close)> lame(lame_init(), lame_close);
    lame_set_in_samplerate(lame.get(), static_cast<int>(rate));
    lame_set_num_channels(lame.get(), 2);
    lame_set_VBR(lame.get(), vbr_default);
    lame_set_VBR_quality(lame.get(), 5);
    lame_set_bWriteVbrTag(lame.get(), 1);
    lame_set_write_id3tag_automatic(lame.get(), 0);
    if (lame_init_params(lame.get()) < 0) throw std::runtime_error("lame refuses its settings");

    const int samples = static_cast<int>(left.size());
    std::string file(samples * std::size_t{5} / 4 + 2 * 7200, '\0');  // what lame may need at most
    auto* bytes = reinterpret_cast<unsigned char*>(file.data());
    const int room = static_cast<int>(file.size());
    int size = lame_encode_buffer_ieee_float(lame.get(), left.data(), right.data(), samples, bytes, room);
    if (size >= 0) size += lame_encode_flush(lame.get(), bytes + size, room - size);
    if (size <= 0) throw std::runtime_error("lame cannot encode");
    lame_get_lametag_frame(lame.get(), bytes, room);  // writes the first frame, now that the length is known
    file.resize(size);
    if (loop) skipNeighbours(file);
    return file;
}
