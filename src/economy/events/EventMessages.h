#pragma once

#include "net/Result.h"

class PacketRead;

// The events that the server runs.
namespace Net::GProtocol {

Result OnSend_R_EVENT_POPUP_INFO(uint8_t language, uint8_t upComming);
/// Asks for bonuses that run for a limited time. No screen shows them, so the answer is read but not kept.
Result OnSend_R_HOTTIME_INFO();
Result OnRecv_A_HOTTIME_INFO(PacketRead& in);
Result OnSend_R_SERVER_EVENT_INFO();
Result OnRecv_E_ADJUST_FUNNEL_UPDATE(PacketRead& in, std::vector<uint8_t>& codes);
/// Reads special offers that the user has earned. Despite its name, `isFirst` says what becomes of the offers that the
/// user already had: true if they stay, false if the new ones replace them.
Result OnRecv_E_SHOP_MISSION_CONDITION(PacketRead& in, bool& isFirst);

}  // namespace Net::GProtocol
