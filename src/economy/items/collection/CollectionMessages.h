#pragma once

#include "net/Result.h"

class PacketRead;

namespace Net::GProtocol {

/// `Missing` for a theme that the book does not have.
Result OnSend_R_COLLECTION_REWARD(int collectionUID);
Result OnRecv_A_COLLECTION_REWARD(PacketRead& in);

}  // namespace Net::GProtocol
