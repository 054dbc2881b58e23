/*
 * Keeps the games in the order in which they were added, and answers searches by going through
 * that list. Rounds receive the same `MatchInfo` objects, so a booked result shows up here without
 * being copied back.
 */
#include "modes/season/schedule/MatchSchedule.h"

#include "app/helpers/Lists.h"
namespace Season {

void MatchSchedule::Add(const MatchInfo& info) {
  maxRoundNo = std::max(maxRoundNo, info.roundNumber);
  matchInfos.push_back(MakePtr<MatchInfo>(info));
}

bool MatchSchedule::AdjustMatchNo() {
  int count = 0;
  // Other clubs' games are set to 0, so the numbering can be repeated after games or teams have
  // changed.
  for (const auto& game : matchInfos) game->userMatchNo = game->isUserMatch ? ++count : 0;
  return count > 0;
}

Ptr<MatchInfo> MatchSchedule::Find(int round, int awayID, int homeID) const {
  return FirstOrEmpty(matchInfos, [&](const auto& game) {
    return game->roundNumber == round && game->awayTeamID == awayID && game->homeTeamID == homeID;
  });
}

Ptr<MatchInfo> MatchSchedule::GetRoundUserMatch(int round) const {
  return FirstOrEmpty(matchInfos, [&](const auto& game) { return game->roundNumber == round && game->isUserMatch; });
}

Matches MatchSchedule::GatherRoundMatches(int round) const {
  return Those(matchInfos, [&](const auto& game) { return game->roundNumber == round; });
}

bool MatchSchedule::IsValid(int round, bool isResult) const {
  // For round 5, an open game of round 5 passes and one of round 4 fails. An empty schedule
  // passes.
  return std::ranges::all_of(
      matchInfos, [&](const auto& game) { return game->isMatchEnd || (!isResult && game->roundNumber >= round); });
}

}  // namespace Season
