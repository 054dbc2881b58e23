#include "economy/events/BannerManager.h"

#include "app/frame/AccountManagers.h"
#include "app/helpers/HiddenToday.h"

ACCOUNT(BannerManager)

namespace {

std::string HiddenKey(int UID) { return Format("DirectIAP_{0}", UID); }

bool IsOnOffer(const BannerData& banner) { return !banner.isExpire(); }

bool IsOnOffer(const DirectBannerData& offer) {
  switch (offer.eventType) {
    case GoodsEventType::Period:
      return !offer.isExpire();
    case GoodsEventType::TotalCount:
    case GoodsEventType::PersonalCount:
      return offer.remainCount < offer.remainMaxCount;
    default:
      return true;
  }
}

template <class Banner>
std::vector<Banner> OnOffer(std::vector<Banner> banners, const BannerManager::OpenCheck<Banner>& openCheck) {
  std::erase_if(banners, [&](const Banner& banner) {
    return BannerManager::IsTodayDisiable(banner.uIDx) || !IsOnOffer(banner) || (openCheck && !openCheck(banner));
  });
  return banners;
}

}  // namespace

void BannerManager::Clear() {
  dataList.clear();
  dataList2.clear();
  dataList3.clear();
  directBannerList.clear();
}

const EventPopupData* BannerManager::GetTextBannerData() const {
  return FindIf(dataList2, [](const EventPopupData& banner) { return !banner.expireTimer.isExpire(); });
}

Ptr<BannerSpacialData> BannerManager::GetSpacialBannerData(BannerSpacialData::E_BANNER_TYPE type) const {
  auto* found =
      FindIf(dataList3, [&](const auto& banner) { return banner->type == type && !banner->expireTimer.isExpire(); });
  return found ? *found : nullptr;
}

void BannerManager::ClearSpacialBanner(BannerSpacialData::E_BANNER_TYPE t) {
  auto first = std::ranges::find(dataList3, t, [](const auto& banner) { return banner->type; });
  if (first != dataList3.end()) dataList3.erase(first);
}

std::vector<BannerData> BannerManager::GetGoodsList(const OpenCheck<BannerData>& openCheck) const {
  return OnOffer(dataList, openCheck);
}

std::vector<DirectBannerData> BannerManager::GetGoodsList(const OpenCheck<DirectBannerData>& openCheck) const {
  return OnOffer(directBannerList, openCheck);
}

void BannerManager::CountPurchase(int goodsID) {
  for (DirectBannerData& offer : directBannerList) {
    if (offer.goodsID == goodsID) ++offer.remainCount;
  }
}

bool BannerManager::IsTodayDisiable(int UID) { return HiddenToday::Contains(HiddenKey(UID)); }

void BannerManager::OnTodayDisiable(int UID) { HiddenToday::Add(HiddenKey(UID)); }
