#include "economy/events/BannerLimitUI.h"

#include "app/text/TextUtility.h"
#include "economy/events/BannerManager.h"
#include "economy/shop/GoodsListMessages.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

COMPONENT(BannerLimitUI)

constexpr auto kRosterPack = BannerSpacialData::E_BANNER_TYPE::E_ROSTER_PACK;

void BannerLimitUI::Describe(Fields& f) {
  FIELDS(group_LimitShop, label_LimitShopExpire);
  METHOD(OnClickLimitProduct);
}

void BannerLimitUI::ApplyLimitShop(const Ptr<BannerSpacialData>& data) {
  bannerData = data;
  if (!data || data->expireTimer.isExpire()) BannerManager::Inst().ClearSpacialBanner(kRosterPack);
  ShowTime();
}

void BannerLimitUI::OnClickLimitProduct() { Net::GProtocol::OnSend_R_SHOP_BIGSALE_LIST(ToInt(kRosterPack)); }

void BannerLimitUI::ShowTime() {
  bool isOn = bannerData && !bannerData->expireTimer.isExpire();
  group_LimitShop->SetActive(isOn);
  if (isOn)
    UIUtil::SetLabel(label_LimitShopExpire, Manage::Utility::GetRemainTimeText(bannerData->expireTimer.remainTime()));
}
