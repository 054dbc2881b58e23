#include "economy/items/ItemMessages.h"

#include "economy/items/ItemResults.h"
#include "economy/packs/OpeningMessages.h"
#include "net/Refuse.h"
#include "net/Request.h"
#include "user/items/ItemManager.h"

namespace Net::GProtocol {

using enum PROTOCOL_TYPE;

/// Sets the stack's count to what is left, and returns its item id; 0 for an unknown stack.
static int SetRest(int uniqueID, int remainCount) {
  Ptr<ItemData> item = ItemManager::Inst().GetItemByUniqueID(uniqueID);
  if (!item) Log::Error("Item unique id({0}) find failed!", uniqueID);
  ItemManager::Inst().ChangeItemCount(uniqueID, remainCount);
  return item ? item->nItemID : 0;
}

Result OnSend_R_ITEM_USE(int nItemUniqueID, int nUseCount) { return Request(R_ITEM_USE, nItemUniqueID, nUseCount); }

Result OnRecv_A_ITEM_USE(PacketRead& in, ItemUseInfo& useInfo) {
  Result result = Answer(R_ITEM_USE, in);
  int uniqueID, remainCount;
  uint8_t isFollowed;
  in.Into(uniqueID, remainCount, isFollowed);
  if (isFollowed == 1) AwaitContents();
  if (!result.isOK() && result != ItemUseResult::UsedWithMail) return result;

  Ptr<ItemData> item = ItemManager::Inst().GetItemByUniqueID(uniqueID);
  int held = item ? item->nStackCount : 0;
  useInfo = {.useItemID = SetRest(uniqueID, remainCount), .useCount = held - remainCount, .remainCount = remainCount};
  return useInfo.isValid() ? result : Result(result.server(), Result::Missing.client());
}

Result OnSend_R_ITEM_DELETE(int nItemUniqueID, int nDeleteCount) {
  return Request(R_ITEM_DELETE, nItemUniqueID, nDeleteCount);
}

Result OnRecv_A_ITEM_DELETE(PacketRead& in, ItemUseInfo& useInfo) {
  if (Result result = Answer(R_ITEM_DELETE, in); !result.isOK()) return result;
  int uniqueID, deleteCount, remainCount;
  in.Into(uniqueID, deleteCount, remainCount);
  useInfo = {.useItemID = SetRest(uniqueID, remainCount), .useCount = deleteCount, .remainCount = remainCount};
  return useInfo.isValid() ? Result::OK : Result::Missing;
}

}  // namespace Net::GProtocol
