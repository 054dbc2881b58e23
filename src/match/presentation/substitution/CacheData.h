#pragma once

#include "match/core/MatchChangeManager.h"

namespace MatchPlayerChange {

using Slot = Match::PlayerChangeData;

/// Remembers the players whom the user has picked to go out and to come in. Each stands in a slot, which is a place in
/// the lineup or on the bench; the slots belong to the match's `MatchChangeManager`.
class CacheData {
 public:
  /// Begins a new set of substitutions for the user's side; `Reset` drops it.
  void Init();
  void Reset();
  void SelectPlayer(const Slot& slot);
  /// Restores the first picks: the batter at the plate, or the pitcher, is to go out, and nobody is picked to come in.
  void ResetPlayer();
  /// Takes back every change that was tried.
  void ChangeReset();

  static Match::MatchChangeManager& changeMgr();
  static bool isOffenceTeam();
  /// The position that the player has in this slot. A fielder's own record may still name the one that he has left.
  static PlayerPosition PositionOf(const Slot& slot);
  Ref<Match::Player> outPlayer() const { return outPlayerData ? outPlayerData->player : nullptr; }
  Ref<Match::Player> inPlayer() const { return inPlayerData ? inPlayerData->player : nullptr; }
  /// True if the player whom the user has picked to go out may not be replaced yet.
  bool isImpossibleChange() const;

  const Slot *outPlayerData = nullptr, *inPlayerData = nullptr;

 private:
  void SelectInField(const Slot& slot);
};

}  // namespace MatchPlayerChange
