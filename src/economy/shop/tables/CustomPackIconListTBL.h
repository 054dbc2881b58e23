#pragma once

#include "app/tables/Table.h"

struct CustomPackIconListData {
  int type, UID;
  std::string itemName, itemIcon;
  /// The colour, written as in the colour markup of texts.
  std::string itemColor;
};

/// The names, icons and colours of the packages whose contents the user chooses, and those of the tags on such
/// packages, like "New".
class CustomPackIconListTBL
    : public KeyedTable<CustomPackIconListTBL, CustomPackIconListData, &CustomPackIconListData::UID> {
  CustomPackIconListData ReadRow(const Row& row) override;
};
