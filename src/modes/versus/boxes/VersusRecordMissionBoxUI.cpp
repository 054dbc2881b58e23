/*
 * Lists a mode's record missions, shows the steps of the selected one and lets the user replace
 * the current one. The mission data is read through info(), which goes back to VersusManager each
 * time, so Refresh shows what the manager holds at that moment. Tapping a mission only moves the
 * selection. A change passes through a question, a cash check and then the callback given to
 * OpenRecord; StartRefresh redraws the box afterwards.
 */
#include "modes/versus/boxes/VersusRecordMissionBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/MoneyUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/boxes/VersusRecordRewardUI.h"
#include "modes/versus/tables/VersusRecordMissionChargeTBL.h"
#include "modes/versus/tables/VersusRecordMissionNameTBL.h"
#include "modes/versus/widgets/EffectVersusRecordMission.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Versus/VersusRecordMissionButton", VersusRecordMissionButton)
TEMPLATE("Versus/VersusRecordMissionBoxUI", VersusRecordMissionBoxUI)

using Manage::Utility::GetStringFormat;

// Once btChangeCount reaches this number, isChangeLock() holds and the change button is disabled.
constexpr int kMostChanges = 4;

void VersusRecordMissionButton::Describe(Fields& f) {
  FIELDS(label_Name, sprite_Select, sprite_Clear);
  METHOD(OnClickMission);
}

void VersusRecordMissionButton::Apply(int type, bool isClear) {
  nMissionType = type;
  object().name = Format("Mission.{0}", type);
  UIUtil::SetLabel(label_Name, VersusRecordMissionNameTBL::GetDataName(type));
  UIUtil::SetActive(sprite_Clear, isClear);
}

// Select calls this on the shown buttons with one type, so marking the new choice also clears the
// old mark.
void VersusRecordMissionButton::ShowSelection(int selectedType) {
  UIUtil::SetActive(sprite_Select, selectedType == nMissionType);
}

void VersusRecordMissionBoxUI::OpenRecord(Versus::eModeType modeType, dgChangeInvoke dgMissionChange) {
  auto box = MainUI::ActiveUI<VersusRecordMissionBoxUI>(UI::VersusRecordMissionBox, "Versus/VersusRecordMissionBoxUI");
  box->onClickMissionChange = std::move(dgMissionChange);
  // Refresh reads the mode's record through info(), so it may only run once ApplyMode has found
  // the mode.
  if (box->ApplyMode(modeType)) box->Refresh();
}

void VersusRecordMissionBoxUI::StartRefresh() {
  // The user may have closed the box in the meantime, and then there is nothing to redraw.
  if (!MainUI::IsActiveUI(UI::VersusRecordMissionBox)) return;
  auto box = MainUI::GetUI<VersusRecordMissionBoxUI>(UI::VersusRecordMissionBox);
  box->Start(box->RefreshAfterEffect());
}

void VersusRecordMissionBoxUI::Describe(Fields& f) {
  VersusModeBoxUI::Describe(f);
  FIELDS(label_CurrMission, label_AllMissions, label_Price, sprite_Cash, button_Change, uiList, uiLadder);
  METHOD(OnClickChange);
}

const VersusInfo& VersusRecordMissionBoxUI::info() const { return At(VersusManager::Inst().vsModeInfo, modeType); }

bool VersusRecordMissionBoxUI::isChangeLock() const { return info().vsRecordMission.btChangeCount >= kMostChanges; }

// Adds 1 while a change is left and 0 once locked: a count of 0 gives 1, 3 gives 4, and 4 stays 4.
// So currCost() never asks for the price of a fifth change.
int VersusRecordMissionBoxUI::nextChange() const { return info().vsRecordMission.btChangeCount + !isChangeLock(); }

int VersusRecordMissionBoxUI::currCost() const { return VersusRecordMissionChargeTBL::GetDataCost(nextChange()); }

// Checks once a frame whether the effect is still active. If none is running, the loop is skipped
// and the refresh happens at once.
Routine VersusRecordMissionBoxUI::RefreshAfterEffect() {
  while (EffectVersusRecordMission::isActiveEff()) co_await NextFrame{};
  Refresh();
}

void VersusRecordMissionBoxUI::Refresh() {
  constexpr StringId kAllClear{913104}, kAllMissions{913086};
  const Versus::RecordMission& missions = info().vsRecordMission;
  int current = missions.btCurrentMission;
  ShowPrice();
  // A current mission of 0 stands for none, so it is not looked up in the name table and the
  // all-clear text is shown instead.
  UIUtil::SetLabel(label_CurrMission, current != 0 ? VersusRecordMissionNameTBL::GetDataName(current) : kAllClear);
  UIUtil::SetLabel(label_AllMissions, GetStringFormat(kAllMissions, Count(missions.recordMissionInfo)));
  uiList->RemoveAll();
  for (const Versus::RecordMissionInfo& mission : missions.recordMissionInfo) {
    Ref<VersusRecordMissionButton> button = uiList->AddItem<VersusRecordMissionButton>();
    button->Apply(mission.btMissionType, missions.IsClear(mission.btMissionType));
    button->onClickMission = {this, &VersusRecordMissionBoxUI::OnClickMission};
  }
  uiList->ResetPosition();
  // Has to come after the list is filled, because Select marks only the buttons that exist by
  // then.
  Select(current);
}

void VersusRecordMissionBoxUI::ShowPrice() {
  constexpr StringId kFree{913089};
  constexpr UIColor kYellow{255, 210, 0};
  // Only a count of 0 is free. After one change the label shows the price of change 2, and after
  // the fourth it keeps the price of change 4 beside a disabled button.
  bool isFree = info().vsRecordMission.btChangeCount == 0;
  button_Change->SetEnabled(!isChangeLock());
  UIUtil::SetActive(sprite_Cash, !isFree);
  isFree ? UIUtil::SetLabel(label_Price, kFree, kYellow)
         : UIUtil::SetLabel(label_Price, std::to_string(currCost()), CustomColor::Color_07);
}

// Keeps the list's mark and the reward steps on the same mission. It changes only what is
// displayed, not the user's current mission.
void VersusRecordMissionBoxUI::Select(int type) {
  for (const auto& button : uiList->ShownItems<VersusRecordMissionButton>()) button->ShowSelection(type);
  uiLadder->Apply(info().vsRecordMission, type);
}

void VersusRecordMissionBoxUI::OnClickMission(int type) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  Select(type);
}

void VersusRecordMissionBoxUI::OnClickChange() {
  constexpr StringId kNoChangeLeft{913102}, kNoMissionLeft{913103}, kChangeMission{913095}, kAskToChange{913096};
  AppSound::PlayUISound(UIEffectSound::Ok);
  bool isUnchangeable =
      info().vsCurrRecordMission.btIsAllClear == 1 || info().vsRecordMission.GetRemainMissionCount() < 1;
  // If both reasons apply, the user is told that no change is left, because the lock is tested
  // first for the message.
  if (isChangeLock() || isUnchangeable)
    return void(
        MessageBoxUI::Open({.notiType = NotiType::Alert, .msg = isChangeLock() ? kNoChangeLeft : kNoMissionLeft}));
  // Nothing is changed yet: the request goes out only from OnChangeAnswered. With one change made,
  // the question names change 2 and its price.
  MessageBoxUI::Open({.msgType = MsgType::OkCancel,
                      .title = kChangeMission,
                      .msg = GetStringFormat(kAskToChange, nextChange(), VersusRecordMissionChargeTBL::GetCostCount()),
                      .onMsg = {this, &VersusRecordMissionBoxUI::OnChangeAnswered}},
                     {.nCash = currCost()});
}

void VersusRecordMissionBoxUI::OnChangeAnswered(MsgID answer) {
  AppSound::PlayUISound(answer == MsgID::Ok ? UIEffectSound::Ok : UIEffectSound::Cancel);
  // The money check runs only after Ok, since the first condition ends the test for other answers.
  // The price is worked out again from the count at the time of the answer.
  if (answer != MsgID::Ok || !Manage::App::Utility::IsValidByMoney(E_GAME_MONEY::eGM_CASH, currCost())) return;
  const Versus::RecordMission& missions = info().vsRecordMission;
  // Passes the number of changes already made, not the number of the next one: for the second
  // change of the week it is 1.
  onClickMissionChange(VersusManager::Inst().seasonNo(), ToInt(modeType), missions.btCurrentMission,
                       missions.btChangeCount);
}
