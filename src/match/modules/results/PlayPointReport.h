#pragma once

#include "match/modules/results/MyPlayerPlayPointManager.h"

class PacketRead;

namespace Match {

/// The play points of the players whom the user has created, as the server reports them at the end of a game. The user
/// spends them on the growth of these players.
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
