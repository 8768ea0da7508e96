#include "spare/Container.h"

namespace spare {
Container::Container() {
    onFrame([this](double) {
        if (isShowing_) showTick();
    });
}

void Container::showTick() {
    if (mShowIndex < mShowFuncs.size()) {
        const auto next = mShowFuncs[mShowIndex++];  // a copy: it may add more
        return next();
    }
    mShowFuncs.clear();
    mShowIndex = 0;
    isShowing_ = false;
}
}  // namespace spare
