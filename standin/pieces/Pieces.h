#pragma once

#include "standin/keeping/Kept.h"
#include "team/recruit/pieces/PieceGrade.h"

namespace StandIn {

class Peers;

/// The user's pieces, of two kinds. Those of one player are exchanged for his card, on a day on which he is on offer.
/// Those of cards that were taken apart are put into targets, and a target pays a reward once it is full.
struct Pieces {
  /// The event whose pieces are given out now. Its number is the effect value of its piece boxes in `ItemTBL`, and
  /// `PlayersIn` finds its players by that number.
  static constexpr int runningEvent = 131;
  static constexpr int kInBox = 5;

  /// Resets the daily limit once a new day has begun.
  void Renew();
  /// Adds the pieces of a box and returns their player: one for whom the user has collected some pieces but not enough,
  /// or else one who can be exchanged for pieces today. That way no box is bought in vain.
  int OpenBox(Peers& peers);

  /// Keyed by player id.
  std::map<int, int> ofPlayer;
  int dayNo = 0, usedToday = 0, expansionsToday = 0;
  /// Keyed by the id of the target.
  std::map<int, PieceCounts> inserted;
  KEPT(ofPlayer, dayNo, usedToday, expansionsToday, inserted)
};

}  // namespace StandIn
