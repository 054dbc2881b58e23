#include "cards/PlayerBase.h"
#include "standin/Answer.h"
#include "standin/cards/OwnCard.h"
#include "standin/growth/Bill.h"
#include "standin/growth/Materials.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/statstransfer/ManageStatGiveCostTBL.h"
#include "team/growth/statstransfer/TransferRules.h"

using namespace StandIn;

// The user gives up one card (the resource) to improve another (the target). Of the stats in which the resource is
// better, chance picks as many as the user pays for, and the target catches up in these.
ANSWER(PROTOCOL_TYPE::R_TEAMCARD_STAT_TRANSFER) {
  using enum Net::GProtocol::StatTransferRefusal;
  User& user = session.user();
  int targetID = in.ReadInt32(), resourceID = in.ReadInt32(), count = in.ReadByte();

  if (!user.cards.contains(targetID) || !user.cards.at(targetID).isAwakened) return session.Reply(NotAwakened);
  if (!user.cards.contains(resourceID) || resourceID == targetID) return session.Reply(NoGiver);
  if (!IsSpare(user, resourceID)) return session.Reply(GiverInUse);
  Ptr<PlayerBase> target = OwnCard(user, targetID), resource = OwnCard(user, resourceID);
  const auto* cost = ManageStatGiveCostTBL::GetData(target->cardKind() == resource->cardKind(), count);
  if (!cost) return session.Reply(BadNumber);
  std::vector<PlayerAddStat> better = TransferRules::GainingStats(*target, *resource);
  if (Count(better) < count) return session.Reply(NotBetter);
  Bill bill;
  bill.Add(user, cost->useItemID, cost->transferCost);
  if (!bill.TakeFrom(user)) return session.Reply(NotPaid);

  std::vector<std::pair<uint8_t, uint8_t>> gains;
  while (Count(gains) < count) {
    PlayerAddStat stat = better[session.peers().Roll(Count(better))];
    std::erase(better, stat);
    auto [index, gain] = gains.emplace_back(ToInt(stat), TransferRules::Gain(*target, *resource, stat));
    user.cards.at(targetID).transferred[index] += gain;
  }
  Consume(user, resourceID);
  auto gain = [](PacketWriter& out, const auto& it) { out.Write(it.first, it.second); };
  int stackID = bill.piecesOfStack.empty() ? 0 : bill.piecesOfStack.begin()->first;
  session.Reply(kOK, targetID, resourceID, Counted<uint8_t>(gains, gain), stackID, cost->transferCost);
}
