#include "economy/shop/tables/ChargeTodayTBL.h"
#include "economy/shop/today/TodayPlayerMessages.h"
#include "standin/Answer.h"
#include "standin/adverts/Adverts.h"
#include "standin/modes/Week.h"
#include "standin/todayplayers/TodayPlayers.h"

using namespace StandIn;

namespace {

/// The shop offers each user a few players for a day. At weekends it costs half as much to replace them by others.
constexpr uint8_t kEventPercent = 50;
bool IsEvent() { return DayNo() % kDaysInWeek >= 5; }

TodayPlayers& OffersTo(Session& session) {
  TodayPlayers& offers = session.user().Of<TodayPlayers>();
  offers.Renew(session.peers());
  return offers;
}

void WriteOffers(PacketWriter& out, const TodayPlayers& offers) {
  out.Write(int16_t{TodayPlayers::kMostAdverts}, int16_t(offers.adverts));
  out.WriteCount<uint8_t>(offers.cards.size());
  for (int slot = 0; const Card& card : offers.cards) {
    out.Write(card.playerID, card.enchant, card.rank, card.price, slot, Contains(offers.bought, slot));
    ++slot;
  }
}

bool HasWatchedAdvert(User& user) {
  return std::exchange(user.Of<Adverts>().completed, ADCategory::None) == ADCategory::TodayPlayer;
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_SHOP_DAILY_CARD_LIST) {
  const TodayPlayers& offers = OffersTo(session);
  session.Reply(IsEvent(), IsEvent() ? kEventPercent : uint8_t{0},
                [&](PacketWriter& out) { WriteOffers(out, offers); });
}

ANSWER(PROTOCOL_TYPE::R_SHOP_DAILY_CARD_CHECK) {
  const TodayPlayers& offers = OffersTo(session);
  int same = 0, shown = in.ReadCount();
  for (int i = 0; i < shown; ++i) {
    int playerID = in.ReadInt32();
    in.ReadBytes(/*enchant, rank*/ 2);
    int slot = in.ReadInt32();
    bool isBought = in.ReadBoolean();
    same += HasIndex(offers.cards, slot) && offers.cards[slot].playerID == playerID &&
            Contains(offers.bought, slot) == isBought;
  }
  if (same != shown || shown != Count(offers.cards))
    return session.Reply(Net::GProtocol::TodayCheckRefusal::OthersOnOffer);
  session.Reply(kOK);
}

ANSWER(PROTOCOL_TYPE::R_SHOP_DAILY_CARD_UPDATE_BUY) {
  constexpr uint8_t kDiamonds = 1;
  in.ReadInt32();
  bool isByAdvert = in.ReadBoolean();
  User& user = session.user();
  TodayPlayers& offers = OffersTo(session);
  int usual = ChargeTodayTBL::GetData(1)->reser_Costs, cost = isByAdvert ? 0 : IsEvent() ? usual / 2 : usual;
  bool isPaid = isByAdvert ? offers.adverts < TodayPlayers::kMostAdverts && HasWatchedAdvert(user) : user.cash >= cost;
  if (!isPaid) return session.Reply(Net::GProtocol::TodayRefreshRefusal::NotRefreshed);
  user.cash -= cost;
  offers.adverts += isByAdvert;
  offers.DrawOthers(session.peers());
  session.Reply(kOK, kDiamonds, cost, [&](PacketWriter& out) { WriteOffers(out, offers); });
}
