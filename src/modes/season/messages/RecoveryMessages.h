#pragma once

#include "net/Result.h"

class PacketRead;

// The messages with which the user spends an item to restore the condition or the stamina of some of their cards.
namespace Net {
struct UsedItemInfo;

namespace GProtocol {

enum class RecoveryRefusal : uint8_t { TooFewItems = 1, NotNeeded };
// `itemID` is the item's unique id.
Result OnSend_R_SEASON_CONDITION(int itemID, const std::vector<int>& uniqueIDs);
Result OnRecv_A_SEASON_CONDITION(PacketRead& in, UsedItemInfo& info);
Result OnSend_R_SEASON_STAMINA(int itemID, const std::vector<int>& uniqueIDs);
Result OnRecv_A_SEASON_STAMINA(PacketRead& in, UsedItemInfo& info);

}  // namespace GProtocol
}  // namespace Net
