#include "services/NotifyCenter.h"

#include "engine/data/Log.h"

void NotifyCenter::notify(const std::string& name, const Value& userData) {
    if (name.empty()) broken("NotifyCenter:notify() - an event needs a name");
    raise(name, userData);
}
