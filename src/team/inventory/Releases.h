#pragma once

#include "net/Result.h"

class PacketRead;
class PlayerBase;

/// Gives cards back for gold. A long list goes out in several requests, each after the answer to the last.
namespace Releases {

// These ask the user first.
void AskForPlayers(const std::vector<int>& uIDs);
void AskForStaff(const std::vector<int>& uIDs);

/// Handles the server's answer, and tells the user. `players` are copies of the cards that are gone.
Net::Result OnPlayersReleased(PacketRead& in, std::vector<Ptr<PlayerBase>>& players);
Net::Result OnStaffReleased(PacketRead& in);

}  // namespace Releases
