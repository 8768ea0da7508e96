/*
 * Holds one replaceable bridge function and passes calls to it on Android, with a JNI signature
 * built from the kinds of the arguments. On other platforms, or with no bridge set, a call returns
 * an empty optional.
 */
#include "services/AppActivity.h"

#include "engine/data/Environment.h"
#include "engine/data/Fresh.h"

namespace AppActivity {
static Bridge current;
static const Fresh fresh([] { current = nullptr; });

void setBridge(Bridge bridge) { current = std::move(bridge); }

std::optional<bool> call(const std::string& method, const Value::List& arguments) {
    if (environment().platform != Platform::Android || !current) return {};
    // A text, a whole number and a flag give "(Ljava/lang/String;IZ)V".
    std::string signature = "(";
    for (const Value& argument : arguments)
        signature += argument.isText() ? "Ljava/lang/String;" : argument.isFlag() ? "Z" : "I";
    return current(method, signature + ")V", arguments);
}
}  // namespace AppActivity
