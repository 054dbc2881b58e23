#include "economy/items/exchange/ItemExchangeMessages.h"

#include "economy/items/ItemResults.h"
#include "economy/items/exchange/ItemExchangeManager.h"
#include "net/Request.h"
#include "user/Balances.h"
#include "user/items/ItemManager.h"

namespace Net::GProtocol {

Result OnSend_R_ITEM_EXCHANGE_INFO() { return Request(PROTOCOL_TYPE::R_ITEM_EXCHANGE_INFO); }

Result OnRecv_A_ITEM_EXCHANGE_INFO(PacketRead& in) {
  Answered(PROTOCOL_TYPE::R_ITEM_EXCHANGE_INFO);
  ExchangeInfo info;
  info.Itemlist =
      in.ReadList([&] { return ExchangeItemInfo{.nExchangeUID = in.ReadInt32(), .nCount = in.ReadInt16()}; });
  info.eventItemlist = in.ReadList([&] {
    ExchangeEventItemInfo offer{.nSeq = in.ReadInt32(),
                                .nRemainSecond = in.ReadInt32(),
                                .nRewardItem = in.ReadInt32(),
                                .nMaxCount = in.ReadInt16(),
                                .nCost = in.ReadInt32(),
                                .nCount = in.ReadInt16()};
    for (int i = 0; i < kExchangeMaterialCount; ++i) in.Into(offer.nMatItemUID[i], offer.nMatItemCount[i]);
    return offer;
  });
  ItemExchangeManager::Inst().Apply(info);
  return Result::OK;
}

Result OnSend_R_ITEM_EXCHANGE(const ItemExchangeData& offer, int count) {
  bool isEvent = offer.type == ItemExchangeData::Type::Evnet;
  std::vector<int> stacks;
  std::ranges::copy_if(offer.InvenID, std::back_inserter(stacks), [](int id) { return id != 0; });
  return Request(PROTOCOL_TYPE::R_ITEM_EXCHANGE, isEvent, offer.ExchangeUID, int16_t(count), Counted<uint8_t>(stacks));
}

Result OnRecv_A_ITEM_EXCHANGE(PacketRead& in, ExchangeResultInfo& info) {
  if (Result result = Answer(PROTOCOL_TYPE::R_ITEM_EXCHANGE, in); !result.isOK()) return result;
  info.nExchangeUID = in.ReadInt32();
  info.nExchangeCount = in.ReadInt16();
  in.Into(info.nRewardItemUID, info.nRemainGold);
  int materials = in.ReadInRange(0, kExchangeMaterialCount);
  for (int i = 0; i < materials; ++i) in.Into(info.nMatItemUID[i], info.nMatItemCount[i], info.nMatItemInvenID[i]);

  ApplyBalance(E_GAME_MONEY::eGM_POINT, info.nRemainGold);
  for (int i = 0; i < materials; ++i) ItemManager::Inst().UseItem(info.nMatItemInvenID[i], info.nMatItemCount[i]);
  ItemExchangeManager::Inst().Refresh(info);
  return Result::OK;
}

}  // namespace Net::GProtocol
