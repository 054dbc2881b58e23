#pragma once

#include "app/tables/Table.h"
#include "ui/look/UIColor.h"

struct CommonShopColorData {
  int uid = 0, r = 0, g = 0, b = 0;
};

/// The edge colours of the shop's goods.
class CommonShopColorTBL : public ListTable<CommonShopColorTBL, CommonShopColorData> {
 public:
  static std::optional<UIColor> GetColor(int uid);

 private:
  CommonShopColorData ReadRow(const Row& row) override;
};
