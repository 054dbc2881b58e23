#include "economy/events/EventMessages.h"

#include "economy/events/HotTimeEvent.h"
#include "economy/shop/ConditionalManager.h"
#include "net/Request.h"
#include "net/SceneAnswer.h"

namespace Net::GProtocol {

Result OnSend_R_EVENT_POPUP_INFO(uint8_t language, uint8_t upComming) {
  return Request(PROTOCOL_TYPE::R_EVENT_POPUP_INFO, upComming, language);
}

Result OnSend_R_HOTTIME_INFO() { return Request(PROTOCOL_TYPE::R_HOTTIME_INFO); }

Result OnRecv_A_HOTTIME_INFO(PacketRead& in) {
  Result result = Answer(PROTOCOL_TYPE::R_HOTTIME_INFO, in);
  if (in.remaining() == 0) return result;
  HotTimeEvent event;
  for (int left = in.ReadCount(); left > 0; --left)
    in.Into(event.btMode, event.btDetail, event.nExpireTime, event.btType, event.nValue);
  for (int left = in.ReadCount(); left > 0; --left) {
    in.Into(event.nSeq, event.btMode, event.btDetail, event.nExpireTime, event.btType, event.btPlayType,
            event.nPlayCount, event.nMaxCount, event.nItemUID, event.nItemCount);
  }
  return result;
}

Result OnSend_R_SERVER_EVENT_INFO() { return Request(PROTOCOL_TYPE::R_SERVER_EVENT_INFO); }

Result OnRecv_E_ADJUST_FUNNEL_UPDATE(PacketRead& in, std::vector<uint8_t>& codes) {
  codes = in.ReadBytes(in.ReadCount());
  return Result::OK;
}

Result OnRecv_E_SHOP_MISSION_CONDITION(PacketRead& in, bool& isFirst) {
  isFirst = in.ReadBoolean();
  auto offers = in.ReadList([&] {
    ConditionalShopData offer;
    in.Into(offer.orderNo, offer.conditionalShopUID, offer.chargeID);
    offer.expireTimer.Active(in.ReadInt32());
    in.Into(offer.itemID, offer.itemCount, offer.bonusItemUID, offer.bonusCount, offer.bonusMileage);
    return offer;
  });
  if (!isFirst) ConditionalManager::Inst().Clear();
  for (const ConditionalShopData& offer : offers) ConditionalManager::Inst().AddData(offer);
  return Result::OK;
}

}  // namespace Net::GProtocol

ANSWER_ANYWHERE(A_HOTTIME_INFO) { Net::GProtocol::OnRecv_A_HOTTIME_INFO(in); }
