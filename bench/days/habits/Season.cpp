#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "modes/season/tables/SeasonSettingDifficultTBL.h"

namespace {

/// The highest open level that his team is strong enough for.
int BestLevel(Fan& fan) {
  int best = 1;
  fan.LoadLevels();
  for (const auto& [level, info] : fan.season().createInfo.lstCreateInfo) {
    if (info.isOpenSeason && SeasonSettingDifficultTBL::Find(level)->recommendTeamPower <= Fan::power())
      best = std::max(best, level);
  }
  return best;
}

void PlayGames(Fan& fan) {
  using enum SeasonSeries;
  constexpr int kFirstEvening = 13, kUsual = 6;
  SeasonManager& season = fan.season();
  if (fan.kept().isOn()) fan.Reload();
  for (int games = fan.isFirstDay() ? kFirstEvening : kUsual; games > 0;) {
    if (season.seriesType() == SeasonResult) fan.End();
    if (!fan.kept().isOn()) {
      season.Cleanup();
      fan.Begin(BestLevel(fan));
      fan.Used(Format("level {0}", fan.kept().level));
    }
    bool isGame = season.seriesType() != PennantResult && !season.isPlayHRDerby() &&
                  (season.isPlayAllStar() || season.GetUserMatchPlay());
    fan.Step();
    games -= isGame;
  }
}

const Habit kSeason(Habit::Play, &PlayGames);

}  // namespace
