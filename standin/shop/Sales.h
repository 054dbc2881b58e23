#pragma once

class PacketWriter;

namespace StandIn {

class User;

/// Writes the banners of the big sales that the user can still buy; none for a user who is new, or has not opened the
/// shop yet (`IsLeftAlone`).
void WriteSales(PacketWriter& out, User& user);

}  // namespace StandIn
