#pragma once

#include "match/core/GameResult.h"

class PacketRead;
class PacketWriter;

namespace Season {
class MatchPlay;
struct MatchInfo;
}  // namespace Season

namespace Net::GProtocol {

/// One game's result as the season's messages carry it. The team ids here are the client's; the messages themselves
/// contain the season's ids, which `SeasonInfo` explains.
struct GameOnWire {
  struct Side {
    int teamID = 0, score = 0;
    Match::GameResultPitcherInfo pitcher;
  };

  /// Takes the result from a game that is over.
  static GameOnWire Of(const Season::MatchPlay& game);
  static GameOnWire Of(const Season::MatchInfo& game);
  /// Reads all fields about the two sides. Whether home or away comes first depends on the message.
  static void ReadSides(PacketRead& in, Side& first, Side& second);
  void ApplyTo(Season::MatchInfo& game) const;

  /// Writes the teams, the scores and the pitchers' ids, home first. `Write` and some messages add more about the
  /// pitchers.
  void WriteHead(PacketWriter& out) const;
  /// Writes all fields about the two sides, home first.
  void Write(PacketWriter& out) const;

  /// Counts from 1.
  int round = 0;
  Side away, home;
};

}  // namespace Net::GProtocol
