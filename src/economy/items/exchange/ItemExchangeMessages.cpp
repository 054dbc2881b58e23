#include "economy/items/exchange/ItemExchangeMessages.h"

#include "economy/items/exchange/ItemExchangeManager.h"
#include "net/Request.h"
#include "user/results/ItemResults.h"

namespace Net::GProtocol {

Result OnSend_R_ITEM_EXCHANGE_INFO() { return Request(PROTOCOL_TYPE::R_ITEM_EXCHANGE_INFO); }

Result OnRecv_A_ITEM_EXCHANGE_INFO(PacketRead& in) {
  Answered(PROTOCOL_TYPE::R_ITEM_EXCHANGE_INFO);
  ExchangeInfo info;
  info.Itemlist = in.ReadList([&] { return ExchangeItemInfo{in.ReadInt32(), in.ReadInt16()}; });
  info.eventItemlist = in.ReadList([&] {
    ExchangeEventItemInfo offer{in.ReadInt32(), in.ReadInt32(), in.ReadInt32(),
                                in.ReadInt16(), in.ReadInt32(), in.ReadInt16()};
    for (int i = 0; i < kExchangeMaterialCount; ++i) in.Into(offer.nMatItemUID[i], offer.nMatItemCount[i]);
    return offer;
  });
  ItemExchangeManager::Inst().Apply(info);
  return Result::OK;
}

}  // namespace Net::GProtocol
