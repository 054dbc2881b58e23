#pragma once

#include "economy/trade/TradeTypes.h"
#include "net/Result.h"

class PacketRead;

/// The trade-in of player cards. `offers` is filled only on success.
namespace Net::GProtocol {

Result OnSend_R_TEAMCARD_TRADE(const TradeOptions& options, const std::vector<int>& uIDs);
/// Takes the cards given out of the collection.
Result OnRecv_A_TEAMCARD_TRADE(PacketRead& in, PlayerOffers& offers);

Result OnSend_R_TEAMCARD_TRADE_SELECT(uint8_t index);
Result OnRecv_A_TEAMCARD_TRADE_SELECT(PacketRead& in);

Result OnSend_R_TEAMCARD_TRADE_REOFFER(bool isCash);
Result OnRecv_A_TEAMCARD_TRADE_REOFFER(PacketRead& in, PlayerOffers& offers);

Result OnSend_R_TEAMCARD_OFFER_CHECK();
/// OK whether offers are pending or not.
Result OnRecv_A_TEAMCARD_OFFER_CHECK(PacketRead& in, PlayerOffers& offers);

}  // namespace Net::GProtocol
