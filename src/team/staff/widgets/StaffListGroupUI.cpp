/*
 * Shows a scrolling list of staff cards that can be sorted by column and selected. Apply takes the
 * cards over and sorts them; the scroll view then asks SetWrapContent to fill its pooled rows from
 * `staffs`. The selection is a list of unique ids, so it survives sorting and the reuse of rows.
 * After each change to it RefreshButton updates the "all" toggle and reports to the owner through
 * `onSetButton`.
 */
#include "team/staff/widgets/StaffListGroupUI.h"

#include "app/sound/AppSound.h"
#include "cards/lists/ListTypeStaffCardUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "team/staff/StaffBase.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/StaffListGroupUI", StaffListGroupUI)

namespace {

using Item = const StaffBase&;

// Roster 2 is tested first, so a card in both rosters ranks 1, as does one only in roster 2. A
// card only in roster 1 ranks 2, and one in neither ranks 0.
int RosterRank(Item staff) { return staff.IsIncludeToRoster(2) ? 1 : staff.IsIncludeToRoster(1) ? 2 : 0; }

// Settles ties of the chosen column: by position, then higher grade first, then name. The unique
// id comes last, so two different cards do not compare as equal and the order is the same each
// time.
int CompareByPriority(Item a, Item b) {
  if (int order = Compare(a.staffPosition(), b.staffPosition())) return order;
  if (int order = Compare(b.grade(), a.grade())) return order;
  if (int order = CompareNames(a.fullName(), b.fullName())) return order;
  return Compare(a.uniqueID, b.uniqueID);
}

// One heading of the list. The array below is indexed by StaffSortType, so its order must match
// that enum. A column without a handler cannot be tapped, and one without an order leaves the list
// as it stands.
struct Column {
  int caption;
  const char* handler = nullptr;
  /// The first tap gives the reverse of it.
  int (*order)(Item, Item) = nullptr;
};

/// By sort key.
constexpr Column kColumns[] = {
    {925804, "OnClickTeam", [](Item a, Item b) { return Compare(a.teamNo(), b.teamNo()); }},
    {925831, "OnClickPosition", [](Item a, Item b) { return Compare(a.staffPosition(), b.staffPosition()); }},
    {925832, "OnClickName", [](Item a, Item b) { return CompareNames(b.fullName(), a.fullName()); }},
    {925835, "OnClickStyle", [](Item a, Item b) { return Compare(b.staffStyle, a.staffStyle); }},
    {925834, "OnClickGrade", [](Item a, Item b) { return Compare(a.grade(), b.grade()); }},
    {925833, "OnClickRoster", [](Item a, Item b) { return Compare(RosterRank(a), RosterRank(b)); }},
    {925836},
    {925837},
    {925813, "OnClickLock", [](Item a, Item b) { return Compare(a.isLock, b.isLock); }},
};

}  // namespace

void StaffListGroupUI::Describe(Fields& f) {
  FIELDS(goSortList, uiScrollView, toggle_All, sprite_Option);
  METHOD(OnClickAll);
  METHOD(OnClickCardInfoGroup);
  for (int key = 0; key < Count(kColumns); ++key) {
    if (!kColumns[key].handler) continue;
    // `key` is captured by value, since the handler runs long after the loop has ended.
    f(kColumns[key].handler, this, [this, key] { SortStaffs(static_cast<StaffSortType>(key)); });
  }
}

void StaffListGroupUI::Init() {
  // Emptied first, so that a second Init does not append the headings again and shift them against
  // the sort keys.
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
  // With no current column, the sort that follows counts as a first tap whatever was chosen
  // before. The list thus opens with the highest grade on top.
  sortType = StaffSortType::None;
  SortStaffs(StaffSortType::Grade);
  SetInfoUI(CardInfoGroup::TypeA);
  RefreshButton();
}

// Drops the selection and redraws the changed cards among the rows on screen. Other rows take
// their data from `staffs` when they are filled. The list is not sorted again.
void StaffListGroupUI::Adjust(const std::vector<int>& lstStaffUID) {
  lstSelectIdx.clear();
  for (const auto& row : uiScrollView->ShownItems<ListTypeStaffCardUI>()) {
    row->SetSelect(false);
    if (std::ranges::count(lstStaffUID, row->uniqueID())) row->Adjust();
  }
  RefreshButton();
}

void StaffListGroupUI::SortStaffs(StaffSortType type) {
  // A new column starts reversed, and a tap on the same column turns the direction round. Grade,
  // which compares low first, gives high first on the first tap, low first on the second and high
  // first on the third.
  isReversed_ = type != sortType || !isReversed_;
  sortType = type;
  if (auto compare = At(kColumns, ToInt(type)).order) {
    Sort(staffs, [&](const auto& a, const auto& b) {
      int order = compare(*a, *b);
      return order ? order : CompareByPriority(*a, *b);
    });
  }
  // The whole list is turned round, so the order within ties is reversed too.
  if (isReversed_) std::ranges::reverse(staffs);
  for (int key = 0; key < Count(uiSortList); ++key) uiSortList[key].Apply(key == ToInt(type), !isReversed_);
  uiScrollView->ResetPosition();
  uiScrollView->SetWrapContents(Count(staffs));
}

void StaffListGroupUI::SetWrapContent(Object& item, int, int realIndex) {
  Ref<ListTypeStaffCardUI> row = item.Get<ListTypeStaffCardUI>();
  // An index outside the list leaves the row as it is.
  if (!row || !HasIndex(staffs, realIndex)) return;
  row->Apply(staffs[realIndex], std::ranges::count(lstSelectIdx, staffs[realIndex]->uniqueID) > 0);
  row->SetInfoGroup(cardInfoGroup == CardInfoGroup::TypeA);
  row->onClickUID = {this, &StaffListGroupUI::OnClickCard};
}

// Switches between the two sets of card details. The headings for stats and team effect take
// turns, and the rows on screen are changed at once; rows filled later read `cardInfoGroup`.
void StaffListGroupUI::SetInfoUI(CardInfoGroup group) {
  cardInfoGroup = group;
  bool showsStats = group == CardInfoGroup::TypeA;
  UIUtil::SetActive(sprite_Option, !showsStats);
  UIUtil::SetActive(goSortList[ToInt(StaffSortType::Stat)], showsStats);
  UIUtil::SetActive(goSortList[ToInt(StaffSortType::TeamEffect)], !showsStats);
  for (const auto& row : uiScrollView->ShownItems<ListTypeStaffCardUI>()) row->SetInfoGroup(showsStats);
}

Ptr<StaffBase> StaffListGroupUI::GetStaffData(int uid) const {
  auto* found = FindIf(staffs, [&](const auto& staff) { return staff->uniqueID == uid; });
  return found ? *found : nullptr;
}

// The selected cards that are locked, or those that are not, in the order of selection. Ids that
// are no longer in the list are skipped.
std::vector<int> StaffListGroupUI::GetListResultUID(bool bLock) const {
  std::vector<int> uids;
  for (int uid : lstSelectIdx) {
    if (Ptr<StaffBase> staff = GetStaffData(uid); staff && staff->isLock == bLock) uids.push_back(uid);
  }
  return uids;
}

// True if a selected card is in a roster, but also when nothing is selected.
bool StaffListGroupUI::CheckRosterCard() const {
  return lstSelectIdx.empty() || std::ranges::any_of(lstSelectIdx, [&](int uid) {
           Ptr<StaffBase> staff = GetStaffData(uid);
           return staff && staff->IsIncludeToRoster();
         });
}

void StaffListGroupUI::RefreshButton() {
  // Comparing the sizes is enough, because the selection holds an id once and is emptied together
  // with the list. The test for an empty list keeps 0 == 0 from ticking the toggle.
  toggle_All->Set(!staffs.empty() && lstSelectIdx.size() == staffs.size(), false);
  onSetButton(CheckLockCard(true), CheckLockCard(false), CheckRosterCard());
}

void StaffListGroupUI::OnClickCard(int uid) {
  // Erasing reports how many entries went. If there were none, the card was not selected, so it is
  // added; otherwise the tap has just deselected it.
  if (std::erase(lstSelectIdx, uid) == 0) lstSelectIdx.push_back(uid);
  RefreshButton();
}

void StaffListGroupUI::OnClickAll() {
  lstSelectIdx.clear();
  // The toggle already has its new state here. It must be read before RefreshButton sets it from
  // the selection.
  if (toggle_All->value()) {
    for (const auto& staff : staffs) lstSelectIdx.push_back(staff->uniqueID);
  }
  uiScrollView->SortBasedOnScrollMovement();
  RefreshButton();
}

void StaffListGroupUI::OnClickCardInfoGroup() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  SetInfoUI(Other(cardInfoGroup));
}
