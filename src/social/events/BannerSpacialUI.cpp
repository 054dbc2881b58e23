/*
 * Shows a sale with its discount and the time left. ApplySpacialShop stores the sale and ShowTime
 * reads it from there, hiding the whole group when there is none or it has expired.
 */
#include "social/events/BannerSpacialUI.h"

#include "engine/ui/Panel.h"
#include "social/events/BannerData.h"
#include "ui/boxes/NotOpenYet.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("MainMenu/BannerSpacialUI", BannerSpacialUI)

void BannerSpacialUI::Describe(Fields& f) {
  FIELD(group_SpacialShop);
  FIELD(label_SpacialShopTitle);
  FIELD(label_SpacialShopExpire);
  FIELD(label_SpacialShopExpireSec);
  f("OnClickSpacialProduct", this, ShowNotOpenYet);
}

void BannerSpacialUI::ApplySpacialShop(const Ptr<BannerSpacialData>& data) {
  bannerData = data;
  // Runs before the null check so that passing no sale hides the banner.
  ShowTime();
  if (!data) return;
  // A title of "30" gives "30% " and a text; an empty one or "0" gives a text without a number.
  bool hasDiscount = !data->titleName.empty() && data->titleName != "0";
  label_SpacialShopTitle->SetText(hasDiscount ? Text(Format("{0}% {1}", data->titleName, Text(StringId{936521}).str()))
                                              : Text(StringId{936588}));
}

void BannerSpacialUI::ShowTime() {
  bool isOn = bannerData && !bannerData->expireTimer.isExpire();
  group_SpacialShop->SetActive(isOn);
  if (!isOn) return;
  const ExpireTimer& timer = bannerData->expireTimer;
  label_SpacialShopExpire->SetText(timer.ToStringMin());
  // Seconds appear only when less than a whole day is left.
  UIUtil::SetActive(UIUtil::SetLabel(label_SpacialShopExpireSec, timer.ToStringSec()), timer.days() < 1);
}

void BannerSpacialUI::SetDepth(int depth) { object().GetOrAdd<Panel>()->SetDepth(depth); }

void BannerSpacialUI::SetScale(bool isMainMenu) { group_SpacialShop->localScale = Vec3(isMainMenu ? 1 : 0.7f); }
