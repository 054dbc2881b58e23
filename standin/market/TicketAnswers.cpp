#include "app/tables/constants/GameCommonTBL.h"
#include "cards/PlayerEnums.h"
#include "cards/PlayerFactory.h"
#include "cards/tables/PlayerTBL.h"
#include "economy/market/AuctionMessages.h"
#include "economy/market/MarketTables.h"
#include "standin/Answer.h"
#include "standin/mail/Mails.h"
#include "standin/market/Market.h"
#include "standin/trade/Trades.h"
#include "user/items/ItemTypes.h"

using namespace StandIn;

namespace {

/// Tickets buy only two versions of a card: one without a rank, at the enchant level `MARKET_RECRUIT_ENCHANT`, and a
/// fully enchanted one, at the rank `MARKET_RECRUIT_RANK`.
bool IsForTickets(int playerID, int enchant, int rank) {
  using enum GameCommonData;
  const PlayerData* player = PlayerTBL::GetData(playerID);
  bool isVersion = rank == 0 ? enchant != 0 && enchant == GameCommonTBL::GetData(MARKET_RECRUIT_ENCHANT)
                             : enchant == kMaxEnchant && rank == GameCommonTBL::GetData(MARKET_RECRUIT_RANK);
  return player && player->isRetired != 0 && isVersion;
}

/// 0 if the table has no price for such a card.
int PremiumTickets(int playerID, int enchant, int rank, int /*discount*/) {
  int overall = PlayerFactory::BuildNewCard(playerID, enchant, rank)->overall();
  auto* band = MarketPremiumTBL::FindRow(
      [&](const auto& row) { return row.nPlayerOvrMin <= overall && overall <= row.nPlayerOvrMax; });
  return band ? band->nItemValue : 0;
}

int UsualTickets(int playerID, int enchant, int rank, int discount) {
  return Auction::RecruitTicketInfo{.price = MarketPrice(playerID, enchant, rank),
                                    .GPVal = GameCommonTBL::GetData(GameCommonData::MARKET_RECRUIT_TICKET_GP),
                                    .eventPer = uint8_t(discount)}
      .GetEventCount();
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_AUCTION_BASEPRICE_FROM_DB) {
  int playerID;
  uint8_t enchant, rank;
  in.Into(playerID, enchant, rank);
  if (!IsForTickets(playerID, enchant, rank)) return session.Reply(Net::GProtocol::TicketPriceRefusal::NotForTickets);
  session.Reply(kOK, playerID, enchant, rank, MarketPrice(playerID, enchant, rank));
}

ANSWER(PROTOCOL_TYPE::R_MARKET_CARD_DIRECT_BUY) {
  using enum Net::GProtocol::TicketRefusal;
  bool isPremium;
  int playerID, count, ticketUID;
  uint8_t enchant, rank;
  in.Into(isPremium, playerID, count, enchant, rank, ticketUID);
  if (!IsForTickets(playerID, enchant, rank)) return session.Reply(NotForTickets);
  int needed = (isPremium ? PremiumTickets : UsualTickets)(playerID, enchant, rank,
                                                           session.peers().growthEvents[GrowthEvent::MarketTickets]);
  if (needed < 1) return session.Reply(NotOnSale);
  if (count != needed) return session.Reply(PricesOutOfDate);
  using enum ITEM_EFFECT_CATEGORY;
  User& user = session.user();
  if (!user.Spend(ticketUID, isPremium ? PremiumTicket : RecruitTicket, needed)) return session.Reply(TooFewTickets);
  Card card{.playerID = playerID, .playStyle = DrawPlayStyle(session.peers())};
  card.SetGrowth(enchant, rank);
  SendMail(user, card, MailKind::Purchase);
  auto stack = user.items.find(ticketUID);
  session.Reply(kOK, isPremium, ticketUID, stack != user.items.end() ? stack->second.count : 0, playerID, enchant,
                rank);
}
