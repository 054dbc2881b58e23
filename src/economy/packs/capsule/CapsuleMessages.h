#pragma once

#include "economy/packs/capsule/CapsuleManager.h"
#include "net/Result.h"

class PacketRead;

// Messages about the capsule machine (`CapsuleManager`): its prizes, a draw, and how many capsules are left.
namespace Net::GProtocol {

/// `OtherMachine` means that the machine has been replaced.
enum class CapsuleRefusal : uint8_t { OtherMachine = 1, SoldOut, NotPaid, OtherPrice = 100 };

Result OnSend_R_CAPSULEGACHA_INFO();
Result OnRecv_A_CAPSULEGACHA_INFO(PacketRead& in);
/// Draws one capsule: `coin` and `cash` are its prices, and `isCash` says which of them the user pays.
Result OnSend_R_CAPSULEGACHA_TRIGGER(bool isCash, int coin, int cash);
Result OnRecv_A_CAPSULEGACHA_TRIGGER(PacketRead& in, Capsule::CapsuleTriggerResult& result);
Result OnSend_N_CAPSULEGACHA_UPDATE();
Result OnRecv_E_CAPSULEGACHA_UPDATE(PacketRead& in);

}  // namespace Net::GProtocol
