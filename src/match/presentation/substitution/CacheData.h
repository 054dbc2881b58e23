#pragma once

#include "match/core/MatchChangeManager.h"

namespace MatchPlayerChange {

using Slot = Match::PlayerChangeData;

/// Whom the user has picked to go out and to come in. The slots are those of the match's open set of changes.
class CacheData {
 public:
  /// Opens the set of changes for the user's side; `Reset` closes it.
  void Init();
  void Reset();
  void SelectPlayer(const Slot& slot);
  /// Back to the batter at the plate, or the pitcher.
  void ResetPlayer();
  /// Takes back every change that was tried.
  void ChangeReset();

  static Match::MatchChangeManager& changeMgr();
  static bool isOffenceTeam();
  /// What he plays there: a fielder's own record still names the place that he has left.
  static PlayerPosition PositionOf(const Slot& slot);
  Ref<Match::Player> outPlayer() const { return outPlayerData ? outPlayerData->player : nullptr; }
  Ref<Match::Player> inPlayer() const { return inPlayerData ? inPlayerData->player : nullptr; }
  /// Who is to go out has to stay.
  bool isImpossibleChange() const;

  const Slot *outPlayerData = nullptr, *inPlayerData = nullptr;

 private:
  void SelectInField(const Slot& slot);
};

}  // namespace MatchPlayerChange
