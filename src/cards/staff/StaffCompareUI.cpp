/*
 * Fills two panels from one `SetInfo` and then a caption that names the position both staff share.
 * Both sides go through the same `InfoUI::Apply` with the same roster number and DH flag, so their
 * figures are worked out on the same basis. Nothing is drawn unless both cards are present.
 */
#include "cards/staff/StaffCompareUI.h"

#include "app/helpers/Debug.h"
#include "app/text/TextUtility.h"
#include "cards/resources/CardUtility.h"
#include "cards/rosters/SetInfo.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/StaffUtility.h"
#include "cards/utility/ImageUtility.h"
#include "ui/screens/UIUtil.h"

COMPONENT(StaffCompareUI)

using namespace Staff::StaffUtility;

void StaffCompareUI::Describe(Fields& f) { FIELDS(destInfoUI, srcInfoUI, label_StaffChange); }

void StaffCompareUI::Apply(const TeamManage::SetInfo& info) {
  constexpr StringId kChangeOf{941039};
  if (!info.destStaff || !info.srcStaff) return;
  destInfoUI.Apply(info.destStaff, info.rosterNo, info.isDH());
  srcInfoUI.Apply(info.srcStaff, info.rosterNo, info.isDH());
  Staff::Position post = info.destStaff->staffPosition();
  // The panels are filled by now, so a mismatch only leaves the caption with its former text.
  if (post != info.srcStaff->staffPosition()) return Debug::LogError("Staff position Error");
  UIUtil::SetLabel(label_StaffChange, Manage::Utility::GetStringFormat(kChangeOf, GetPosition(post)));
}

void StaffCompareUI::InfoUI::Apply(const Ptr<StaffBase>& staff, int rosterNo, bool isDH) const {
  frontCard->Apply(staff);
  backCard->Apply(staff);
  statUI->Apply(staff);
  Card::Utility::SetCardIcon(sprite_PlayStyle,
                             Manage::Utility::GetPlayStyleBGName(staff->staffStyle, UnitEnum::Size::Large));
  // The count belongs to managers; for a coach the text is still set, but on a label that is
  // switched off.
  UIUtil::SetActive(label_PlayStyleCount, staff->staffPosition() == Staff::Position::Manager);
  UIUtil::SetLabel(label_PlayStyleCount, GetSameStyleDesc(*staff, rosterNo, isDH));
  // Empty when the card has no team effect; a dash then fills the label.
  std::string effect = GetTeamEffDesc(staff);
  UIUtil::SetLabel(label_TeamEffect, effect.empty() ? "-" : effect);
}
