/*
 * Draws a tile as a game, a day off or an empty day. Apply and ApplyRestDay choose the text and
 * colours, hand them to Show and then set the parts that differ; Hide does its own drawing. Tiles
 * are reused for other rounds, so the logo and the away mark are set both on and off. The stored
 * round is what a click reports.
 */
#include "modes/season/progress/SeasonScheduleItemUI.h"

#include "app/sound/AppSound.h"
#include "cards/widgets/TeamMarks.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Sprite.h"
#include "modes/season/SeasonTexts.h"
#include "modes/season/schedule/MatchInfo.h"
#include "ui/look/CustomColor.h"
#include "ui/look/ResultColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/Item/ScheduleDay", SeasonScheduleItemUI)

using namespace CustomColor;

void SeasonScheduleItemUI::Describe(Fields& f) {
  FIELDS(label_count, label_score, label_away, label_empty, sprite_Bg, sprite_logo, playGroup, goToday);
  METHOD(OnClick);
}

SeasonScheduleItemUI::Look SeasonScheduleItemUI::OpenDay(bool isToday) {
  return {isToday ? Color_07 : Color_05, Color_10, Color_08};
}

// The lead is the user's margin: above 0 a win, below 0 a loss. A draw keeps the text colours of
// an open day.
SeasonScheduleItemUI::Look SeasonScheduleItemUI::Outcome(int lead) {
  if (lead == 0) return {Color_03, Color_10, Color_08};
  return {lead > 0 ? ResultColor::kWin : ResultColor::kLoss, Color_06, Color_06};
}

void SeasonScheduleItemUI::Apply(const Season::MatchInfo& game, int userTeamID, bool isToday) {
  constexpr StringId kNextGame{911620};
  bool isAway = game.awayTeamID == userTeamID;
  if (game.isMatchEnd) {
    // Flips the margin for an away user: a home side winning 5 to 3 gives 2 to a home user and -2
    // to an away user.
    int lead = (game.homeTeamScore - game.awayTeamScore) * (isAway ? -1 : 1);
    // The away score stands first whichever side the user is on.
    Show(game.roundNumber, Format("{0} : {1}", game.awayTeamScore, game.homeTeamScore), Outcome(lead));
  } else {
    Show(game.roundNumber, isToday ? kNextGame : Text("-"), OpenDay(isToday));
  }
  goToday->SetActive(isToday && !game.isMatchEnd);
  UIUtil::SetActive(label_away, isAway);
  UIUtil::SetActive(sprite_logo, true);
  // Shows the opponent's logo, not the user's own.
  Unit::TeamMarks::SetSymbol(sprite_logo, isAway ? game.homeTeamID : game.awayTeamID, UnitEnum::TeamSymbol::Symbol_64,
                             false);
}

void SeasonScheduleItemUI::ApplyRestDay(int round, bool isToday) {
  constexpr StringId kDayOff{911064};
  Show(round, kDayOff, OpenDay(isToday));
  goToday->SetActive(isToday);
  UIUtil::SetActive(label_away, false);
  UIUtil::SetActive(sprite_logo, false);
}

void SeasonScheduleItemUI::Show(int round, const Text& score, const Look& look) {
  roundNumber = round;
  // Undoes an earlier Hide, since the same tile may have been empty on the previous page.
  playGroup->SetActive(true);
  UIUtil::SetActive(label_empty, false);
  UIUtil::SetColor(sprite_Bg, look.background);
  UIUtil::SetLabel(label_count, Season::App::Utility::GetSeasonRoundName(round), look.round);
  UIUtil::SetLabel(label_score, score, look.score);
}

void SeasonScheduleItemUI::Hide() {
  // Rounds count from 1, so 0 marks a tile without one.
  roundNumber = 0;
  playGroup->SetActive(false);
  UIUtil::SetActive(label_empty, true);
  UIUtil::SetColor(sprite_Bg, Color_05);
  UIUtil::SetAlpha(sprite_Bg, 0.08f);
}

void SeasonScheduleItemUI::OnClick() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onclick(roundNumber);
}
