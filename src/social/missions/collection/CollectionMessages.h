#pragma once

#include "net/Result.h"

class PacketRead;

namespace Net::GProtocol {

enum class CollectionRefusal : uint8_t { NotComplete = 1, ReceivedBefore };
/// Claims the reward for collecting all cards of a theme; `Result::Missing` if the user's collection book doesn't have
/// the theme.
Result OnSend_R_COLLECTION_REWARD(int collectionUID);
Result OnRecv_A_COLLECTION_REWARD(PacketRead& in);

}  // namespace Net::GProtocol
