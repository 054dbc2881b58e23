#pragma once

#include "economy/shop/ShopOffers.h"
#include "social/events/BannerData.h"

/// The banners that the server has announced.
// Partial: only what the login, the main menu and the card screens need.
class BannerManager : public Singleton<BannerManager> {
 public:
  void Initialize() { Clear(); }
  void Clear();

  void Add(const BannerData& data) { dataList.push_back(data); }
  void Add(const DirectBannerData& data) { directBannerList.push_back(data); }
  void Add(const BannerSpacialData& data) { dataList3.push_back(MakePtr<BannerSpacialData>(data)); }

  /// The first of the type that has not expired, or empty.
  Ptr<BannerSpacialData> GetSpacialBannerData(BannerSpacialData::E_BANNER_TYPE type) const;
  void ClearSpacialBanner() { dataList3.clear(); }
  /// Removes the first of the type.
  void ClearSpacialBanner(BannerSpacialData::E_BANNER_TYPE t);

  std::vector<BannerData> dataList;
  std::vector<Ptr<BannerSpacialData>> dataList3;
  std::vector<DirectBannerData> directBannerList;
};
