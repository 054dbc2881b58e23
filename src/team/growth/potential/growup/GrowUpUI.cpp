/*
 * Grows the steps of one stat of a card, singly or in a run up to a goal, and opens extra slots
 * for tickets. A run goes from StartRun to RequestStep, waits for the answer in PlayEffect, shows
 * it in ShowResult and comes to GoOn, which sends the next request or calls EndRun. Three members
 * steer it: selectedStat, with Max for no choice, destStep, with 0 for no goal, and isStopping_.
 * While a run is on, goEffectBlock is active and the bars at the top and bottom are locked.
 */
#include "team/growth/potential/growup/GrowUpUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/growth/ManagePotentialExpansionTBL.h"
#include "cards/growth/ManagePotentialStatTBL.h"
#include "cards/growth/UpgradeUtility.h"
#include "cards/utility/ItemUtility.h"
#include "cards/utility/StatUtility.h"
#include "cards/widgets/CardUI.h"
#include "economy/shop/GoodsTypes.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "net/Packet.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/potential/TicketBoxUI.h"
#include "team/growth/potential/growup/RepeatGrowUpBoxUI.h"
#include "team/growth/potential/slots/PotentialAddStatUI.h"
#include "team/growth/potential/slots/PotentialStatUI.h"
#include "team/growth/widgets/EventPriceUI.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/controls/UITweenNumber.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/EVENT_INFO.h"

TEMPLATE("TeamManage/Upgrade/GrowUpUI", GrowUpUI)

namespace {

namespace Upgrading = TeamManage::Upgrade::Utility;
using Manage::Utility::GetStringFormat;
using Net::EVENT_INFO::potentialGrowUpDisRate;

// The price after the event discount. CheckItem compares with this one, and the price field gets
// it beside the full one.
int64_t GetRealCost(const PotentialStatData& step) {
  return Upgrading::Discounted(step.itemCount, potentialGrowUpDisRate);
}

int GrowthItemCount() { return Manage::Utility::GetMyItemCount(ITEM_EFFECT_CATEGORY::PotentiaUpgradeItem); }

bool CanExpand(const PotentialAddStat& record) { return record.openEXSlot < record.ableEXSlot; }

}  // namespace

Ref<GrowUpUI> GrowUpUI::Open(const Ptr<PlayerBase>& player, Callback<> onRefreshTicket) {
  constexpr StringId kEventDiscount{926634};
  auto panel = MainUI::ActiveUI<GrowUpUI>(UI::GrowUpUI, "TeamManage/Upgrade/GrowUpUI");
  if (!panel) {
    Log::Error("[GrowUp] GrowUpUI active is failed!");
    return {};
  }
  // The card and the callbacks must be in place before UpdateInfo, which reads the card.
  panel->player_ = player;
  panel->onRefreshTicket = std::move(onRefreshTicket);
  panel->uiStat->SetAction({panel.get(), &GrowUpUI::OnSelectAddStat});
  panel->label_Point->SetForce(GrowthItemCount());
  panel->goEvt->SetActive(potentialGrowUpDisRate > 0);
  UIUtil::SetLabel(panel->label_Evt, GetStringFormat(kEventDiscount, Format("{0}%", potentialGrowUpDisRate)));
  panel->UpdateInfo();
  return panel;
}

void GrowUpUI::Describe(Fields& f) {
  FIELDS(playerCard, uiStat, uiRepeatBox, label_Point, label_SuccessRate, label_SuccessEffect, label_Evt, cost,
         btn_ExSlot, btn_GrowUp, btn_RepeatGrowUp, btn_StopRepeatGrowUp, goEvt, go_Buttons, goEffectBlock);
  METHOD(OnGrowUp);
  METHOD(OnRepeatGrowUp);
  METHOD(OnStopRepeatGrowUp);
  METHOD(OnClickExSlot);
  METHOD(Close);
}

void GrowUpUI::Clear() {
  selectedStat = PlayerAddStat::Max;
  destStep = 0;
  isStopping_ = false;
  SetEffectDelayBlock(false);
  uiRepeatBox->SetActive(false);
  uiStat->SetUI(nullptr);
  // The callback is taken out before it is called, so one Open leads to no more than one such
  // refresh.
  std::exchange(onRefreshTicket, {})();
}

void GrowUpUI::Close() {
  Clear();
  SetActive(false);
}

// Takes one step back at a time: a run with a goal is told to stop, else an open repeat box is
// shut, else the panel closes. True means that the panel has dealt with the call.
bool GrowUpUI::Shuts() {
  if (!isActive()) return false;
  if (destStep != 0) {
    OnStopGrowUp();
  } else if (!uiRepeatBox->Shuts()) {
    Close();
  }
  return true;
}

// The next step of the chosen stat, with its cost and chance.

const PotentialAddStat* GrowUpUI::record() const {
  return selectedStat == PlayerAddStat::Max ? nullptr : player_->Get_PotentialAddStat(selectedStat);
}

const PotentialStatData* GrowUpUI::nextStep() const {
  // With 3 steps grown this is the row of step 4. It is null if no stat is chosen or the stat
  // can't grow now, and the buttons and prices depend on that.
  return record() && record()->growable() ? ManagePotentialStatTBL::GetData(record()->grownSum() + 1) : nullptr;
}

void GrowUpUI::UpdateInfo() {
  const PotentialStatData* step = nextStep();
  label_Point->Set(GrowthItemCount(), true);
  playerCard->Apply(player_);
  uiStat->SetUI(player_);
  // Slots count from 0 and steps from 1, so step 4 marks slot 3.
  uiStat->SetSelect(selectedStat, step ? std::optional(step->step - 1) : std::nullopt);
  SetGrowUpInfo(step);
  btn_GrowUp->SetEnabled(step);
  btn_RepeatGrowUp->SetEnabled(step);
  btn_ExSlot->SetEnabled(record() && CanExpand(*record()));
}

void GrowUpUI::SetGrowUpInfo(const PotentialStatData* step) {
  constexpr StringId kStatGain{926636};
  UIUtil::SetActive(cost, step);
  UIUtil::SetLabel(label_SuccessRate, step ? step->rateText() : "-");
  UIUtil::SetLabel(label_SuccessEffect, "-");
  if (!step) return;
  UIUtil::SetLabel(label_SuccessEffect,
                   GetStringFormat(kStatGain, Manage::Utility::GetAddStatName(selectedStat), int{step->addStatValue}));
  cost->SetItem(step->itemTID);
  cost->Apply(step->itemCount, GetRealCost(*step), potentialGrowUpDisRate);
}

void GrowUpUI::OnSelectAddStat(PlayerAddStat selectType) {
  constexpr StringId kFullyGrown{926640};
  AppSound::PlayUISound(UIEffectSound::Ok);
  selectedStat = selectType;
  UpdateInfo();
  // A stat that can't grow but still has an extra slot to open gets no message, since btn_ExSlot
  // is enabled for it.
  if (record() && !record()->growable() && !CanExpand(*record())) MessageUI::Active(kFullyGrown);
}

// A run: growing one step, or one after another up to a goal.

void GrowUpUI::OnRepeatGrowUp() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  uiRepeatBox->Open(*record(), {this, &GrowUpUI::StartRun});
}

void GrowUpUI::StartRun(int goal) {
  // The order matters, as CheckItem dereferences the next step.
  if (!nextStep() || !CheckItem()) return;
  // Has to be set before the block, which shows the stop button only if there is a goal. A goal of
  // 0 grows a single step.
  destStep = goal;
  SetEffectDelayBlock(true);
  Start(RequestStep(), "Run");
}

bool GrowUpUI::CheckItem() const {
  constexpr StringId kOfferElixir{926625};
  // Tested before every request of a run, because the next step can have another item and price.
  // If too little is left, the shop is offered.
  if (Upgrading::OwnedAmount(nextStep()->itemTID) >= GetRealCost(*nextStep())) return true;
  ShopPopUp::Offer(kOfferElixir, GoodsCategory::Item);
  return false;
}

Routine GrowUpUI::RequestStep() {
  // Kept for the effect of a failed try, which ShowResult plays after the answer.
  prevGrowStep = record()->grownSum();
  Net::GProtocol::OnSend_R_TEAMCARD_AWAKE_POTENTIAL_GROWUP(player_->uniqueID, selectedStat);
  // Every answer stops this routine, so it only gets past this loop if the request was lost.
  while (Packet::IsLock(PROTOCOL_TYPE::R_TEAMCARD_AWAKE_POTENTIAL_GROWUP)) co_await NextFrame{};
  EndRun();
}

void GrowUpUI::PlayEffect(bool success) {
  // Otherwise RequestStep would see the lock gone and end the run while the result is still being
  // shown.
  Stop("Run");
  // No run is being shown, so there is nothing to play.
  if (!goEffectBlock->activeSelf()) return UpdateInfo();
  Start(ShowResult(success), "Result");
}

// Takes one second in all, 0.25, 0.1 and 0.65. The chance and cost of the next step appear at
// once, but the slots are redrawn only after the slot effect has begun.
Routine GrowUpUI::ShowResult(bool success) {
  Ref<PotentialAddStatUI> row = uiStat->Find(selectedStat);
  SetGrowUpInfo(nextStep());
  row->PlayGrowResultEffect(success);
  co_await RealSeconds{0.25f};
  success ? row->PlayEffectSlotSuccess(record()->grownSum()) : row->PlayEffectSlotFail(prevGrowStep);
  co_await RealSeconds{0.1f};
  UpdateInfo();
  co_await RealSeconds{0.65f};
  GoOn();
}

void GrowUpUI::GoOn() {
  constexpr StringId kGoalReached{926626}, kNoElixirLeft{926627};
  // With a goal of 5, a stat at 4 sends another request and one at 5 ends with the message. A
  // failed try leaves it at 4, so it is repeated as long as the items last. With no goal, no next
  // step or no connection the run ends without a message.
  if (destStep != 0 && record()->grownSum() >= destStep) {
    MessageUI::Active(kGoalReached);
  } else if (destStep != 0 && nextStep() && !Upgrading::IsConnectionLost()) {
    if (CheckItem()) return Start(RequestStep(), "Run");
    MessageUI::Active(kNoElixirLeft);
  }
  EndRun();
}

void GrowUpUI::OnStopRepeatGrowUp() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  OnStopGrowUp();
}

// Doesn't call back the request that is out. Its result is still shown; then GoOn finds no goal
// and ends the run.
void GrowUpUI::OnStopGrowUp() {
  destStep = 0;
  isStopping_ = true;
  UIUtil::SetActive(btn_StopRepeatGrowUp, false);
}

void GrowUpUI::EndRun() {
  destStep = 0;
  // The choice is dropped if the user has stopped the run or no step is left, and kept otherwise.
  // The exchange comes first, so the flag is cleared in either case.
  if (std::exchange(isStopping_, false) || !nextStep()) selectedStat = PlayerAddStat::Max;
  SetEffectDelayBlock(false);
  UpdateInfo();
}

void GrowUpUI::SetEffectDelayBlock(bool isActive) {
  // Clear also calls this when no run is on; the bars are then left as they are.
  if (goEffectBlock->activeSelf() == isActive) return;
  goEffectBlock->SetActive(isActive);
  go_Buttons->SetActive(!isActive);
  UIUtil::SetActive(btn_StopRepeatGrowUp, isActive && destStep != 0);
  MainTopUI::SetBtnLock(isActive);
  MainBottomUI::SetBtnLock(isActive);
}

// Extra slots, which are steps that the user opens for tickets.

void GrowUpUI::OnClickExSlot() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // The price depends on the open steps without the extra ones. The box stays shut if there is no
  // row for them.
  PotentialExSlotBoxUI::Open(*record(), ManagePotentialExpansionTBL::GetData(selectedStat, record()->openStep),
                             {this, &GrowUpUI::OnStartExSlot});
}

void GrowUpUI::OnStartExSlot(bool hasTickets) {
  constexpr StringId kTooFewSlotTickets{926665};
  if (!hasTickets) return MessageUI::Active(kTooFewSlotTickets);
  // Tested again, because the choice may have been cleared while the box was open.
  if (record()) Net::GProtocol::OnSend_R_TEAMCARD_AWAKE_POTENTIAL_EXPAND(player_->uniqueID, selectedStat);
}

void GrowUpUI::ExpendPotentialEffect() {
  UpdateInfo();
  // The new slot is the last open one: with 5 open, counted from 0, it is slot 4.
  if (record()) uiStat->Find(selectedStat)->SetExpendEffect(record()->openSum() - 1);
}
