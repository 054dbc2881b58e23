#pragma once

#include "standin/season/Lines.h"

class PacketWriter;

namespace StandIn {

class User;

/// What one game has brought the players whom the user has made himself: the points with which they grow.
struct PlayPoints {
  /// As the table numbers them; only these modes pay.
  enum Mode { kSeason = 1, kVersus = 2 };
  struct Earned {
    int uniqueID = 0, points = 0;
    /// The kind of record, and how often he has made it.
    uint8_t record = 0;
    int count = 0;
  };

  /// By the lines of the game, under unique ids. Gives each player what he has earned.
  static PlayPoints Earn(User& user, Mode mode, int level, const Lines& lines);
  /// All of it, what each has earned with each of his records, and what he has now.
  void Write(PacketWriter& out) const;

  std::vector<Earned> earned;
  /// By unique id.
  std::map<int, int64_t> totals;
};

}  // namespace StandIn
