#pragma once

#include "engine/base/Text.h"

/// The names of a table's rows. `Rows` holds the rows themselves, or pointers to them.
template <class Rows>
std::vector<StringId> NamesOf(const Rows& rows) {
  std::vector<StringId> names;
  for (const auto& row : rows) {
    if constexpr (std::is_pointer_v<typename Rows::value_type>) {
      names.push_back(row->stringNum);
    } else {
      names.push_back(row.stringNum);
    }
  }
  return names;
}
