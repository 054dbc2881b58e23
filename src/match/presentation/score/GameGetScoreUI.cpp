/*
 * Fills the two team blocks of a score panel from the game manager. Apply hands each side its team
 * and current score, and TeamScoreInfo passes them on to the team widget and the score label.
 */
#include "match/presentation/score/GameGetScoreUI.h"

#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "team/widgets/TeamInfoUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("GamePlay/Panel/GetScoreUI", GameGetScoreUI)

void GameGetScoreUI::Apply() {
  awayTeam.Apply(*gameMgr().awayTeam, gameMgr().gameInfo.awayScore());
  homeTeam.Apply(*gameMgr().homeTeam, gameMgr().gameInfo.homeScore());
}

void GameGetScoreUI::TeamScoreInfo::Describe(Fields& f) { FIELDS(unit_TeamInfo, label_Score); }

void GameGetScoreUI::TeamScoreInfo::Apply(const Match::Team& team, int score) const {
  Match::TeamDisplay::ShowTeam(unit_TeamInfo, team);
  UIUtil::SetLabel(label_Score, std::to_string(score));
}
