#include "modes/season/scene/SeasonMatchFinishScene.h"

#include "app/frame/Assert.h"
#include "league/tables/TeamGroupTBL.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/allstar/AllStarMessages.h"
#include "modes/season/messages/PostSeasonMessages.h"
#include "modes/season/messages/RoundMessages.h"
#include "modes/season/scene/SeasonScene.h"
#include "ui/screens/WaitingUI.h"

void SeasonMatchFinishScene::Enter() {
  SeasonSubScene::Enter();
  SeasonManager& season = seasonMgr();
  season.OnStatus(SeasonStatus::MatchFinish);
  WaitingUI::Active(true);

  bool isBreakTime = !season.GetUserMatchPlay();
  // The post-season has no days off.
  if ((isBreakTime && !season.isPennantRace()) || !season.ApplyRoundFinish(!isBreakTime, false)) {
    LogMistake();
    return SeasonScene::GiveUp();
  }
  ReportRound(isBreakTime);
}

void SeasonMatchFinishScene::ReportRound(bool isBreakTime) {
  if (!seasonMgr().isPennantRace()) return SeasonScene::Insist(Net::GProtocol::OnSend_R_SEASON_POSTSEASON_MATCHEND());
  if (isBreakTime) {
    SeasonScene::Insist(Net::GProtocol::OnSend_R_SEASON_BREAKTIME());
  } else if (seasonMgr().isPlayAllStar()) {
    return SeasonScene::Insist(Net::GProtocol::OnSend_R_SEASON_ALLSTAR_END());
  } else {
    SeasonScene::Insist(Net::GProtocol::OnSend_R_SEASON_MATCHEND());
  }

  // The records of the players in the other games follow, league by league.
  std::vector<int> leagues = TeamGroupTBL::GetLeagueIDs();
  if (leagues.empty()) leagues.push_back(0);
  for (int league : leagues) Net::GProtocol::OnSend_N_SEASON_MATCHEND(league);
}

void SeasonMatchFinishScene::Exit() {
  WaitingUI::Active(false);
  // Only the server's answer moves the status on. Without it nobody knows whether the round counts, so the season has
  // to be loaded again.
  SeasonStatus status = seasonMgr().status;
  if (status == SeasonStatus::MatchResult || status == SeasonStatus::Playing) {
    seasonMgr().ApplyRoundResult();
  } else {
    seasonMgr().Cleanup();
    seasonMgr().OnStatus(SeasonStatus::None);
  }
}
