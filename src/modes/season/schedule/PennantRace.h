#pragma once

#include "modes/season/schedule/MatchPlaying.h"
#include "modes/season/schedule/MatchSchedule.h"

struct SeasonInfo;

namespace Season {

/// The regular season, played round by round. Each level of difficulty has its own schedule.
class PennantRace {
 public:
  bool Initialize(const SeasonInfo& sInfo);
  void Destroy() { *this = {}; }

  bool ApplyNextRound(const SeasonInfo& sInfo);
  /// Adds the round's results and updates the standings.
  bool ApplyRoundResult(SeasonManager& sMgr);

  int roundNumber() const { return matchPlaying.roundNumber; }
  int maxRoundNumber() const { return matchSchedule.maxRoundNo; }

  bool isValid = false;
  MatchSchedule matchSchedule;
  MatchPlaying matchPlaying;
  /// True if the season has a home run derby.
  bool bHomerunDerby = false;
};

}  // namespace Season
