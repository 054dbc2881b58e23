#include "modes/challenge/list/ChallengeLineupViewBoxUI.h"

#include "cards/rosters/TeamAbilityTBL.h"
#include "cards/rosters/TeamInfo.h"
#include "engine/scene/FieldList.h"
#include "league/TeamUtility.h"
#include "modes/challenge/ChallengeManager.h"
#include "modes/challenge/ChallengeTexts.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/widgets/VersusRateRecordsInfoUI.h"
#include "team/roster/LobbyQuestions.h"
#include "team/users/UserRosterInfo.h"
#include "team/users/UserVsRankInfo.h"
#include "team/widgets/TeamAbilityUnitUI.h"
#include "team/widgets/TeamInfoUI.h"
#include "team/widgets/TeamPowerUnitUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("BoxUI/ChallengeBox/ChallengeLineupViewBoxUI", ChallengeLineupViewBoxUI)

using namespace Manage::Utility;

Ref<ChallengeLineupViewBoxUI> ChallengeLineupViewBoxUI::Open() {
  return Show(ChallengeManager::Inst().playRoster, nullptr, nullptr);
}

Ref<ChallengeLineupViewBoxUI> ChallengeLineupViewBoxUI::Open(Ptr<UserRosterInfo> opponent) {
  return Show(Roster::defRosterNo, std::move(opponent), ChallengeManager::Inst().selListInfo);
}

Ref<ChallengeLineupViewBoxUI> ChallengeLineupViewBoxUI::Show(int rosterNo, Ptr<UserRosterInfo> opponent,
                                                             Ptr<Challenge::ListInfo> entry) {
  auto box = MainUI::ActiveUI<ChallengeLineupViewBoxUI>(UI::ChallengeLineUpViewBox,
                                                        "BoxUI/ChallengeBox/ChallengeLineupViewBoxUI");
  box->setInfo.emplace(LineupView::ContentsType::Challenge, true, LineupBoxSetInfo::SelectType::None);
  box->tabSound = UIEffectSound::Ok;
  box->onChangeLineup = &Lobby::GoToRosterEditor;
  box->userRosterInfo = std::move(opponent);
  box->listInfo = std::move(entry);
  box->Apply(rosterNo);
  return box;
}

void ChallengeLineupViewBoxUI::Describe(Fields& f) {
  LineupViewBoxUI::Describe(f);
  FIELDS(go_ChallengeInfo, buttonEx_MoveChangeLineup, sprite_PlayType, label_PlayType, label_RankType,
         label_ChallengeUserCount, label_ClearUserCount, uiRateRecordsInfo);
}

void ChallengeLineupViewBoxUI::Apply(int rosterNo) {
  LineupViewBoxUI::Apply(rosterNo);
  bool isOwn = !listInfo;
  go_ChallengeInfo->SetActive(!isOwn);
  uiRateRecordsInfo->SetActive(isOwn);
  buttonEx_MoveChangeLineup->SetActive(isOwn);
  if (isOwn) return uiRateRecordsInfo->Apply(VersusManager::Inst().GetMyVsRankInfo().get());
  ShowChallenge();
}

void ChallengeLineupViewBoxUI::RefreshUI() {
  LineupViewBoxUI::RefreshUI();
  // A challenge is always played with a designated hitter.
  if (!userRosterInfo) unit_TeamPower->SetTeamPowerInfo(setInfo->rosterNo(), true);
  if (TeamAbilityTBL::IsInAIList(shownRoster()->teamAbilityIDs[Match::TeamInfo::kDeckSlot]))
    At(lstTeamAbility, 0)->SetTeamIcon(GetTeamNoFromTeamID(shownTeamID()));
}

int ChallengeLineupViewBoxUI::shownTeamID() const {
  if (!userRosterInfo) return 0;
  // In a weekly challenge this is the number of the opponent's club, but in an event it is the id of their team.
  int team = userRosterInfo->userTeamNo;
  return GetTeamListData(team) ? team : GetTeamIDFromTeamNO(team);
}

void ChallengeLineupViewBoxUI::ShowChallenge() {
  const Challenge::ListInfo& it = *listInfo;
  unit_TeamInfo->SetTeamSymbolFromTeamID(shownTeamID(), UnitEnum::TeamSymbol::Symbol_32, false);
  if (!it.isUser) unit_TeamInfo->SetUserName(it.GetTeamName());
  UIUtil::SetColor(sprite_PlayType, it.isUser ? KindColor(it.actionType) : UIColor("570D0A"));
  UIUtil::SetLabel(label_PlayType, it.isUser ? KindName(it.actionType) : Challenge::kEvent);
  UIUtil::SetLabel(label_RankType, it.GetRankString());
  UIUtil::SetLabel(label_ChallengeUserCount, std::to_string(it.playCount));
  UIUtil::SetLabel(label_ClearUserCount, std::to_string(it.totalWinCount));
}
