#pragma once

#include "app/tables/Table.h"

struct CustomPackIconListData {
  int type, UID;
  std::string itemName, itemIcon;
  /// The colour as it stands in a text's colour markup.
  std::string itemColor;
};

/// The names, icons and colours of the packages whose contents the user chooses, and of their tags.
class CustomPackIconListTBL
    : public KeyedTable<CustomPackIconListTBL, CustomPackIconListData, &CustomPackIconListData::UID> {
  CustomPackIconListData ReadRow(const Row& row) override;
};
