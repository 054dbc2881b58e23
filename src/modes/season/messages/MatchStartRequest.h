#pragma once

#include "match/core/PlayType.h"

namespace Season {

/// The game that the user starts, and how they want to play it. A quick game is simulated at once, without being shown.
struct MatchStartRequest {
  /// The ids by which the client knows the teams. The messages carry the season's ids, where the user's team has
  /// another one.
  int homeTeam = 0, awayTeam = 0;
  int playRoster = 1;
  Match::PlayType playType = Match::PlayType::Play;
  Match::PlayPart playStyle = Match::PlayPart::All;
  int passInning = 0;
  /// The unique id of the ticket for a quick game, or 0.
  int uItemID = 0;
  /// True if an advert has paid for the quick game.
  bool isCommercial = false;
};

}  // namespace Season
