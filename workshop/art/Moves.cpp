/*
 * Turns the text of an .anim file into Moves and works out the value of a track at a given time.
 * readMoves hands the text to a Reader, which goes line by line: a line that starts at the margin
 * is a statement, an indented one a pose for the animation opened last. The Reader carries time,
 * manner and part from word to word, so their order matters. A "like" runs a second Reader on
 * another file and merges what it finds. Only when all is read does complete sort the keys of each
 * track and add more at its ends, and valueAt relies on both.
 */
#include "Moves.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <map>
#include <sstream>

#include "Fault.h"
#include "engine/Ease.h"

// The pointer leads into the animations vector, so it holds only until that vector changes; it is
// null when no animation has this name.
const Animation* Moves::find(std::string_view name) const {
    const auto found = std::ranges::find(animations, name, &Animation::name);
    return found == animations.end() ? nullptr : &*found;
}

// Keeps one track for each part and channel. A new one comes back empty, and as valueAt and
// complete read the first key unasked, the caller must add one. Adding another track may end the
// reference.
Track& Animation::track(const std::string& part, Channel channel) {
    for (Track& track : tracks)
        if (track.part == part && track.channel == channel) return track;
    return tracks.emplace_back(Track{part, channel, {}});
}

// ---------------------------------------------------------------------------------------------- Between keys
namespace {
// How far on the way from one key to the next, where the manner alone decides.
double eased(Manner manner, double t) {
    // From valueAt, t runs from 0 up to but not including 1. In and Out mirror each other: halfway
    // in time, In has gone about 0.19 of the way and Out about 0.81. Jump holds the old value
    // until the key's own time, when valueAt leaves this pair of keys behind.
    switch (manner) {
        case Manner::In:
            return std::pow(t, 2.4);
        case Manner::Out:
            return 1 - std::pow(1 - t, 2.4);
        case Manner::Jump:
            return t < 1 ? 0 : 1;
        case Manner::Over:
            return ease::backOut(t);
        case Manner::Bounce:
            return ease::bounceOut(t);
        default:
            return t;
    }
}

// The speed with which a smooth movement passes a key: none where it turns round.
double speedAt(const Key& before, const Key& key, const Key& after) {
    // A key's manner rules the stretch that leads to it, so both stretches around this key must be
    // smooth; beside any other manner the movement passes with speed 0.
    if (key.manner != Manner::Smooth || after.manner != Manner::Smooth) return 0;
    // Keys that share a time would divide by zero below.
    if (key.time <= before.time || after.time <= key.time) return 0;
    const double in = (key.value - before.value) / (key.time - before.time);
    const double out = (after.value - key.value) / (after.time - key.time);
    // The harmonic mean leans to the slower side: 10 before and 30 after give 2 * 300 / 40 = 15.
    // It is never more than twice the smaller speed, so the curve does not shoot past its keys.
    return in * out <= 0 ? 0 : 2 * in * out / (in + out);
}

double smooth(const Key& from, const Key& to, double startSpeed, double endSpeed, double time) {
    // A cubic Hermite curve, which meets both values and both speeds. Speeds are per second while
    // t runs from 0 to 1, hence the factor length.
    const double length = to.time - from.time, t = (time - from.time) / length, t2 = t * t, t3 = t2 * t;
    return (2 * t3 - 3 * t2 + 1) * from.value + (t3 - 2 * t2 + t) * length * startSpeed +
           (3 * t2 - 2 * t3) * to.value + (t3 - t2) * length * endSpeed;
}
}  // namespace

double Track::valueAt(double time) const {
    // Before the first key and after the last the value stands still.
    if (time <= keys.front().time) return keys.front().value;
    for (std::size_t i = 1; i < keys.size(); ++i) {
        const Key &from = keys[i - 1], &to = keys[i];
        // Needs keys sorted by time. A pair of keys at the same time is always skipped here, so no
        // length below is zero.
        if (time >= to.time) continue;
        if (to.manner != Manner::Smooth)
            return from.value +
                   (to.value - from.value) * eased(to.manner, (time - from.time) / (to.time - from.time));
        // The speed at a key needs the key on its other side too; where there is none, the
        // movement starts or ends with speed 0.
        const double start = i > 1 ? speedAt(keys[i - 2], from, to) : 0;
        const double end = i + 1 < keys.size() ? speedAt(from, to, keys[i + 1]) : 0;
        return smooth(from, to, start, end, time);
    }
    return keys.back().value;
}

// ---------------------------------------------------------------------------------------------- Reading
namespace {
// Smooth has no word here: it is what a pose gets when none of these follows its time.
constexpr std::pair<std::string_view, Manner> manners[] = {
    {"in", Manner::In},     {"out", Manner::Out},   {"even", Manner::Even},
    {"jump", Manner::Jump}, {"over", Manner::Over}, {"bounce", Manner::Bounce}};
constexpr std::pair<std::string_view, Loose::Kind> looseKinds[] = {
    {"loose", Loose::Kind::Swings}, {"hang", Loose::Kind::Hangs}, {"level", Loose::Kind::Level}};
constexpr std::pair<std::string_view, Hold::Kind> holdKinds[] = {
    {"hold", Hold::Kind::Always}, {"grip", Hold::Kind::Grip}, {"stretch", Hold::Kind::Stretches}};
constexpr std::pair<std::string_view, Channel> channels[] = {{"sx", Channel::ScaleX}, {"sy", Channel::ScaleY},
                                                             {"x", Channel::X},       {"y", Channel::Y},
                                                             {"o", Channel::Opacity}, {"g", Channel::Grip}};

// Accepts a word only if all of it is a number, so "8" and "-.5" pass and "8px" does not. This is
// how the Reader tells values from names. The plus sign goes first because from_chars refuses it.
std::optional<double> number(std::string_view text) {
    double value = 0;
    if (text.starts_with('+')) text.remove_prefix(1);
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
    if (text.empty() || error != std::errc() || end != text.data() + text.size()) return {};
    return value;
}

using Loader = std::function<std::optional<std::string>(const std::string&)>;

class Reader {
 public:
    Reader(const std::string& file, const Loader& load) : file_(file), load_(load) {}

    Moves read(std::string_view text) {
        std::istringstream lines{std::string(text)};
        for (std::string line; std::getline(lines, line);) {
            // The added space lets a "#" at the very end of the line count as a remark too, while
            // "#8a6a4a" stays.
            ++line_;
            // "#" begins a remark where a space follows it, else a colour.
            if (const std::size_t remark = (line + " ").find("# "); remark < line.size()) line.resize(remark);
            std::istringstream split(line);
            words_.clear();
            for (std::string word; split >> word;) words_.push_back(word);
            if (words_.empty()) continue;
            if (std::isspace(static_cast<unsigned char>(line[0])))
                readPose();
            else
                readStatement();
        }
        return std::move(moves_);
    }

 private:
    void readStatement() {
        const std::string word = words_[0];
        if (word == "like") return readLike();
        if (word == "draw") return moves_.draws = at(1), moves_.recolouring = joined(2), void();
        if (word == "rest") return readRest();
        // These words are taken before readHeader is tried, so no animation can bear one of them
        // as its name.
        for (const auto& [name, kind] : looseKinds)
            if (name == word) return readLoose(kind);
        for (const auto& [name, kind] : holdKinds)
            if (name == word) return readHold(kind);
        readHeader();
    }

    // like moves/imp torso=body speed=1.2 swing=.8
    void readLike() {
        const auto text = load_(at(1));
        if (!text) fail("there is no " + at(1) + ".anim");
        // The other file may itself have a "like", which this inner Reader follows. Its tracks
        // come back without the keys that complete adds, so they can still be scaled, renamed and
        // added to.
        Moves other = Reader(at(1) + ".anim", load_).read(*text);
        double speed = 1, swing = 1;
        std::map<std::string, std::string> names;
        // Every key but speed and swing is the name of a part in the other file, and its value the
        // name here.
        for (std::size_t i = 2; i < words_.size(); ++i) {
            const std::size_t equals = words_[i].find('=');
            if (equals == std::string::npos) fail("'" + words_[i] + "' is no NAME=VALUE");
            const std::string key = words_[i].substr(0, equals), value = words_[i].substr(equals + 1);
            if (key == "speed")
                speed = numberOf(value);
            else if (key == "swing")
                swing = numberOf(value);
            else
                names[key] = value;
        }
        const auto rename = [&](std::string& part) {
            if (const auto found = names.find(part); found != names.end()) part = found->second;
        };
        // Takes the entries over under their new names and marks them, for tracks and changes as
        // well as for rest and loose.
        const auto borrow = [&](auto& from, auto& to) {
            for (auto& entry : from) {
                rename(entry.part);
                entry.borrowed = true;
                to.push_back(std::move(entry));
            }
        };
        borrow(other.rest, moves_.rest);
        borrow(other.loose, moves_.loose);
        for (Hold& hold : other.holds) {
            std::ranges::for_each(hold.bones, rename);
            rename(hold.target);
            hold.borrowed = true;
            moves_.holds.push_back(std::move(hold));
        }
        for (Animation& animation : other.animations) {
            // scaled alters the keys where they are and returns a shell without tracks or changes,
            // so it must run before borrow moves these across.
            Animation mine = scaled(animation, speed, swing);
            borrow(animation.tracks, mine.tracks);
            borrow(animation.changes, mine.changes);
            // Poses added later under +NAME are written in the other file's time, and this speed
            // converts them.
            speeds_[mine.name] = speed;
            replace(std::move(mine));
        }
    }

    // Makes the keys faster and smaller, and gives an animation that waits for them.
    static Animation scaled(Animation& animation, double speed, double swing) {
        for (Track& track : animation.tracks) {
            const double usual = usualValue(track.channel);
            for (Key& key : track.keys) {
                key.time /= speed;
                // Swing works on the distance from the usual value: at 0.8 a turn of 20 becomes 16
                // and a scale of 1.5 becomes 1.4. Opacity is left out, as it comes last in
                // Channel.
                if (track.channel < Channel::Opacity) key.value = usual + (key.value - usual) * swing;
            }
        }
        for (auto& change : animation.changes) change.time /= speed;
        for (auto& event : animation.events) event.time /= speed;
        return {animation.name,
                animation.length / speed,
                animation.loops,
                animation.stays,
                {},
                animation.events,
                {}};
    }

    void readRest() {
        for (std::size_t i = 1; i + 1 < words_.size(); i += 2)
            if (words_[i + 1] == "off")
                moves_.rest.push_back({words_[i], 0, true});
            else
                moves_.rest.push_back({words_[i], numberOf(words_[i + 1])});
    }

    void readLoose(Loose::Kind kind) {
        Loose loose{kind, at(1)};
        if (words_.size() > 2) loose.pace = numberOf(words_[2]);
        if (words_.size() > 3) loose.damping = numberOf(words_[3]);
        // The last line for a part wins, also over one that an earlier "like" brought.
        std::erase_if(moves_.loose, [&](const Loose& other) { return other.part == loose.part; });
        moves_.loose.push_back(loose);
    }

    // hold arm_upper arm_lower 0 8 = pole 0 -12
    void readHold(Hold::Kind kind) {
        Hold hold{kind, {}, {}, {}, {}};
        std::size_t i = 1;
        // Bones go on until the first number. In the example above i stops at 3, and 3 + 6 is the
        // line's nine words.
        for (; i < words_.size() && !number(words_[i]); ++i) hold.bones.push_back(words_[i]);
        // The count is tested before words_[i + 2] is read, so a short line ends in the message
        // and not beyond the vector.
        if (hold.bones.empty() || hold.bones.size() > 2 || words_.size() != i + 6 || words_[i + 2] != "=")
            fail("write: " + words_[0] + " BONE [BONE] X Y = PART X Y");
        hold.point = {numberOf(words_[i]), numberOf(words_[i + 1])};
        hold.target = words_[i + 3];
        hold.at = {numberOf(words_[i + 4]), numberOf(words_[i + 5])};
        moves_.holds.push_back(std::move(hold));
    }

    // NAME SECONDS [loop|stay], or +NAME to add to what "like" brought.
    void readHeader() {
        if (words_[0].starts_with('+')) {
            const std::string name = words_[0].substr(1);
            const auto found = std::ranges::find(moves_.animations, name, &Animation::name);
            if (found == moves_.animations.end()) fail("there is no " + name + " to add to");
            // An index and not a pointer, since the vector may grow; animations are added or
            // replaced in place but never removed, so it stays right.
            current_ = static_cast<std::size_t>(found - moves_.animations.begin());
            pace_ = speeds_[name];
            // Starts afresh, so that the first key for each part and channel under this header
            // drops the keys from before.
            added_.clear();
            isAddition_ = true;
            return;
        }
        Animation animation;
        animation.name = words_[0];
        animation.length = numberOf(at(1));
        for (std::size_t i = 2; i < words_.size(); ++i) {
            if (words_[i] == "loop")
                animation.loops = true;
            else if (words_[i] == "stay")
                animation.stays = true;
            else
                fail("'" + words_[i] + "' is neither loop nor stay");
        }
        // Written with "!" so that a length that is not a number fails too.
        if (!(animation.length > 0)) fail(animation.name + " has no length");
        pace_ = 1;
        isAddition_ = false;
        current_ = replace(std::move(animation));
    }

    // Keeps names unique and the old place in the list; of the animation replaced, nothing
    // remains.
    std::size_t replace(Animation&& animation) {
        const auto found = std::ranges::find(moves_.animations, animation.name, &Animation::name);
        if (found == moves_.animations.end()) {
            moves_.animations.push_back(std::move(animation));
            return moves_.animations.size() - 1;
        }
        *found = std::move(animation);
        return static_cast<std::size_t>(found - moves_.animations.begin());
    }

    // TIME [MANNER] PART VALUE... PART VALUE... !EVENT; without a time it goes on with the pose before.
    void readPose() {
        if (!current_) fail("a pose stands before the first animation");
        std::size_t i = 0;
        // A number at the start of a pose is its time, so a line that goes on with the pose before
        // cannot begin with a bare turn.
        if (const auto time = number(words_[0])) {
            // With speed=1.2, a pose added at 0.6 is kept at 0.5, on the same clock as the scaled
            // keys.
            time_ = *time / pace_, manner_ = Manner::Smooth, ++i;
            if (time_ > animation().length + 1e-6) fail("this is after the end of " + animation().name);
            // A manner counts only right after the time; anywhere else the same word would name a
            // part.
            if (i < words_.size())
                if (const auto* found =
                        std::ranges::find(manners, words_[i], &std::pair<std::string_view, Manner>::first);
                    found != std::end(manners))
                    manner_ = found->second, ++i;
        }
        for (; i < words_.size(); ++i) readWord(words_[i]);
    }

    void readWord(const std::string& word) {
        // The order of these tests decides what a word means. What fits none of them names the
        // part for the values that follow, and it stays named on later lines.
        if (word.starts_with('!')) return animation().events.push_back({time_, word.substr(1)});
        if (const auto turn = number(word)) return addKey(Channel::Turn, *turn);
        // Jumps whatever the manner of the pose, so that a part appears or vanishes at once and
        // does not fade.
        if (word == "on" || word == "off") return addKey(Channel::Opacity, word == "on", Manner::Jump);
        if (word.starts_with('=')) return animation().changes.push_back({time_, part_, word.substr(1)});
        // "x-3" moves the part, but a name such as "grip" gets through, because "rip" is no
        // number.
        for (const auto& [name, channel] : channels)
            if (word.starts_with(name))
                if (const auto value = number(std::string_view(word).substr(name.size())))
                    return addKey(channel, *value);
        // One value for both directions: "s1.5" stands for "sx1.5 sy1.5".
        if (word.starts_with('s'))
            if (const auto value = number(std::string_view(word).substr(1)))
                return addKey(Channel::ScaleX, *value), addKey(Channel::ScaleY, *value);
        part_ = word;
    }

    void addKey(Channel channel, double value) { addKey(channel, value, manner_); }
    void addKey(Channel channel, double value, Manner manner) {
        if (part_.empty()) fail("no part is named before the first value");
        Track& track = animation().track(part_, channel);
        // Under +NAME the first key for a part and channel clears what was there and makes the
        // track this file's own; later ones join it. Channels that are not mentioned keep their
        // borrowed keys.
        if (isAddition_ && std::ranges::find(added_, std::pair(part_, channel)) == added_.end()) {
            added_.emplace_back(part_, channel);
            track.keys.clear();
            track.borrowed = false;
        }
        track.keys.push_back({time_, value, manner});
    }

    // Needs a current animation, which readPose checks before it reads any word.
    Animation& animation() { return moves_.animations[*current_]; }
    const std::string& at(std::size_t i) {
        if (i >= words_.size()) fail("something is missing after '" + words_.back() + "'");
        return words_[i];
    }
    std::string joined(std::size_t from) const {
        std::string text;
        for (std::size_t i = from; i < words_.size(); ++i) text += words_[i] + " ";
        return text;
    }
    double numberOf(const std::string& word) {
        const auto value = number(word);
        if (!value) fail("'" + word + "' is no number");
        return *value;
    }
    [[noreturn]] void fail(const std::string& what) const { throw Fault(file_, line_, what); }

    // Only references: in readLike the name is a temporary that lives just until the inner read
    // returns.
    const std::string& file_;
    const Loader& load_;
    Moves moves_;
    int line_ = 0;
    std::vector<std::string> words_;
    std::map<std::string, double> speeds_;
    // The pose being read.
    std::optional<std::size_t> current_;
    bool isAddition_ = false;
    std::vector<std::pair<std::string, Channel>> added_;
    double time_ = 0, pace_ = 1;
    Manner manner_ = Manner::Smooth;
    std::string part_;
};

// Loops get the neighbouring keys of the rounds before and after, others the pose in which they begin and
// end.
void complete(Track& track, const Animation& animation, const std::vector<Rest>& rest) {
    std::vector<Key>& keys = track.keys;
    // Poses may be written in any order. Keys at the same time keep the order in which they were
    // written.
    std::ranges::stable_sort(keys, {}, &Key::time);
    if (!animation.loops) {
        const bool isHidden =
            track.channel == Channel::Opacity && std::ranges::any_of(rest, [&](auto& entry) {
                return entry.isHidden && entry.part == track.part;
            });
        const double usual = isHidden ? 0 : usualValue(track.channel);
        // A track that first speaks at 0.5 with a turn of 20, in an animation of 1 s, gets 0 at
        // the start and, unless it stays, 0 again at the end.
        if (keys.front().time > 0) keys.insert(keys.begin(), {0, usual});
        // A last key that jumps also stays, so a part switched "off" does not fade back in towards
        // the end.
        const bool stays = animation.stays || keys.back().manner == Manner::Jump;
        if (keys.back().time < animation.length && !stays) keys.push_back({animation.length, usual});
        return;
    }
    // Copied first, because keys grows in the loop while each round must be added just once.
    const std::vector<Key> round = keys;
    // Two rounds on each side, for tracks with a single key: with one at 0.5 in a loop of 1 s,
    // time 0 lies between -0.5 and 0.5, and the speed at -0.5 needs the key at -1.5.
    for (int i = 1; i <= 2; ++i) {
        std::vector<Key> before = round, after = round;
        for (Key& key : before) key.time -= animation.length * i;
        for (Key& key : after) key.time += animation.length * i;
        keys.insert(keys.begin(), before.begin(), before.end());
        keys.insert(keys.end(), after.begin(), after.end());
    }
}
}  // namespace

Moves readMoves(const std::string& file, std::string_view text, const Loader& load) {
    // Completing waits until here so that it happens once for each track, borrowed ones included,
    // and with every rest line known.
    Moves moves = Reader(file, load).read(text);
    for (Animation& animation : moves.animations)
        for (Track& track : animation.tracks) complete(track, animation, moves.rest);
    return moves;
}
