#pragma once
// Seven days hang on a line, each with its gift. Selri looks after them; whoever comes today may take
// today's. Later days have no place on the line: a word tells what they bring.
//
// The first time a guide leads here, and Selri introduces herself: she goes along to the fifth level.

#include "engine/nodes/Layout.h"

class DailyAward : public Node {
 public:
    explicit DailyAward(bool isGuide);

 private:
    void hangDay(int day);
    void stamp(int day);
    void claim();
    void newGuide();
    void newGuide_1();

    Layout layout_;
    const int nextDay_;
    bool canSign_;
    std::weak_ptr<Node> guide_;
};
