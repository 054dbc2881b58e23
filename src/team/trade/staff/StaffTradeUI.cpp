/*
 * Lets the user gather cards of one grade and turns the choice into an order for the owner. Init
 * connects the callbacks and must run before Apply, which loads the candidates of a tab. Relist
 * then filters and sorts them into listed_, FillCell draws the cells from it, and clicks change
 * targetStaffs. Each change of the choice ends in ShowChoice, which brings slots, buttons, marks
 * and the expected outcome in line with targetStaffs.
 */
#include "team/trade/staff/StaffTradeUI.h"

#include "app/helpers/Lists.h"
#include "app/sound/AppSound.h"
#include "cards/rosters/SetInfo.h"
#include "cards/staff/StaffDefineKindTBL.h"
#include "cards/staff/StaffManager.h"
#include "cards/staff/StaffUtility.h"
#include "cards/staff/widgets/StaffCardFaces.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "team/trade/staff/StaffTradeBoxUI.h"
#include "team/trade/widgets/TradeInfoUI.h"
#include "team/trade/widgets/TradeListUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(StaffTradeUI)

using TeamManage::StaffSortType;
using TeamManage::StyleFilterType;

static Staff::StaffUtility::ListSort OrderOf(StaffSortType type) {
  using namespace Staff::StaffUtility;
  if (type == StaffSortType::NewStaff) return {{DesCompareByUniqueID}};
  if (type == StaffSortType::OldStaff) return {{CompareByUniqueID}};
  return {{type == StaffSortType::HighGrade ? CompareByGrade : DesCompareByGrade, CompareByPosition, CompareByStaffID,
           CompareByUniqueID}};
}

void StaffTradeUI::Describe(Fields& f) {
  FIELDS(uiRoster, uiInfo, lstCard, button_AutoSelect, button_Cancel);
  METHOD(OnClick_Cancel);
  METHOD(OnClick_AutoSelect);
}

void StaffTradeUI::Init() {
  uiRoster->Init(stateType);
  uiRoster->onMenuChanged = {this, &StaffTradeUI::Relist};
  uiRoster->onFill = {this, &StaffTradeUI::FillCell};
  uiInfo->onClickTradeBtn = {this, &StaffTradeUI::OnClick_OpenTradeBox};
  for (const auto& slot : lstCard) slot->onClickUID = {this, &StaffTradeUI::OnClick_RosterCard};
}

void StaffTradeUI::Apply(Trade::StateType type) {
  const StaffManager& staff = StaffManager::Inst();
  stateType = type;
  rosterStaffs = type == Trade::StateType::Coach ? staff.GetNonRosterCoachs() : staff.GetNonRosterManagers();
  targetStaffs.clear();
  // The unfiltered count goes in, so a filter that hides all cards does not disable the menus
  // needed to undo it.
  uiRoster->SetCandidates(type, Count(rosterStaffs));
  // Grades and locks do not count here: three candidates of grades 1, 2 and 3 enable the button,
  // and OnClick_AutoSelect then ends with its message.
  button_AutoSelect->SetEnabled(Count(rosterStaffs) >= StaffTradeCountTBL::MIN_COUNT);
  Relist();
}

StaffTradeUI::Staffs StaffTradeUI::GetRosterStaffList() const {
  StyleFilterType filter{uiRoster->filter()};
  // Styles are compared by number, so both enumerations must give a style the same value.
  Staffs staffs = Those(rosterStaffs, [&](const auto& staff) {
    return filter == StyleFilterType::All || ToInt(staff->staffStyle) == ToInt(filter);
  });
  Sort(staffs, OrderOf(StaffSortType{uiRoster->sort()}));
  return staffs;
}

// Leaves targetStaffs alone, so a chosen card stays chosen when the menus hide it. listed_ is
// replaced before Show, since FillCell looks the cards up there by index.
void StaffTradeUI::Relist() {
  listed_ = GetRosterStaffList();
  uiRoster->Show(Count(listed_));
  ShowChoice();
}

void StaffTradeUI::FillCell(Object& cell, int index) {
  Ref<StaffSmallCardUI> card = cell.GetInChildren<StaffSmallCardUI>();
  const Ptr<StaffBase>& staff = At(listed_, index);
  card->Apply(staff);
  card->SetSelected(Contains(targetStaffs, staff), Card::SelectType::Dest);
  card->SetBlindActive(!CheckTargetListGrade(*staff));
  card->onClickUID = {this, &StaffTradeUI::OnClick_RosterCard};
}

void StaffTradeUI::ShowChoice() {
  for (int slot = 0; slot < Count(lstCard); ++slot) {
    lstCard[slot]->SetActive(HasIndex(targetStaffs, slot));
    if (HasIndex(targetStaffs, slot)) lstCard[slot]->Apply(targetStaffs[slot]);
  }
  UIUtil::SetActive(button_AutoSelect, targetStaffs.empty());
  UIUtil::SetActive(button_Cancel, !targetStaffs.empty());
  uiRoster->Redraw();
  uiInfo->Apply(stateType, suggestCount(), gradeRange());
}

// The test for an empty choice must come first, because key() reads the first chosen card.
bool StaffTradeUI::CheckTargetListGrade(const StaffBase& staff) const {
  return targetStaffs.empty() || staff.grade() == key().materialGrade;
}

StaffTradeKey StaffTradeUI::key() const { return {stateType, At(targetStaffs, 0)->grade()}; }

// A count without a row in the table gives 0, which also disables the trade button in uiInfo.
int StaffTradeUI::suggestCount() const {
  const StaffTradeCountData* data = StaffTradeCountTBL::GetOfferData(stateType, Count(targetStaffs));
  return data ? data->resultCount : 0;
}

OfferRange StaffTradeUI::gradeRange() const {
  const StaffTradePerData* chances = targetStaffs.empty() ? nullptr : StaffTradePerTBL::Find(key().key());
  return chances ? chances->gradeRange() : OfferRange();
}

void StaffTradeUI::OnClick_RosterCard(int uid) {
  constexpr StringId kStaffLocked{941020};
  Ptr<StaffBase> staff = StaffManager::Inst().FindCard(uid);
  if (!staff) return;
  if (staff->isLock) return MessageUI::Active(kStaffLocked);
  bool fits = Count(targetStaffs) < StaffTradeCountTBL::MAX_COUNT && CheckTargetListGrade(*staff);
  // Erasing comes first in the condition so that it runs even if fits is false: with five cards
  // chosen, a click on one of them still removes it, while a click on a sixth changes nothing.
  if (std::erase(targetStaffs, staff) == 0 && fits) targetStaffs.push_back(staff);
  ShowChoice();
}

void StaffTradeUI::OnClick_Cancel() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  targetStaffs.clear();
  ShowChoice();
}

// Takes the first grade, counting up from 1, that has enough unlocked cards among those the menus
// let through. With two cards of grade 1 and seven of grade 2, it chooses five of grade 2.
void StaffTradeUI::OnClick_AutoSelect() {
  constexpr StringId kNeedsThreeOfGrade{941022};
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  for (int grade = 1; grade <= StaffDefineKindTBL::gradeCount; ++grade) {
    Staffs spare = Those(listed_, [&](const auto& staff) { return !staff->isLock && staff->grade() == grade; });
    if (Count(spare) < StaffTradeCountTBL::MIN_COUNT) continue;
    // All cards in spare share one grade, so position, staff ID and unique ID decide which come
    // first.
    Sort(spare, OrderOf(StaffSortType::LowGrade));
    targetStaffs = FirstOf(spare, StaffTradeCountTBL::MAX_COUNT);
    return ShowChoice();
  }
  MessageUI::Active(kNeedsThreeOfGrade);
}

void StaffTradeUI::OnClick_OpenTradeBox() {
  StaffTradeBoxUI::Open(key(), suggestCount(), gradeRange(), {this, &StaffTradeUI::OnClick_StaffTrade});
}

void StaffTradeUI::OnClick_StaffTrade(const StaffTradeOptionData::Purchases& steps, int64_t cost) {
  StaffTradeOrder order{.lstProb = steps, .cost = cost, .kindID = stateType};
  for (const auto& staff : targetStaffs) order.lstUID.push_back(staff->uniqueID);
  onClickStaffTrade(order);
}
