#include "economy/events/BannerSpacialUI.h"

#include "economy/events/BannerData.h"
#include "economy/shop/GoodsListMessages.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Panel.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("MainMenu/BannerSpacialUI", BannerSpacialUI)

constexpr StringId kSale{936588}, kDiscount{936521};

void BannerSpacialUI::Describe(Fields& f) {
  FIELDS(panel, group_SpacialShop, label_SpacialShopTitle, label_SpacialShopExpire, label_SpacialShopExpireSec);
  METHOD(OnClickSpacialProduct);
}

void BannerSpacialUI::Init() { defDepth = panel->depth(); }

void BannerSpacialUI::ApplySpacialShop(const Ptr<BannerSpacialData>& data) {
  bannerData = data;
  SetTitle();
  ShowTime();
}

void BannerSpacialUI::SetTitle() {
  if (!bannerData) return;
  const std::string& percent = bannerData->titleName;
  bool hasDiscount = !percent.empty() && percent != "0";
  label_SpacialShopTitle->SetText(hasDiscount ? Text(Format("{0}% {1}", percent, Text(kDiscount).str())) : kSale);
}

void BannerSpacialUI::ShowTime() {
  bool isOn = bannerData && !bannerData->expireTimer.isExpire();
  group_SpacialShop->SetActive(isOn);
  if (!isOn) return;
  const ExpireTimer& timer = bannerData->expireTimer;
  label_SpacialShopExpire->SetText(timer.ToStringMin());
  UIUtil::SetActive(UIUtil::SetLabel(label_SpacialShopExpireSec, timer.ToStringSec()), timer.days() < 1);
}

void BannerSpacialUI::SetDepth(int depth) { panel->SetDepth(depth < 0 ? defDepth : depth); }

void BannerSpacialUI::SetScale(bool isMainMenu) {
  group_SpacialShop->localScale = Vec3(isMainMenu ? 1 : 0.7f);
  label_SpacialShopExpire->object().localScale = Vec3(isMainMenu ? 1 : 1.2f);
  label_SpacialShopExpireSec->object().localScale = Vec3(isMainMenu ? 1 : 1.3f);
}

void BannerSpacialUI::OnClickSpacialProduct() {
  Net::GProtocol::OnSend_R_SHOP_BIGSALE_LIST(ToInt(BannerSpacialData::E_BANNER_TYPE::E_BIG_SALE));
}
