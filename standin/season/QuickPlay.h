#pragma once

#include "modes/season/messages/MatchStartMessages.h"
#include "standin/season/GameInProgress.h"

// What the messages that start a season game share.
namespace StandIn {

/// Reads how the user takes part in the game.
GameInProgress::Settings ReadSettings(PacketRead& in);
/// Makes the game a quick one, which the client simulates at once, if the user pays for that with a ticket or an
/// advert; false if they don't have it.
bool PayForQuickPlay(User& user, GameInProgress::Settings& settings, int ticket, bool isByAdvert);
void WriteQuickAdLimit(PacketWriter& out, const User& user);

}  // namespace StandIn
