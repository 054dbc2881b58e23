#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/CardManager.h"
#include "cards/growth/ManagePotentialStatTBL.h"
#include "cards/growth/UpgradeUtility.h"
#include "standin/shop/Catalogue.h"
#include "team/growth/messages/GrowthMessages.h"

using namespace Net::GProtocol;

namespace {

CardList Awakened() {
  CardList awakened = CardManager::Inst().GetPlayers();
  std::erase_if(awakened, [](const auto& card) { return !card->IsAwakening(); });
  return awakened;
}

void OpenPotentials(Fan& fan) {
  for (const auto& card : Awakened()) {
    if (card->potentialGrade() != PotentialGrade::None) continue;
    Fan::Must(OnSend_R_TEAMCARD_AWAKE_POTENTIAL_OPEN(card->uniqueID));
    PacketRead in = fan.Await(PROTOCOL_TYPE::A_TEAMCARD_AWAKE_POTENTIAL_OPEN);
    Ptr<PlayerBase> opened;
    Fan::Must(OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_OPEN(in, opened));
    fan.Used("potential");
  }
}

void GrowStat(Fan& fan, const PlayerBase& card, PlayerAddStat stat, const PotentialStatData& step) {
  fan.Stock(step.itemTID, step.itemCount);
  Fan::Must(OnSend_R_TEAMCARD_AWAKE_POTENTIAL_GROWUP(card.uniqueID, stat));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_TEAMCARD_AWAKE_POTENTIAL_GROWUP);
  Ptr<PlayerBase> grown;
  bool isSuccess;
  Fan::Must(OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_GROWUP(in, grown, isSuccess));
}

/// Awakened cards have potential, by which each stat can grow in steps. Finds the step that gains most for its price.
/// One that fails loses everything that the stat has grown.
std::optional<Purchase::Offer> FindStep(Fan& fan) {
  std::optional<Purchase::Offer> best;
  for (const auto& card : Awakened()) {
    for (const PotentialAddStat& stat : card->potentialStats) {
      const PotentialStatData* step = stat.growable() ? ManagePotentialStatTBL::Find(stat.grownSum() + 1) : nullptr;
      if (!step) continue;
      double chance = double(step->rate) / TeamManage::Upgrade::Utility::BASE_PERCENTILE,
             power = chance * step->totalAddStats - (step->totalAddStats - step->addStatValue),
             gold = step->itemCount * Fan::ShelfOf(step->itemTID).price;
      if (power <= 0 || (best && power * best->gold <= best->power * gold)) continue;
      best = {gold, power, [&fan, card, type = stat.addStat, step] { GrowStat(fan, *card, type, *step); }};
    }
  }
  return best;
}

const Habit kPotential(Habit::Grow, &OpenPotentials);
const Purchase kSteps(&FindStep);

}  // namespace
