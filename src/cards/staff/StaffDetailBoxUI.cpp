/*
 * Runs a popup in two modes. `OpenDetail` and `OpenCompare` both get the box from `Show` and then
 * fill it. Compare mode keeps its own `SetInfo`, from which the three tab handlers draw until
 * `OnClose` drops it; without it they do nothing.
 */
#include "cards/staff/StaffDetailBoxUI.h"

#include "app/helpers/Debug.h"
#include "app/sound/AppSound.h"
#include "cards/staff/StaffCompareUI.h"
#include "cards/staff/StaffDetailUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "ui/boxes/BoxFrames.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("BoxUI/StaffDetailBoxUI", StaffDetailBoxUI)

static Ref<StaffDetailBoxUI> Show() {
  return MainUI::ActiveUI<StaffDetailBoxUI>(UI::StaffDetailBoxUI, "BoxUI/StaffDetailBoxUI");
}

Ref<StaffDetailBoxUI> StaffDetailBoxUI::OpenDetail(const Ptr<StaffBase>& staff) {
  auto box = Show();
  if (box) box->ApplyDetail(staff);
  return box;
}

Ref<StaffDetailBoxUI> StaffDetailBoxUI::OpenCompare(const TeamManage::SetInfo& info, Callback<> onChange) {
  auto box = Show();
  if (box) box->ApplyCompare(info, std::move(onChange));
  return box;
}

void StaffDetailBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(boxFrameUI, detailUI, compareUI, toggleGroup, toggle_Staff);
  METHOD(OnClickCompare);
  METHOD(OnClickDestDetail);
  METHOD(OnClickSrcDetail);
  METHOD(OnClickChange);
}

void StaffDetailBoxUI::ApplyDetail(const Ptr<StaffBase>& staff) {
  if (!staff) {
    Debug::LogError("StaffBase is Error");
    return OnClose();
  }
  SetMode(Type::Detail);
  ApplyDetailUI(staff);
}

void StaffDetailBoxUI::ApplyCompare(const TeamManage::SetInfo& info, Callback<> change) {
  if (!info.destStaff || !info.srcStaff) {
    Debug::LogError("SetInfo is Error");
    return OnClose();
  }
  // Both are stored before `OnClickCompare` runs, because that method reads `setInfo` and returns
  // at once if it is empty.
  onChange = std::move(change);
  setInfo = info;
  SetMode(Type::Compare);
  // The last toggle is the side-by-side tab. The direct call below fills the panel without
  // depending on the toggle to raise a click.
  toggle_Staff.back()->Set(true);
  OnClickCompare();
}

// Sets only the title and the tabs. The visible panel is left to `SetUIActive`, since a tab
// changes the panel while the box stays in compare mode.
void StaffDetailBoxUI::SetMode(Type type) {
  constexpr StringId kCardDetails{921013}, kComparison{921014};
  boxFrameUI->SetTitleString(type == Type::Detail ? kCardDetails : kComparison);
  toggleGroup->SetActive(type == Type::Compare);
}

void StaffDetailBoxUI::SetUIActive(Type type) {
  UIUtil::SetActive(detailUI, type == Type::Detail);
  UIUtil::SetActive(compareUI, type == Type::Compare);
}

// The tabs of compare mode come here too, so `Detail` picks the panel and leaves the title and
// tabs as they are.
void StaffDetailBoxUI::ApplyDetailUI(const Ptr<StaffBase>& staff) {
  SetUIActive(Type::Detail);
  detailUI->Apply(staff);
}

void StaffDetailBoxUI::OnClickCompare() {
  if (!setInfo) return;
  SetUIActive(Type::Compare);
  compareUI->Apply(*setInfo);
}

void StaffDetailBoxUI::OnClickDestDetail() {
  if (setInfo) ApplyDetailUI(setInfo->destStaff);
}

void StaffDetailBoxUI::OnClickSrcDetail() {
  if (setInfo) ApplyDetailUI(setInfo->srcStaff);
}

void StaffDetailBoxUI::OnClickChange() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Closing comes first, so the box is hidden and `setInfo` is empty when the callback runs, and a
  // box that the callback opens is not closed again. `OnClose` leaves `onChange` alone, so it can
  // still be called.
  OnClose();
  onChange.CallOnce();
}

void StaffDetailBoxUI::OnClose() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  setInfo.reset();
  SetActive(false);
}
