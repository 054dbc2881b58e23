/*
 * Sends the requests about today's players and reads the answers into GoodsManager and the user's
 * money. Reads and writes must keep their order, since it is the layout of the message. Screens
 * are not touched here; callers go by the returned Result.
 */
#include "economy/shop/today/TodayPlayerMessages.h"

#include "economy/shop/GoodsManager.h"
#include "net/Request.h"
#include "user/UserBase.h"

namespace Net::GProtocol {
namespace {

using enum PROTOCOL_TYPE;

// Reads and stores the players on offer. They come at the end of two answers: the one with today's list, and the one
// with a new list that the user has asked for.
void ReadAndApplyOffers(PacketRead& in) {
  int16_t maxADCount, nowADCount;
  in.Into(maxADCount, nowADCount);
  auto offers = in.ReadList([&] {
    TodayPlayerInfo offer;
    in.Into(offer.playerID, offer.enchant, offer.rank, offer.price, offer.slotIndex, offer.isBuy);
    // Builds the card now, because the box and its tiles show the offer through `playerBase`.
    offer.CreatePlayerBase(offer.playerID, offer.enchant, offer.rank);
    return offer;
  });

  // The shop is changed only after the whole list has been read.
  GoodsManager& shop = GoodsManager::Inst();
  shop.maxADCount = maxADCount;
  shop.nowADCount = nowADCount;
  for (TodayPlayerInfo& offer : offers) shop.AddTodayPlayerInfo(std::move(offer));
}

}  // namespace

Result OnSend_R_SHOP_DAILY_CARD_LIST() {
  Result sent = Request(R_SHOP_DAILY_CARD_LIST);
  // A failed send keeps the old players. After a successful one the list stays empty until the
  // answer arrives, so readers must cope with that.
  if (sent.isOK()) GoodsManager::Inst().todayPlayerList.clear();
  return sent;
}

Result OnRecv_A_SHOP_DAILY_CARD_LIST(PacketRead& in) {
  Answered(R_SHOP_DAILY_CARD_LIST);
  bool isFixedPlayerEvt = in.ReadBoolean();
  uint8_t percent = in.ReadByte();
  ReadAndApplyOffers(in);
  GoodsManager::Inst().isFixedPlayerEvt = isFixedPlayerEvt;
  GoodsManager::Inst().todayPlayerEvtPer = percent;
  return Result::OK;
}

Result OnSend_R_SHOP_DAILY_CARD_UPDATE_BUY(int nShopUID, uint8_t isCommercial) {
  return Request(R_SHOP_DAILY_CARD_UPDATE_BUY, nShopUID, isCommercial);
}

Result OnRecv_A_SHOP_DAILY_CARD_UPDATE_BUY(PacketRead& in) {
  // A refusal ends here: no offers are read and no money is taken.
  if (Result result = Answer(R_SHOP_DAILY_CARD_UPDATE_BUY, in); !result.isOK()) return result;
  int moneyKind = in.ReadByte();
  int64_t price = in.ReadInt32();
  ReadAndApplyOffers(in);

  UserBase& user = UserBase::Inst();
  user.InitPrevExchange();
  // Kind 0 is paid in points and kind 1 in cash; any other kind leaves both as they are.
  if (moneyKind == 0) user.Point_Add(-price);
  if (moneyKind == 1) user.Cash_Add(-price);
  return Result::OK;
}

Result OnSend_R_SHOP_DAILY_CARD_CHECK(const std::vector<TodayPlayerInfo>& lstInfo) {
  return Request(R_SHOP_DAILY_CARD_CHECK,
                 Counted<uint8_t>(lstInfo, [](PacketWriter& out, const TodayPlayerInfo& offer) {
                   // The price is not part of what the server is asked to compare.
                   out.Write(offer.playerID, offer.enchant, offer.rank, offer.slotIndex, offer.isBuy);
                 }));
}

Result OnRecv_A_SHOP_DAILY_CARD_CHECK(PacketRead& in) { return Answer(R_SHOP_DAILY_CARD_CHECK, in); }

}  // namespace Net::GProtocol
