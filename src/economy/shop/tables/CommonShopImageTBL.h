#pragma once

#include "app/tables/Table.h"

struct CommonShopImageData {
  int userType = 0;
  std::string imageFileName;
  int languageType = 0;
};

/// The banners of the packages for new and returning users.
class CommonShopImageTBL : public ListTable<CommonShopImageTBL, CommonShopImageData> {
 public:
  static std::string GetImageName(int userType, int languageType);

 private:
  CommonShopImageData ReadRow(const Row& row) override;
};
