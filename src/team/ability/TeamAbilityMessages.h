#pragma once

#include "net/Result.h"

class PacketRead;
class Roster;

// The badges of the rosters.
namespace Net::GProtocol {

Result OnSend_R_TEAM_ABILITY_REGIST(const Roster& roster);
Result OnRecv_A_TEAM_ABILITY_REGIST(PacketRead& in);
/// Either roster may be absent.
Result OnSend_R_TEAM_ABILITY_ALL_REGIST(const Ptr<Roster>& rosterA, const Ptr<Roster>& rosterB);
Result OnRecv_A_TEAM_ABILITY_ALL_REGIST(PacketRead& in);

}  // namespace Net::GProtocol
