#pragma once

#include "cards/rosters/SetInfo.h"
#include "ui/boxes/PopupUI.h"

class BaseFrameUI;
class StaffCompareUI;
class StaffDetailUI;
class Toggle;

/// The popup that shows one staff card in full, or a staff member beside the one who is to replace them.
class StaffDetailBoxUI : public PopupUI {
 public:
  NESTED_ENUM(Type, int, Detail, Compare)

  static Ref<StaffDetailBoxUI> OpenDetail(const Ptr<StaffBase>& staff);
  /// `onChange` is called when the user confirms the change.
  static Ref<StaffDetailBoxUI> OpenCompare(const TeamManage::SetInfo& info, Callback<> onChange);

  void Describe(Fields& f) override;
  void ApplyDetail(const Ptr<StaffBase>& staff);
  void ApplyCompare(const TeamManage::SetInfo& info, Callback<> change);
  void OnClose() override;

 private:
  void SetMode(Type type);
  void SetUIActive(Type type);
  void ApplyDetailUI(const Ptr<StaffBase>& staff);
  void OnClickCompare();
  void OnClickDestDetail();
  void OnClickSrcDetail();
  void OnClickChange();

  Ref<BaseFrameUI> boxFrameUI;
  Ref<StaffDetailUI> detailUI;
  Ref<StaffCompareUI> compareUI;
  Ref<Object> toggleGroup;
  /// The tabs: the present staff member, their replacement, and both side by side.
  std::array<Ref<Toggle>, 3> toggle_Staff;

  std::optional<TeamManage::SetInfo> setInfo;
  Callback<> onChange;
};
