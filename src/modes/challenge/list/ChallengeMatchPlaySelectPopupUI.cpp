#include "modes/challenge/list/ChallengeMatchPlaySelectPopupUI.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "engine/ui/Toggle.h"
#include "modes/challenge/ChallengeManager.h"
#include "modes/challenge/ChallengeTexts.h"
#include "modes/challenge/list/ChallengeLineupViewBoxUI.h"
#include "modes/challenge/messages/ChallengeMessages.h"
#include "team/lineupview/RosterSelectBoxUI.h"
#include "team/roster/RosterUtility.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Challenge/ChallengeMatchPlaySelectPopupUI", ChallengeMatchPlaySelectPopupUI)

using Challenge::ActionType;
using Challenge::PlayChoice;

constexpr StringId kStart{943014}, kClaim{943015};

static ChallengeManager& challengeMgr() { return ChallengeManager::Inst(); }

Ref<ChallengeMatchPlaySelectPopupUI> ChallengeMatchPlaySelectPopupUI::Open(Ptr<Challenge::ListInfo> entry,
                                                                           OnPlay onPlay) {
  auto popup = MainUI::ActiveUI<ChallengeMatchPlaySelectPopupUI>(UI::ChallengeMatchPlaySelectPopupUI,
                                                                 "Challenge/ChallengeMatchPlaySelectPopupUI");
  popup->Apply(std::move(entry), std::move(onPlay));
  return popup;
}

void ChallengeMatchPlaySelectPopupUI::Close() { MainUI::InactiveUI(UI::ChallengeMatchPlaySelectPopupUI); }

void ChallengeMatchPlaySelectPopupUI::Describe(Fields& f) {
  ChallengeEntryUI::Describe(f);
  FIELDS(label_RightSubTitle, label_ChallengeCount, label_ClearCount, label_Desc, sprite_RightSubTitle, sprite_Stroke,
         go_UserCount, go_BottomButton, uiToggles_Action, uiToggles_Simul, button_1Btn, button_Roster,
         uiRosterSelectBox);
  METHOD(OnClickPlay);
  METHOD(OnClickRosterBoxOpen);
  METHOD(OnClickLineupView);
  METHOD(OnClose);
}

void ChallengeMatchPlaySelectPopupUI::Apply(Ptr<Challenge::ListInfo> entry, OnPlay onPlay) {
  ChallengeEntryUI::Apply(std::move(entry), std::move(onPlay));
  UIUtil::SetLabel(label_RightSubTitle, KindName(listInfo->actionType));
  UIUtil::SetColor(sprite_RightSubTitle, KindColor(listInfo->actionType));
  for (const Ref<Sprite>& stroke : sprite_Stroke)
    UIUtil::SetColor16(stroke, listInfo->isPossibleReward() ? "23B21C" : "323B40");
  ShowWaysToPlay();
  ShowButtons();
  ShowRoster();
}

void ChallengeMatchPlaySelectPopupUI::ShowWaysToPlay() {
  bool isPlayable = listInfo->isPossiblePlay();
  PlayChoice choice = listInfo->_playType();
  UIUtil::SetActive(uiToggles_Action, isPlayable && choice != PlayChoice::SimulationOnly);
  UIUtil::SetActive(uiToggles_Simul, isPlayable && choice != PlayChoice::ActionOnly);
  uiToggles_Action->Set(choice != PlayChoice::SimulationOnly);
  uiToggles_Simul->Set(choice == PlayChoice::SimulationOnly);
  go_UserCount->SetActive(!isPlayable);
  UIUtil::SetLabel(label_ChallengeCount, std::to_string(listInfo->playCount));
  UIUtil::SetLabel(label_ClearCount, std::to_string(listInfo->totalWinCount));
}

void ChallengeMatchPlaySelectPopupUI::ShowButtons() {
  bool isPlayable = listInfo->isPossiblePlay();
  go_BottomButton->SetActive(isPlayable);
  UIUtil::SetActive(label_Desc, !isPlayable);
  UIUtil::SetButtonEnable(button_1Btn, isPlayable || listInfo->isPossibleReward(), isPlayable ? kStart : kClaim);
}

void ChallengeMatchPlaySelectPopupUI::ShowRoster() {
  uiRosterSelectBox->OnClose();
  UIUtil::SetButton(button_Roster, true, RosterSelectListItem::GetRosterName(challengeMgr().playRoster));
}

void ChallengeMatchPlaySelectPopupUI::OnClickPlay() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  if (listInfo->isPossibleReward()) return void(Net::GProtocol::OnSend_R_CHALLENGE_REWARD(*listInfo));
  challengeMgr().playType = uiToggles_Simul->value() ? ActionType::Simulation : ActionType::Action;
  challengeMgr().selListInfo = listInfo;
  onClickPlay(*listInfo);
  SetActive(false);
}

void ChallengeMatchPlaySelectPopupUI::OnClickRosterBoxOpen() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  uiRosterSelectBox->Apply(challengeMgr().playRoster);
  uiRosterSelectBox->onSelectRoster = {this, &ChallengeMatchPlaySelectPopupUI::OnClick_SelectRoster};
  uiRosterSelectBox->SetActive(true);
}

void ChallengeMatchPlaySelectPopupUI::OnClick_SelectRoster(int roster) {
  int& playRoster = challengeMgr().playRoster;
  if (roster != playRoster) playRoster = Manage::Utility::GetChangeRoster(playRoster);
  ShowRoster();
}

void ChallengeMatchPlaySelectPopupUI::OnClickLineupView() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  uiRosterSelectBox->OnClose();
  ChallengeLineupViewBoxUI::Open();
}

void ChallengeMatchPlaySelectPopupUI::OnClose() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  SetActive(false);
}

bool ChallengeMatchPlaySelectPopupUI::Shuts() {
  OnClose();
  return true;
}
