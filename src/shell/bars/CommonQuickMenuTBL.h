#pragma once

#include "app/tables/Table.h"

GAME_ENUM(QuickType, int, Main, Sub, Quick, Max)

struct CommonQuickMenuData {
  int uID = 0;
  QuickType type = QuickType::Main;
  int stringID = 0, excHandling = 0, link_Type = 0, link_Sub_Type = 0, move_Type = 0;
  std::string sprite_Name;

  int mainScene() const { return link_Type / 100; }
};

/// The entries of the quick menu.
class CommonQuickMenuTBL : public ListTable<CommonQuickMenuTBL, CommonQuickMenuData> {
 public:
  static const CommonQuickMenuData* GetData(int link_Type) {
    return FindRow(&CommonQuickMenuData::link_Type, link_Type);
  }
  static const std::vector<CommonQuickMenuData>& GetList() { return Rows(); }

 private:
  CommonQuickMenuData ReadRow(const Row& row) override;
};
