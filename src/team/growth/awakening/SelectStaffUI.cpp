/*
 * Runs the last step of an awakening as two passes over one screen, first for the manager and then
 * for the coach. SetTarget starts the first pass and SetState switches between them; slot() and
 * terms() answer for the current pass, so that one set of handlers serves both. A slot is filled
 * from the list of owned cards through OnClickUID, or by payment through OnFillStaff. The choices
 * stay in the two slots until OnNext, in the second pass, sends them to the server.
 */
#include "team/growth/awakening/SelectStaffUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/growth/UpgradeUtility.h"
#include "cards/lists/PlayerListMenu.h"
#include "cards/staff/StaffManager.h"
#include "cards/staff/widgets/StaffCardUI.h"
#include "cards/widgets/CardUI.h"
#include "economy/shop/GoodsTypes.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "team/growth/awakening/StaffSlot.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/widgets/EventPriceUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"
#include "user/EVENT_INFO.h"
#include "user/items/ItemTBL.h"

COMPONENT(SelectStaffUI)

namespace {

namespace Upgrade = TeamManage::Upgrade::Utility;

AwakeningStaffTerms ManagerTerms() {
  return ManageAwakeStepTBL::GetManagerTerms(Net::EVENT_INFO::awakeningManagerDisRate);
}
AwakeningStaffTerms CoachTerms() { return ManageAwakeStepTBL::GetCoachTerms(Net::EVENT_INFO::awakeningCoachDisRate); }

// Cash and gold are two pages of the same goods category, and mileage shares the gold page. An id
// that ItemTBL does not know counts as effect_none and so leads to the general item goods.
void OfferShopFor(int itemID, const std::string& question) {
  using enum ITEM_EFFECT_CATEGORY;
  constexpr int kCashPage = 0, kGoldPage = 1;
  ITEM_EFFECT_CATEGORY category = ItemTBL::Find(itemID) ? ItemTBL::Find(itemID)->effectCategory() : effect_none;
  if (category == Cash) return ShopPopUp::Offer(question, GoodsCategory::Charge, kCashPage);
  if (category == GameMoney || category == Mileage) return ShopPopUp::Offer(question, GoodsCategory::Charge, kGoldPage);
  ShopPopUp::Offer(question, GoodsCategory::Item);
}

}  // namespace

void SelectStaffUI::Describe(Fields& f) {
  FIELDS(slotManager, slotCoach, slotTarget, menuSort, scrollViewUI, cells, label_StaffInven, label_Empty,
         label_btnFillStaff, label_btnNext, btnNext, btnFillStaff, fillCost);
  METHOD(OnPrev);
  METHOD(OnNext);
  METHOD(OnFillStaff);
}

void SelectStaffUI::Clear() {
  target_ = nullptr;
  slotManager->Unregister();
  slotCoach->Unregister();
}

bool SelectStaffUI::Shuts() {
  if (!target_) return false;
  onBackTargetSelect(int{target_->uniqueID});
  return true;
}

void SelectStaffUI::SetTarget(const Ptr<PlayerBase>& player) {
  constexpr StringId kOldestFirst{926327}, kNewestFirst{926328};
  // Clear also drops target_, so it has to run before the new card is stored.
  Clear();
  target_ = player;
  slotTarget->Apply(player);
  slotManager->staffCard->onClickUID = {this, &SelectStaffUI::UnregisterManager};
  slotCoach->staffCard->onClickUID = {this, &SelectStaffUI::UnregisterCoach};
  cells->onFill = {this, &SelectStaffUI::OnInitializeItem};
  menuSort->onClick = {this, &SelectStaffUI::OnSelectSortItem};
  // The entries must keep the order of the Order enum, because SetScrollView casts the selected
  // index to it.
  menuSort->SetEntries({kOldestFirst, kNewestFirst});
  SetState(State::RegisterManager);
}

StaffSlot& SelectStaffUI::slot() const { return isManagerStep() ? *slotManager : *slotCoach; }

AwakeningStaffTerms SelectStaffUI::terms() const { return isManagerStep() ? ManagerTerms() : CoachTerms(); }

void SelectStaffUI::SetState(State value) {
  constexpr StringId kChooseManager{926323}, kChooseCoach{926325}, kHireManager{926322}, kHireCoach{926324},
      kNextStep{926316}, kAwaken{926329}, kPercentOff{926369};
  state = value;
  // Going back to the manager empties the coach slot but keeps the manager, so the user can go on
  // with the earlier choice.
  if (isManagerStep()) slotCoach->Unregister();
  UIUtil::SetColor16(slotCoach->sprite_Slot, isManagerStep() ? "5C5C5CFF" : "E8C267");
  slotManager->SetBlinking(isManagerStep());
  slotCoach->SetBlinking(!isManagerStep());

  UIUtil::SetLabel(label_StaffInven, isManagerStep() ? kChooseManager : kChooseCoach);
  UIUtil::SetLabel(label_btnFillStaff, isManagerStep() ? kHireManager : kHireCoach);
  UIUtil::SetLabel(label_btnNext, isManagerStep() ? kNextStep : kAwaken);
  AwakeningStaffTerms now = terms();
  fillCost->SetItem(now.itemID);
  fillCost->Apply(now.originCost, now.cost(), now.evtRate, kPercentOff);
  // UpdateInfo refills the cells, which read lstStaff by index, so the list for the new pass has
  // to be built first.
  SetScrollView();
  UpdateInfo();
}

void SelectStaffUI::UpdateInfo() {
  // In the manager's pass both conditions look at the same slot; in the coach's pass both slots
  // have to be filled.
  btnNext->SetEnabled(slotManager->isValid() && slot().isValid());
  btnFillStaff->SetEnabled(!slot().isValid());
  cells->Refill();
}

// The list of staff cards.

void SelectStaffUI::SetScrollView() {
  constexpr StringId kNoStaffOfGrade{926341};
  const StaffManager& staff = StaffManager::Inst();
  lstStaff = isManagerStep() ? staff.GetNonRosterManagers() : staff.GetNonRosterCoachs();
  std::erase_if(lstStaff, [grade = terms().grade](const auto& card) { return card->grade() != grade; });
  // The ids 7, 3, 9 become 3, 7, 9 here, and the reversal below turns them into 9, 7, 3.
  std::ranges::sort(lstStaff, {}, [](const auto& card) { return card->uniqueID; });
  if (Order{menuSort->selected()} == Order::DesceningUID) std::ranges::reverse(lstStaff);
  scrollViewUI->ResetPosition();
  cells->SetCount(Count(lstStaff));
  UIUtil::SetLabel(label_Empty, Manage::Utility::GetStringFormat(kNoStaffOfGrade, terms().grade));
  UIUtil::SetActive(label_Empty, lstStaff.empty());
}

void SelectStaffUI::OnInitializeItem(Object& cell, int /*place*/, int index) {
  Ref<StaffCardUI> card = cell.GetInChildren<StaffCardUI>();
  const Ptr<StaffBase>& staff = At(lstStaff, index);
  bool isChosen = staff->uniqueID == slot().uniqueID;
  card->Apply(staff);
  card->SetLockActive(staff->isLock);
  card->SetSelected(isChosen, isChosen ? Card::SelectType::Src : Card::SelectType::None);
  card->onClickUID = {this, &SelectStaffUI::OnClickUID};
}

void SelectStaffUI::OnSelectSortItem(int index) {
  menuSort->Select(index);
  SetScrollView();
}

void SelectStaffUI::OnClickUID(int uid) {
  constexpr StringId kStaffLocked{925589};
  Ptr<StaffBase> staff = StaffManager::Inst().FindCard(uid);
  if (!staff) return;
  if (staff->isLock) return MessageUI::Active(kStaffLocked);
  // This replaces whatever the slot holds; passing false also removes the paid mark of someone
  // hired before.
  slot().RegisterStaff(staff, false);
  UpdateInfo();
}

void SelectStaffUI::UnregisterManager(int /*uid*/) {
  // In the coach's pass a tap on the manager's card leaves it in place, since that pass needs a
  // manager.
  if (isManagerStep()) slotManager->Unregister();
  UpdateInfo();
}

void SelectStaffUI::UnregisterCoach(int /*uid*/) {
  slotCoach->Unregister();
  UpdateInfo();
}

// The buttons.

bool SelectStaffUI::CanPayFill() const {
  // Hiring the manager only marks the slot as paid, so that fee is still owed when the coach is
  // chosen, and it counts here if both fees use the same item. With fees of 300 and 200 in one
  // currency, hiring the coach too takes 500; if the manager is a card of the user's own, 200 is
  // enough.
  AwakeningStaffTerms now = terms(), manager = ManagerTerms();
  bool paysManagerToo = !isManagerStep() && slotManager->isCash && manager.itemID == now.itemID;
  return Upgrade::OwnedAmount(now.itemID) >= now.cost() + (paysManagerToo ? manager.cost() : 0);
}

Ptr<StaffBase> SelectStaffUI::GetFillStaff() const {
  using enum Staff::Position;
  Staff::Position position = isManagerStep() ? Manager : target_->isPitcher() ? Pitcher : Batter;
  // The hired person comes from the target's own club, with the grade that this pass demands. A
  // coach must also fit the target, as a pitching or a batting coach.
  const StaffData* row = StaffTBL::FindRow([&, grade = terms().grade](const StaffData& it) {
    return it.teamNo == target_->teamNo() && it.position == position && it.grade == grade && it.usable;
  });
  Ptr<StaffBase> staff = row ? StaffBase::BuildCard(0, row->staffID) : nullptr;
  if (staff) staff->SetPlayStyle(1);
  return staff;
}

void SelectStaffUI::OnFillStaff() {
  constexpr StringId kOfferFee{926326}, kManager{832006}, kCoach{832008}, kNobodyToHire{821102};
  using namespace Manage::Utility;
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (!CanPayFill())
    return OfferShopFor(terms().itemID, GetStringFormat(kOfferFee, GetString(isManagerStep() ? kManager : kCoach)));
  Ptr<StaffBase> staff = GetFillStaff();
  if (!staff) return MessageUI::Active(kNobodyToHire);
  slot().RegisterStaff(staff, true);
  UpdateInfo();
}

void SelectStaffUI::OnPrev() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  if (!isManagerStep()) return SetState(State::RegisterManager);
  Shuts();
}

void SelectStaffUI::OnNext() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (isManagerStep()) return SetState(State::RegisterCoach);
  if (!slotManager->isValid() || !slotCoach->isValid()) return;
  // The isCash flags tell the server which of the two places are paid for. The tab is reset when
  // the answer arrives, not here.
  Net::GProtocol::OnSend_R_TEAMCARD_AWAKE(target_->uniqueID, slotManager->uniqueID, slotCoach->uniqueID,
                                          slotManager->isCash, slotCoach->isCash);
}
