#pragma once

#include "league/UnitEnum.h"

/// A card's places, 1 to 15, on the leader boards, packed into four bits each.
struct PlayerRecRank {
  /// The card's place on this board; 0 if it has none.
  int GetRanking(UnitEnum::PlayerRecord recType) const;
  /// Ignores a record that has no board.
  void SetRanking(UnitEnum::PlayerRecord recType, int ranking);
  std::string ToString() const;

  int64_t value = 0;
};
