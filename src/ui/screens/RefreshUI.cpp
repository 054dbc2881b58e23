#include "ui/screens/RefreshUI.h"

#include "ui/screens/UIRefresh.h"

namespace RefreshUI {
namespace {

constinit std::optional<UIRefresh> registry;

}  // namespace

void Initialize() {
  if (!registry) registry.emplace();
}

void Destroy() {
  Clear();
  registry.reset();
}

void Register(std::string_view key, RefreshType type, Callback<> action, bool isOnlyOne) {
  if (registry) registry->Register(TextHash(key), {ToInt(type), std::move(action), isOnlyOne});
}

void Remove(std::string_view key) {
  if (registry) registry->Remove(TextHash(key));
}

void Remove() {
  if (registry) registry->Remove();
}

void Clear() {
  if (registry) registry->Clear();
}

void Action(RefreshType type) {
  if (registry) registry->Action(ToInt(type));
}

}  // namespace RefreshUI
