#pragma once

#include "standin/season/GameInProgress.h"

namespace StandIn {

class Peers;

/// How often each play that earns points was made, by the rows of `TurnVersusActivePointTBL`.
using PlayCounts = std::array<int, 8>;
int PointsFor(const PlayCounts& counts);

/// A match of two users who bat in turns. Sides are those of `GameInProgress`.
struct TurnMatch {
  /// With both lineups as they stand now.
  static TurnMatch Begin(uint32_t id, const User& away, int awayRoster, const User& home, int homeRoster);

  bool Has(int userKey) const { return Contains(users, userKey); }
  int SideOf(int userKey) const { return users[GameInProgress::kHome] == userKey; }
  int userAtBat() const { return users[game.now.half]; }
  /// Of that side's turns from this inning on.
  PlayCounts PlaysOf(int side, int firstInning = 0) const;
  double secondsLeftOfTurn() const;

  /// The client's report of a play; throws on what cannot be.
  void ReadPlay(PacketRead& in);
  /// Rolls the half of a user who has no client.
  void PlayHalf(Peers& peers);
  /// By the score and the outs so far.
  bool IsDecided() const;
  /// Hands the match to the other user, or ends it.
  void CloseHalf();

  // What follows the result in the answers that bring the match.
  void WriteDetails(PacketWriter& out, const Peers& peers) const;
  void WriteTurn(PacketWriter& out, const Peers& peers) const;

  uint32_t id = 0;
  std::array<int, 2> users{};
  GameInProgress game;
  DateTime turnBeganAt;
  int latestRuns = 0;
  bool isOver = false, isPushed = false;
  KEPT(id, users, game, turnBeganAt, latestRuns, isOver, isPushed)

 private:
  void NameDecidingPitchers();
};

}  // namespace StandIn
