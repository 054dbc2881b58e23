/*
 * Fills a scroll list with one pooled item per player, and shows the manager and coach beside it.
 * `Apply` clears the old items, looks up each player's record, builds the items and then draws the
 * staff. Clicks travel from the card through its item to this list and on to the list's owner,
 * which changes the selection and calls `SetSelectActive`.
 */
#include "team/lineupview/LineupViewPlayerListUI.h"

#include "app/helpers/GameObjectPool.h"
#include "cards/PlayerBase.h"
#include "cards/records/TeamRecord.h"
#include "cards/staff/StaffBase.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "team/editor/RosterEntries.h"
#include "team/lineupview/LineupViewCardItemUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(LineupViewPlayerListUI)

namespace {

// Finds the record by the card's unique id, or gives null if the list has none for it.
template <class Record>
const Record* RecordOf(const PlayerBase& card, const RecordList<Record>& records) {
  auto* found = FindIf(records, [&](const auto& record) { return record->uID == card.uniqueID; });
  return found ? found->get() : nullptr;
}

LineupView::IPlayerInfo InfoOf(const Ptr<PlayerBase>& card, const LineupBoxSetInfo& setInfo, const TeamRecord* team) {
  // The tab decides which record is looked up, not the card: on the batters' tab even a pitcher
  // gets batting figures.
  if (!setInfo.isPitcherType()) {
    return LineupView::BatterInfo(card, card->batterIndex, team ? RecordOf(*card, team->batterRecords) : nullptr);
  }
  const PitcherRecord* record = team ? RecordOf(*card, team->pitcherRecords) : nullptr;
  return LineupView::PitcherInfo(card, card->pitcherIndex, record, setInfo.starterNo);
}

/// The last manager of the list, or its last coach.
Ptr<StaffBase> FindStaff(const Roster::Staffs& staffs, bool isManager) {
  Ptr<StaffBase> found;
  for (const Ptr<StaffBase>& staff : staffs) {
    // Staff who are not managers count as coaches here, whatever their post. With a manager, a
    // batting coach and a pitching coach in that order, asking for a coach gives the pitching
    // coach.
    if (staff && (staff->staffPosition() == Staff::Position::Manager) == isManager) found = staff;
  }
  return found;
}

}  // namespace

void LineupViewPlayerListUI::Describe(Fields& f) {
  FIELDS(uiScrollView, goPool, staff_Manager, staff_Coach, go_Manager_Line_On, go_Manager_Line_Off, go_Coach_Line_On,
         go_Coach_Line_Off);
}

void LineupViewPlayerListUI::Apply(const LineupBoxSetInfo& setInfo, const Roster::Cards& pList,
                                   const Roster::Staffs& staffList, const TeamRecord* tRecord, bool bSeason,
                                   bool bClickable) {
  // Without this the new players would be added below the old ones.
  ClearPool();
  Ptr<StaffBase> manager = FindStaff(staffList, true);
  for (const Ptr<PlayerBase>& card : pList) {
    // Empty places of the lineup get no item and are left out of `lstPlayers`.
    if (!card) continue;
    auto item = goPool->AddChild(uiScrollView->content())->Get<LineupViewCardItemUI>();
    item->Apply(setInfo, InfoOf(card, setInfo, tRecord), bSeason, bClickable);
    item->SetSelected(setInfo);
    item->onClickCard = {this, &LineupViewPlayerListUI::OnClickCard};
    item->onPressCard = {this, &LineupViewPlayerListUI::OnPressCard};
    // Without a manager no card is lit.
    bool sharesStyle = manager && manager->staffStyle == card->playStyle;
    card == pList.back() ? item->SetEndLine(sharesStyle) : item->SetLine(sharesStyle);
    lstPlayers.push_back(card);
  }
  // Goes back to the start, since the old scroll position belonged to other players.
  uiScrollView->ResetPosition();
  ApplyStaff(staffList, setInfo.isPitcherType());
}

void LineupViewPlayerListUI::ApplyStaff(const Roster::Staffs& staffs, bool isPitcher) {
  Ptr<StaffBase> manager = FindStaff(staffs, true), coach = FindStaff(staffs, false);
  // `ClearPool` has hidden both staff cards, so they are shown again here, even if the post is
  // empty.
  staff_Manager->SetActive(true);
  staff_Manager->Apply(manager, Staff::Position::Manager, {});
  staff_Coach->SetActive(true);
  // The post is passed apart from the coach, because there may be no coach to read it from.
  staff_Coach->Apply(coach, isPitcher ? Staff::Position::Pitcher : Staff::Position::Batter, {});
  ApplyLine(manager, coach);
}

// The manager's piece is lit whenever there is a manager. The coach's piece also needs a coach of
// the same style, so with no manager both are unlit.
void LineupViewPlayerListUI::ApplyLine(const Ptr<StaffBase>& manager, const Ptr<StaffBase>& coach) {
  bool sharesStyle = manager && coach && coach->staffStyle == manager->staffStyle;
  UIUtil::SetActive(go_Manager_Line_On, bool(manager));
  UIUtil::SetActive(go_Manager_Line_Off, !manager);
  UIUtil::SetActive(go_Coach_Line_On, sharesStyle);
  UIUtil::SetActive(go_Coach_Line_Off, !sharesStyle);
}

// Changes the marks on the items already there, leaving cards and scroll position as they are.
void LineupViewPlayerListUI::SetSelectActive(const LineupBoxSetInfo& setInfo) {
  for (const auto& item : uiScrollView->content()->childList()) item->Get<LineupViewCardItemUI>()->SetSelected(setInfo);
}

void LineupViewPlayerListUI::ClearPool() {
  goPool->Remove(uiScrollView->content());
  lstPlayers.clear();
  staff_Manager->SetActive(false);
  staff_Coach->SetActive(false);
}
