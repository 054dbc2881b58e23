#pragma once

#include "economy/events/BannerData.h"
#include "economy/events/EventPopupData.h"
#include "economy/shop/ShopOffers.h"

/// The banners that the server has announced. If a banner advertises an offer, the user can hide it until the end of
/// the day.
class BannerManager : public Singleton<BannerManager> {
 public:
  template <class Banner>
  using OpenCheck = std::function<bool(const Banner&)>;

  void Initialize() { Clear(); }
  void Clear();

  void Add(const BannerData& data) { dataList.push_back(data); }
  void Add(const EventPopupData& data) { dataList2.push_back(data); }
  void Add(const BannerSpacialData& data) { dataList3.push_back(MakePtr<BannerSpacialData>(data)); }
  void Add(const DirectBannerData& data) { directBannerList.push_back(data); }

  /// The first event of `dataList2` that has not expired, or null.
  const EventPopupData* GetTextBannerData() const;
  /// The first sale of that type that has not expired; empty if there is none.
  Ptr<BannerSpacialData> GetSpacialBannerData(BannerSpacialData::E_BANNER_TYPE type) const;
  void ClearSpacialBanner() { dataList3.clear(); }
  /// Removes the first sale of that type.
  void ClearSpacialBanner(BannerSpacialData::E_BANNER_TYPE t);

  // These return the offers that run and that the user has not hidden today. `openCheck` leaves out banners that may
  // not open in the current scene.
  std::vector<BannerData> GetGoodsList(const OpenCheck<BannerData>& openCheck) const;
  std::vector<DirectBannerData> GetGoodsList(const OpenCheck<DirectBannerData>& openCheck) const;
  /// Adds a purchase of this product to the number that its offer shows as bought.
  void CountPurchase(int goodsID);
  /// True if the user has hidden the banner for today. `UID` is the banner's `uIDx`.
  static bool IsTodayDisiable(int UID);
  static void OnTodayDisiable(int UID);

  /// The banners with a picture.
  std::vector<BannerData> dataList;
  /// The banners with a text.
  std::vector<EventPopupData> dataList2;
  /// The sales with an end time.
  std::vector<Ptr<BannerSpacialData>> dataList3;
  /// The offers of products in the store.
  std::vector<DirectBannerData> directBannerList;
};
