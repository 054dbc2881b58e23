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
    /// The side's pitcher of record.
    int pitcher = 0;
    bool isAwakened = false, isCreated = false;
    /// Only set for a user-created pitcher.
    std::string pitcherName = {};
    KEPT(teamID, score, pitcher, isAwakened, isCreated, pitcherName)
  };

  /// Reads the teams, scores and pitchers, home first. Every report gives these for each of its games.
  static PlayedGame ReadHead(PacketRead& in);
  /// Reads the same as `ReadHead`, and then everything else that `Side` holds about the two pitchers.
  static PlayedGame Read(PacketRead& in);
  /// Writes all that `Side` holds, for the client.
  static void Write(PacketWriter& out, const Side& first, const Side& second);

  bool HasTeam(int teamID) const { return away.teamID == teamID || home.teamID == teamID; }
  int LeadOf(int teamID) const { return (home.score - away.score) * (teamID == home.teamID ? 1 : -1); }

  SeasonSeries stage = SeasonSeries::PennantRace;
  /// Counts from 1.
  int round = 0;
  Side away, home;
  KEPT(stage, round, away, home)
};

}  // namespace StandIn
