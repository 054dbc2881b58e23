#pragma once

#include "economy/items/pieces/PieceGrade.h"
#include "standin/keeping/Kept.h"

namespace StandIn {

class Peers;

/// The pieces of certain players that the user has, which the daily exchange turns into those players' cards; and the
/// pieces of any cards that they have put into the targets of the piece trade, each of which pays a reward once it is
/// full.
struct Pieces {
  /// The event whose pieces are given out now. Piece boxes name their event as effect value, and the pack with the same
  /// value lists its players.
  static constexpr int runningEvent = 131;
  static constexpr int kInBox = 5;

  /// Resets the daily limit once a new day has begun.
  void Renew();
  /// Adds the pieces of a box and returns their player: one for whom the user has collected some pieces but not enough,
  /// or else one of today's players. That way no box is bought in vain.
  int OpenBox(Peers& peers);

  /// Keyed by player id.
  std::map<int, int> ofPlayer;
  int dayNo = 0, usedToday = 0, expansionsToday = 0;
  /// Keyed by the id of the target.
  std::map<int, PieceCounts> inserted;
  KEPT(ofPlayer, dayNo, usedToday, expansionsToday, inserted)
};

}  // namespace StandIn
