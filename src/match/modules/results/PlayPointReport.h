#pragma once

#include "match/modules/results/MyPlayerPlayPointManager.h"

class PacketRead;

namespace Match {

/// The server's report, at the end of a game, on the play points of the user's created players. The user spends them on
/// the players' growth.
class PlayPointReport {
 public:
  void Read(PacketRead& in);
  /// Hands the points over to the result pages, and sets each player's new total.
  void Book(MyPlayerPlayPointManager& earned) const;

  /// The play points that all these players have earned together.
  int64_t sum = 0;

 private:
  /// What each player has earned with each kind of play. The names are empty, as the server does not send them.
  std::vector<MyPlayPointInfo> points_;
  std::vector<std::pair<int, int64_t>> totals_;
};

}  // namespace Match
