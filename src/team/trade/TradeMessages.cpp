/*
 * Builds the requests for trades of player cards, and reads the answers into the user's cards,
 * balances and offers. A trade leads to a choice, with a re-offer possible before it, and a check
 * fetches offers that still await the choice. Each parser first takes the result through Answer
 * and returns on a refusal, before it changes anything. What follows in the packet must be read in
 * the order in which it was written.
 */
#include "team/trade/TradeMessages.h"

#include "cards/utility/SearchUtility.h"
#include "economy/packs/ReceivedCards.h"
#include "gamelog/LogStringUtility.h"
#include "gamelog/LogSystem.h"
#include "net/Request.h"
#include "user/Balances.h"

namespace Net::GProtocol {
namespace {

using enum PROTOCOL_TYPE;

std::vector<TradeSuggestData> ReadOffers(PacketRead& in) {
  // A braced initializer is evaluated from left to right, so the order of the members is also the
  // order of the fields in the packet. nObtainMoney comes as 32 bits, though its member holds 64.
  return in.ReadList([&] {
    return TradeSuggestData{.btOfferIndex = in.ReadByte(),
                            .btOfferType = in.ReadByte(),
                            .nObtainMoney = in.ReadInt32(),
                            .nplayerUID = in.ReadInt32(),
                            .playerPrice = in.ReadInt64(),
                            .playStyle = in.ReadEnum<PlayStyle>()};
  });
}

/// The first part of the answer to a trade. The answer to a re-offer, in which the user has the offered cards replaced,
/// begins in the same way.
struct Deal {
  explicit Deal(PacketRead& in) {
    in.Into(offerUp, overallUp, league, division, gold, cash);
    offers = ReadOffers(in);
  }

  /// Reports the trade to the game-event log. `given` is empty for a re-offer, which takes no cards.
  void Tell(const Log::LogStringUtility& given, bool isReOffer) const {
    Log::LogSystem::OnSend_PlayerTrade_Log(given.ToStringComma("PlayerID"), given.ToStringComma("Enchant"), isReOffer,
                                           offerUp, overallUp, division);
  }

  bool offerUp = false, overallUp = false;
  uint8_t league = 0, division = 0;
  int64_t gold = 0, cash = 0;
  std::vector<TradeSuggestData> offers;
};

}  // namespace

Result OnSend_R_TEAMCARD_TRADE(const TradeOptions& options, const std::vector<int>& uIDs) {
  return Request(R_TEAMCARD_TRADE, options.offerUp, options.overallUp, uint8_t(options.league),
                 uint8_t(options.division), Counted<uint8_t>(uIDs));
}

Result OnRecv_A_TEAMCARD_TRADE(PacketRead& in, PlayerOffers& offers) {
  if (Result result = Answer(R_TEAMCARD_TRADE, in); !result.isOK()) return result;
  Deal deal(in);
  Log::LogStringUtility given;
  // The ids of the given cards follow the offers, so they can be read only after Deal. Each card
  // is noted for the log as it is removed; an id without a card is skipped.
  for (int uID : in.ReadIDs()) {
    Ptr<PlayerBase> card = Manage::Utility::FindPlayerCard(uID);
    if (!card) continue;
    given.Add("PlayerID", card->playerID());
    given.Add("Enchant", card->playerEnchant);
    Manage::Utility::RemovePlayerCard(card);
  }
  ApplyBalances(deal.gold, deal.cash);
  offers = {.list = deal.offers};
  deal.Tell(given, false);
  return Result::OK;
}

Result OnSend_R_TEAMCARD_TRADE_SELECT(uint8_t index) { return Request(R_TEAMCARD_TRADE_SELECT, index); }

Result OnRecv_A_TEAMCARD_TRADE_SELECT(PacketRead& in) {
  if (Result result = Answer(R_TEAMCARD_TRADE_SELECT, in); !result.isOK()) return result;
  constexpr uint8_t kCard = 0, kCardAndGold = 2;
  uint8_t offerType;
  int unused;
  int64_t gold;
  // All fields are read whatever the offer type, since each read moves on through the packet:
  // `unused` stands between the type and the gold.
  in.Into(offerType, unused, gold);
  auto received = ReceivedCard::Read(in);

  ApplyBalance(E_GAME_MONEY::eGM_POINT, gold);
  // Types 0 and 2 bring a card. For the others, the card's data has been read but isn't collected,
  // and the log gets zeros.
  bool hasCard = offerType == kCard || offerType == kCardAndGold;
  Ptr<PlayerBase> card = hasCard ? received.Collect() : nullptr;
  Log::LogSystem::OnSend_PlayerGet_Trade_Log(card ? received.playerID : 0, card ? card->overall() : 0);
  return Result::OK;
}

Result OnSend_R_TEAMCARD_TRADE_REOFFER(bool isCash) { return Request(R_TEAMCARD_TRADE_REOFFER, isCash); }

Result OnRecv_A_TEAMCARD_TRADE_REOFFER(PacketRead& in, PlayerOffers& offers) {
  if (Result result = Answer(R_TEAMCARD_TRADE_REOFFER, in); !result.isOK()) return result;
  Deal deal(in);
  ApplyBalances(deal.gold, deal.cash);
  offers = {.list = deal.offers, .isReOffer = true};
  deal.Tell({}, true);
  return Result::OK;
}

Result OnSend_R_TEAMCARD_OFFER_CHECK() { return Request(R_TEAMCARD_OFFER_CHECK); }

Result OnRecv_A_TEAMCARD_OFFER_CHECK(PacketRead& in, PlayerOffers& offers) {
  constexpr Result kOffered{1}, kReOffered{2};
  Result state = Answer(R_TEAMCARD_OFFER_CHECK, in);
  // States 1 and 2 carry offers, and 2 marks them as a re-offer. Other states return here, so an
  // OK without offers leaves `offers` as the caller made it.
  if (state != kOffered && state != kReOffered) return state;
  offers = {.list = ReadOffers(in), .isReOffer = state == kReOffered};
  return Result::OK;
}

}  // namespace Net::GProtocol
