#pragma once

#include "economy/items/pieces/PieceGrade.h"
#include "standin/keeping/Kept.h"

namespace StandIn {

/// What a user has of the pieces of players, which the daily exchange takes, and what he has put into the targets of
/// the piece trade.
struct Pieces {
  /// Boxes name the event that their players belong to as their effect; its players are the list of that pack.
  static constexpr int runningEvent = 131;

  /// Each day the limit begins anew.
  void Renew();

  /// By player.
  std::map<int, int> ofPlayer;
  int dayNo = 0, usedToday = 0, expansionsToday = 0;
  /// By target of the trade.
  std::map<int, PieceCounts> inserted;
  KEPT(ofPlayer, dayNo, usedToday, expansionsToday, inserted)
};

}  // namespace StandIn
