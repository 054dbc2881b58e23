/*
 * Shows one member of staff as a list row, with rosters, lock, selection and either stats or team
 * effects. Apply fills the whole row, while Adjust only redraws the padlock and drops the
 * selection after a change. The selection lives in bSelect, and SetSelect keeps the colours, frame
 * and toggle in step with it.
 */
#include "cards/lists/ListTypeStaffCardUI.h"

#include "app/sound/AppSound.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/StaffDetailBoxUI.h"
#include "cards/staff/StaffUtility.h"
#include "cards/staff/widgets/StaffBaseUI.h"
#include "engine/ui/Toggle.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/ListTypeStaffCardUI", ListTypeStaffCardUI)

std::string ListTypeStaffCardUI::GetRosterName(bool bARoster, bool bBRoster) {
  if (bARoster) return bBRoster ? "A/B" : "A";
  return bBRoster ? "B" : "";
}

void ListTypeStaffCardUI::Describe(Fields& f) {
  StaffCardUI::Describe(f);
  FIELDS(label_Roster, label_Stat, label_TeamEffect, sprite_Lock, toggle_Select, sprite_Select, staffUI, look);
  METHOD(OnClickCard);
  METHOD(OnClickDetailInfo);
}

void ListTypeStaffCardUI::Apply(const Ptr<StaffBase>& staff, bool isSelected) {
  StaffCardUI::Apply(staff);
  staffUI->Apply(staff);
  SetUI(staff);
  SetSelect(isSelected);
}

void ListTypeStaffCardUI::SetUI(const Ptr<StaffBase>& staff) {
  UIUtil::SetLabel(label_Roster, GetRosterName(staff->IsIncludeToRoster(1), staff->IsIncludeToRoster(2)));
  UIUtil::SetLabel(label_Stat, Staff::StaffUtility::GetStatDesc(staff));
  UIUtil::SetLabel(label_TeamEffect, Staff::StaffUtility::GetTeamEffDesc(staff));
  SetLock(staff->isLock);
}

// Reads staffBase, so the row must already hold a member of staff.
void ListTypeStaffCardUI::Adjust() {
  SetSelect(false);
  SetLock(staffBase->isLock);
}

void ListTypeStaffCardUI::SetSelect(bool isSelected) {
  bSelect = isSelected;
  UIUtil::SetColor(label_Stat, look.ColorOf(bSelect));
  UIUtil::SetColor(label_TeamEffect, look.ColorOf(bSelect));
  UIUtil::SetActive(sprite_Select, bSelect);
  if (toggle_Select) toggle_Select->SetQuietly(bSelect);
}

// Exactly one of the two labels is visible at a time.
void ListTypeStaffCardUI::SetInfoGroup(bool bAGroup) {
  UIUtil::SetActive(label_Stat, bAGroup);
  UIUtil::SetActive(label_TeamEffect, !bAGroup);
}

void ListTypeStaffCardUI::OnClickCard() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // The selection flips before the callback runs, so a listener that reads bSelect gets the new
  // state.
  SetSelect(!bSelect);
  onClickUID(uniqueID());
}

void ListTypeStaffCardUI::OnClickDetailInfo() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // A row without staff plays the sound but opens nothing.
  if (staffBase) StaffDetailBoxUI::OpenDetail(staffBase);
}
