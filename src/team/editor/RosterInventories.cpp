/*
 * Fills the editor's two inventories, one of players and one of staff. Each builds a filtered and
 * sorted list, stores it and calls `Show`, which gives the grid a count; the grid asks back
 * through `onFill`, and `Fill` draws that entry from the stored list and state. The list must
 * therefore be in place before `Show` runs. Players take two calls, `Apply` to sort and then
 * `RefreshFilter` to narrow and show, while staff need one.
 */
#include "team/editor/RosterInventories.h"

#include "app/frame/AppScene.h"
#include "app/sound/AppSound.h"
#include "cards/staff/StaffManager.h"
#include "cards/utility/CompareUtility.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "team/editor/ExchangeRules.h"
#include "ui/screens/UIUtil.h"

COMPONENT(TeamManageInvenGroupUI)
COMPONENT(TeamManageStaffInvenGroupUI)

using namespace TeamManage;

namespace {

using namespace Manage::Utility;

// Equal overalls are settled by unique id with the arguments swapped, so ties run against the
// plain id order.
int GetRosterInvenCompare(const Ptr<PlayerBase>& left, const Ptr<PlayerBase>& right) {
  int order = CompareByOverRall(left, right);
  return order ? order : CompareByUniqueID(right, left);
}

void SortCards(CardList& cards, PlayerSortType type) {
  // Indexed by `PlayerSortType`, so a new sort type needs its entry at the matching place.
  constexpr CardComparer* kOrders[] = {GetRosterInvenCompare, GetRosterInvenCompare, CompareByUniqueID,
                                       CompareByUniqueID,     CompareBatterPower,    CompareBatterRContact,
                                       CompareBatterLContact};
  // The first card speaks for the whole list, which must not mix pitchers and batters. The
  // emptiness test keeps `front()` off an empty list.
  bool arePitchers = !cards.empty() && cards.front()->isPitcher();
  Sort(cards, type == PlayerSortType::Power && arePitchers ? ComparePitcherPower : At(kOrders, type));
  // These two types share a comparer with their opposites and differ by this reversal, which turns
  // ties around as well.
  if (type == PlayerSortType::LowOverall || type == PlayerSortType::NewPlayer) std::ranges::reverse(cards);
}

// A manager is wanted in the views that include him. A coach is wanted in every view but the
// manager's, if his side matches `isPitcherCoach`: with it set, pitching coaches pass and batting
// coaches don't.
bool IsWanted(const StaffBase& staff, const SetInfo& setInfo) {
  using enum LineupType;
  LineupType view = setInfo.lineupType();
  if (staff.staffPosition() == Staff::Position::Manager) return view == Manager || view == Manager_Coach;
  return view != Manager && (staff.staffPosition() == Staff::Position::Pitcher) == setInfo.isPitcherCoach;
}

int CompareStaff(const StaffBase& left, const StaffBase& right, StaffSortType type) {
  using enum StaffSortType;
  // Position comes first and is never negated, so the groups keep their order whichever way grade
  // or age is sorted.
  if (int order = Compare(left.staffPosition(), right.staffPosition())) return order;
  int ascending = type == HighGrade || type == LowGrade ? Compare(left.grade(), right.grade())
                                                        : Compare(left.uniqueID, right.uniqueID);
  return type == HighGrade || type == NewStaff ? -ascending : ascending;
}

}  // namespace

void RosterInventoryUI::Describe(Fields& f) {
  FIELDS(uiScrollView, uiGrid, uiNullGroup, label_NullDesc, shopSubCategory);
  f("OnClickMoveShop", this, [this] {
    AppSound::PlayUISound(UIEffectSound::Ok);
    ShopPopUp::Open(GoodsCategory::DraftPack, shopSubCategory);
  });
}

void RosterInventoryUI::Init() {
  uiGrid->onFill = {this, [this](Object& entry, int, int index) {
                      entry.name = Format("Entry{0}", index);
                      Fill(entry, index);
                    }};
}

// The state is stored before `SetCount`, because filling an entry reads `setInfo`.
void RosterInventoryUI::Show(const SetInfo& state, int count, bool fromTop, StringId whenEmpty) {
  setInfo = state;
  uiNullGroup->SetActive(count == 0);
  UIUtil::SetLabel(label_NullDesc, whenEmpty);
  uiGrid->SetCount(count);
  if (fromTop) uiScrollView->ResetPosition();
}

void TeamManageInvenGroupUI::Describe(Fields& f) {
  RosterInventoryUI::Describe(f);
  f("OnClickMoveAuction", this, [] {
    AppSound::PlayUISound(UIEffectSound::Ok);
    AppScene::Load(SceneType::PlayerRecruitScene);
  });
}

void TeamManageInvenGroupUI::Apply(const SetInfo& state, CardList pList) {
  cards_ = std::move(pList);
  SortCards(cards_, state.sortType);
  prevFilterType.reset();
}

void TeamManageInvenGroupUI::RefreshFilter(const SetInfo& state) {
  constexpr StringId kNobody{925254}, kNoneFitsFilter{925255};
  PlayerPosition wanted = PositionOf(state.filterType);
  // `shown_` is a copy, so narrowing it leaves `cards_` whole for the next filter.
  shown_ = wanted == PlayerPosition::None ? cards_ : GetFilterPlayers(cards_, wanted);
  if (state.filterType == PositionFilterType::Usable && state.isDestCard()) {
    PlayerPosition open = state.destSlot().position;
    std::erase_if(shown_, [&](const Ptr<PlayerBase>& card) { return !ExchangeRules::CanPlay(*card, open); });
  }
  // An unchanged filter keeps the scroll position, for example when a second card is picked.
  bool isNewFilter = std::exchange(prevFilterType, state.filterType) != state.filterType;
  Show(state, Count(shown_), isNewFilter, cards_.empty() ? kNobody : kNoneFitsFilter);
}

void TeamManageInvenGroupUI::Fill(Object& entry, int index) {
  Ref<TeamManageCardItem> item = entry.Get<TeamManageCardItem>();
  item->Apply(setInfo, {.playerBase = At(shown_, index)}, events);
  // With a filter for one position, the user may choose any player of that position.
  if (PositionOf(setInfo.filterType) != PlayerPosition::None) item->SetBlinded(false);
}

void TeamManageStaffInvenGroupUI::Apply(const SetInfo& state) {
  Roster::Staffs staffs = StaffManager::Inst().GetStaffs();
  std::erase_if(
      staffs, [&](const auto& staff) { return staff->IsIncludeToRoster(state.rosterNo) || !IsWanted(*staff, state); });
  // Chosen before the style filter runs, to tell "nobody at all" from "nobody of this style".
  StringId whenEmpty{staffs.empty() ? 941107 : 941108};
  std::erase_if(staffs, [&](const auto& staff) {
    return state.staffFilterType != StyleFilterType::All && ToInt(staff->staffStyle) != ToInt(state.staffFilterType);
  });
  Sort(staffs, [&](const auto& left, const auto& right) { return CompareStaff(*left, *right, state.staffSortType); });
  // `staffs` is copied, not moved, because it is compared with the old list afterwards. A
  // different order also counts as a new list and scrolls to the top.
  bool isNewList = std::exchange(invenList, staffs) != staffs;
  Show(state, Count(invenList), isNewList, whenEmpty);
}

void TeamManageStaffInvenGroupUI::Fill(Object& entry, int index) {
  Ref<TeamManageStaffCardItem> item = entry.Get<TeamManageStaffCardItem>();
  const Ptr<StaffBase>& staff = At(invenList, index);
  item->Apply(staff, staff->staffPosition(), events);
  item->SetSelected(setInfo);
}
