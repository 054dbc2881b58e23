/*
 * Switches the win, lose and draw marks of both sides and of the user according to the score.
 * Apply derives three flags from the two scores, and every mark follows one of them, so marks from
 * an earlier result are turned off too.
 */
#include "modes/results/ResultUI.h"

#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

namespace GameUI {

TEMPLATE("Match/ResultMarksUI", ResultUI)

void ResultUI::Describe(Fields& f) {
  FIELDS(sprite_AwayWin, sprite_AwayLose, sprite_AwayDraw, sprite_HomeWin, sprite_HomeLose, sprite_HomeDraw,
         sprite_UserWin, sprite_UserLose, sprite_UserDraw, go_WinEffect);
}

void ResultUI::Apply(int awayScore, int homeScore, bool isUserAway) {
  // Exactly one of these is true: 3 to 5 sets homeWins, 4 to 4 sets isDraw.
  bool awayWins = awayScore > homeScore, homeWins = homeScore > awayScore, isDraw = awayScore == homeScore;
  for (const auto& mark : {sprite_AwayWin, sprite_HomeLose}) UIUtil::SetActive(mark, awayWins);
  for (const auto& mark : {sprite_HomeWin, sprite_AwayLose}) UIUtil::SetActive(mark, homeWins);
  for (const auto& mark : {sprite_AwayDraw, sprite_HomeDraw}) UIUtil::SetActive(mark, isDraw);
  // With 3 to 5, a user who is away gets the lose mark and one at home gets the win mark.
  SetUserWin(isUserAway ? awayWins : homeWins);
  SetUserLose(isUserAway ? homeWins : awayWins);
  SetUserDraw(isDraw);
  UIUtil::SetActive(go_WinEffect, isUserAway ? awayWins : homeWins);
}

// These setters touch only the user's mark; the win effect changes only in Apply.
void ResultUI::SetUserWin(bool value) { UIUtil::SetActive(sprite_UserWin, value); }
void ResultUI::SetUserLose(bool value) { UIUtil::SetActive(sprite_UserLose, value); }
void ResultUI::SetUserDraw(bool value) { UIUtil::SetActive(sprite_UserDraw, value); }

}  // namespace GameUI
