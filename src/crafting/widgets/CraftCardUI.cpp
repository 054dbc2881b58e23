#include "crafting/widgets/CraftCardUI.h"

#include "app/sound/AppSound.h"
#include "cards/PlayerFactory.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/widgets/SmallCardItem.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ProgressBar.h"
#include "team/recipes/Production.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Material/CraftCardUI", CraftCardUI)

void CraftCardUI::Describe(Fields& f) {
  FIELDS(cardUI, label_Name, label_Kind, label_Value, uiSlider, go_CompleteEfx, go_Manufacture, sprite_NoticeMark);
  METHOD(OnClickPlayerCard);
}

void CraftCardUI::Apply(CraftCardRow row, Callback<> onClick) {
  row_ = std::move(row);
  onClick_ = std::move(onClick);
  Ptr<PlayerBase> card = PlayerFactory::BuildNewCardEnchant(row_.playerID);
  UIUtil::SetActive(cardUI, card != nullptr);
  if (card) {
    using namespace Manage::Utility;
    cardUI->Apply(card);
    UIUtil::SetLabel(label_Name, GetPlayerYearNameText(row_.playerID));
    UIUtil::SetLabel(label_Kind,
                     Format("{0} · {1}", GetKindNameKor(card->cardKind()), GetPositionNameENG(row_.playerID)));
  }
  UIUtil::SetProgressBar(uiSlider, row_.progress);
  UIUtil::SetLabel(label_Value, row_.status, row_.isComplete ? CustomColor::Color_17 : CustomColor::Color_04);
  UIUtil::SetActive(go_CompleteEfx, row_.isComplete);
  UIUtil::SetActive(go_Manufacture, row_.timer.has_value());
  UIUtil::SetActive(sprite_NoticeMark, row_.hasNotice);
}

void CraftCardUI::OnUpdate() {
  if (row_.timer) UIUtil::SetLabel(label_Value, Production::TimeText(row_.timer->remainTime()));
}

void CraftCardUI::OnClickPlayerCard() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClick_();
}
