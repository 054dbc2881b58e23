#pragma once

#include "app/tables/Table.h"
#include "cards/tables/CardLook.h"

struct AwakeningDefineData : CardLook {
  int color_Sign = 0, color_Edge = 0, color_Shadow = 0, color_Effect = 0;
  std::string go_Eff_Name;
};

/// The look of awakened cards, which is the same for all card kinds.
class ManageAwakeDefineTBL : public ListTable<ManageAwakeDefineTBL, AwakeningDefineData> {
 public:
  static const AwakeningDefineData* data() { return Rows().empty() ? nullptr : &Rows().back(); }
  std::string ToString() const override { return name(); }

 private:
  AwakeningDefineData ReadRow(const Row& row) override;
};
