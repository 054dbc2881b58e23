#include "economy/shop/chain/ChainGoodsListItemUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "economy/shop/GoodsData.h"
#include "economy/shop/GoodsTexts.h"
#include "economy/shop/tiles/GoodsPriceUI.h"
#include "engine/scene/FieldList.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Shop/Item/ChainGoodsListItem", ChainGoodsListItemUI)

using namespace Manage::Utility;

void ChainGoodsListItemUI::Describe(Fields& f) {
  FIELDS(itemUI, sprite_Level, label_Level, label_Name, label_Bonus, sprite_NextArrow, LockGroup, completeGroup,
         priceGroup);
  METHOD(OnClick);
}

void ChainGoodsListItemUI::Apply(const Ptr<GoodsData>& goods, int currChainCnt, int maxChainCnt) {
  constexpr StringId kStep{936333};
  goodsData = goods;
  int step = goods->order;
  bool isOnSale = step == currChainCnt;
  GoodsSlotData slot = AtOrEmpty(goods->slotData, 0);
  itemUI->Apply({goods->itemUID, 0}, true);
  UIUtil::SetLabel(label_Name, GoodsName(goods->itemUID, slot));
  std::string bonus = BonusItemText(*goods, slot);
  UIUtil::SetLabel(label_Bonus, bonus.empty() ? "" : "+ " + bonus);
  UIUtil::SetLabel(label_Level, GetStringFormat(kStep, step), isOnSale ? CustomColor::Color_13 : CustomColor::Color_11);
  UIUtil::SetColor(sprite_Level, isOnSale ? CustomColor::Color_21 : CustomColor::Color_09);
  UIUtil::SetActive(sprite_NextArrow, step != maxChainCnt);
  UIUtil::SetActive(LockGroup, step > currChainCnt);
  UIUtil::SetActive(completeGroup, step < currChainCnt);
  UIUtil::SetActive(priceGroup, step >= currChainCnt);
  priceGroup->Apply(goods);
}

void ChainGoodsListItemUI::OnClick() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  dgGoodsClick(goodsData);
}
