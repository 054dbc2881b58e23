#pragma once

#include "economy/shop/ShopOffers.h"
#include "social/events/BannerData.h"
#include "social/events/EventPopupData.h"

/// The banners that the server has announced. The user can hide those of offers for the rest of the day.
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

  /// The first that has not expired, or null.
  const EventPopupData* GetTextBannerData() const;
  /// The first of the type that has not expired, or empty.
  Ptr<BannerSpacialData> GetSpacialBannerData(BannerSpacialData::E_BANNER_TYPE type) const;
  void ClearSpacialBanner() { dataList3.clear(); }
  /// Removes the first of the type.
  void ClearSpacialBanner(BannerSpacialData::E_BANNER_TYPE t);

  // Returns what is on offer and not hidden today; `openCheck` keeps only what may open where the user is.
  std::vector<BannerData> GetGoodsList(const OpenCheck<BannerData>& openCheck) const;
  std::vector<DirectBannerData> GetGoodsList(const OpenCheck<DirectBannerData>& openCheck) const;
  /// Counts a purchase of this product against the offer that was announced for it.
  void CountPurchase(int goodsID);
  /// Whether the user has hidden an offer for today, and hiding it. Both take the banner's `uIDx`.
  static bool IsTodayDisiable(int UID);
  static void OnTodayDisiable(int UID);

  /// In this order: pictures, texts, sales with an end, and products of the store.
  std::vector<BannerData> dataList;
  std::vector<EventPopupData> dataList2;
  std::vector<Ptr<BannerSpacialData>> dataList3;
  std::vector<DirectBannerData> directBannerList;
};
