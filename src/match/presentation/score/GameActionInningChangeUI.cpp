#include "match/presentation/score/GameActionInningChangeUI.h"

#include "app/text/TextUtility.h"
#include "cards/widgets/CardUI.h"
#include "match/core/GameManager.h"
#include "match/core/GameScore.h"
#include "match/core/Team.h"
#include "match/presentation/score/MatchScoreBoardUI.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "ui/screens/UIUtil.h"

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

void GameActionInningChangeUI::NextBatter::Describe(Fields& f) { FIELDS(smallCardItem, label_Record); }

void GameActionInningChangeUI::NextBatter::Apply(const Match::Player& batter) const {
  constexpr StringId kOrderWord{910019};
  Match::TeamDisplay::ShowCard(smallCardItem, batter);
  Ptr<BatterRecord> today = batter.batterRec();
  UIUtil::SetLabel(label_Record,
                   Format("{0}{1}({2}/{3})", batter.batterIdx() + 1, Manage::Utility::GetString(kOrderWord),
                          today ? today->HIT() : 0, today ? today->AB() : 0));
}
