#pragma once

#include "standin/season/GameInProgress.h"

namespace StandIn {

class Peers;

/// How often each kind of play that earns points was made, in the order of the rows of `TurnVersusActivePointTBL`.
using PlayCounts = std::array<int, 8>;
int PointsFor(const PlayCounts& counts);

/// A match of two users who bat in turns: each plays their half innings when they have time, against the other's team.
/// Sides are those of `GameInProgress`.
struct TurnMatch {
  /// Begins a match with both lineups as they are now.
  static TurnMatch Begin(uint32_t id, const User& away, int awayRoster, const User& home, int homeRoster);

  bool Has(int userKey) const { return Contains(users, userKey); }
  int SideOf(int userKey) const { return users[GameInProgress::kHome] == userKey; }
  int userAtBat() const { return users[game.now.half]; }
  /// The plays of that side, from this inning on.
  PlayCounts PlaysOf(int side, int firstInning = 0) const;
  double secondsLeftOfTurn() const;

  /// Reads the client's report of a play; throws if something in it is impossible.
  void ReadPlay(PacketRead& in);
  /// Rolls the half inning of a made-up user.
  void PlayHalf(Peers& peers);
  /// True if the match is over, by the score and the outs so far.
  bool IsDecided() const;
  /// Hands the match to the other user, or ends it.
  void CloseHalf();

  // These write what follows the result code in the two answers that contain the match.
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
