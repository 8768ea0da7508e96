/*
 * Enciphers texts with XXTEA, writes bytes as Base64 and computes MD5 sums. The cipher works on
 * 32-bit words, so texts are packed into words and their length is added as a last word, which
 * deciphering uses to cut off the filling and to check the result. Both the cipher and MD5 rely on
 * the same packing with the lowest byte first.
 */
#include "services/Cipher.h"

#include <algorithm>
#include <array>
#include <bit>
#include <cmath>
#include <cstdint>
#include <vector>

namespace {
using Word = std::uint32_t;
using Words = std::vector<Word>;

// Rounds up, so 5 bytes take 2 words. An empty text still takes one: with the length word that
// makes two, the least the cipher can mix.
std::size_t wordsFor(std::size_t bytes) { return std::max<std::size_t>(1, (bytes + 3) / 4); }

// The lowest byte of a word comes first.
Words toWords(std::string_view bytes) {
    Words words(wordsFor(bytes.size()));
    for (std::size_t i = 0; i < bytes.size(); ++i)
        words[i / 4] |= static_cast<Word>(static_cast<unsigned char>(bytes[i])) << i % 4 * 8;
    return words;
}

std::string toBytes(const Words& words) {
    std::string bytes(words.size() * 4, '\0');
    for (std::size_t i = 0; i < bytes.size(); ++i) bytes[i] = static_cast<char>(words[i / 4] >> i % 4 * 8);
    return bytes;
}

// Only the first 16 bytes of a key count; a shorter key is filled up with zeros to four words.
Words keyWords(std::string_view key) {
    Words words = toWords(key.substr(0, 16));
    words.resize(4);
    return words;
}

constexpr Word step = 0x9e3779b9;

// Short texts get more rounds: 2 words take 32, and from 53 words on it is 6.
Word roundsFor(const Words& words) { return 6 + 52 / static_cast<Word>(words.size()); }

// How a word is changed by its neighbours, its place and the round.
Word mix(Word before, Word after, Word sum, std::size_t place, const Words& key) {
    return ((before >> 5 ^ after << 2) + (after >> 3 ^ before << 4)) ^
           ((sum ^ after) + (key[(place & 3) ^ (sum >> 2 & 3)] ^ before));
}
}  // namespace

std::string encipher(std::string_view text, std::string_view keyText) {
    Words words = toWords(text);
    words.push_back(static_cast<Word>(text.size()));
    const Words key = keyWords(keyText);
    const std::size_t count = words.size();
    Word sum = 0, before = words.back();
    for (Word round = roundsFor(words); round > 0; --round) {
        sum += step;
        // The words form a ring. Each is mixed with its already changed predecessor, and the last
        // one with the first word of this same round, so decipher has to go through them in
        // exactly the opposite order.
        for (std::size_t i = 0; i < count; ++i)
            before = words[i] += mix(before, words[(i + 1) % count], sum, i, key);
    }
    return toBytes(words);
}

std::optional<std::string> decipher(std::string_view bytes, std::string_view keyText) {
    if (bytes.size() < 8 || bytes.size() % 4 != 0) return {};
    Words words = toWords(bytes);
    const Words key = keyWords(keyText);
    const std::size_t count = words.size();
    // Starts at the sum encipher ended with and counts down to 0. The product may wrap around,
    // which does no harm because the subtraction wraps in the same way.
    Word sum = roundsFor(words) * step, after = words.front();
    for (; sum != 0; sum -= step)
        for (std::size_t i = count; i-- > 0;)
            after = words[i] -= mix(words[(i + count - 1) % count], after, sum, i, key);
    const std::size_t size = words.back();
    // The length must need exactly the words that came before it: with 3 words in all, only 5 to 8
    // bytes fit. Anything else, as a wrong key may produce, gives nothing.
    if (wordsFor(size) != count - 1) return {};
    return toBytes(words).substr(0, size);
}

namespace {
constexpr std::string_view alphabet = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";
}

std::string toBase64(std::string_view bytes) {
    std::string text;
    text.reserve((bytes.size() + 2) / 3 * 4);
    for (std::size_t i = 0; i < bytes.size(); i += 3) {
        const std::string_view group = bytes.substr(i, 3);
        Word bits = 0;
        for (std::size_t k = 0; k < 3; ++k)
            bits = bits << 8 | (k < group.size() ? static_cast<unsigned char>(group[k]) : 0);
        for (std::size_t k = 0; k < 4; ++k)
            text += k <= group.size() ? alphabet[bits >> (18 - 6 * k) & 63] : '=';
    }
    return text;
}

std::optional<std::string> fromBase64(std::string_view text) {
    static const auto values = [] {
        std::array<int, 256> all;
        all.fill(-1);
        for (std::size_t i = 0; i < alphabet.size(); ++i) all[static_cast<unsigned char>(alphabet[i])] = i;
        return all;
    }();
    std::string bytes;
    bytes.reserve(text.size() / 4 * 3);
    Word bits = 0;
    int held = 0;
    // Reading ends at the first "=". Any other letter outside the alphabet, a line break too,
    // makes the whole text fail.
    for (const char letter : text.substr(0, text.find('='))) {
        const int value = values[static_cast<unsigned char>(letter)];
        if (value < 0) return {};
        bits = bits << 6 | value, held += 6;
        // Gives out a byte as soon as eight bits are held. Bits left at the end are dropped: "QQ"
        // holds 12, which makes one byte and leaves 4.
        if (held >= 8) held -= 8, bytes += static_cast<char>(bits >> held);
    }
    return bytes;
}

std::string md5(std::string_view text) {
    static const auto sines = [] {
        std::array<Word, 64> all;
        for (int i = 0; i < 64; ++i)
            all[i] = static_cast<Word>(std::floor(std::abs(std::sin(i + 1)) * 0x1p32));
        return all;
    }();
    static constexpr int turns[4][4] = {{7, 12, 17, 22}, {5, 9, 14, 20}, {4, 11, 16, 23}, {6, 10, 15, 21}};

    // A one bit, zeros up to the last eight bytes of a block of 64, and there the length in bits.
    std::string padded(text);
    padded += '\x80';
    // Leaves room for the eight length bytes. A text of 55 bytes still fits one block, being
    // padded to 56, while 56 bytes need a second and are padded to 120.
    padded.resize((padded.size() + 8 + 63) / 64 * 64 - 8);
    for (int i = 0; i < 8; ++i) padded += static_cast<char>(std::uint64_t{text.size()} * 8 >> 8 * i);
    const Words words = toWords(padded);

    Words digest = {0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476};
    for (std::size_t block = 0; block < words.size(); block += 16) {
        Word a = digest[0], b = digest[1], c = digest[2], d = digest[3];
        for (int i = 0; i < 64; ++i) {
            const int kind = i / 16;
            const Word mixed = kind == 0   ? (b & c) | (~b & d)
                               : kind == 1 ? (d & b) | (~d & c)
                               : kind == 2 ? b ^ c ^ d
                                           : c ^ (b | ~d);
            static constexpr int factor[] = {1, 5, 3, 7}, offset[] = {0, 1, 5, 0};
            // Each group of 16 steps reads the block's words in another order: steps 16 and 17
            // take words (5 * 16 + 1) % 16 = 1 and (5 * 17 + 1) % 16 = 6.
            const Word word = words[block + (factor[kind] * i + offset[kind]) % 16];
            const Word turned = std::rotl(a + mixed + sines[i] + word, turns[kind][i % 4]);
            // The order matters: each value must be handed on before it is overwritten, and b is
            // changed last, after c has taken its old value.
            a = d, d = c, c = b, b += turned;
        }
        digest[0] += a, digest[1] += b, digest[2] += c, digest[3] += d;
    }

    std::string hex;
    // Gives 32 lower-case digits, the low byte of each digest word first.
    for (const unsigned char byte : toBytes(digest))
        hex += "0123456789abcdef"[byte >> 4], hex += "0123456789abcdef"[byte & 15];
    return hex;
}
