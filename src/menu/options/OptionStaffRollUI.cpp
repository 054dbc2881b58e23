/*
 * Fills a pooled list with the credits and scrolls it a little each frame. bUpdate gates the
 * scrolling: RestAtTop clears it and a timer sets it again.
 */
#include "menu/options/OptionStaffRollUI.h"

#include "app/helpers/GameObjectPool.h"
#include "app/tables/strings/StringStaffrollTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "engine/ui/ScrollView.h"

TEMPLATE("Option/Staffroll", OptionStaffRollUI)

namespace {
constexpr float kUnitsPerNotch = 60, kRestSeconds = 1;
constexpr std::string_view kEmptyLine = "^&";
}  // namespace

void OptionStaffRollUI::Describe(Fields& f) {
  FIELDS(scrollView_StaffRoll, table_StaffRoll, label_StaffRoll, scollSpeed);
}

void OptionStaffRollUI::Init() {
  goPool_Label = GameObjectPool::MakeComponent(object(), label_StaffRoll->object(), 30, 2);
  RestAtTop();
}

void OptionStaffRollUI::Refresh() {
  // Hands the old lines back to the pool, or a second visit would list the credits twice.
  goPool_Label->Remove(table_StaffRoll);
  for (const StringStaffrollData& data : StringStaffrollTBL::GetDataList()) UpdateStaffRoll(data);
  scrollView_StaffRoll->ResetPosition();
}

void OptionStaffRollUI::UpdateStaffRoll(const StringStaffrollData& data) {
  Ref<Label> line = goPool_Label->AddChild(table_StaffRoll)->Get<Label>();
  line->fontSize = static_cast<float>(data.nFontSize);
  // A space keeps the line's height.
  line->SetText(data.szString == kEmptyLine ? " " : data.szString);
}

void OptionStaffRollUI::RestAtTop() {
  // While this is false OnUpdate returns early, so reaching the end starts one rest and not one
  // per frame.
  bUpdate = false;
  scrollView_StaffRoll->ResetPosition();
  Invoke("BeginUpdate", kRestSeconds, {this, [this] { bUpdate = true; }});
}

void OptionStaffRollUI::OnUpdate() {
  ScrollView& view = *scrollView_StaffRoll;
  if (!bUpdate || table_StaffRoll->childCount() == 0 || view.isDragging()) return;
  if (view.offset().y >= view.maxOffset().y) return RestAtTop();
  // At the default speed this is 0.57 * 60 = 34.2 units a second, or 0.684 in a frame of 0.02
  // seconds.
  view.SetOffset(view.offset() + Vec2(0, Time::realDelta * scollSpeed * kUnitsPerNotch));
}
