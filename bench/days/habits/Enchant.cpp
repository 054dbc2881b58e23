#include "app/tables/constants/GameCommonTBL.h"
#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/utility/SearchUtility.h"
#include "team/growth/enchant/EnchantTables.h"
#include "team/growth/messages/GrowthMessages.h"

using namespace Net::GProtocol;

namespace {

/// Of the lineup's cards that can still rise, the one whose next level asks least, failures included.
Ptr<PlayerBase> CheapestToRaise(const Fan& fan) {
  Ptr<PlayerBase> cheapest;
  double least = std::numeric_limits<double>::max();
  for (const StandIn::LineupPlace& place : fan.peers.user.lineup) {
    Ptr<PlayerBase> card = Manage::Utility::FindPlayerCard(place.uniqueID);
    const EnchantPerData* chance = card ? ManageEnchantPerTBL::Find(card->playerEnchant) : nullptr;
    double cost = chance ? double(card->price) / chance->maxPerValue : least;
    if (cost < least) least = cost, cheapest = card;
  }
  return cheapest;
}

/// Uses up spare cards for one attempt; false when there are too few.
bool Raise(Fan& fan, const PlayerBase& target) {
  const int kMostCards = GameCommonTBL::GetData(GameCommonData::ENCHANT_MATERIAL_MAX_COUNT);
  int64_t left = target.price;
  std::vector<CardList> charges;
  for (const auto& card : Fan::SpareCards()) {
    if (left <= 0) break;
    if (charges.empty() || Count(charges.back()) == kMostCards) charges.emplace_back();
    charges.back().push_back(card);
    left -= card->price;
  }
  if (left > 0) return false;
  for (const CardList& cards : charges) {
    int64_t exp = 0, before = 0;
    for (const auto& card : cards) exp += card->price;
    Fan::Must(OnSend_R_TEAMCARD_ENCHANT_EXP(target.uniqueID, target.price, exp, cards, {}));
    PacketRead in = fan.Await(PROTOCOL_TYPE::A_TEAMCARD_ENCHANT_EXP);
    Ptr<PlayerBase> after;
    Fan::Must(OnRecv_A_TEAMCARD_ENCHANT_EXP(in, before, after));
  }
  Fan::Must(OnSend_R_TEAMCARD_ENCHANT(target.uniqueID, 0));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_TEAMCARD_ENCHANT);
  CardChange change;
  int points;
  bool isSuccess;
  Fan::Must(OnRecv_A_TEAMCARD_ENCHANT(in, change, points, isSuccess));
  return true;
}

void RaiseTheCheapest(Fan& fan) {
  while (Ptr<PlayerBase> target = CheapestToRaise(fan)) {
    if (!Raise(fan, *target)) return;
  }
}

const Habit kEnchant(Habit::Grow, &RaiseTheCheapest);

}  // namespace
