#pragma once

#include "modes/season/SeasonInfo.h"
#include "ui/boxes/NotOpenYet.h"

namespace Match {
class DataManager;
class HRDerby;
}  // namespace Match

namespace Season {

class HomerunRankers;

/// The running home run derby.
// Partial: only what the season's manager and scene call.
class HRDerbyManager {
 public:
  bool ApplyRounds() {
    SkipNotOpenYet();
    return false;
  }
  bool ApplyRankers(const HomerunRankers&, int /*userTeamID*/) { return false; }

  /// Builds the teams of the user's pairing into the set-up.
  void OnHRDerbyStart(Match::DataManager&, const SeasonInfo&) { SkipNotOpenYet(); }

  struct Info {
    bool isWaiting() const { return status == SeasonMatchStatus::Waiting; }
    bool isPlaying() const { return status == SeasonMatchStatus::Playing; }
    bool isEnding() const { return status == SeasonMatchStatus::Ending; }

    SeasonMatchStatus status = SeasonMatchStatus::Waiting;
  } info;
  Ptr<Match::HRDerby> hrDerby;
};

}  // namespace Season
