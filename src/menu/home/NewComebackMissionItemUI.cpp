/*
 * Draws one step of the programme and reports its taps. The state is worked out from
 * `newDailyData` on each `Apply` and not stored, so a card shows progress only once it is applied
 * again. Moving to the mission is left to the board through `onClickMove`, while claiming goes
 * straight to the server and changes nothing on the card by itself.
 */
#include "menu/home/NewComebackMissionItemUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/widgets/DualCardItem.h"
#include "economy/items/ItemToolTip.h"
#include "engine/scene/FieldList.h"
#include "social/missions/MissionMessages.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"
#include "user/daily/MissionNewPlayerTBL.h"

TEMPLATE("BoxUI/DailyCheckBox/NewComebackMissionItem", NewComebackMissionItemUI)

using ComebackState = NewComebackMissionItemUI::MissionState;

static ComebackState StateOf(const MissionNewPlayerData& row) {
  const NewDailyData& programme = UserBase::Inst().newDailyData;
  // The clear count is compared only for the current step. With step 3 current and a condition of
  // 5, step 2 is `Complete` and step 4 is `Lock`, while step 3 is `Current` at a count of 4 and
  // `Reward` from 5 on.
  if (row.nMission_Stage != programme.mission_Current)
    return row.nMission_Stage < programme.mission_Current ? ComebackState::Complete : ComebackState::Lock;
  return programme.mission_ClearCount >= row.nMission_Condition ? ComebackState::Reward : ComebackState::Current;
}

void NewComebackMissionItemUI::Describe(Fields& f) {
  FIELDS(sprite_StepBg, sprite_Arrow, label_StepNum, label_MissionDesc, label_DisableBtn, itemUI, dualCardItem,
         go_CurrentMissionEffect, go_ItemRoot, go_CardRoot, go_Clear, go_ClearEffect, go_Move, go_GetReward,
         go_DisableBtn);
  METHOD(OnClickMove);
  METHOD(OnClickGetReward);
  METHOD(End_Animation);
}

void NewComebackMissionItemUI::Apply(const MissionNewPlayerData& row) {
  constexpr StringId kDone{936072}, kLocked{936073};
  ComebackState state = StateOf(row);
  bool isCurrent = state == ComebackState::Current || state == ComebackState::Reward;
  UIUtil::SetSprite(sprite_StepBg, isCurrent ? "img_missionArrow_blue" : "img_missionArrow_gray");
  UIUtil::SetLabel(label_StepNum, std::to_string(row.nMission_Stage));
  UIUtil::SetLabel(label_MissionDesc, Manage::Utility::GetStringFormat(row.szMission_Text, row.nMission_Condition));
  UIUtil::SetActive(go_CurrentMissionEffect, isCurrent);
  // The arrow leads on to the next card, so the last step has none.
  UIUtil::SetActive(sprite_Arrow, row.nMission_Stage < UserBase::Inst().newDailyData.missionMaxCnt());
  UIUtil::SetActive(go_Clear, state == ComebackState::Complete);
  // Cards come from a pool, so one may return with the effect of its earlier use still on.
  UIUtil::SetActive(go_ClearEffect, false);
  // Exactly one of the three buttons is active: move for `Current`, claim for `Reward`, and the
  // disabled one for `Complete` and `Lock`.
  UIUtil::SetActive(go_Move, state == ComebackState::Current);
  UIUtil::SetActive(go_GetReward, state == ComebackState::Reward);
  UIUtil::SetActive(go_DisableBtn, !isCurrent);
  UIUtil::SetLabel(label_DisableBtn, state == ComebackState::Complete ? kDone : kLocked);
  ShowReward(row);
}

void NewComebackMissionItemUI::ShowReward(const MissionNewPlayerData& row) {
  // The type decides whether `nReward_Item` is read as a card or as an item. The count reaches
  // only the item view, so a card reward shows none.
  bool isCard = row.nReward_Type == MissionNewPlayerData::RewardItemType::PlayerCard;
  UIUtil::SetActive(go_CardRoot, isCard);
  UIUtil::SetActive(go_ItemRoot, !isCard);
  if (isCard) return dualCardItem->Apply(row.nReward_Item, PlayStyle::None);
  itemUI->SetToolTip(&ItemToolTip::Inst());
  itemUI->Apply({row.nReward_Item, row.nReward_Count}, false);
}

void NewComebackMissionItemUI::PlayClear() {
  // `Apply` has already switched on the finished mark of a completed step. It makes way for the
  // effect here, and `End_Animation` swaps the two back.
  UIUtil::SetActive(go_Clear, false);
  UIUtil::SetActive(go_ClearEffect, true);
}

void NewComebackMissionItemUI::End_Animation() {
  UIUtil::SetActive(go_ClearEffect, false);
  UIUtil::SetActive(go_Clear, true);
  // Called last, so the board scrolls on only when the mark is in place.
  onClearEnd();
}

void NewComebackMissionItemUI::OnClickMove() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickMove();
}

void NewComebackMissionItemUI::OnClickGetReward() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Passes no step number; the button that leads here is shown only on the current step.
  Net::GProtocol::OnSend_R_COMEBACK_MISSION_REWARD();
}
