#pragma once

class PacketWriter;

namespace StandIn {

class User;

// What the login announces: one thing a day, which comes up in the market until the user has had enough of it.

/// On his first day, and until he has looked into the shop by himself.
bool IsLeftAlone(User& user);

/// Off in tests, where an offer would cover what they touch.
inline bool isAnnouncing = false;

/// Pictures that lead somewhere.
void WriteBanners(PacketWriter& out, User& user);
/// Products of the store that are on no shelf of the shop.
void WriteDirectOffers(PacketWriter& out, User& user);

}  // namespace StandIn
