#include "engine/base/Enum.h"

EnumNames::EnumNames(std::string_view declaration) {
  long long next = 0;
  for (std::string_view entry : SplitViews(declaration, ',')) {
    size_t equals = entry.find('=');
    std::string_view name = TrimView(entry.substr(0, equals));
    if (name.empty()) continue;
    if (equals != std::string_view::npos) {
      std::string value(TrimView(entry.substr(equals + 1)));
      const Member* alias = Find(value);
      next = alias ? alias->value : std::strtoll(value.c_str(), nullptr, 0);
    }
    members.push_back({name, next++});
  }
}

const EnumNames::Member* EnumNames::Find(long long value) const {
  auto found = std::ranges::find(members, value, &Member::value);
  return found == members.end() ? nullptr : &*found;
}

const EnumNames::Member* EnumNames::Find(std::string_view name) const {
  auto found = std::ranges::find(members, name, &Member::name);
  return found == members.end() ? nullptr : &*found;
}
