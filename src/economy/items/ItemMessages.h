#pragma once

#include "net/Result.h"

class PacketRead;

namespace Net {
struct ItemUseInfo;
}

// Messages to use or delete an item of the inventory.
namespace Net::GProtocol {

/// `UsedWithMail` means that the item was used, and that some of its contents went to the mailbox.
enum class ItemUseResult : uint8_t { Used, NotNow, NoCardRoom, UsedWithMail, NoStaffRoom };
Result OnSend_R_ITEM_USE(int nItemUniqueID, int nUseCount);
/// Fills `useInfo` for `Used` and for `UsedWithMail`.
Result OnRecv_A_ITEM_USE(PacketRead& in, ItemUseInfo& useInfo);
Result OnSend_R_ITEM_DELETE(int nItemUniqueID, int nDeleteCount);
Result OnRecv_A_ITEM_DELETE(PacketRead& in, ItemUseInfo& useInfo);

}  // namespace Net::GProtocol
