/*
 * Works out what training, resetting and passing down cost now. The first two pair a table price
 * with the event's discount rate, while passing down chooses between items and diamonds by what
 * the user owns.
 */
#include "team/growth/training/TrainingPrices.h"

#include "team/growth/training/tables/ManageTrainingTransferTBL.h"
#include "user/EVENT_INFO.h"
#include "user/items/ItemManager.h"
#include "user/items/ItemTBL.h"

using namespace TeamManage::Upgrade::Utility;

TrainingPrice TrainingPrice::OfRun(bool isPitcher, TrainingPhase phase) {
  return {GetOriginTrainingPoint(isPitcher, phase), Net::EVENT_INFO::trainingPointEvtRate};
}

TrainingPrice TrainingPrice::OfReset(TrainingPhase phase) {
  return {GetResetCostByTrainingPhase(phase), Net::EVENT_INFO::trainingResetEvtRate};
}

std::optional<PassDownPrice> PassDownPrice::Of(TrainingPhase phase) {
  const TrainingTransferData* row = ManageTrainingTransferTBL::Find(phase);
  const ItemTBLData* diamonds = ItemTBL::GetDataByCategory(ITEM_EFFECT_CATEGORY::Cash);
  if (!row || !diamonds) return {};
  const ItemManager& items = ItemManager::Inst();
  int stack = items.GetUniqueID(row->itemID), owned = items.GetItemCount(row->itemID);
  // If 5 items are needed and 3 are owned, the price is in diamonds: the stack id is 0, which
  // makes isUseItem false, and the owned count stays 3.
  if (stack != 0 && owned >= row->itemAmount) return PassDownPrice{row->itemID, row->itemAmount, stack, owned};
  return PassDownPrice{diamonds->uID, row->diaAmount, 0, owned};
}

// Works for both ways to pay, because itemID then names either the item or the diamonds.
bool PassDownPrice::isAffordable() const { return OwnedAmount(itemID) >= amount; }
