#include "engine/scene/Registry.h"

#include <strings.h>

namespace {

bool NamesClass(std::string_view fullName, std::string_view name) {
  return fullName == name || (fullName.ends_with(name) && fullName[fullName.size() - name.size() - 1] == ':');
}

}  // namespace

const Registration* Registration::Find(Kind kind, std::string_view name) {
  std::string wanted(name);
  for (const Registration* entry = first; entry; entry = entry->next) {
    bool matches = kind == Kind::Class ? NamesClass(entry->className, name)
                                       : entry->kind == kind && strcasecmp(entry->name, wanted.c_str()) == 0;
    if (matches) return entry;
  }
  return nullptr;
}

std::vector<const Registration*> Registration::All(Kind kind) {
  std::vector<const Registration*> all;
  for (const Registration* entry = first; entry; entry = entry->next) {
    if (entry->kind == kind) all.push_back(entry);
  }
  return all;
}
