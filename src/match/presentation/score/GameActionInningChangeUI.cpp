#include "match/presentation/score/GameActionInningChangeUI.h"

#include "match/core/GameManager.h"
#include "match/core/GameScore.h"
#include "match/core/Team.h"
#include "match/presentation/score/MatchScoreBoardUI.h"

COMPONENT(GameActionInningChangeUI)

void GameActionInningChangeUI::Describe(Fields& f) { FIELDS(match_ScoreRec, inningInfos, nextBatters); }

bool GameActionInningChangeUI::IsShownIn(StateType state) const {
  return state == StateType::ChangeInning && !gameMgr().isTurnVersus();
}

void GameActionInningChangeUI::Apply() {
  const Match::GameScore& score = *gameMgr().gameInfo.gameScore;
  match_ScoreRec->Apply(*gameMgr().awayTeam->teamInfo, *gameMgr().homeTeam->teamInfo, score);
  inningInfos.ApplyNext(score);
  const Match::Team& dueUp = *gameMgr().defenseTeam;
  for (int slot = dueUp.curBattingOrder; const NextBatter& next : nextBatters)
    next.Apply(*dueUp.batters[slot++ % Match::kBattingOrderLength]);
}
