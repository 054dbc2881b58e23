/*
 * Identifies a widget's staff card by its unique id and staff id, both 0 while it has none.
 * `Adjust` swaps in new data only if both ids match, so a refresh can't turn the widget into
 * another card.
 */
#include "cards/staff/widgets/StaffCardUI.h"

#include "app/helpers/Debug.h"
#include "cards/staff/StaffBase.h"

int StaffCardUI::uniqueID() const { return staffBase ? staffBase->uniqueID : 0; }
int StaffCardUI::staffID() const { return staffBase ? staffBase->staffID() : 0; }

bool StaffCardUI::Adjust(const Ptr<StaffBase>& staff) {
  if (!staff) return false;
  if (staff->uniqueID != uniqueID() || staff->staffID() != staffID()) {
    Debug::LogWarningFormat("[StaffCardUI] Refresh Error : uID - {0} != {1}, staffID - {2} != {3} )", uniqueID(),
                            staff->uniqueID, staffID(), staff->staffID());
    // `staffBase` is left as it was.
    return false;
  }
  staffBase = staff;
  return true;
}

Ptr<StaffBase> StaffCardUI::GetStaffBase(int staffID) { return StaffBase::BuildCard(staffID, staffID); }
