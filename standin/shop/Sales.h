#pragma once

class PacketWriter;

namespace StandIn {

class User;

/// The banners of the big sales that the user can still buy.
void WriteSales(PacketWriter& out, User& user);

}  // namespace StandIn
