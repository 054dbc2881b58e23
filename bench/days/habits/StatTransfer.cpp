#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/CardManager.h"
#include "standin/shop/Catalogue.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/statstransfer/ManageStatGiveCostTBL.h"
#include "team/growth/statstransfer/TransferRules.h"

using namespace Net::GProtocol;

namespace {

constexpr int kOneStat = 1;

/// In a transfer, `resource` is used up, and gives the card some stats in which it was better. Chance decides which, so
/// this returns the average gain.
double GainFrom(const PlayerBase& card, const PlayerBase& resource) {
  std::vector<PlayerAddStat> stats = TransferRules::GainingStats(card, resource);
  double sum = 0;
  for (PlayerAddStat stat : stats) sum += TransferRules::Gain(card, resource, stat);
  return stats.empty() ? 0 : sum / Count(stats);
}

/// Transfers one stat to this card from the spare card that promises the highest gain.
void TransferStat(Fan& fan, const PlayerBase& card) {
  CardList spare = Fan::SpareCards();
  std::erase_if(spare, [&](const auto& each) { return GainFrom(card, *each) <= 0; });
  if (spare.empty()) return;
  Ptr<PlayerBase> resource =
      *std::ranges::max_element(spare, {}, [&](const auto& each) { return GainFrom(card, *each); });
  const auto& cost = *ManageStatGiveCostTBL::GetData(card.cardKind() == resource->cardKind(), kOneStat);
  if (fan.peers.user.cash < cost.transferCost * Fan::ShelfOf(cost.useItemID).price) return;
  fan.Stock(cost.useItemID, cost.transferCost);
  Fan::Must(OnSend_R_TEAMCARD_STAT_TRANSFER(card.uniqueID, resource->uniqueID, kOneStat));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_TEAMCARD_STAT_TRANSFER);
  Ptr<PlayerBase> target, source;
  std::vector<PlayerAddStat> stats;
  std::vector<uint8_t> values;
  Fan::Must(OnRecv_A_TEAMCARD_STAT_TRANSFER(in, target, source, stats, values));
  fan.Used("stat transfer");
}

const Habit kTransfer(Habit::Grow, [](Fan& fan) {
  for (const auto& card : CardManager::Inst().GetPlayers()) {
    if (card->IsAwakening() && fan.peers.user.cards.at(card->uniqueID).transferred.empty()) TransferStat(fan, *card);
  }
});

}  // namespace
