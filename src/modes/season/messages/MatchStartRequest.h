#pragma once

#include "match/core/PlayType.h"

namespace Season {

/// The game that the user starts, and how they want to play it.
struct MatchStartRequest {
  /// Team ids as the client knows them; `SeasonInfo` explains the difference.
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
