/*
 * Shows the awakened cards, keeps one of them as the target and asks the server to open, change or
 * redraw its potential. An accepted request comes back through Play_PotentialOpenOrChange, which
 * plays a deal of one second and, after a change, hands over to Grow. A run of changes thus goes
 * round from Grow to RequestChange, to the answer, to the deal and back to Grow, with its goal and
 * count in run_. Growing the steps is left to the GrowUpUI panel, to which the tab passes the
 * answers while it is open.
 */
#include "team/growth/potential/PlayerPotentialUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/CardManager.h"
#include "cards/utility/ItemUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "net/Packet.h"
#include "team/growth/PlayerUpgradeScene.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/potential/GradeChangeBoxUI.h"
#include "team/growth/potential/PotentialCostTables.h"
#include "team/growth/potential/PotentialTargetUI.h"
#include "team/growth/potential/TicketBoxUI.h"
#include "team/growth/potential/growup/GrowUpUI.h"
#include "team/growth/widgets/GrowthCardItem.h"
#include "team/growth/widgets/GrowthCardList.h"
#include "ui/boxes/MessageUI.h"
#include "ui/links/AppMove.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/Upgrade/PlayerPotentialUI", PlayerPotentialUI)

using namespace Manage::Utility;
namespace GProtocol = Net::GProtocol;

void PlayerPotentialUI::Describe(Fields& f) {
  FIELDS(uiPlayerList, uiTargetSelect, uiGradeChangeBox, uiBlockBox, btn_GrowButton, label_growCancel,
         label_ExSlotCount, label_RePotentialCount);
  METHOD(OnOpenOrChangePotential);
  METHOD(OnClickRePotential);
  METHOD(OnGrowUpPotential);
  METHOD(OnClickGrowCancel);
}

void PlayerPotentialUI::Init() {
  constexpr StringId kGrownOfOpen{926602};
  // Comes before the list is filled, because FillCell marks the card that is still in target_.
  Clear();
  uiPlayerList->Initialize({.cards = PlayerUpgradeScene::GetAwakenPlayers,
                            .sorts = GrowthCardList::SortOption::ByPriceAndOverall(),
                            .fill = {this, &PlayerPotentialUI::FillCell},
                            .onClickCard = {this, &PlayerPotentialUI::OnSelectTarget}});
  uiPlayerList->SetDesc(kGrownOfOpen);
  uiPlayerList->Reload();
  uiTargetSelect->target->onClickUID = {this, &PlayerPotentialUI::OnSelectTarget};
  uiGradeChangeBox->onClick = {this, &PlayerPotentialUI::OnPlayGrowUp};
  UpdateTarget(nullptr);
  OnRefreshTicket();
}

void PlayerPotentialUI::Clear() {
  EndRun();
  CloseGrowUpUI();
  target_ = nullptr;
  uiBlockBox->SetActive(false);
  uiGradeChangeBox->SetActive(false);
  uiTargetSelect->StopEffects();
}

// While a deal is being shown the first test settles it, and the grade box is not asked to shut.
bool PlayerPotentialUI::Shuts() { return uiBlockBox->activeSelf() || uiGradeChangeBox->Shuts(); }

void PlayerPotentialUI::ShowCard(Category category, int uniqueID) {
  uiPlayerList->SelectCategory(category);
  uiPlayerList->Reload();
  OnSelectTarget(uniqueID);
}

void PlayerPotentialUI::Refresh() {
  uiPlayerList->Refresh();
  // The card is looked up anew by its ID, so the target becomes null if the card is gone.
  UpdateTarget(target_ ? CardManager::Inst().FindCard(target_->uniqueID) : nullptr);
  OnRefreshTicket();
  if (isGrowingUp()) uiGrowUp->UpdateInfo();
}

// The target, which is the card whose potential is shown.

void PlayerPotentialUI::FillCell(GrowthCardItem& cell, const Ptr<PlayerBase>& card) const {
  if (card == target_) cell.SetSelect(Card::SelectType::Dest);
  cell.SetCaption(Format("{0} / {1}", card->Get_PotentialGrownUpCountAll(), card->Get_PotentialGrowUpOpenCount()));
}

void PlayerPotentialUI::OnSelectTarget(int uid) {
  Ptr<PlayerBase> card = CardManager::Inst().FindCard(uid);
  if (!card) return Log::Error("[PlayerPotentialUI] Faild to find PlayerBase. uid({0})", uid);
  // Choosing the target a second time clears it.
  UpdateTarget(card == target_ ? nullptr : card);
}

void PlayerPotentialUI::UpdateTarget(const Ptr<PlayerBase>& player) {
  target_ = player;
  uiTargetSelect->SetTarget(player);
  uiPlayerList->Redraw();
}

void PlayerPotentialUI::OnRefreshTicket() {
  UIUtil::SetLabel(label_ExSlotCount, GetMoneyText(GetMyItemCount(ITEM_EFFECT_CATEGORY::ExSlotTicket)));
  UIUtil::SetLabel(label_RePotentialCount, GetMoneyText(GetMyItemCount(ITEM_EFFECT_CATEGORY::RePotentialTicket)));
}

// The grade of the potential, and the steps that are open to be grown.

void PlayerPotentialUI::OnOpenOrChangePotential() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // A card that has a grade goes through the box, which answers in OnPlayGrowUp. Without a grade
  // the request goes out at once.
  if (target_->potentialGrade() != PotentialGrade::None) return uiGradeChangeBox->Apply(*target_);
  GProtocol::OnSend_R_TEAMCARD_AWAKE_POTENTIAL_OPEN(target_->uniqueID);
}

void PlayerPotentialUI::OnPlayGrowUp(PotentialGrade grade, int count) {
  run_ = {.gradeValue = grade, .countValue = count};
  Grow();
}

// Makes one try of the run, or ends it. With a countValue of 3, the label counts 1, 2 and 3 on the
// first three calls; the fourth finds crrGrow at 3 and ends the run. It ends sooner once the grade
// is at or above gradeValue, but not before one change has been made.
void PlayerPotentialUI::Grow() {
  constexpr StringId kTryOf{926646};
  // The user may ask for a grade below the card's own: the first change is made all the same.
  bool isWanted = target_ && (run_.crrGrow == 0 || target_->potentialGrade() < run_.gradeValue);
  bool isBrokenOff = run_.growCancel || TeamManage::Upgrade::Utility::IsConnectionLost();
  if (!isWanted || isBrokenOff || run_.crrGrow >= run_.countValue) return EndRun();
  UIUtil::SetLabel(label_growCancel, GetStringFormat(kTryOf, ++run_.crrGrow, run_.countValue));
  Start(RequestChange(), "Request");
}

Routine PlayerPotentialUI::RequestChange() {
  GProtocol::OnSend_R_TEAMCARD_AWAKE_POTENTIAL_CHANGE(target_->uniqueID);
  // If the server accepts the change, its answer stops this routine. It only goes on after a refusal or a lost request.
  while (Packet::IsLock(PROTOCOL_TYPE::R_TEAMCARD_AWAKE_POTENTIAL_CHANGE)) co_await NextFrame{};
  // Clears the count and the goal, so that the next run starts from 0.
  EndRun();
}

void PlayerPotentialUI::OnClickGrowCancel() {
  constexpr StringId kLastTry{926647};
  // The flag is read at the next call of Grow, so a request that is already out still takes its
  // course. A second press finds the flag set and shows no message.
  if (!std::exchange(run_.growCancel, true)) MessageUI::Active(kLastTry);
}

void PlayerPotentialUI::OnClickRePotential() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Relies on SetPotentialButton, which enables this button only for a target with a grade. The
  // answer comes later, in OnRePotential.
  RePotentialBoxUI::Open(ManagePotentialRefreshTBL::GetData(target_->cardKind(), target_->potentialGrade()),
                         {this, &PlayerPotentialUI::OnRePotential});
}

void PlayerPotentialUI::OnRePotential(bool isVaild) {
  constexpr int kShopLink = 800, kItemTab = 100;
  // False means too few tickets, and the box has then told the user that OK leads to the shop.
  if (!isVaild) {
    AppMove::Action(kShopLink, kItemTab);
  } else if (target_) {
    GProtocol::OnSend_R_TEAMCARD_AWAKE_POTENTIAL_REFRESH(target_->uniqueID);
  }
}

void PlayerPotentialUI::Play_PotentialOpenOrChange(const Ptr<PlayerBase>& player, Deal deal) {
  // RequestChange has to stop here. Otherwise it would see the lock gone and call EndRun, and Grow
  // would find an empty run after the deal.
  Stop("Request");
  Stop("Deal");
  Start(Co_PotentialOpenOrChange(player, deal), "Deal");
}

// Takes the card by value, because the routine still needs it after the wait, when the caller has
// long returned.
Routine PlayerPotentialUI::Co_PotentialOpenOrChange(Ptr<PlayerBase> player, Deal deal) {
  constexpr StringId kUnlock{926604}, kRedrawing{926649};
  // For a change the label keeps the count of tries that Grow has put there, and the cancel button
  // is shown beside it.
  if (deal != Deal::Change) UIUtil::SetLabel(label_growCancel, deal == Deal::Open ? kUnlock : kRedrawing);
  UIUtil::SetActive(btn_GrowButton, deal == Deal::Change);
  uiBlockBox->SetActive(true);
  // Set directly and not through UpdateTarget, which would show the new steps and buttons before
  // the deal is over.
  target_ = player;
  uiPlayerList->Redraw();
  OnRefreshTicket();
  uiTargetSelect->BeginDeal(player);
  co_await RealSeconds{1};

  uiTargetSelect->EndDeal(player);
  uiBlockBox->SetActive(false);
  deal == Deal::Change ? Grow() : EndRun();
}

// Growing the steps.

bool PlayerPotentialUI::isGrowingUp() const { return uiGrowUp && uiGrowUp->isActive(); }

void PlayerPotentialUI::OnGrowUpPotential() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Open gives back an empty reference if the panel can't be shown, which is why isGrowingUp tests
  // for null first.
  uiGrowUp = GrowUpUI::Open(target_, {this, &PlayerPotentialUI::OnRefreshTicket});
}

void PlayerPotentialUI::PlayGrowUpEffect(const Ptr<PlayerBase>& player, bool success) {
  UpdateTarget(player);
  if (isGrowingUp()) uiGrowUp->PlayEffect(success);
}

void PlayerPotentialUI::ExpendPotentialEffect(const Ptr<PlayerBase>& player) {
  UpdateTarget(player);
  OnRefreshTicket();
  if (isGrowingUp()) uiGrowUp->ExpendPotentialEffect();
}

void PlayerPotentialUI::CloseGrowUpUI() {
  if (isGrowingUp()) uiGrowUp->Close();
}
