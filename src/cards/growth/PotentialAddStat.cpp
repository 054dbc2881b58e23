/*
 * Keeps the steps of one stat's potential as flags on each slot, with counts beside them. The
 * ordinary steps are set first and SetExSlot after them, since it opens the slots that follow the
 * ordinary ones.
 */
#include "cards/growth/PotentialAddStat.h"

#include "app/helpers/Debug.h"
#include "cards/growth/ManagePotentialExpansionTBL.h"
#include "cards/growth/ManagePotentialGradeStatTBL.h"

// Members are initialised in the order of their declaration, so isPitcherStat must stay declared
// before lstSlots, whose size depends on it.
PotentialAddStat::PotentialAddStat(PlayerAddStat stat, uint8_t open, uint8_t grown)
    : addStat(stat),
      isPitcherStat(IsPitcherStat(stat)),
      lstSlots(ManagePotentialGradeStatTBL::GetSlotMax(isPitcherStat)) {
  for (int index = 0; index < Count(lstSlots); ++index) lstSlots[index].step = index + 1;
  SetOpen(open);
  SetGrown(grown);
}

void PotentialAddStat::SetOpen(uint8_t step) {
  // Opening clears all growth, so SetGrown has to be called after SetOpen and not before.
  SetGrown(0);
  for (PotentialSlot& slot : lstSlots) slot.isOpen = slot.step <= step;
  // The count stops at the last slot: with 5 slots, a step of 7 gives 5.
  openStep = std::min<int>(step, Count(lstSlots));
  RefreshAbleExCount();
}

void PotentialAddStat::SetGrown(uint8_t step) {
  for (PotentialSlot& slot : lstSlots) slot.isGrown = slot.step <= step;
  grownStep = std::min<int>(step, Count(lstSlots));
}

void PotentialAddStat::SetExSlot(int open, int dev) {
  if (open < dev) return Debug::LogErrorFormat("[Potential Grow] Error!! OpenSlot : {0}, DevSlot : {1}", open, dev);
  // With 3 ordinary steps and 2 extra ones, slots 1 to 5 are open. Flags are only added here;
  // SetOpen is what closes slots again.
  for (PotentialSlot& slot : lstSlots) slot.isOpen |= slot.step <= openStep + open;
  if (dev < 0) return;
  openEXSlot = open;
  growExSlot = dev;
}

void PotentialAddStat::RefreshAbleExCount() {
  const auto* expansion = ManagePotentialExpansionTBL::GetData(addStat, openStep);
  ableEXSlot = expansion ? expansion->ableCount : 0;
}
