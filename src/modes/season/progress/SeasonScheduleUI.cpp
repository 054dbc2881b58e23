/*
 * Fills one set of ten tiles with either a page of the pennant race or the games of the user's
 * series. Apply creates the tiles before either path runs, because both go through Itemlist. In
 * the race, a change of page goes through OnPageAction to ShowPage, which works out the rounds
 * from the page number. A click on a tile brings back its round, and OnOpenMatchTeamBox gathers
 * the games for it from the race or the series.
 */
#include "modes/season/progress/SeasonScheduleUI.h"

#include "app/frame/Config.h"
#include "app/helpers/GameObjectPool.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Grid.h"
#include "engine/ui/ProgressBar.h"
#include "engine/ui/Sprite.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/progress/SeasonScheduleItemUI.h"
#include "modes/season/tables/SeasonPostSeasonTBL.h"
#include "modes/season/widgets/SeasonCaptions.h"
#include "modes/teams/MatchTeamBoxUI.h"
#include "ui/controls/CommonPageUI.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/UIUtil.h"

COMPONENT(SeasonScheduleUI)

using Manage::Utility::GetStringFormat;

namespace {

constexpr int kRoundsPerPage = 10;

bool IsRaceOver() { return season().seasonInfo.isPennantRaceResult(); }
/// The round to be played next, or the last one once the race is over.
int LatestRound() { return IsRaceOver() ? season().pennantRace.maxRoundNumber() : season().roundNumber(); }
// Pages count from 1: round 10 is on page 1 and round 11 on page 2. Round 0 also gives page 1,
// since the integer division rounds -1/10 to 0.
int PageOf(int round) { return (round - 1) / kRoundsPerPage + 1; }
// The lower limit of 1 avoids a division by zero when the schedule has no rounds.
float Share(int round, int lastRound) { return float(round) / float(std::max(1, lastRound)); }

}  // namespace

void SeasonScheduleUI::Describe(Fields& f) {
  FIELDS(PennantGroup, PostSeasonGroup, DrawGroup, HrDerby, label_title, label_rank, label_record, label_Currentseries,
         label_lastRound, grid, pool, pageUI, sprite_PostSeasonEmblem, slider_match);
}

void SeasonScheduleUI::Apply() {
  constexpr StringId kRegularSeason{911622}, kYourSeries{911616};
  // The first call makes the tiles; later calls find ten and reuse them with their click handlers.
  while (Count(Itemlist) < kRoundsPerPage) {
    Itemlist.push_back(pool->AddChild(grid->object())->Get<SeasonScheduleItemUI>());
    Itemlist.back()->onclick = {this, &SeasonScheduleUI::OnOpenMatchTeamBox};
  }
  bool isPennantRace = season().isPennantRace();
  DrawGroup->SetActive(!Config::isQSL());
  PennantGroup->SetActive(isPennantRace);
  PostSeasonGroup->SetActive(!isPennantRace);
  UIUtil::SetLabel(label_title, isPennantRace ? kRegularSeason : kYourSeries);
  isPennantRace ? ApplyPennantRace() : ApplySeries();
}

void SeasonScheduleUI::ApplyPennantRace() {
  constexpr StringId kPlace{911014};
  const Season::TeamRankInfo& club = *season().userTeam()->rankInfo;
  UIUtil::SetLabel(label_rank, GetStringFormat(kPlace, club.ranking));
  UIUtil::SetLabel(label_record, Season::Captions::WinsAndLosses(club));

  const Season::PennantRace& race = season().pennantRace;
  int lastRound = race.maxRoundNumber();
  pageUI->Init(1, PageOf(lastRound), {this, &SeasonScheduleUI::OnPageAction});
  // Opens on the page of the latest round: round 23 leads to page 3.
  pageUI->SetPage(PageOf(LatestRound()));
  // Called directly, not through OnPageAction, so that opening plays no page sound.
  ShowPage(pageUI->CurrentIndex);

  UIUtil::SetLabel(label_lastRound, std::to_string(lastRound));
  UIUtil::SetProgressBar(slider_match, Share(LatestRound(), lastRound));
  HrDerby->SetActive(race.bHomerunDerby);
  if (race.bHomerunDerby) SetHrDerbyPos(lastRound);
}

void SeasonScheduleUI::SetHrDerbyPos(int lastRound) {
  // Measured like slider_match, so the mark falls on the bar at the derby's round: round 45 of 90
  // gives 0.5.
  float share = Share(Season::Utility::GetSeasonHomerunDerbyRoundIndex(), lastRound);
  HrDerby->box.wish[0] = {Extent::Kind::Fraction, share};
}

void SeasonScheduleUI::OnPageAction(int page) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  ShowPage(page);
}

void SeasonScheduleUI::ShowPage(int page) {
  constexpr StringId kDay{911621};
  const Season::PennantRace& race = season().pennantRace;
  // Page 3 starts at (3 - 1) * 10 + 1 = 21, and its caption reads 21-30.
  int round = (page - 1) * kRoundsPerPage + 1;
  UIUtil::SetLabel(label_Currentseries, GetStringFormat(kDay, Format("{0}-{1}", round, page * kRoundsPerPage)));
  for (const Ref<SeasonScheduleItemUI>& item : Itemlist) {
    // Once the race is over no tile is marked as today, whatever the round number says.
    bool isToday = round == season().roundNumber() && !IsRaceOver();
    // A round with a user's game shows it, one without a game inside the schedule is a day off,
    // and one past the end is empty. With 95 rounds, the last page has five empty tiles.
    if (Ptr<Season::MatchInfo> game = race.matchSchedule.GetRoundUserMatch(round)) {
      item->Apply(*game, season().userTeamID(), isToday);
    } else if (round <= race.maxRoundNumber()) {
      item->ApplyRestDay(round, isToday);
    } else {
      item->Hide();
    }
    ++round;
  }
}

void SeasonScheduleUI::ApplySeriesState(SeasonSeries series) {
  // A stage without a row keeps the emblem shown before and is only logged.
  if (auto* row = Season::Utility::GetPostSeasonMatchData(series)) {
    sprite_PostSeasonEmblem->atlas = AppAtlas::Utility::GetSeasonEmblemAtlas();
    UIUtil::SetSprite(sprite_PostSeasonEmblem, row->emblemName);
  } else {
    Log::Warning("PostSeasonMatchData is NULL...!!! Season Series Type : {0}", series);
  }
}

void SeasonScheduleUI::ApplySeries() {
  ApplySeriesState(season().seriesType());
  auto series = season().postSeason.FindScheduleByUserMatch(season().seriesType());
  for (int i = 0; i < Count(Itemlist); ++i) {
    // Game i is round i + 1 of the series. If no series with the user is found, every tile is
    // emptied.
    if (series && i < series->matchSchedule.matchCount()) {
      // When a series is decided early, the games left over get no mark for the next game.
      bool isNext = season().roundNumber() == i + 1 && !series->isSeriesEnding();
      Itemlist[i]->Apply(*series->matchSchedule.At(i), season().userTeamID(), isNext);
    } else {
      Itemlist[i]->Hide();
    }
  }
}

void SeasonScheduleUI::OnOpenMatchTeamBox(int roundNumber) {
  auto games = season().isPennantRace() ? season().pennantRace.matchSchedule.GatherRoundMatches(roundNumber)
                                        : season().postSeason.GatherDisplayMatches(season().seriesType(), roundNumber);
  std::vector<Season::MatchInfo> shown;
  // The box is given copies of the games, and it is not opened at all for a round that yields
  // none.
  for (const Ptr<Season::MatchInfo>& game : games) shown.push_back(*game);
  if (!shown.empty()) MatchTeamBoxUI::Open(shown);
}
