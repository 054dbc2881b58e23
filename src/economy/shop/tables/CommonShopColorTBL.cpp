#include "economy/shop/tables/CommonShopColorTBL.h"

TABLE(CommonShopColorTBL)

CommonShopColorData CommonShopColorTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2), row.Int(3)};
}

std::optional<UIColor> CommonShopColorTBL::GetColor(int uid) {
  auto* data = FindRow(&CommonShopColorData::uid, uid);
  if (!data) return std::nullopt;
  return UIColor(data->r, data->g, data->b);
}
