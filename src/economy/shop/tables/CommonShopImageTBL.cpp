#include "economy/shop/tables/CommonShopImageTBL.h"

TABLE(CommonShopImageTBL)

CommonShopImageData CommonShopImageTBL::ReadRow(const Row& row) { return {row.Int(0), row.Text(1), row.Int(2)}; }

std::string CommonShopImageTBL::GetImageName(int userType, int languageType) {
  auto* data =
      FindRow([&](const auto& each) { return each.userType == userType && each.languageType == languageType; });
  return data ? data->imageFileName : "";
}
