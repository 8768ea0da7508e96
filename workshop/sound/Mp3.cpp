#include "Mp3.h"

#include <lame/lame.h>

#include <memory>
#include <stdexcept>

std::string encodeMp3(const Stereo& sound, bool loop) {
    (void)loop;
    const std::unique_ptr<lame_global_flags, decltype(&lame_close)> lame(lame_init(), lame_close);
    lame_set_in_samplerate(lame.get(), static_cast<int>(rate));
    lame_set_num_channels(lame.get(), 2);
    lame_set_VBR(lame.get(), vbr_default);
    lame_set_VBR_quality(lame.get(), 5);
    lame_set_bWriteVbrTag(lame.get(), 1);
    lame_set_write_id3tag_automatic(lame.get(), 0);
    if (lame_init_params(lame.get()) < 0) throw std::runtime_error("lame refuses its settings");

    const int samples = static_cast<int>(sound.left.size());
    std::string file(static_cast<std::size_t>(samples) * 5 / 4 + 2 * 7200, '\0');
    auto* bytes = reinterpret_cast<unsigned char*>(file.data());
    const int room = static_cast<int>(file.size());
    int size = lame_encode_buffer_ieee_float(lame.get(), sound.left.data(), sound.right.data(), samples,
                                             bytes, room);
    if (size >= 0) size += lame_encode_flush(lame.get(), bytes + size, room - size);
    if (size <= 0) throw std::runtime_error("lame cannot encode");
    // The first frame holds no sound; it tells players the exact length.
    lame_get_lametag_frame(lame.get(), bytes, room);
    file.resize(size);
    return file;
}
