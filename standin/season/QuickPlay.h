#pragma once

#include "modes/season/messages/MatchStartMessages.h"
#include "standin/season/GameInProgress.h"

// What the messages that start a season game share.
namespace StandIn {

/// Reads play type, play part and pass inning.
GameInProgress::Settings ReadSettings(PacketRead& in);
/// Makes it a quick game if there is a ticket or an advert to pay for it; false if that can't be spent.
bool PayForQuickPlay(User& user, GameInProgress::Settings& settings, int ticket, bool isByAdvert);
void WriteQuickAdLimit(PacketWriter& out, const User& user);

}  // namespace StandIn
