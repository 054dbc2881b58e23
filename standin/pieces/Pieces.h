#pragma once

#include "economy/items/pieces/PieceGrade.h"
#include "standin/keeping/Kept.h"

namespace StandIn {

class Peers;

/// What a user has of the pieces of players, which the daily exchange takes, and what he has put into the targets of
/// the piece trade.
struct Pieces {
  /// Boxes name the event that their players belong to as their effect; its players are the list of that pack.
  static constexpr int runningEvent = 131;
  static constexpr int kInBox = 5;

  /// Each day the limit begins anew.
  void Renew();
  /// Adds what a box holds and gives the player: the one whom he has begun, until he can trade for him, so that no box
  /// is bought in vain; else one of today's.
  int OpenBox(Peers& peers);

  /// By player.
  std::map<int, int> ofPlayer;
  int dayNo = 0, usedToday = 0, expansionsToday = 0;
  /// By target of the trade.
  std::map<int, PieceCounts> inserted;
  KEPT(ofPlayer, dayNo, usedToday, expansionsToday, inserted)
};

}  // namespace StandIn
