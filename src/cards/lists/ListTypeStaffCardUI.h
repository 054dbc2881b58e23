#pragma once

#include "cards/lists/ListRowLook.h"
#include "cards/staff/widgets/StaffCardUI.h"

class Label;
class Toggle;
namespace Unit {
class StaffBaseUI;
}

/// One staff card as a row of a list.
class ListTypeStaffCardUI : public StaffCardUI {
 public:
  static std::string GetRosterName(bool bARoster, bool bBRoster);

  void Describe(Fields& f) override;
  void Init() override { SetSelect(false); }
  using StaffCardUI::Adjust;
  using StaffCardUI::Apply;
  void Apply(const Ptr<StaffBase>& staff, bool isSelected);
  /// Drops the selection and shows the lock as it is now.
  void Adjust();
  void SetSelect(bool isSelected);
  void SetLock(bool bLock) { look.ShowLock(sprite_Lock, bLock); }
  void SetInfoGroup(bool bAGroup);

  void OnClickCard();
  void OnClickDetailInfo();

  bool bSelect = false;

 private:
  void SetUI(const Ptr<StaffBase>& staff);

  Ref<Label> label_Roster, label_Stat, label_TeamEffect;
  Ref<Sprite> sprite_Lock, sprite_Select;
  Ref<Toggle> toggle_Select;
  Ref<Unit::StaffBaseUI> staffUI;
  ListRowLook look;
};
