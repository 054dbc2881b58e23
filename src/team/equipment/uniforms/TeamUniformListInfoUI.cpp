/*
 * Lists the club's uniform and the user's own, filtered and sorted by two choice boxes, and
 * reports the chosen one when the user wants to wear or delete it. SetUniformList rebuilds
 * lstItem, and FillRow then fills the rows from it. The choice is kept in itemUID, which decides
 * both the highlighted row and whether the buttons work, so code that changes it has to update
 * both. Init has to run before the first SetUniformList, because it connects FillRow.
 */
#include "team/equipment/uniforms/TeamUniformListInfoUI.h"

#include "app/helpers/Lists.h"
#include "app/sound/AppSound.h"
#include "cards/equipment/UniformUtility.h"
#include "cards/rosters/RosterManager.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "team/equipment/uniforms/TeamUniformListItemUI.h"
#include "ui/controls/ComboSelectBoxUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemManager.h"

COMPONENT(TeamUniformListInfoUI)

namespace {

using Items = std::vector<Ptr<ItemData>>;
using UsedFilter = TeamUniformListInfoUI::TeamUniformUsedFilterType;
using TimeFilter = TeamUniformListInfoUI::TeamUniformTimeFilterType;

bool IsFilter(UsedFilter filter, const ItemData& item) {
  bool isUnused = Manage::App::Uniform::GetEquipItemState(item) == ItemData::EquipItemState::Unused;
  // For NotUsed the right side is true, so only unused items pass; for Used it is false, so only
  // items in another state pass.
  return filter == UsedFilter::All || isUnused == (filter == UsedFilter::NotUsed);
}

/// Sorts by the time that is left: what ends first comes first, and what was never worn comes last.
int CompareTime(const Ptr<ItemData>& left, const Ptr<ItemData>& right) {
  // The parts of the tuple count from left to right: running items first, then by ticks left, then
  // by stack count. Unworn items all have 0 in the middle, so only their count orders them. Two
  // running items with 5 and 9 ticks and two unworn ones with counts 3 and 7 come out as 5, 9, 3,
  // 7.
  auto key = [](const ItemData& item) {
    bool isRunning = item.nExpireTime > 0;
    return std::tuple(!isRunning, isRunning ? item.nExpireTimer.remainTime().ticks : 0, item.nStackCount);
  };
  return Compare(key(*left), key(*right));
}

void SortItems(Items& items, TimeFilter order) {
  if (order == TimeFilter::Get)
    return Sort(items, [](const auto& a, const auto& b) { return Compare(a->nUniqueID, b->nUniqueID); });
  Sort(items, CompareTime);
  // The whole list is turned round, so the unworn items move to the front: 5, 9, 3, 7 becomes 7,
  // 3, 9, 5.
  if (order == TimeFilter::ExpireTime_Long) std::ranges::reverse(items);
}

}  // namespace

void TeamUniformListInfoUI::Describe(Fields& f) {
  FIELDS(sv, uiWrapContent, label_Used, label_TimeOrder, button_Equip, button_Delete, uiComboBox_Used, uiComboBox_Time);
  METHOD(OnClickUsedComboBoxOpen);
  METHOD(OnClickTimeComboBoxOpen);
  METHOD(OnClickShop);
  f("OnClickChange", this, [this] {
    AppSound::PlayUISound(UIEffectSound::Ok);
    onEquipUniform(itemUID);
  });
  f("OnClickDelete", this, [this] {
    AppSound::PlayUISound(UIEffectSound::Ok);
    onDeleteUniform(itemUID);
  });
}

void TeamUniformListInfoUI::Init() {
  uiWrapContent->onFill = {this, &TeamUniformListInfoUI::FillRow};
  uiComboBox_Used->onSelectCombo = {this, &TeamUniformListInfoUI::OnUsedFilterSelect};
  uiComboBox_Time->onSelectCombo = {this, &TeamUniformListInfoUI::OnTimeFilterSelect};
  SetFilterNames();
  SetButtonActive();
}

void TeamUniformListInfoUI::SetUniformList() {
  // The choice is cleared first because the chosen uniform may be missing from the new list, and
  // the buttons would still act on it.
  itemUID = kNone;
  SetButtonActive();
  lstItem = Those(Manage::App::Uniform::GatherUniformItems(),
                  [&](const auto& item) { return IsFilter(currUsedFilterType, *item); });
  SortItems(lstItem, currTimeFilterType);
  sv->ResetPosition();
  // The extra row is the club's uniform, which no filter removes, so there is a row even if
  // lstItem is empty.
  uiWrapContent->SetCount(1 + Count(lstItem));
}

void TeamUniformListInfoUI::FillRow(Object& row, int /*place*/, int index) {
  auto item = row.Get<TeamUniformListItemUI>();
  // The callbacks have to be in place before the row gets its item, since Apply may already report
  // that the item's time is over.
  item->onClickSelect = {this, &TeamUniformListInfoUI::OnClickUniform};
  item->onExpireItem = {this, [this](int uniqueID) { onExpireUniform(uniqueID); }};
  // Row 0 is the club's, so row 3 shows lstItem[2]. SetSelected has to come after this, as it
  // compares itemUID with the row's new item.
  index == 0 ? item->ApplyDefault() : item->Apply(At(lstItem, index - 1));
  item->SetSelected(itemUID);
}

void TeamUniformListInfoUI::OnCloseBoxs() {
  uiComboBox_Used->OnClose();
  uiComboBox_Time->OnClose();
}

bool TeamUniformListInfoUI::isLockRoster() const { return !RosterManager::Inst().IsValidRoster(selectedRosterNo); }

void TeamUniformListInfoUI::SetButtonActive() {
  // The club's uniform is 0 and not kNone, so it enables both buttons too; the owner answers an
  // attempt to delete it with a message.
  bool isEnabled = itemUID != kNone && !isLockRoster();
  UIUtil::SetButtonEnable(button_Equip, isEnabled);
  UIUtil::SetButtonEnable(button_Delete, isEnabled);
}

void TeamUniformListInfoUI::SetFilterNames() {
  constexpr std::array kUsed{929142, 929113, 929145}, kTime{929115, 929116, 929117};
  // The enums count from 1 and the arrays from 0: Used is 2 and takes entry 1, which is 929113.
  UIUtil::SetLabel(label_Used, StringId{At(kUsed, ToInt(currUsedFilterType) - 1)});
  UIUtil::SetLabel(label_TimeOrder, StringId{At(kTime, ToInt(currTimeFilterType) - 1)});
}

void TeamUniformListInfoUI::OnClickUniform(int uniqueID) {
  if (isLockRoster()) return;
  // No item for the selected roster means that it already wears the club's uniform, so there is no
  // point in choosing that.
  if (uniqueID == kClubUniform && !ItemManager::Inst().GetUniformItemByRosterNo(selectedRosterNo)) return;
  // A second tap takes the choice back: with 40 chosen, a tap on 40 gives kNone and a tap on 52
  // gives 52.
  itemUID = itemUID == uniqueID ? kNone : uniqueID;
  // Filling the rows again moves the highlight, including its removal from the row chosen before.
  uiWrapContent->Refill();
  SetButtonActive();
}

void TeamUniformListInfoUI::OnUsedFilterSelect(uint8_t type) {
  OnCloseBoxs();
  // The new filter is stored and the old one compared. Picking the same entry again leaves the
  // list, its position and the chosen uniform as they are.
  if (std::exchange(currUsedFilterType, UsedFilter{type}) == UsedFilter{type}) return;
  SetFilterNames();
  SetUniformList();
}

void TeamUniformListInfoUI::OnTimeFilterSelect(uint8_t type) {
  OnCloseBoxs();
  // As with the other box, an unchanged order must not reset the list.
  if (std::exchange(currTimeFilterType, TimeFilter{type}) == TimeFilter{type}) return;
  SetFilterNames();
  SetUniformList();
}

void TeamUniformListInfoUI::OnClickUsedComboBoxOpen() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  uiComboBox_Used->Apply(uint8_t(currUsedFilterType));
  uiComboBox_Used->SetActive(true);
}

void TeamUniformListInfoUI::OnClickTimeComboBoxOpen() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  uiComboBox_Time->Apply(uint8_t(currTimeFilterType));
  uiComboBox_Time->SetActive(true);
}

void TeamUniformListInfoUI::OnClickShop() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ShopPopUp::Open(GoodsCategory::Uniform);
}
