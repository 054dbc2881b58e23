#pragma once

#include "match/actors/Player.h"
#include "match/core/ChangeData.h"

namespace Match {

inline MatchId IdOf(const Ref<Player>& player) { return player ? player->matchId() : MatchId{}; }

/// One place of a lineup that is being rearranged; empty for a base without a runner.
struct PlayerChangeData {
  PlayerChangeData() = default;
  explicit PlayerChangeData(const Ref<Player>& holder) { Set(holder); }

  /// Nobody leaves it as it is.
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
  /// A copy, never the player's own.
  LineupData lineupData;
};

/// Tries substitutions on a copy of one side's lineup, and then tells which changes turn the real one into it.
class MatchChangeManager {
 public:
  /// Opens a set of changes for the batting or the fielding side.
  void Start(bool forOffense);
  /// Takes back every change of the open set.
  void Reset();
  void Clear() { *this = {}; }
  void Destroy() { Clear(); }

  /// Brings `inID` from the bench for `outID`, or lets the two exchange positions. The ids are those of `MatchId`.
  bool Change(int inID, int outID);
  /// Closes the set; the changes are to be applied in this order.
  ChangeList ChangeComplete();

  bool IsChanged() const;
  /// Whoever pitches has to face a batter first. Only a starter may go without, from the second inning on.
  static bool MustStay(const Player& player);
  /// He has come in or gone out in this set, so the bench does not show him.
  bool IsChangedPlayer(int id) const { return Contains(changeIDs, id); }

  bool isStart = false, isOffense = false;
  /// First, second and third base and the plate; or the fielders from pitcher to right field.
  std::vector<PlayerChangeData> mainPlayers;
  /// The batters and the pitchers on the bench.
  std::vector<PlayerChangeData> subOffenders, subDefenders;

 private:
  /// Who really holds that place of `mainPlayers`.
  Ref<Player> LivePlayer(int index) const;
  PlayerChangeData* FindSubPlayer(int id);
  ChangeList OffenseChanges() const;
  ChangeList DefenseChanges() const;

  std::vector<int> changeIDs;
};

}  // namespace Match
