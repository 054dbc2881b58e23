#include "modes/versus/result/VersusMatchResultViewUI.h"

#include "app/sound/AppSound.h"
#include "cards/rosters/TeamInfo.h"
#include "engine/layout/Template.h"
#include "match/core/DataManager.h"
#include "match/core/GameResult.h"
#include "match/core/TeamManager.h"
#include "match/presentation/score/MatchScoreBoardUI.h"
#include "modes/results/MatchResultBoardUI.h"
#include "modes/results/MatchResultPitcherUI.h"
#include "modes/results/MatchResultTeamRecUI.h"
#include "modes/results/SeasonMatchRecordBoxUI.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/result/MatchResultVsEffGradeUI.h"
#include "modes/versus/result/MatchResultVsPointGradeUI.h"
#include "social/friends/FriendMessages.h"

COMPONENT(VersusMatchResultViewUI)

void VersusMatchResultViewUI::Describe(Fields& f) {
  MatchResultGroupUI::Describe(f);
  METHOD(OnClickFriend);
  METHOD(OnClickGameRecord);
}

void VersusMatchResultViewUI::Apply(VersusManager& versusMgr) {
  constexpr StringId kHighlights{913024};
  const Match::DataManager& match = *versusMgr.matchDataMgr;
  const Match::TeamInfo &away = *match.teamMgr->awayTeam(), &home = *match.teamMgr->homeTeam();
  const Match::GameResult& result = *match.gameResult;
  bool isHome = home.isUserTeam();
  friendName = (isHome ? away : home).teamName;

  groupResultBoard.uiObject->Apply(away, home, *result.gameScore);
  groupScoreBoard.uiObject->Apply(away, home, *result.gameScore);
  groupPitcherRec.uiObject->Apply(result, isHome);
  if (groupMyTeamRec.isValid())
    groupMyTeamRec.uiObject->Apply(kHighlights, isHome ? *result.homeTeamRecord : *result.awayTeamRecord);
  if (groupVersusPointGrade.isValid()) ApplyGrade(*versusMgr.vsCurrent());
}

void VersusMatchResultViewUI::ApplyGrade(const VersusInfo& info) {
  bool wasForClass = info.GetBalance(false) != Versus::eBalanceType::Rank;
  groupVersusEffGrade.SetActive(wasForClass);
  groupVersusPointGrade.SetActive(!wasForClass);
  wasForClass ? groupVersusEffGrade.uiObject->Apply(info) : groupVersusPointGrade.uiObject->Apply(info);
}

void VersusMatchResultViewUI::OnClickFriend() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  Net::GProtocol::OnSend_R_FRIEND_REQUEST(friendName);
}

void VersusMatchResultViewUI::OnClickGameRecord() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  const Match::DataManager& match = *VersusManager::Inst().matchDataMgr;
  const Match::TeamInfo &away = *match.teamMgr->awayTeam(), &home = *match.teamMgr->homeTeam();
  SeasonMatchRecordBoxUI::Open(*match.gameResult, home.isUserTeam(), away.teamName, home.teamName);
}
