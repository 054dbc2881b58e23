#pragma once

#include "standin/season/GameInProgress.h"

// What the start of every season game has in common.
namespace StandIn {

constexpr uint8_t kQuickPlayNotPaid = 3;

/// Play type, play part and pass inning.
GameInProgress::Settings ReadSettings(PacketRead& in);
/// A ticket or an advert makes it a quick game; false when the one that is named cannot be spent.
bool PayForQuickPlay(User& user, GameInProgress::Settings& settings, int ticket, bool isByAdvert);
void WriteQuickAdLimit(PacketWriter& out, const User& user);

}  // namespace StandIn
