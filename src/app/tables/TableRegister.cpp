/*
 * Joins the tables that `TABLE` has offered with the list in `TableOrder.inc`, which gives their
 * order and files. A listed table that was never offered is skipped silently. The tables
 * themselves are first asked for when they are registered.
 */
#include "app/tables/TableRegister.h"

#include "app/tables/Table.h"
#include "app/tables/TableManager.h"

namespace TableRegister {
namespace {

struct Entry {
  std::string_view name, file;
};

// The map sorts the groups by their place in `Group`, whatever their order in the included file.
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

/// The tables that the program declares with `TABLE`, by name. Those that `TableOrder.inc` doesn't list are loaded
/// last, in alphabetical order.
auto& Offered() {
  // Offers arrive while the static variables of other source files are being initialized, in no
  // fixed order between files, so the map has to be created on first use.
  static std::map<std::string_view, ITable& (*)()> offered;
  return offered;
}

}  // namespace

bool Offer(std::string_view name, ITable& (*instance)()) {
  // Only the function is stored, so no table is constructed this early.
  Offered().insert_or_assign(name, instance);
  return true;
}

void Register(Group group) {
  for (const Entry& entry : Order().at(group)) {
    if (auto offer = Offered().find(entry.name); offer != Offered().end())
      TableManager::Inst().Register(&offer->second());
  }
}

void RegisterAll() {
  for (const auto& [group, entries] : Order()) {
    if (group != Group::OnClubOccupyTBLs) Register(group);
  }
  for (const auto& [name, instance] : Offered()) {
    // The tables of `OnClubOccupyTBLs` do have an entry, so they aren't picked up here either.
    if (!FindEntry(name)) TableManager::Inst().Register(&instance());
  }
}

std::string FileOf(std::string_view name) {
  const Entry* entry = FindEntry(name);
  // An entry with an empty file name means that the file is called like the table.
  return std::string(entry && !entry->file.empty() ? entry->file : name);
}

}  // namespace TableRegister
