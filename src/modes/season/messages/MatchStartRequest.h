#pragma once

#include "league/PlayType.h"

namespace Season {

/// The game that the user starts, and how they want to play it. A quick game is simulated at once, without being shown.
struct MatchStartRequest {
  /// The client's own ids of the teams. The season's messages know the user's team by another id.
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
