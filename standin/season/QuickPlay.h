#pragma once

#include "modes/season/messages/MatchStartMessages.h"
#include "standin/season/GameInProgress.h"

// Helpers for the messages that start a season game.
namespace StandIn {

/// Reads how the user takes part in the game.
GameInProgress::Settings ReadSettings(PacketRead& in);
/// If the user pays with a ticket or an advert, takes the payment and makes the game a quick one, which the client
/// simulates at once. False if they don't have what they want to pay with.
bool PayForQuickPlay(User& user, GameInProgress::Settings& settings, int ticket, bool isByAdvert);
void WriteQuickAdLimit(PacketWriter& out, const User& user);

}  // namespace StandIn
