/*
 * Keeps a list of staff cards, sorts it and shows it through a scroll view that asks
 * `SetWrapContent` to fill its rows. The selection is held as unique ids in `lstSelectIdx`, apart
 * from the rows, so it survives sorting and scrolling. Methods that change the selection end in
 * `RefreshButton`, which updates the "all" toggle and reports to `onSetButton`. `Init` has to run
 * before `Apply`, as it connects the scroll view and creates the headers that `SortStaffs`
 * updates.
 */
#include "cards/staff/widgets/StaffListGroupUI.h"

#include "app/helpers/Lists.h"
#include "app/sound/AppSound.h"
#include "cards/lists/ListTypeStaffCardUI.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/StaffUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/StaffListGroupUI", StaffListGroupUI)

namespace {

using namespace Staff::StaffUtility;

// One header of the list. The entries must stay in the order of `StaffSortType`, because the key
// serves as index here, in `goSortList` and in `uiSortList`. Without a handler a column has a
// caption but can't be tapped.
struct Column {
  int caption;
  const char* handler = nullptr;
  /// The first tap on the column sorts in the reverse of this order, the second in this order.
  StaffComparer* order = nullptr;
};

/// The columns, indexed by `StaffSortType`.
constexpr Column kColumns[] = {
    {925804, "OnClickTeam", CompareByTeam},
    {925831, "OnClickPosition", CompareByPosition},
    {925832, "OnClickName", DesCompareByName},
    {925835, "OnClickStyle", CompareByStyle},
    {925834, "OnClickGrade", DesCompareByGrade},
    {925833, "OnClickRoster", CompareByRoster},
    {925836},
    {925837},
    {925813, "OnClickLock", CompareByLocked},
};

}  // namespace

void StaffListGroupUI::Describe(Fields& f) {
  FIELDS(goSortList, uiScrollView, toggle_All, sprite_Option);
  METHOD(OnClickAll);
  METHOD(OnClickCardInfoGroup);
  for (int key = 0; key < Count(kColumns); ++key) {
    if (!kColumns[key].handler) continue;
    // `key` is captured by value, so each handler keeps its own column after the loop has moved
    // on.
    f(kColumns[key].handler, this, [this, key] { SortStaffs(static_cast<StaffSortType>(key)); });
  }
}

void StaffListGroupUI::Init() {
  uiSortList.clear();
  for (int key = 0; key < Count(kColumns); ++key) {
    uiSortList.emplace_back(goSortList[key], StringId{kColumns[key].caption});
  }
  uiScrollView->MakeGameObjectPool(10, 5);
  uiScrollView->onWrapUpdate = {this, &StaffListGroupUI::SetWrapContent};
}

void StaffListGroupUI::Clear() {
  staffs.clear();
  lstSelectIdx.clear();
  uiScrollView->SetWrapContents(0);
}

void StaffListGroupUI::Apply(std::vector<Ptr<StaffBase>> list) {
  Clear();
  staffs = std::move(list);
  // With no current key, `SortStaffs` takes Grade as a new column and starts with the reversed
  // order, even if the list was sorted by grade before.
  sortType = StaffSortType::None;
  SortStaffs(StaffSortType::Grade);
  SetInfoUI(CardInfoGroup::TypeA);
  RefreshButton();
}

void StaffListGroupUI::Adjust(const std::vector<int>& lstStaffUID) {
  lstSelectIdx.clear();
  // Only rows on display need an update; others get card and selection in `SetWrapContent` when
  // they are filled.
  for (const auto& row : uiScrollView->ShownItems<ListTypeStaffCardUI>()) {
    row->SetSelect(false);
    if (std::ranges::count(lstStaffUID, row->uniqueID())) row->Adjust();
  }
  RefreshButton();
}

void StaffListGroupUI::SortStaffs(StaffSortType type) {
  // A new column starts reversed, and the same column again flips it. After `Apply` the key is
  // Grade and this is true; tapping Grade makes it false, and tapping Name then makes it true
  // again.
  isReversed_ = type != sortType || !isReversed_;
  sortType = type;
  if (StaffComparer* order = At(kColumns, ToInt(type)).order)
    Sort(staffs, ListSort{{order, CompareByPosition, CompareByGrade, CompareByName, CompareByUniqueID}});
  // This turns the whole list round, so cards that tie on the main key have their tie-breakers
  // reversed too.
  if (isReversed_) std::ranges::reverse(staffs);
  for (int key = 0; key < Count(uiSortList); ++key) uiSortList[key].Apply(key == ToInt(type), !isReversed_);
  uiScrollView->ResetPosition();
  uiScrollView->SetWrapContents(Count(staffs));
}

void StaffListGroupUI::SetWrapContent(Object& item, int, int realIndex) {
  Ref<ListTypeStaffCardUI> row = item.Get<ListTypeStaffCardUI>();
  // `realIndex` is a place in `staffs`; a row without a card there is left untouched.
  if (!row || !HasIndex(staffs, realIndex)) return;
  row->Apply(staffs[realIndex], std::ranges::count(lstSelectIdx, staffs[realIndex]->uniqueID) > 0);
  row->SetInfoGroup(cardInfoGroup == CardInfoGroup::TypeA);
  row->onClickUID = {this, &StaffListGroupUI::OnClickCard};
}

// The Stat and TeamEffect headers take turns: TypeA shows the first, the other group the second.
// Rows filled later read `cardInfoGroup` for themselves.
void StaffListGroupUI::SetInfoUI(CardInfoGroup group) {
  cardInfoGroup = group;
  bool showsStats = group == CardInfoGroup::TypeA;
  UIUtil::SetActive(sprite_Option, !showsStats);
  UIUtil::SetActive(goSortList[ToInt(StaffSortType::Stat)], showsStats);
  UIUtil::SetActive(goSortList[ToInt(StaffSortType::TeamEffect)], !showsStats);
  for (const auto& row : uiScrollView->ShownItems<ListTypeStaffCardUI>()) row->SetInfoGroup(showsStats);
}

Ptr<StaffBase> StaffListGroupUI::GetStaffData(int uid) const {
  return FirstOrEmpty(staffs, [&](const auto& staff) { return staff->uniqueID == uid; });
}

std::vector<int> StaffListGroupUI::GetListResultUID(bool bLock) const {
  std::vector<int> uids;
  for (int uid : lstSelectIdx) {
    // Ids without a card in `staffs` are skipped. The result keeps the order in which cards were
    // selected.
    if (Ptr<StaffBase> staff = GetStaffData(uid); staff && staff->isLock == bLock) uids.push_back(uid);
  }
  return uids;
}

bool StaffListGroupUI::CheckRosterCard() const {
  // `any_of` is false for an empty selection, so that case needs its own test.
  return lstSelectIdx.empty() || std::ranges::any_of(lstSelectIdx, [&](int uid) {
           Ptr<StaffBase> staff = GetStaffData(uid);
           return staff && staff->IsIncludeToRoster();
         });
}

void StaffListGroupUI::RefreshButton() {
  // In an empty list 0 selected of 0 would count as all, hence the first test.
  toggle_All->SetQuietly(!staffs.empty() && lstSelectIdx.size() == staffs.size());
  onSetButton(CheckLockCard(true), CheckLockCard(false), CheckRosterCard());
}

void StaffListGroupUI::OnClickCard(int uid) {
  // `std::erase` returns how many ids it removed; 0 means the card wasn't selected, so it is
  // added.
  if (std::erase(lstSelectIdx, uid) == 0) lstSelectIdx.push_back(uid);
  RefreshButton();
}

void StaffListGroupUI::OnClickAll() {
  lstSelectIdx.clear();
  if (toggle_All->value()) {
    for (const auto& staff : staffs) lstSelectIdx.push_back(staff->uniqueID);
  }
  // The selection must be complete by now, because `SetWrapContent` reads it when it fills a row.
  uiScrollView->SortBasedOnScrollMovement();
  RefreshButton();
}

void StaffListGroupUI::OnClickCardInfoGroup() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  SetInfoUI(Other(cardInfoGroup));
}
