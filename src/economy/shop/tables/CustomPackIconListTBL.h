#pragma once

#include "app/tables/Table.h"

struct CustomPackIconListData {
  int type, UID;
  std::string itemName, itemIcon;
  /// As text markup has it.
  std::string itemColor;
};

/// How the packages of the user's choice and their tags look.
class CustomPackIconListTBL
    : public KeyedTable<CustomPackIconListTBL, CustomPackIconListData, &CustomPackIconListData::UID> {
  CustomPackIconListData ReadRow(const Row& row) override;
};
