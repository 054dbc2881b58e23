#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "league/tables/SeasonSettingDifficultTBL.h"

namespace {

/// The level of the next season: one higher if the fan has won more than two thirds of the last games, one lower if
/// they have won less than half.
int LevelToTry(Fan& fan) {
  constexpr int kGames = 20;
  const std::vector<bool>& games = fan.seasonGames;
  if (Count(games) < kGames) return 1;
  int won = std::count(games.end() - kGames, games.end(), true);
  return fan.kept().level + (3 * won > 2 * kGames ? 1 : 2 * won < kGames ? -1 : 0);
}

/// The highest open level that the fan would try, or for which the team is strong enough.
int BestLevel(Fan& fan) {
  int best = 1, tried = LevelToTry(fan);
  fan.LoadLevels();
  for (const auto& [level, info] : fan.season().createInfo.lstCreateInfo) {
    bool isStrongEnough = SeasonSettingDifficultTBL::Find(level)->recommendTeamPower <= Fan::power();
    if (info.isOpenSeason && (isStrongEnough || level <= tried)) best = std::max(best, level);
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
    const auto& career = fan.peers.user.Of<StandIn::Seasons>().career;
    int won = career.wins, others = career.losses + career.draws;
    fan.Step();
    games -= isGame;
    if (career.wins > won || career.losses + career.draws > others) fan.seasonGames.push_back(career.wins > won);
  }
}

const Habit kSeason(Habit::Play, &PlayGames);

}  // namespace
