/*
 * Moves a season's progress record between stages, with `Start` and `Reset` both building on
 * `Next` so that the noted next stage never lags behind.
 */
#include "modes/season/SeasonInfo.h"

#include "modes/season/SeasonUtility.h"

void SeasonInfo::Start(const SeasonSetInfo& sInfo) {
  setInfo = sInfo;
  userTeamID = Season::Utility::userTeamID();
  postSeasonCase = 1;
  hrDerbyIndex = allStarIndex = actionPoint = 0;
  Reset(SeasonSeries::None, 0, SeasonMatchStatus::Waiting);
}

void SeasonInfo::Next(SeasonSeries type, int round) {
  matchStatus = SeasonMatchStatus::Waiting;
  nextSeriesType = type;
  nextRoundIndex = round;
}

void SeasonInfo::Reset(SeasonSeries type, int round, SeasonMatchStatus status) {
  // `Next` sets the status to `Waiting`, so the caller's status must be stored after this call.
  Next(type, round);
  seriesType = type;
  roundNumber = round + 1;
  matchStatus = status;
}

void SeasonInfo::Result(int sRank, int prRank, bool bPostSeason) {
  if (sRank > 0) seriesRank = sRank;
  if (prRank > 0) pennatRaceRank = prRank;
  isHasPostSeason = bPostSeason;
}
