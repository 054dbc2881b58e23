#pragma once

#include "league/PlayType.h"

class SeasonScene;

/// Asks the server to start the user's game of the round.
namespace SeasonMatchStart {

/// A quick game is simulated at once, and costs a ticket unless the user watches an advert. Returns the ticket's unique
/// id, 0 if the game costs none, or nothing if the user has no ticket.
std::optional<int> TicketFor(bool isQuickPlay);
/// Returns the same for the way to play that the user has chosen. If they need a ticket and have none, a box says so.
std::optional<int> TicketOrTell();
void Request(int roster, Match::PlayType type, Match::PlayPart part, int passInning, int ticket);
/// Starts the game as the user has chosen to play it; the auto player takes over if it is several games in a row.
void OnStartMatchEx(SeasonScene& scene);

}  // namespace SeasonMatchStart
