#include "modes/results/rewards/MatchRewardPickSlotUI.h"

#include "app/assets/AppResc.h"
#include "cards/utility/ItemUtility.h"
#include "engine/scene/FieldList.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"
#include "ui/screens/UtilityUI.h"

TEMPLATE("Match/MatchRewardPickSlot", MatchRewardPickSlotUI)

void MatchRewardPickSlotUI::Describe(Fields& f) {
  FIELDS(uxItemSlot, label_Item, texture_Close, backSprite, eff_begin, eff_open);
  METHOD(OnPicked);
}

void MatchRewardPickSlotUI::Init(int index, Callback<int> action) {
  slotIndex = index;
  pickAction = std::move(action);
  uxItemSlot.Init(AppResc::uiItemUnit64EQ.path);
  UIUtil::SetTexture(texture_Close, UtilityUI::GetTextureByType(ASSET_TYPE::Texture_Icon, "OPEN"));
  Hide();
  UIUtil::SetActive(eff_begin, false);
}

void MatchRewardPickSlotUI::Open(const ItemUnit& item, bool isEffect) {
  UIUtil::SetColor(backSprite, isEffect ? CustomColor::Color_20 : CustomColor::Color_06);
  UIUtil::SetActive(uxItemSlot.goItemRoot, true);
  uxItemSlot.Apply(item, false, false);
  UIUtil::SetLabel(label_Item, Manage::Utility::GetItemName(item));
  UIUtil::SetActive(texture_Close, false);
  UIUtil::SetActive(eff_begin, false);
  UIUtil::SetActive(eff_open, isEffect);
}

void MatchRewardPickSlotUI::Hide() {
  UIUtil::SetColor(backSprite, CustomColor::Color_06);
  UIUtil::SetActive(uxItemSlot.goItemRoot, false);
  UIUtil::SetActive(texture_Close, true);
  UIUtil::SetActive(eff_begin, true);
  UIUtil::SetActive(eff_open, false);
}
