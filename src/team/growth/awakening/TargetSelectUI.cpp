/*
 * Shows the card to awaken and derives its gauge and both buttons from the card's experience each
 * time SetTarget is called. Initialize connects the taps and sets the gauge's colours.
 */
#include "team/growth/awakening/TargetSelectUI.h"

#include "cards/PlayerBase.h"
#include "cards/widgets/CardUI.h"
#include "cards/widgets/ExpGauge.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "team/growth/PlayerUpgradeSceneUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(TargetSelectUI)

void TargetSelectUI::Describe(Fields& f) { FIELDS(targetCard, progress_EXP, label_Name, btn_ChargeExp, btn_Awakening); }

void TargetSelectUI::Initialize(Callback<int> onClickCard) {
  targetCard->onClickUID = std::move(onClickCard);
  targetCard->onPressEvent = &PlayerUpgradeSceneUI::OnClickPlayerDetail;
  progress_EXP->SetColors(FillingColor(), FullColor());
}

void TargetSelectUI::SetTarget(const Ptr<PlayerBase>& player) {
  using TeamManage::Upgrade::Utility::PercentOf;
  targetCard->SetActive(bool(player));
  if (player) targetCard->Apply(player);
  UIUtil::SetLabel(label_Name, player ? player->fullName() : "");
  // A card with 300 of 400 points stands at 75 percent, so only charging is enabled; at 400 only
  // the awakening is. A card that cannot be awakened gets neither button.
  double percent = player ? PercentOf(player->Get_AwakeningEXP(), player->Get_AwakeningRequiredEXP()) : 0;
  progress_EXP->SetPercent(percent);
  bool isAwakenable = player && player->isAwakenable();
  btn_ChargeExp->SetEnabled(isAwakenable && percent < 100);
  btn_Awakening->SetEnabled(isAwakenable && percent >= 100);
}
