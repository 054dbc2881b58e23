#pragma once

#include "economy/items/roulette/RouletteManager.h"
#include "net/Result.h"

class PacketRead;

namespace Net {
struct RouletteResultInfo;
}

namespace Net::GProtocol {

Result OnSend_R_ROULETTE_INFO();
Result OnRecv_A_ROULETTE_INFO(PacketRead& in);
enum class RouletteRefusal : uint8_t { NoTicket = 1, OtherPrizes, NoFreeSpin };
/// Spins the wheel; `ticketUID` is 0 for a free spin.
Result OnSend_R_ROULETTE_RECV(Roulette::eType type, int ticketUID);
Result OnRecv_A_ROULETTE_RECV(PacketRead& in, RouletteResultInfo& info);

}  // namespace Net::GProtocol
