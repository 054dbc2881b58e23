#include "modes/season/postseason/PlayOut.h"

#include "app/helpers/Lists.h"
#include "modes/season/SeasonManager.h"

namespace Season::Utility {

std::optional<int> PlayOutStage(SeasonSeries stage) {
  SeasonManager& season = SeasonManager::Inst();
  const PostSeason& bracket = season.postSeason;
  auto open = FirstOrEmpty(bracket.SeriesOf(stage), [](const auto& series) { return !series->isSeriesEnding(); });
  if (!bracket.isValid || !open || !bracket.IsSeriesEnable(stage)) return {};

  // The final's most valuable player is shown with his statistics, so its games are simulated and don't just get a
  // random score.
  bool isRandom = stage != SeasonSeries::PostSeason_S;
  // The open series of a stage have all played the same number of games.
  int firstRound = Count(open->GatherResultMatches(0));
  for (int round = firstRound; !bracket.IsSeriesEnding(stage); ++round) {
    season.Reset(stage, round, SeasonMatchStatus::Waiting);
    if (!season.ApplyNextRound() || !season.ApplyRoundFinish(false, isRandom) || !season.ApplyRoundResult()) return {};
  }
  return firstRound;
}

}  // namespace Season::Utility
