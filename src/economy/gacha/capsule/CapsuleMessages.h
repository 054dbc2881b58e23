#pragma once

#include "economy/gacha/capsule/CapsuleManager.h"
#include "net/Result.h"

class PacketRead;

// The machine of `CapsuleManager`: its prizes, a draw, and how many capsules are left.
namespace Net::GProtocol {

/// The server's codes; the first one also tells that the machine was replaced meanwhile.
enum CapsuleError { kOtherMachine = 1, kCapsulesSoldOut = 2, kCapsuleNotPaid = 3 };

Result OnSend_R_CAPSULEGACHA_INFO();
Result OnRecv_A_CAPSULEGACHA_INFO(PacketRead& in);
/// One draw: `coin` and `cash` are its price, and `isCash` says which of them is paid.
Result OnSend_R_CAPSULEGACHA_TRIGGER(bool isCash, int coin, int cash);
Result OnRecv_A_CAPSULEGACHA_TRIGGER(PacketRead& in, Capsule::CapsuleTriggerResult& result);
Result OnSend_N_CAPSULEGACHA_UPDATE();
Result OnRecv_E_CAPSULEGACHA_UPDATE(PacketRead& in);

}  // namespace Net::GProtocol
