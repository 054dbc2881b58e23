#pragma once

#include "match/core/GameResult.h"

class PacketRead;
class PacketWriter;

namespace Season {
class MatchPlay;
struct MatchInfo;
}  // namespace Season

namespace Net::GProtocol {

/// One game's result as the season's messages carry it. Team ids are the client's here, and the season's on the wire.
struct GameOnWire {
  struct Side {
    int teamID = 0, score = 0;
    Match::GameResultPitcherInfo pitcher;
  };

  /// Of a game with a result.
  static GameOnWire Of(const Season::MatchPlay& game);
  static GameOnWire Of(const Season::MatchInfo& game);
  /// The full form; the messages differ in which side comes first.
  static void ReadSides(PacketRead& in, Side& first, Side& second);
  void ApplyTo(Season::MatchInfo& game) const;

  /// Teams, scores and pitchers, home first: how every form begins.
  void WriteHead(PacketWriter& out) const;
  /// The full form, home first.
  void Write(PacketWriter& out) const;

  /// From 1.
  int round = 0;
  Side away, home;
};

}  // namespace Net::GProtocol
