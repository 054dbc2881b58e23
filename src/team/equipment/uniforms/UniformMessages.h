#pragma once

#include "app/helpers/BitFlag.h"
#include "net/Result.h"

class PacketRead;

// Messages to change the uniforms that the rosters wear.
namespace Net::GProtocol {

/// `flagRosterNo` has a bit for each roster that is to wear the uniform.
Result OnSend_R_EQUIP_UNIFORM(Bit32Flag flagRosterNo, int invenID);
Result OnRecv_A_EQUIP_UNIFORM(PacketRead& in);
Result OnSend_R_UNEQUIP_UNIFORM(int rosterNo, int invenID);
Result OnRecv_A_UNEQUIP_UNIFORM(PacketRead& in);

}  // namespace Net::GProtocol
