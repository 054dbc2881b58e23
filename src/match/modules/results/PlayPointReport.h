#pragma once

#include "match/modules/results/MyPlayerPlayPointManager.h"

class PacketRead;

namespace Match {

/// What the server tells at the end of a game of the play points of the players that the user has created.
class PlayPointReport {
 public:
  void Read(PacketRead& in);
  /// Hands them to the result pages, and gives each player his new total.
  void Book(MyPlayerPlayPointManager& earned) const;

  /// By all of them together.
  int64_t sum = 0;

 private:
  /// Without the names.
  std::vector<MyPlayPointInfo> points_;
  std::vector<std::pair<int, int64_t>> totals_;
};

}  // namespace Match
