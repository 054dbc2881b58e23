#pragma once

#include "modes/season/SeasonSeries.h"
#include "standin/keeping/Kept.h"

class PacketRead;
class PacketWriter;

namespace StandIn {

/// The result of one game of a season.
struct PlayedGame {
  struct Side {
    int teamID = 0, score = 0;
    /// Of record.
    int pitcher = 0;
    bool isAwakened = false, isCreated = false;
    /// Of a pitcher whom the user has made.
    std::string pitcherName = {};
    KEPT(teamID, score, pitcher, isAwakened, isCreated, pitcherName)
  };

  /// Teams, scores and pitchers, home first: how every report begins.
  static PlayedGame ReadHead(PacketRead& in);
  /// The full form of a report.
  static PlayedGame Read(PacketRead& in);
  /// The full form of an answer.
  static void Write(PacketWriter& out, const Side& first, const Side& second);

  bool HasTeam(int teamID) const { return away.teamID == teamID || home.teamID == teamID; }
  int LeadOf(int teamID) const { return (home.score - away.score) * (teamID == home.teamID ? 1 : -1); }

  SeasonSeries stage = SeasonSeries::PennantRace;
  /// From 1.
  int round = 0;
  Side away, home;
  KEPT(stage, round, away, home)
};

}  // namespace StandIn
