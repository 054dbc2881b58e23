#pragma once

#include "app/frame/GameSetting.h"
#include "app/tables/Table.h"

struct CommonMainBannerData {
  int type = 0, index = 0;
  std::string imageName;
  int aliveTime = 0, linkCode = 0, linkSubCode = 0;
  std::string linkURL;
  /// A `GameSetting::LANGUAGE`, or -1 for all.
  int language = -1;
};

/// The banners of the main menu.
class CommonMainBannerTBL : public ListTable<CommonMainBannerTBL, CommonMainBannerData> {
 public:
  /// Gives the English banners where that language has none.
  static std::vector<const CommonMainBannerData*> GetDataList(int type, GameSetting::LANGUAGE language);

 private:
  CommonMainBannerData ReadRow(const Row& row) override;
};
