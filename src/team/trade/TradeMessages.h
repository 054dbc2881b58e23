#pragma once

#include "net/Result.h"
#include "team/trade/TradeTypes.h"

class PacketRead;

/// Messages of the trade-in, where the user gives up player cards and chooses one of the cards offered for them. The
/// parsers fill `offers` only on success.
namespace Net::GProtocol {

enum class TradeRefusal : uint8_t {
  OffersPending = 1,
  NoSuchCard,
  WrongNumber,
  NotPaid,
  NobodyFits,
  NotNow = 7,
  InUse
};
Result OnSend_R_TEAMCARD_TRADE(const TradeOptions& options, const std::vector<int>& uIDs);
/// Also removes the cards that the user has given.
Result OnRecv_A_TEAMCARD_TRADE(PacketRead& in, PlayerOffers& offers);

enum class TradeSelectRefusal : uint8_t { NoSuchOffer = 1, IsOver };
Result OnSend_R_TEAMCARD_TRADE_SELECT(uint8_t index);
Result OnRecv_A_TEAMCARD_TRADE_SELECT(PacketRead& in);

enum class ReOfferRefusal : uint8_t { NoTrade = 1, NotPaid, HadNewOffers };
Result OnSend_R_TEAMCARD_TRADE_REOFFER(bool isCash);
Result OnRecv_A_TEAMCARD_TRADE_REOFFER(PacketRead& in, PlayerOffers& offers);

Result OnSend_R_TEAMCARD_OFFER_CHECK();
/// Fills `offers` if the user still has to choose one; OK in either case.
Result OnRecv_A_TEAMCARD_OFFER_CHECK(PacketRead& in, PlayerOffers& offers);

}  // namespace Net::GProtocol
