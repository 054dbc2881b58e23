#include "modes/results/MatchResultBoardUI.h"

#include "cards/rosters/TeamInfo.h"
#include "match/core/GameScore.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "modes/season/standings/Team.h"
#include "modes/teams/ShowTeam.h"
#include "modes/versus/records/MatchTeam.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Match/MatchResultBoardUI", MatchResultBoardUI)

template <class Team>
void MatchResultBoardUI::Show(const Team& awayTeam, const Team& homeTeam, const Match::GameScore& gScore,
                              bool isHomeTeam) {
  for (const auto& [widget, team] : {std::pair{uiAwayTeam, &awayTeam}, {uiHomeTeam, &homeTeam}}) {
    if (!widget) continue;
    ShowTeam(*widget, *team);
    widget->SetTeamSubColorFromTeamID(team->teamID, Match::TeamDisplay::kWash);
  }
  uiGameResult.Apply(gScore.awayScore, gScore.homeScore, isHomeTeam);
}

void MatchResultBoardUI::Apply(const Match::TeamInfo& awayTeam, const Match::TeamInfo& homeTeam,
                               const Match::GameScore& gScore) {
  Show(awayTeam, homeTeam, gScore, homeTeam.isUserTeam());
}

void MatchResultBoardUI::Apply(const Season::Team& awayTeam, const Season::Team& homeTeam,
                               const Match::GameScore& gScore) {
  Show(awayTeam, homeTeam, gScore, homeTeam.isUserTeam);
}

void MatchResultBoardUI::Apply(const Versus::MatchTeam& awayTeam, const Versus::MatchTeam& homeTeam,
                               const Match::GameScore& gScore) {
  Show(awayTeam, homeTeam, gScore, homeTeam.isPlayTeam);
}

std::string MatchResultBoardUI::GameResultUI::GetResultLabel(int teamScore, int otherTeamScore) {
  return teamScore > otherTeamScore ? "W" : teamScore < otherTeamScore ? "L" : "T";
}

std::string MatchResultBoardUI::GameResultUI::GetResultSprite(int teamScore, int otherTeamScore) {
  return teamScore > otherTeamScore ? "ICON_WIN" : teamScore < otherTeamScore ? "ICON_LOSE" : "ICON_DRAW";
}

std::string MatchResultBoardUI::GameResultUI::GetUserResultSprite(int awayScore, int homeScore, bool isHomeTeam) {
  return isHomeTeam ? GetResultSprite(homeScore, awayScore) : GetResultSprite(awayScore, homeScore);
}

void MatchResultBoardUI::GameResultUI::Apply(int awayScore, int homeScore, bool isHomeTeam) const {
  constexpr StringId kFinal{912237};
  UIUtil::SetLabel(label_score, kFinal);
  UIUtil::SetLabel(label_awayScore, std::to_string(awayScore));
  UIUtil::SetLabel(label_homeScore, std::to_string(homeScore));
  UIUtil::SetLabel(label_awayResult, GetResultLabel(awayScore, homeScore));
  UIUtil::SetLabel(label_homeResult, GetResultLabel(homeScore, awayScore));
  UIUtil::SetSprite(sprite_gameResult, GetUserResultSprite(awayScore, homeScore, isHomeTeam));
}
