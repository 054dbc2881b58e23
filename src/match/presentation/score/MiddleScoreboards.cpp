/*
 * Fills scoreboards that set two teams side by side, for a running match or a finished one. The
 * shared Set writes one side's score, name, logo and colour. The running board adds the inning and
 * whether the user bats or fields, the finished one a result icon and a grey loser.
 */
#include "match/presentation/score/MiddleScoreboards.h"

#include "app/text/TextUtility.h"
#include "cards/rosters/TeamInfo.h"
#include "cards/widgets/TeamMarks.h"
#include "engine/scene/FieldList.h"
#include "league/TeamUtility.h"
#include "match/core/GameResult.h"
#include "ui/screens/UIUtil.h"

using namespace Manage::Utility;

TEMPLATE("GamePlay/Item/PlayMiddleScoreboard", MatchPlayMiddleScoreboardUI)
TEMPLATE("GamePlay/Item/EndMiddleScoreboard", MatchEndMiddleScoreboardUI)

constexpr int kAway = 0, kHome = 1;

void MiddleScoreboard::Describe(Fields& f) {
  FIELDS(label_teamScore, label_teamName, label_Field, sprite_teamlogo, sprite_teamColor);
}

// `side` indexes the two-element arrays unchecked, so it must be kAway or kHome.
void MiddleScoreboard::Set(int side, int score, int teamGroupID) {
  constexpr StringId kAwayText{900159}, kHomeText{900160};
  using namespace UnitEnum;
  UIUtil::SetLabel(label_teamScore[side], std::to_string(score));
  UIUtil::SetLabel(label_Field[side], side == kAway ? kAwayText : kHomeText);
  UIUtil::SetLabel(label_teamName[side], GetTeamName(teamGroupID, Language::Korean, Length::Short));
  Unit::TeamMarks::SetSymbol(sprite_teamlogo[side], GetTeamIDFromTeamNO(teamGroupID), TeamSymbol::Symbol_32, true);
  UIUtil::SetColor(sprite_teamColor[side], GetTeamColor(teamGroupID));
}

void MatchPlayMiddleScoreboardUI::Describe(Fields& f) {
  MiddleScoreboard::Describe(f);
  FIELDS(label, label_inning);
}

void MatchPlayMiddleScoreboardUI::Apply(const Match::TeamInfo& awayTeam, const Match::TeamInfo& homeTeam,
                                        const Match::GameResult& gameResult) {
  constexpr StringId kTopOf{915021}, kBottomOf{915022}, kBatting{915085}, kFielding{915086};
  Set(kAway, gameResult.awayScore(), awayTeam.teamNo);
  Set(kHome, gameResult.homeScore(), homeTeam.teamNo);
  bool isTop = gameResult.gameScore->inningType == Match::InningType::Top;
  UIUtil::SetLabel(label_inning, GetStringFormat(isTop ? kTopOf : kBottomOf, gameResult.gameScore->inning));
  // The away team bats in the top half and the home team in the bottom half. If the batting team
  // is not the user's, the label says fielding.
  UIUtil::SetLabel(label, (isTop ? awayTeam : homeTeam).isUserTeam() ? kBatting : kFielding);
}

void MatchEndMiddleScoreboardUI::Describe(Fields& f) {
  MiddleScoreboard::Describe(f);
  FIELD(sprite_result);
}

void MatchEndMiddleScoreboardUI::Apply(const Match::TeamInfo& awayTeam, const Match::TeamInfo& homeTeam,
                                       const Match::GameResult& gameResult) {
  int homeLead = gameResult.homeDeltaScore();
  // A positive lead means the home team won. For a draw this picks the away team, but the value
  // goes unused because the icon tests for a draw first.
  bool isUsersWin = (homeLead > 0 ? homeTeam : awayTeam).isUserTeam();
  UIUtil::SetSprite(sprite_result, homeLead == 0 ? "ICON_DRAW" : isUsersWin ? "ICON_WIN" : "ICON_LOSE");
  Set(kAway, gameResult.awayScore(), awayTeam.teamNo);
  Set(kHome, gameResult.homeScore(), homeTeam.teamNo);
  // Must come after both Set calls, which paint the team colours and would cover the grey. With
  // home ahead 5 to 3 the lead is 2, and the away side turns grey.
  UIUtil::SetColor(sprite_teamColor[homeLead > 0 ? kAway : kHome], Color::Bytes(66, 66, 66, 102));
}
