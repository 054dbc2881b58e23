/*
 * Sets the times of an agent's visit and of the pause that follows it.
 */
#include "standin/agents/AgentVisit.h"

#include "economy/shop/tables/RuleFutureTBL.h"
#include "standin/packs/Draws.h"
#include "standin/shop/Catalogue.h"
#include "user/items/ItemTBL.h"

namespace StandIn {

AgentVisit AgentVisit::Begin(Peers& peers, const Goods& goods) {
  const RuleFutureData& rule = *RuleFutureTBL::GetData(goods.itemID);
  AgentVisit visit;
  visit.hand = DrawDifferent(peers, PlayersIn(ItemTBL::GetData(goods.itemID)->itemEffectValue), kHand);
  visit.leavesAt = DateTime::UtcNow() + TimeSpan::FromMinutes(rule.nExpireMinute);
  // The pause comes after the full visit: with 60 and 30 minutes, the agent can return 90 minutes
  // after it came.
  visit.returnsAt = visit.leavesAt + TimeSpan::FromMinutes(rule.nStartMinute);
  return visit;
}

std::vector<Card> AgentVisit::Sell(const Goods& goods) {
  // A sale starts the pause at once. The emptied hand makes `isHere` false, although `leavesAt`
  // may still lie ahead.
  returnsAt = DateTime::UtcNow() + TimeSpan::FromMinutes(RuleFutureTBL::GetData(goods.itemID)->nStartMinute);
  return std::exchange(hand, {});
}

}  // namespace StandIn
