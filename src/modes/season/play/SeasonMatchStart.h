#pragma once

#include "match/core/PlayType.h"

class SeasonScene;

/// Asks the server to start the user's game of the round.
namespace SeasonMatchStart {

/// The unique id of the quick ticket that a game costs: 0 when it costs none, nothing when the user has none.
std::optional<int> TicketFor(bool isQuickPlay);
/// The same for the user's own choice of play; a lack is told in a box.
std::optional<int> TicketOrTell();
void Request(int roster, Match::PlayType type, Match::PlayPart part, int passInning, int ticket);
/// As the user has chosen to play it; several automatic games in a row go to the auto player.
void OnStartMatchEx(SeasonScene& scene);

}  // namespace SeasonMatchStart
