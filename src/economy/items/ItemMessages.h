#pragma once

#include "net/Result.h"

class PacketRead;

namespace Net {
struct ItemUseInfo;
}

// What the inventory does with an item.
namespace Net::GProtocol {

/// Its answer names this code when a part of what came out had to go by mail.
constexpr int kUsedWithMail = 3;

Result OnSend_R_ITEM_USE(int nItemUniqueID, int nUseCount);
/// `useInfo` is filled for `OK` and for `kUsedWithMail`.
Result OnRecv_A_ITEM_USE(PacketRead& in, ItemUseInfo& useInfo);
Result OnSend_R_ITEM_DELETE(int nItemUniqueID, int nDeleteCount);
Result OnRecv_A_ITEM_DELETE(PacketRead& in, ItemUseInfo& useInfo);

}  // namespace Net::GProtocol
