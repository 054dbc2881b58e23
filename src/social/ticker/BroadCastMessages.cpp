/*
 * Turns the server's messages into lines for `BroadCastManager`. News of what a user obtained is
 * put together from a pattern and names looked up by id, while an operators' notice is passed on
 * as it came. The notice board is requested separately, and its answer replaces the whole board.
 */
#include "social/ticker/BroadCastMessages.h"

#include "app/tables/common/CommonBroadCastTBL.h"
#include "app/text/TextUtility.h"
#include "cards/resources/CardUtility.h"
#include "cards/tables/PlayerTBL.h"
#include "cards/utility/ItemUtility.h"
#include "cards/utility/PlayerUtility.h"
#include "net/Request.h"
#include "social/ticker/BroadCastManager.h"
#include "user/items/ItemTBL.h"

namespace Net::GProtocol {

Result OnRecv_E_BROADCAST_MESSAGE(PacketRead& in) {
  constexpr int kObtainedItem = 10;
  uint8_t obtainType, condition, enchant;
  std::string userName;
  int id;
  int64_t amount;
  // Follows the order of the packet, not of the declarations: `enchant` comes after the name and
  // the id.
  in.Into(obtainType, condition, userName, id, enchant, amount);

  std::string pattern = CommonBroadCastTBL::GetMsgFormat(obtainType, condition), line;
  if (pattern.empty()) return Result::Missing;
  using namespace Manage::Utility;
  // `id` is an item for this type and a player for any other, so each branch searches its own
  // table.
  if (obtainType == kObtainedItem) {
    if (!ItemTBL::Find(id)) return Result(0, 1002);
    line = Format(pattern, AsTyped(userName), GetItemName(id, static_cast<int>(amount)));
  } else {
    const PlayerData* player = PlayerTBL::GetData(id);
    if (!player) return Result(0, 1002);
    // The order is fixed by the pattern's placeholders: {0} is the user, {3} the player's name and
    // {5} the amount.
    line = Format(pattern, AsTyped(userName), GetKindNameKor(player->kind), Card::Utility::GetYearText(player),
                  player->name(), int{enchant}, GetMoneyText(amount));
  }
  BroadCastManager::Inst().AddBroadCast(std::move(line), false);
  return Result::OK;
}

Result OnRecv_E_NOTICE(PacketRead& in) {
  BroadCastManager::Inst().AddBroadCast(in.ReadString(), true);
  return Result::OK;
}

Result OnSend_R_NOTICE_BOARD() { return RequestWith({.waiting = false}, PROTOCOL_TYPE::R_NOTICE_BOARD); }

Result OnRecv_A_NOTICE_BOARD(PacketRead& in) {
  Packet::Unlock(PROTOCOL_TYPE::R_NOTICE_BOARD);
  auto notices = in.ReadList([&] {
    int uid, repeatTerm;
    double seconds;
    in.Into(uid, seconds, repeatTerm);
    // Each entry carries five texts. All must be read, even those in other languages, or the next
    // entry would start in the wrong place.
    std::vector<std::string> texts(5);
    for (std::string& text : texts) text = in.ReadString();
    GameNoticeData notice;
    notice.SetNotice(uid, TruncToInt(seconds), repeatTerm, std::move(texts));
    return notice;
  });

  BroadCastManager& ticker = BroadCastManager::Inst();
  // Adding alone would replace entries of the same id, but keep those that the server no longer
  // sends.
  ticker.ClearGameNotice();
  for (const GameNoticeData& notice : notices) ticker.AddGameNotice(notice);
  // Counts 50 minutes from the answer, not from the request.
  ticker.m_RefreshTimer.Active(3000);
  return Result::OK;
}

}  // namespace Net::GProtocol
