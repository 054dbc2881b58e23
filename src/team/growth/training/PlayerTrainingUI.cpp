#include "team/growth/training/PlayerTrainingUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/CardManager.h"
#include "cards/growth/ManageTrainingResetTBL.h"
#include "cards/staff/StaffCardUtility.h"
#include "cards/staff/StaffUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "team/growth/PlayerUpgradeScene.h"
#include "team/growth/PlayerUpgradeSceneUI.h"
#include "team/growth/enchant/PlayerEnchantUI.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/training/TrainingList.h"
#include "team/growth/training/boxes/RepeatTrainingPopupUI.h"
#include "team/growth/training/boxes/TrainingResetPopupUI.h"
#include "team/growth/training/panels/PlayerTrainingInfoUI.h"
#include "team/growth/training/panels/PlayerTrainingPhaseUI.h"
#include "team/growth/widgets/EventPriceUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/controls/ToolTip.h"
#include "ui/screens/UIUtil.h"
#include "user/EVENT_INFO.h"
#include "user/UserBase.h"

TEMPLATE("TeamManage/Upgrade/PlayerTrainingUI", PlayerTrainingUI)

namespace {

/// The phase that is selected first: the next one to train, or else the highest that is trained.
TrainingPhase FirstChoice(const PlayerBase& card) {
  TrainingPhase next = card.GetPhase_TrainingPossible();
  return next == TrainingPhase::Max ? card.GetPhase_TrainingBest() : next;
}

}  // namespace

void PlayerTrainingUI::Describe(Fields& f) {
  FIELDS(uiPlayerList, uiTrainingInfo, uiTrainingPhase, go_TrainingInfoDesc, go_Target, button_Reset, button_Training,
         button_PassDown, resetCost, trainingCost, tooltip_Event, teamEffectGroup, sprite_TeamEffect, label_TeamEffect);
  METHOD(OnClickTraining);
  METHOD(OnClickReset);
  METHOD(OnClickOpenPassDownUI);
}

void PlayerTrainingUI::Init() {
  Clear();
  auto fill = [this](GrowthCardItem& cell, const Ptr<PlayerBase>& card) {
    TrainingList::FillCell(cell, card, targetPlayer);
  };
  uiPlayerList->Initialize({.cards = PlayerUpgradeScene::GetPlayerList_Player,
                            .sorts = TrainingList::Sorts(),
                            .fill = {this, fill},
                            .onClickCard = {this, &PlayerTrainingUI::OnClickCardItem}});
  uiPlayerList->SelectCategory(hub->uiPlayerEnchant->category());
  uiPlayerList->Reload();
  uiTrainingInfo->onReleaseCardItem = {this, &PlayerTrainingUI::OnClickCardItem};
  uiTrainingPhase->onClickPhase = {this, &PlayerTrainingUI::OnClickTrainingPhase};
  SetEvent();
  UpdateInfo();
}

void PlayerTrainingUI::Clear() {
  targetPlayer = nullptr;
  selectedPhase = TrainingPhase::None;
}

void PlayerTrainingUI::ShowCard(Category category, int uniqueID) {
  uiPlayerList->SelectCategory(category);
  uiPlayerList->Reload();
  OnClickCardItem(uniqueID);
}

void PlayerTrainingUI::Refresh() {
  if (targetPlayer && !CardManager::Inst().FindCard(targetPlayer->uniqueID)) Clear();
  if (targetPlayer && selectedPhase == TrainingPhase::None) selectedPhase = FirstChoice(*targetPlayer);
  uiPlayerList->Refresh();
  UpdateInfo();
}

void PlayerTrainingUI::UpdateInfo() {
  constexpr StringId kLevelOpensPhase{821110}, kHowPointsAreEarned{821106};
  uiPlayerList->Redraw();
  uiPlayerList->SetDesc(lacksPoints() ? kHowPointsAreEarned : kLevelOpensPhase);
  go_TrainingInfoDesc->SetActive(!targetPlayer);
  go_Target->SetActive(bool(targetPlayer));
  if (!targetPlayer) return;
  uiTrainingInfo->Apply(targetPlayer);
  uiTrainingPhase->Apply(*targetPlayer, selectedPhase);
  SetStaffTeamEffect();
  SetResetBtnInfo();
  SetTrainingBtnInfo();
  SetPassDownBtnInfo();
}

bool PlayerTrainingUI::lacksPoints() const {
  if (!targetPlayer || !targetPlayer->IsTrainingPossible(selectedPhase)) return false;
  return UserBase::Inst().trainingPoint.Get() < TrainingPrice::OfRun(targetPlayer->isPitcher(), selectedPhase).cost();
}

void PlayerTrainingUI::SetResetBtnInfo() {
  TrainingPrice price = TrainingPrice::OfReset(selectedPhase);
  UIUtil::SetActive(button_Reset, targetPlayer->IsTrainingComplete(selectedPhase));
  button_Reset->SetEnabled(UserBase::Inst().GetMoney(E_GAME_MONEY::eGM_CASH) >= price.cost());
  resetCost->Apply(price.origin, price.cost(), price.evtRate);
}

void PlayerTrainingUI::SetTrainingBtnInfo() {
  TrainingPrice price = TrainingPrice::OfRun(targetPlayer->isPitcher(), selectedPhase);
  UIUtil::SetActive(button_Training, !targetPlayer->IsTrainingComplete(selectedPhase));
  button_Training->SetEnabled(targetPlayer->IsTrainingPossible(selectedPhase) && !lacksPoints());
  trainingCost->Apply(price.origin, price.cost(), price.evtRate);
}

void PlayerTrainingUI::SetPassDownBtnInfo() {
  UIUtil::SetActive(button_PassDown, targetPlayer->GetCount_Training() > 0);
}

void PlayerTrainingUI::SetStaffTeamEffect() {
  using enum Staff::TeamEffectType;
  Ptr<StaffBase> staff = Staff::StaffUtility::GetTeamEffStaff(
      targetPlayer->isPitcher() ? TrainingPitcher : TrainingBatter, UserBase::Inst().TeamNo());
  StaffCard::Utility::ShowTeamEffect(teamEffectGroup, sprite_TeamEffect, label_TeamEffect, staff);
}

void PlayerTrainingUI::SetEvent() {
  using namespace Net::EVENT_INFO;
  std::string lines = TeamManage::Upgrade::Utility::EventLines(
      {{926009, trainingPointEvtRate}, {926010, trainingResetEvtRate}, {926011, trainingPerfectEvtRate}});
  UIUtil::SetActive(tooltip_Event, !lines.empty());
  if (!lines.empty()) tooltip_Event->SetString(lines);
}

void PlayerTrainingUI::OnClickCardItem(int uid) {
  Ptr<PlayerBase> card = CardManager::Inst().FindCard_Player(uid);
  if (!card) return;
  targetPlayer = card == targetPlayer ? nullptr : card;
  selectedPhase = targetPlayer ? FirstChoice(*card) : TrainingPhase::None;
  UpdateInfo();
}

void PlayerTrainingUI::OnClickTrainingPhase(TrainingPhase phase) {
  if (std::exchange(selectedPhase, phase) != phase) UpdateInfo();
}

void PlayerTrainingUI::OnClickTraining() {
  constexpr StringId kChooseToTrain{925655}, kPhaseIsClosed{925657};
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (!targetPlayer) return MessageUI::Active(kChooseToTrain);
  if (!targetPlayer->IsTrainingPossible(selectedPhase)) return MessageUI::Active(kPhaseIsClosed);
  if (!ManageTrainingResetTBL::Find(selectedPhase)) return;
  RepeatTrainingPopupUI::Open(TrainingPrice::OfRun(targetPlayer->isPitcher(), selectedPhase),
                              TrainingPrice::OfReset(selectedPhase),
                              {this, &PlayerTrainingUI::OnClickCompleteTraining});
}

void PlayerTrainingUI::OnClickCompleteTraining(TrainingGrade selectGrade, int selectTranningCount) {
  OnClickAgainTraining(selectGrade, selectTranningCount, 0);
}

void PlayerTrainingUI::OnClickAgainTraining(TrainingGrade selectGrade, int selectTranningCount, int completeCount) {
  if (!targetPlayer) return;
  Net::GProtocol::OnSend_R_TEAMCARD_TRAINING(
      targetPlayer->uniqueID, selectedPhase, TrainingPrice::OfRun(targetPlayer->isPitcher(), selectedPhase).cost(),
      selectGrade, selectTranningCount, completeCount, TrainingPrice::OfReset(selectedPhase).cost());
}

void PlayerTrainingUI::OnClickReset() {
  constexpr StringId kChooseToReset{925654}, kPhaseIsUntrained{925658};
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (!targetPlayer) return MessageUI::Active(kChooseToReset);
  if (!TeamManage::Upgrade::Utility::IsPossibleTrainingReset(targetPlayer, selectedPhase))
    return MessageUI::Active(kPhaseIsUntrained);
  TrainingResetPopupUI::Open({this, &PlayerTrainingUI::OnOkCancel_Reset}, targetPlayer->isPitcher(), selectedPhase,
                             targetPlayer->training.GetGrade(selectedPhase));
}

void PlayerTrainingUI::OnOkCancel_Reset() {
  if (!targetPlayer) return;
  Net::GProtocol::OnSend_R_TEAMCARD_TRAINING_RESET(targetPlayer->uniqueID, selectedPhase,
                                                   TrainingPrice::OfReset(selectedPhase).cost());
}

void PlayerTrainingUI::OnClickOpenPassDownUI() { hub->OnOpenPassDown(); }
