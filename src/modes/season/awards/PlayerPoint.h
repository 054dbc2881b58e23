#pragma once

#include "cards/records/IRecord.h"

class BatterRecord;
class PitcherRecord;

namespace Season {

/// The points that a player's season, or a single game, is worth towards an award.
struct PlayerPoint {
  using Made = Ptr<PlayerPoint>;

  // These rate a season in which the player's club has played `gameCount` games.
  static Made GetFielderPoint(const Ptr<BatterRecord>& record, int gameCount, bool userTeam);
  static Made GetStarterPoint(const Ptr<PitcherRecord>& record, int gameCount, bool userTeam);
  static Made GetRelieferPoint(const Ptr<PitcherRecord>& record, int gameCount, bool userTeam);
  static Made GetCloserPoint(const Ptr<PitcherRecord>& record, int gameCount, bool userTeam);
  // These rate a single game.
  static Made GetGamePlayPoint(const Ptr<BatterRecord>& record, bool userTeam);
  static Made GetGamePlayPoint(const Ptr<PitcherRecord>& record, bool userTeam);
  // These stand for all-star candidates who may not have played; they rank behind all others, in random order.
  static Made GetBatterNonPoint(int teamID, int playerID, bool userTeam);
  static Made GetPitcherNonPoint(int teamID, int playerID, bool userTeam);

  /// Puts qualified players first, then compares like `Compare_NonRegular`.
  static int Compare(const Made& left, const Made& right);
  /// Puts more points first, then the user's club, then the lower team id.
  static int Compare_NonRegular(const Made& left, const Made& right);

  int teamID() const { return record->teamID; }
  bool isMyPlayer() const { return record->isMyPlayer; }
  bool isAwakening() const { return record->isAwakening; }
  uint8_t potentialGrade() const { return record->potentialGrade; }

  int point = 0;
  /// True if the player has played enough to qualify.
  bool satisfy = false;
  bool userTeam = false;
  Ptr<IRecord> record;
};

using PlayerPoints = std::vector<Ptr<PlayerPoint>>;

}  // namespace Season
