#pragma once

#include "cards/rosters/LineupSlot.h"

/// A slot of a lineup with the card that is proposed for it.
struct OptimizerData : LineupSlot {
  /// Whether the slot is in the batting order with a designated hitter.
  bool isDH = true;
};

/// Proposes lineups from the best card down: a position goes to its own players first, then to those who can play it,
/// then to anyone. Nobody appears twice, and no kind of card more often than a lineup may hold.
class LineupOptimizer {
 public:
  using Cards = std::vector<Ptr<PlayerBase>>;
  using Proposal = std::vector<OptimizerData>;

  /// The pitchers' slots, as many as can be filled.
  static Proposal PitcherOptimize(Cards baseList);
  /// The batting order, then the bench; empty unless all of it can be filled.
  static Proposal BatterOptimize(Cards baseList, bool isWithDH);
  /// Batters, then pitchers; empty when either is.
  static Proposal AllOptimize(const Cards& baseList, bool isWithDH);

 private:
  explicit LineupOptimizer(Cards bestFirst) : candidates_(std::move(bestFirst)) {}

  Proposal MainBatterOptimize(bool isWithDH);
  static Proposal BatterOrderOptimize(Proposal starters);
  bool SubBatterOptimize(Proposal& optimizedList, int slotCount);

  void FillByPosition(Proposal& slots);
  /// Gives an empty slot the best card left that `suits` it and may be placed.
  void Fill(OptimizerData& slot, const std::function<bool(const PlayerBase&)>& suits);
  bool IsUsed(const PlayerBase& card) const;
  bool IsLimitOver(const PlayerBase& card);

  Cards candidates_, placed_;
  std::map<int, int> dicNumberLimit;
};
