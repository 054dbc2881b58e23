/*
 * Shows the end of a match: both teams with their scores, the stadium, and one of three result
 * sprites. Apply reads the final score and lets each TeamScore dim itself if its team lost, while
 * JudgeWinner decides the sprite from the user's side.
 */
#include "match/presentation/score/GameResultUI.h"

#include "league/TeamUtility.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/GameScore.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "team/widgets/TeamInfoUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(GameResultUI)

void GameResultUI::Describe(Fields& f) {
  FIELDS(awayTeam, homeTeam, label_StadiumName, sprite_Win, sprite_Lose, sprite_Draw);
}

// A match for which isHomerun() still holds at GameEnd does not bring this screen up.
bool GameResultUI::IsShownIn(StateType state) const { return state == StateType::GameEnd && !gameMgr().isHomerun(); }

void GameResultUI::Apply() {
  const Match::GameScore& score = *gameMgr().gameInfo.gameScore;
  // The comparison is strict, so a draw dims neither team.
  awayTeam.Apply(*gameMgr().awayTeam, score.awayScore, score.awayScore < score.homeScore);
  homeTeam.Apply(*gameMgr().homeTeam, score.homeScore, score.homeScore < score.awayScore);
  UIUtil::SetLabel(label_StadiumName, Manage::Utility::GetStadiumName(Match::Instance::dataMgr->setInfo.stadiumID));

  int outcome = JudgeWinner();
  UIUtil::SetActive(sprite_Win, outcome > 0);
  UIUtil::SetActive(sprite_Lose, outcome < 0);
  UIUtil::SetActive(sprite_Draw, outcome == 0);
}

int GameResultUI::JudgeWinner() {
  const Match::GameScore& score = *gameMgr().gameInfo.gameScore;
  // The score of the user's team goes first, so a positive result means a win. If the user is away
  // and loses 3 to 5, Compare(3, 5) is negative and sprite_Lose shows.
  if (gameMgr().homeTeam->isMyTeam()) return Compare(score.homeScore, score.awayScore);
  return gameMgr().awayTeam->isMyTeam() ? Compare(score.awayScore, score.homeScore) : 0;
}

void GameResultUI::TeamScore::Describe(Fields& f) {
  ModeTeamBlock::Describe(f);
  FIELD(label_Score);
}

void GameResultUI::TeamScore::Apply(const Match::Team& team, int score, bool bLose) const {
  ModeTeamBlock::Apply(team);
  UIUtil::SetLabel(label_Score, std::to_string(score));
  // Comes after the block is filled, so that the loser's colours are the last ones set.
  if (bLose) SetLose();
}

void GameResultUI::TeamScore::SetLose() const {
  UIUtil::SetColor(label_Score, CustomColor::Color_07);
  UIUtil::SetAlpha(label_Score, 0.6f);
  // The score label is dimmed even in a block without a team widget.
  if (!unit_teamInfo) return;
  Color wash = CustomColor::Color_02;
  // Only the copy for the sub colour gets the wash's alpha; the team colour below uses Color_02 as
  // it is.
  wash.a = Match::TeamDisplay::kWash;
  unit_teamInfo->SetTeamSubColor(wash);
  unit_teamInfo->SetTeamColor(CustomColor::Color_02);
  unit_teamInfo->SetTeamNameColor(CustomColor::Color_04);
}
