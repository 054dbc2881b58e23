#include "economy/shop/passes/MonthlyPassItemUI.h"

#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "economy/shop/GoodsData.h"
#include "economy/shop/tiles/GoodsPriceUI.h"
#include "engine/scene/FieldList.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"
#include "user/passes/ChargeMonthTBL.h"

TEMPLATE("Shop/MonthlyItemUI", MonthlyPassItemUI)

using namespace Manage::Utility;

void MonthlyPassItemUI::Describe(Fields& f) {
  FIELDS(texture_item, label_Title, label_Price, sprite_Select, sprite_Price, priceUI);
  METHOD(OnClickItem);
}

void MonthlyPassItemUI::Apply(const Ptr<GoodsData>& goods, const ChargeMonthData& pass) {
  tag = pass.UID;
  const auto* held = FindIf(UserBase::Inst().lstMonthlyData, [&](const auto& one) { return one.monthlyPassID == tag; });
  timer = held ? held->timer : ExpireTimer();
  UIUtil::SetTexture(texture_item, GetItemIcon(pass.itemIcon));
  UIUtil::SetLabel(label_Title, pass.itemName);
  priceUI->Apply(goods);
  ShowTime();
}

void MonthlyPassItemUI::Select(bool isSelected) { UIUtil::SetActive(sprite_Select, isSelected); }

void MonthlyPassItemUI::ShowTime() {
  constexpr RemainTimePatterns kTimeLeft{{936411}, {936418}, {936419}, {905008}};
  bool isRunning = !timer.isExpire();
  UIUtil::SetActive(priceUI, !isRunning);
  UIUtil::SetActive(label_Price, isRunning);
  UIUtil::SetColor(sprite_Price, isRunning ? CustomColor::Color_14 : CustomColor::Color_08);
  if (isRunning) UIUtil::SetLabel(label_Price, GetRemainTimeText(timer.remainTime(), kTimeLeft));
}
