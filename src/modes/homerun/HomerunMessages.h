#pragma once

#include "modes/homerun/HomerunRecords.h"
#include "net/Result.h"

class PacketRead;

namespace Net::GProtocol {

Result OnSend_R_HOMERUNMODE_INFO();
Result OnRecv_A_HOMERUNMODE_INFO(PacketRead& in);
Result OnSend_R_HOMERUNMODE_TICKET();
Result OnRecv_A_HOMERUNMODE_TICKET(PacketRead& in);
enum class HomerunStartResult : uint8_t { Started, NoTicket, NotPaid, OutOfDate };
/// Sends the buffs that the user has chosen; the answer says which of them the game gets.
Result OnSend_R_HOMERUNMODE_START();
Result OnRecv_A_HOMERUNMODE_START(PacketRead& in);
/// Reports a fair ball, and the points that it has earned. `combo` (home runs in a row) and `distance` are the longest
/// of this game so far.
Result OnSend_N_HOMERUNMODE_DATA(int point, bool isHomerun, int combo, int distance);
Result OnSend_R_HOMERUNMODE_END(const Homerun::ResultInfo& game, int playerInvenUID);
Result OnRecv_A_HOMERUNMODE_END(PacketRead& in);
Result OnRecv_E_HOMERUNMODE_REWARD(PacketRead& in);

}  // namespace Net::GProtocol
