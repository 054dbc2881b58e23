#pragma once

#include "match/core/PlayType.h"

namespace Season {

/// The game that the user starts, and how he takes part in it.
struct MatchStartRequest {
  /// As the client numbers them.
  int homeTeam = 0, awayTeam = 0;
  int playRoster = 1;
  Match::PlayType playType = Match::PlayType::Play;
  Match::PlayPart playStyle = Match::PlayPart::All;
  int passInning = 0;
  /// The unique id of the ticket for a quick game, or 0.
  int uItemID = 0;
  /// An advert has paid for the quick game.
  bool isCommercial = false;
};

}  // namespace Season
