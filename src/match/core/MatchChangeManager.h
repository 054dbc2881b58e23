#pragma once

#include "match/actors/Player.h"
#include "match/core/ChangeData.h"

namespace Match {

inline MatchId IdOf(const Ref<Player>& player) { return player ? player->matchId() : MatchId{}; }

/// A place in a lineup that the user is rearranging; `player` is null for a base without a runner.
struct PlayerChangeData {
  PlayerChangeData() = default;
  explicit PlayerChangeData(const Ref<Player>& holder) { Set(holder); }

  /// Puts the player in this place; null changes nothing.
  void Set(const Ref<Player>& holder);
  void Clear() { *this = {}; }

  MatchId matchId() const { return IdOf(player); }
  int playerID() const { return player ? player->playerID() : 0; }
  int uniqueId() const { return player ? player->uniqueId() : 0; }
  bool isMyPlayer() const { return matchId().isMyPlayer; }
  PlayerPosition position() const {
    return lineupData.IsPitcherPosition() ? lineupData.pitcher_pos : lineupData.batter_pos;
  }

  static bool IsChanged(const PlayerChangeData& slot, const LineupData& live);
  static void PositionChange(PlayerChangeData& in, PlayerChangeData& out);
  static void PlayerChange(PlayerChangeData& in, PlayerChangeData& out) { std::swap(in.player, out.player); }

  Ref<Player> player;
  /// A copy, so that changes here do not affect the player himself.
  LineupData lineupData;
};

/// Lets the user try substitutions on a copy of a lineup, then finds the changes for the real one.
class MatchChangeManager {
 public:
  /// Begins a new set of changes for the side at bat or the side in the field.
  void Start(bool forOffense);
  /// Undoes all changes of this set.
  void Reset();
  void Clear() { *this = {}; }
  void Destroy() { Clear(); }

  /// Brings `inID` from the bench for `outID`, or lets two players of the lineup exchange positions.
  bool Change(int inID, int outID);
  /// Ends the set and returns its changes, in the order in which they have to be made.
  ChangeList ChangeComplete();

  bool IsChanged() const;
  /// True if the pitcher may not be replaced yet, because he has not faced a batter. From the second inning on, a
  /// starter may always be replaced.
  static bool MustStay(const Player& player);
  /// True if the player has come in or gone out with these changes; the bench then does not show him.
  bool IsChangedPlayer(int id) const { return Contains(changeIDs, id); }

  bool isStart = false, isOffense = false;
  /// At bat: the runners on first, second and third, and the batter. Else the fielders from pitcher to right field.
  std::vector<PlayerChangeData> mainPlayers;
  /// The batters and the pitchers on the bench.
  std::vector<PlayerChangeData> subOffenders, subDefenders;

 private:
  /// The player who holds this place in the match itself. `index` counts as in `mainPlayers`.
  Ref<Player> LivePlayer(int index) const;
  PlayerChangeData* FindSubPlayer(int id);
  ChangeList OffenseChanges() const;
  ChangeList DefenseChanges() const;

  std::vector<int> changeIDs;
};

}  // namespace Match
