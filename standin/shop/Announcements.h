#pragma once

class PacketWriter;

namespace StandIn {

class User;

// What the login announces: one thing a day. It comes up in the market until the user hides it for that day.

/// True on a user's first day, and until they have opened the shop by themselves: they get no announcements.
bool IsLeftAlone(User& user);

/// Off in tests, where an offer would cover what they touch.
inline bool isAnnouncing = false;

/// Writes today's announcement if it is a picture that leads to a screen.
void WriteBanners(PacketWriter& out, User& user);
/// Writes today's announcement if it is a product for real money; such an offer is on no shelf of the shop.
void WriteDirectOffers(PacketWriter& out, User& user);

}  // namespace StandIn
