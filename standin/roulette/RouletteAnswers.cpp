/*
 * Shows the two wheels, one for gold and one for cash, and spins them for a ticket or for the free
 * spin of the day. A spin first goes through all refusals, then pays, draws a slot and hands out
 * its prize, so the balances in the answer already include it.
 */
#include "economy/items/roulette/RouletteMessages.h"
#include "standin/Answer.h"
#include "standin/account/Gifts.h"
#include "standin/modes/Week.h"
#include "standin/roulette/Wheels.h"
#include "user/items/ItemTypes.h"

using namespace StandIn;
using Roulette::eType;

// The number of the current set of prizes.
static constexpr int kIndex = 1;

ANSWER(PROTOCOL_TYPE::R_ROULETTE_INFO) {
  constexpr int kSecondsADay = 24 * 60 * 60;
  int freeLeft = session.user().Of<Spins>().freeLeft();
  // The week ends together with a day, so the remainder is what is left of today: of 200000
  // seconds, 27200.
  int secondsToday = SecondsLeftInWeek() % kSecondsADay;
  session.Reply(kOK, kIndex, /*event*/ uint8_t{0}, /*its rates*/ 0.0f, 0.0f, uint8_t(freeLeft), secondsToday,
                [](PacketWriter& out) {
                  out.Write(uint8_t{2 * Roulette::kSlots});
                  for (eType type : {eType::GOLD, eType::CASH}) {
                    for (uint8_t slot = 1; const Prize& prize : WheelOf(type))
                      out.Write(uint8_t(type), slot++, prize.itemID, prize.count);
                  }
                });
}

ANSWER(PROTOCOL_TYPE::R_ROULETTE_RECV) {
  using enum Net::GProtocol::RouletteRefusal;
  User& user = session.user();
  int index = in.ReadInt32();
  auto type = in.ReadEnum<eType>();
  bool isFree = in.ReadByte() != 0;
  int ticketUID = in.ReadInt32();
  if (index != kIndex || (type != eType::GOLD && type != eType::CASH)) return session.Reply(OtherPrizes);

  Spins& spins = user.Of<Spins>();
  auto ticket = type == eType::GOLD ? ITEM_EFFECT_CATEGORY::RouletteGoldItem : ITEM_EFFECT_CATEGORY::RouletteCashItem;
  // Only the gold wheel has a free spin.
  if (isFree && (type != eType::GOLD || spins.freeLeft() == 0)) return session.Reply(NoFreeSpin);
  // `Spend` takes the ticket while it checks it, so this has to remain the last refusal.
  if (!isFree && !user.Spend(ticketUID, ticket, 1)) return session.Reply(NoTicket);
  if (isFree) spins.freeSpinDay = DayNo();

  int slot = Spin(session.peers(), WheelOf(type));
  const Prize& prize = WheelOf(type)[slot];
  // `Give` is the fallback for prizes that `Earn` does not take, so a prize is paid in one way
  // only.
  if (!user.Earn(prize.itemID, prize.count)) user.Give(prize.itemID, prize.count);
  SendGifts(session);
  // The slot is drawn from 0 but sent from 1, as in the list of prizes.
  session.Reply(kOK, isFree ? 0 : ticketUID, uint8_t(type), uint8_t(slot + 1), uint8_t(spins.freeLeft()), user.gold,
                user.cash, user.mileage);
}
