/*
 * Runs the visits of card agents: a user calls one, looks at its hand, and pays cash to have cards
 * exchanged. Each request finds the goods with `FindAgent` and the user's visit with `VisitTo`,
 * and asks `isHere` before it uses the hand. `ReadProtectedSlots` and the checks in
 * `R_AGENT_UPDATE` prepare the slots for `Exchange`, which needs them distinct and within the
 * hand. Slots count from 1, in the messages and in `protectedSlots`.
 */
#include "economy/packs/agent/AgentMessages.h"
#include "economy/shop/tables/RuleFutureTBL.h"
#include "standin/Answer.h"
#include "standin/Seconds.h"
#include "standin/agents/AgentVisit.h"
#include "standin/packs/Draws.h"
#include "standin/shop/Catalogue.h"
#include "standin/shop/ShopRecord.h"
#include "user/items/ItemTBL.h"

using namespace StandIn;

namespace {

const Goods* FindAgent(int goodsID) {
  const Goods* goods = FindGoods(goodsID);
  return goods && goods->deal.event == GoodsEventType::Agent ? goods : nullptr;
}

AgentVisit& VisitTo(Session& session, const Goods& goods) { return session.user().Of<ShopRecord>().agents[goods.id]; }

void WriteCard(PacketWriter& out, int slot, const Card& card) {
  out.Write(uint8_t(slot), card.playerID, card.enchant, card.rank, card.playStyle, /*unused*/ 0, card.price);
}

auto WholeHand(const Goods& goods, const AgentVisit& visit) {
  return [&](PacketWriter& out) {
    out.Write(goods.id, uint8_t(visit.exchanges), SecondsUntil(visit.leavesAt));
    out.WriteCount<uint8_t>(visit.hand.size());
    for (int slot = 1; const Card& card : visit.hand) {
      WriteCard(out, slot, card);
      out.Write(Contains(visit.protectedSlots, slot++));
    }
  };
}

/// Returns the slots of the offered players whom the user wants to keep; the agent replaces the others for a price. The
/// client names whole cards, but only their slots count.
std::vector<int> ReadProtectedSlots(PacketRead& in) {
  std::vector<int> slots = in.ReadList([&]() -> int {
    int slot = in.ReadByte();
    in.ReadBytes(/*player*/ 4 + /*enchant, rank, style*/ 3 + /*skill*/ 4 + /*rented, contract*/ 2);
    return slot;
  });
  // A slot named twice would be charged twice and make `Exchange` draw one card too few, so {3, 1,
  // 3} becomes {1, 3}.
  std::ranges::sort(slots);
  slots.erase(std::unique(slots.begin(), slots.end()), slots.end());
  return slots;
}

void Exchange(Peers& peers, const Goods& goods, AgentVisit& visit, std::vector<int> spared) {
  // The players whom the agent offers now can't be drawn again in this exchange.
  std::vector<int> players = PlayersIn(ItemTBL::GetData(goods.itemID)->itemEffectValue);
  for (const Card& card : visit.hand) std::erase(players, card.playerID);
  // With a hand of five and two spared slots, three players are drawn.
  std::vector<Card> others = DrawDifferent(peers, players, Count(visit.hand) - Count(spared));
  for (int slot = 1; Card & card : visit.hand) {
    // `slot++` stands first so that it advances past spared cards too. If fewer players were drawn
    // than needed, the remaining cards stay as they are.
    if (Contains(spared, slot++) || others.empty()) continue;
    card = others.back();
    others.pop_back();
  }
  visit.protectedSlots = std::move(spared);
  ++visit.exchanges;
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_AGENT_START) {
  using enum Net::GProtocol::AgentStartRefusal;
  const Goods* goods = FindAgent(in.ReadInt32());
  if (!goods) return session.Reply(Ended);
  AgentVisit& visit = VisitTo(session, *goods);
  if (visit.isHere()) return session.Reply(Running);
  // The agent is away until `returnsAt`, whether it sold its hand or its time ran out. A visit
  // that never began has no hand and no times ahead, so it passes both checks.
  if (visit.isAway()) return session.Reply(Ended);
  // The new visit replaces the old one as a whole, so exchanges count from 0 again and no slot is
  // protected.
  visit = AgentVisit::Begin(session.peers(), *goods);
  session.Reply(kOK, goods->id, SecondsUntil(visit.leavesAt), [&](PacketWriter& out) {
    out.WriteCount<uint8_t>(visit.hand.size());
    for (int slot = 1; const Card& card : visit.hand) WriteCard(out, slot++, card);
  });
}

ANSWER(PROTOCOL_TYPE::R_AGENT_INFO) {
  const Goods* goods = FindAgent(in.ReadInt32());
  if (!goods || !VisitTo(session, *goods).isHere()) return session.Reply(Net::GProtocol::AgentRefusal::Ended);
  session.Reply(kOK, WholeHand(*goods, VisitTo(session, *goods)));
}

ANSWER(PROTOCOL_TYPE::R_AGENT_UPDATE) {
  using enum Net::GProtocol::AgentRefusal;
  User& user = session.user();
  const Goods* goods = FindAgent(in.ReadInt32());
  std::vector<int> spared = ReadProtectedSlots(in);
  if (!goods || !VisitTo(session, *goods).isHere()) return session.Reply(Ended);

  AgentVisit& visit = VisitTo(session, *goods);
  const RuleFutureData& rule = *RuleFutureTBL::GetData(goods->itemID);
  if (visit.exchanges >= rule.btReOpenMaxCount) return session.Reply(NoRedraws);
  bool areInHand = std::ranges::all_of(spared, [&](int slot) { return HasIndex(visit.hand, slot - 1); });
  if (Count(spared) > rule.btProtectMaxCount || !areInHand) return session.Reply(TooManyProtected);
  // A redraw has a base price plus a fee for each spared card: with two spared, nReOpenMoneyAmount
  // + 2 * nProtectMoneyAmount.
  int cost = rule.nReOpenMoneyAmount + rule.nProtectMoneyAmount * Count(spared);
  if (user.cash < cost) return session.Reply(NotPaid);
  user.cash -= cost;
  Exchange(session.peers(), *goods, visit, std::move(spared));
  session.Reply(kOK, WholeHand(*goods, visit), user.gold, user.cash, user.mileage);
}
