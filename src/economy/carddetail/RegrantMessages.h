#pragma once

#include "cards/CardResults.h"
#include "net/Result.h"

class PacketRead;

// The messages that give a card another skill, for diamonds or after an advert, or another play style, for an item.
namespace Net::GProtocol {

Result OnSend_R_TEAMCARD_SKILL_REGRANT(int pBaseUID, uint8_t isCommercial);
Result OnRecv_A_TEAMCARD_SKILL_REGRANT(PacketRead& in, PlayerSkillResultInfo& resultInfo);
Result OnSend_R_TEAMCARD_PLAYSTYLE_REGRANT(int pBaseUID, int itemInvenUID, int itemUID);
Result OnRecv_A_TEAMCARD_PLAYSTYLE_REGRANT(PacketRead& in, PlayerPlayStyleResultInfo& resultInfo);

}  // namespace Net::GProtocol
