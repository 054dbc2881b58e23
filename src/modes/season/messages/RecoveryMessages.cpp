/*
 * Spends an item to restore the condition or the stamina of cards. The two requests differ only in
 * their id, and both answers go through `Recover`, which reads the new values, describes the used
 * item for the caller, takes it from the stock and updates the cards. The team of the current
 * match is refreshed last, so that it sees the new values.
 */
#include "modes/season/messages/RecoveryMessages.h"

#include "economy/items/ItemResults.h"
#include "match/core/DataManager.h"
#include "match/core/loading/TeamSections.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/messages/RewardBlocks.h"
#include "modes/teams/TeamFactory.h"
#include "net/Request.h"
#include "user/items/ItemManager.h"

using enum PROTOCOL_TYPE;

namespace Net::GProtocol {

static Result Recover(PROTOCOL_TYPE request, PacketRead& in, UsedItemInfo& info) {
  if (Result result = Answer(request, in); !result.isOK()) return result;
  in.Into(info.uID, info.usedCount);
  auto cards = in.ReadList([&] {
    // Only the value that the request restores is in the answer. The other stays empty, and
    // `ApplyCardForms` leaves it alone on the card.
    return request == R_SEASON_CONDITION ? CardForm{.uniqueID = in.ReadInt32(), .condition = ReadCondition(in)}
                                         : CardForm{.uniqueID = in.ReadInt32(), .stamina = in.ReadUInt16()};
  });

  // The item must be looked up before `UseItem`, since the remainder is worked out from the old
  // stack: 5 in the stack and 2 used leave 3. If it is not found, these three fields keep what the
  // caller put there.
  if (Ptr<ItemData> item = ItemManager::Inst().GetItemByUniqueID(info.uID)) {
    info.itemID = item->nItemID;
    info.effectCategory = item->nItemEffCategory;
    info.remainCount = item->nStackCount - info.usedCount;
  }
  ItemManager::Inst().UseItem(info.uID, info.usedCount);
  ApplyCardForms(cards);
  if (auto team = SeasonManager::Inst().matchDataMgr->userTeamInfo()) TeamFactory::RefreshMyTeamPlayerStatus(*team);
  return Result::OK;
}

Result OnSend_R_SEASON_CONDITION(int itemID, const std::vector<int>& uniqueIDs) {
  return Request(R_SEASON_CONDITION, itemID, Counted<uint8_t>(uniqueIDs));
}

Result OnRecv_A_SEASON_CONDITION(PacketRead& in, UsedItemInfo& info) { return Recover(R_SEASON_CONDITION, in, info); }

Result OnSend_R_SEASON_STAMINA(int itemID, const std::vector<int>& uniqueIDs) {
  return Request(R_SEASON_STAMINA, itemID, Counted<uint8_t>(uniqueIDs));
}

Result OnRecv_A_SEASON_STAMINA(PacketRead& in, UsedItemInfo& info) { return Recover(R_SEASON_STAMINA, in, info); }

}  // namespace Net::GProtocol
