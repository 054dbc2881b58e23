#pragma once

#include "match/simulation/records/IRecord.h"

class BatterRecord;
class PitcherRecord;

namespace Season {

/// What a player's season, or his game, is worth towards an award.
struct PlayerPoint {
  using Made = Ptr<PlayerPoint>;

  // Of a season in which his club has played `gameCount` games.
  static Made GetFielderPoint(const Ptr<BatterRecord>& record, int gameCount, bool userTeam);
  static Made GetStarterPoint(const Ptr<PitcherRecord>& record, int gameCount, bool userTeam);
  static Made GetRelieferPoint(const Ptr<PitcherRecord>& record, int gameCount, bool userTeam);
  static Made GetCloserPoint(const Ptr<PitcherRecord>& record, int gameCount, bool userTeam);
  static Made GetGamePlayPoint(const Ptr<BatterRecord>& record, bool userTeam);
  static Made GetGamePlayPoint(const Ptr<PitcherRecord>& record, bool userTeam);
  // For an all-star candidate who may not have played: behind everybody who has, in random order.
  static Made GetBatterNonPoint(int teamID, int playerID, bool userTeam);
  static Made GetPitcherNonPoint(int teamID, int playerID, bool userTeam);

  /// The qualified first, and then as below.
  static int Compare(const Made& left, const Made& right);
  /// More points first, then the user's club, then the lower team id.
  static int Compare_NonRegular(const Made& left, const Made& right);

  int teamID() const { return record->teamID; }
  bool isMyPlayer() const { return record->isMyPlayer; }
  bool isAwakening() const { return record->isAwakening; }
  uint8_t potentialGrade() const { return record->potentialGrade; }

  int point = 0;
  /// He has played enough.
  bool satisfy = false;
  bool userTeam = false;
  Ptr<IRecord> record;
};

using PlayerPoints = std::vector<Ptr<PlayerPoint>>;

}  // namespace Season
