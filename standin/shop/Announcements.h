#pragma once

class PacketWriter;

namespace StandIn {

class User;

// What the login announces, by the scenes where it comes up. A new user is left alone on his first day.

/// Off in tests, where an offer would cover what they touch.
inline bool isAnnouncing = false;

/// Pictures that lead somewhere.
void WriteBanners(PacketWriter& out, User& user);
/// Products of the store that are on no shelf of the shop.
void WriteDirectOffers(PacketWriter& out, User& user);

}  // namespace StandIn
