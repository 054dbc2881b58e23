#pragma once

#include "match/core/PlayType.h"

class SeasonScene;

/// Asks the server to start the user's game of the round.
namespace SeasonMatchStart {

/// The unique id of the ticket that a quick game, which is simulated at once, costs; 0 if the game costs none, nothing
/// if the user has none.
std::optional<int> TicketFor(bool isQuickPlay);
/// The ticket for the way of play that the user has chosen; a box tells them if they have none.
std::optional<int> TicketOrTell();
void Request(int roster, Match::PlayType type, Match::PlayPart part, int passInning, int ticket);
/// Starts the game as the user has chosen to play it; the auto player takes over if it is several games in a row.
void OnStartMatchEx(SeasonScene& scene);

}  // namespace SeasonMatchStart
