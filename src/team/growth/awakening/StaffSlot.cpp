/*
 * Keeps the id and the paid mark of one slot in step with the card it shows; the awakening screen
 * reads both when it checks the choice and sends it.
 */
#include "team/growth/awakening/StaffSlot.h"

#include "cards/growth/UpgradeUtility.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/widgets/StaffCardUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Sprite.h"

COMPONENT(StaffSlot)

void StaffSlot::Describe(Fields& f) { FIELDS(sprite_Slot, staffCard, go_Bought); }

void StaffSlot::RegisterStaff(const Ptr<StaffBase>& staff, bool isBought) {
  uniqueID = staff->uniqueID;
  isCash = isBought;
  staffCard->SetActive(true);
  staffCard->Apply(staff);
  go_Bought->SetActive(isBought);
}

void StaffSlot::Unregister() {
  // The id and the paid mark must both go, since either one alone makes isValid true.
  uniqueID = 0;
  isCash = false;
  staffCard->SetActive(false);
  go_Bought->SetActive(false);
}

void StaffSlot::SetBlinking(bool value) {
  constexpr float kSeconds = 1;
  TeamManage::Upgrade::Utility::SetBlinking(*sprite_Slot, value, kSeconds);
}
