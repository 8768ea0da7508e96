#pragma once
// Everything process-wide can start afresh: whoever keeps such state registers, beside it, how to clear it.
// Tests call startFresh() before each test.

class Fresh {
 public:
    using Clear = void (*)();
    explicit Fresh(Clear clear);
};

void startFresh();
