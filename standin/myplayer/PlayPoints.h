#pragma once

#include "standin/season/Lines.h"

class PacketWriter;

namespace StandIn {

class User;

/// The play points that one game has brought the players whom the user has created.
struct PlayPoints {
  /// The modes that bring points, by their numbers in `MyPlayerPlaypointTBL`.
  enum Mode { kSeason = 1, kVersus = 2 };
  struct Earned {
    int uniqueID = 0, points = 0;
    /// The kind of record, such as a home run, and how often he has made it.
    uint8_t record = 0;
    int count = 0;
  };

  /// Gives each created player the points for his statistics in the game (`lines`, by unique id).
  static PlayPoints Earn(User& user, Mode mode, int level, const Lines& lines);
  /// Writes the sum, what each player has earned with each record, and how many points he has now.
  void Write(PacketWriter& out) const;

  std::vector<Earned> earned;
  /// Keyed by the players' unique ids.
  std::map<int, int64_t> totals;
};

}  // namespace StandIn
