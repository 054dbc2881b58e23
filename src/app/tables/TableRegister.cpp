#include "app/tables/TableRegister.h"

#include "app/tables/Table.h"
#include "app/tables/TableManager.h"

namespace TableRegister {
namespace {

struct Entry {
  std::string_view name, file;
};

const std::map<Group, std::vector<Entry>>& Order() {
  static const std::map<Group, std::vector<Entry>> order{
#include "app/tables/TableOrder.inc"
  };
  return order;
}

const Entry* FindEntry(std::string_view name) {
  for (const auto& [group, entries] : Order()) {
    if (auto* entry = FindIf(entries, [&](const Entry& each) { return each.name == name; })) return entry;
  }
  return nullptr;
}

auto& Offered() {
  static Map<std::string_view, ITable& (*)()> offered;
  return offered;
}

}  // namespace

bool Offer(std::string_view name, ITable& (*instance)()) {
  Offered().Set(name, instance);
  return true;
}

void Register(Group group) {
  for (const Entry& entry : Order().at(group)) {
    if (auto instance = Offered().Get(entry.name)) TableManager::Inst().Register(&instance());
  }
}

void RegisterAll() {
  for (const auto& [group, entries] : Order()) {
    if (group != Group::OnClubOccupyTBLs) Register(group);
  }
}

std::string FileOf(std::string_view name) {
  const Entry* entry = FindEntry(name);
  return std::string(entry && !entry->file.empty() ? entry->file : name);
}

std::vector<std::string> Unlisted() {
  std::vector<std::string> names;
  for (const auto& [name, instance] : Offered()) {
    if (!FindEntry(name)) names.emplace_back(name);
  }
  return names;
}

}  // namespace TableRegister
