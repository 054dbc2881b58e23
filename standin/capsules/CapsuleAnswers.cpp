/*
 * Runs the capsule machine that all users share: shows what is left in it and sells draws for
 * coins or cash. `CapsuleMachine::Current` gives the number of the machine in use, by which its
 * record is then found. A draw is first checked, then paid, and only then taken from the machine,
 * so that a refusal costs nothing and `Draw` doesn't meet an empty machine.
 */
#include "economy/packs/capsule/CapsuleMessages.h"
#include "economy/packs/capsule/CapsuleTables.h"
#include "standin/Answer.h"
#include "standin/Seconds.h"
#include "standin/account/Gifts.h"
#include "standin/capsules/CapsuleMachine.h"
#include "standin/growth/Materials.h"
#include "standin/shop/ShopRecord.h"
#include "user/items/ItemTypes.h"

using namespace StandIn;

namespace {

constexpr int kCoin = 207;

const Item* CoinsOf(const User& user) {
  auto stack = std::ranges::find(user.items, kCoin, [](const auto& entry) { return entry.second.itemID; });
  return stack != user.items.end() ? &stack->second : nullptr;
}

int CountCoins(const User& user) { return CoinsOf(user) ? CoinsOf(user)->count : 0; }

/// Takes the price of one draw from the user; false if they can't pay it.
bool Pay(User& user, bool isCash) {
  if (!isCash)
    return CoinsOf(user) &&
           user.Spend(CoinsOf(user)->uniqueID, ITEM_EFFECT_CATEGORY::CapsuleCoin, CapsuleDefineTBL::costCoin());
  if (user.cash < CapsuleDefineTBL::costCash()) return false;
  user.cash -= CapsuleDefineTBL::costCash();
  return true;
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_CAPSULEGACHA_INFO) {
  constexpr int kNoEvent = -1;
  Users& users = session.peers().users;
  int uid = CapsuleMachine::Current(users);
  const CapsuleMachine& machine = *users.CommonsOf<CapsuleMachine>().Find(uid);
  session.Reply(
      uid, CapsuleMachine::total(),
      [&](PacketWriter& out) {
        // All item ids come first, then all counts: one A and five B are written as A, B, 1, 5.
        for (const auto& prize : CapsuleMachine::Prizes()) out.Write(prize.item.itemID);
        for (const auto& prize : CapsuleMachine::Prizes()) out.Write(int(prize.item.itemCount));
      },
      Each(machine.remain), SecondsUntil(machine.endsAt), CountCoins(session.user()),
      Counted<uint8_t>(machine.winners,
                       [](PacketWriter& out, const CapsuleMachine::Winner& winner) {
                         out.Write(/*first prize*/ uint8_t{0}, winner.teamName, winner.nation);
                       }),
      kNoEvent, kNoEvent);
}

/// The client asks every few seconds while it shows the machine, at first without the machine's number.
ANSWER(PROTOCOL_TYPE::N_CAPSULEGACHA_UPDATE) {
  if (in.ReadInt32() == 0) return;
  Users& users = session.peers().users;
  int uid = CapsuleMachine::Current(users);
  // The answer carries the number of the current machine, even if the client asked about another,
  // so the client can tell that the machine has changed.
  session.Reply(uid, Each(users.CommonsOf<CapsuleMachine>().Find(uid)->remain));
}

ANSWER(PROTOCOL_TYPE::R_CAPSULEGACHA_TRIGGER) {
  using enum Net::GProtocol::CapsuleRefusal;
  User& user = session.user();
  Users& users = session.peers().users;
  int uid = in.ReadInt32();
  bool isCash = in.ReadBoolean();
  int coin = in.ReadInt32(), cash = in.ReadInt32();
  const CapsuleMachine* shown = users.CommonsOf<CapsuleMachine>().Find(uid);
  // This comes before the comparison with `Current`, so that the user of an emptied machine is
  // told that it is sold out even if another one is in use by then. For an unknown number `shown`
  // is null, and the next check decides.
  if (shown && shown->left() == 0) return session.Reply(SoldOut);
  if (uid != CapsuleMachine::Current(users)) return session.Reply(OtherMachine);
  // The client sends both prices that it showed, but only the one in the chosen currency has to
  // match the table.
  if ((isCash ? cash : coin) != (isCash ? CapsuleDefineTBL::costCash() : CapsuleDefineTBL::costCoin()))
    return session.Reply(OtherPrice);
  if (!Pay(user, isCash)) return session.Reply(NotPaid);

  CapsuleMachine& machine = users.CommonsOf<CapsuleMachine>().Edit(uid);
  int kind = machine.Draw(session.peers());
  // Kind 0 is the first prize, and only its winners are listed.
  if (kind == 0) machine.winners.push_back({user.teamName, user.nation});
  // `kind` is an index into the same list that `R_CAPSULEGACHA_INFO` sends, so the client can find
  // the prize by it.
  ItemUnit prize = CapsuleMachine::Prizes()[kind].item;
  user.GiveUntold(prize.itemID, prize.itemCount);
  SendGifts(session);
  session.Reply(kOK, uid, uint8_t(kind), prize.itemID, int(prize.itemCount), Each(machine.remain), CountCoins(user),
                user.cash);
}
