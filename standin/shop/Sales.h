#pragma once

class PacketWriter;

namespace StandIn {

class User;

/// The banners of the big sales that the user can still buy; none for who is left alone.
void WriteSales(PacketWriter& out, User& user);

}  // namespace StandIn
