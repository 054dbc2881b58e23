#include "team/growth/training/PlayerTrainingPassDownUI.h"

#include "cards/CardManager.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "team/growth/PlayerUpgradeScene.h"
#include "team/growth/PlayerUpgradeSceneUI.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/training/TrainingList.h"
#include "team/growth/training/boxes/TrainingPassDownPopUI.h"
#include "team/growth/training/panels/PlayerTrainingInfoUI.h"
#include "team/growth/training/panels/PlayerTrainingPhaseUI.h"
#include "team/growth/widgets/EventPriceUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/Upgrade/PlayerTrainingPassDownUI", PlayerTrainingPassDownUI)

void PlayerTrainingPassDownUI::Describe(Fields& f) {
  FIELDS(uiFromTrainingInfo, uiToTrainingInfo, uiFromTrainingPhase, uiToTrainingPhase, uiToPlayerList,
         go_PassDonwInfoDesc, go_ToPlayerInfoUI, btn_PassDown, cost, go_Block);
  METHOD(OnClickPassDown);
}

void PlayerTrainingPassDownUI::Initialize(Ptr<PlayerBase> source) {
  constexpr StringId kChooseReceiver{821111};
  using Self = PlayerTrainingPassDownUI;
  Clear();
  fromPlayer = std::move(source);
  auto fill = [this](GrowthCardItem& cell, const Ptr<PlayerBase>& card) {
    TrainingList::FillCell(cell, card, toPlayer);
  };
  uiToPlayerList->Initialize({.cards = std::bind_front(&Self::GetPlayer, this),
                              .sorts = TrainingList::Sorts(),
                              .fill = {this, fill},
                              .onClickCard = {this, &Self::OnClickCardItem},
                              .onMenuChanged = {this, &Self::TellIfNobodyListed}});
  uiToPlayerList->SetDesc(kChooseReceiver);
  uiFromTrainingPhase->onClickPhase = {this, &Self::OnClickTrainingPhase};
  uiToTrainingInfo->onReleaseCardItem = {this, &Self::OnReleaseCardItem};
  FromRefresh();
  ToRefresh();
}

void PlayerTrainingPassDownUI::Clear() {
  StopAllRoutines();
  uiFromTrainingPhase->OffEffect();
  uiToTrainingPhase->OffEffect();
  go_Block->SetActive(false);
  fromPlayer = toPlayer = nullptr;
  selectedPhase = TrainingPhase::None;
}

void PlayerTrainingPassDownUI::Refresh() {
  if (!fromPlayer || go_Block->activeSelf()) return;
  uiToPlayerList->Refresh();
  FromRefresh();
  ToRefresh();
}

void PlayerTrainingPassDownUI::FromRefresh() {
  uiFromTrainingInfo->Apply(fromPlayer);
  uiFromTrainingPhase->Apply(*fromPlayer, selectedPhase);
}

void PlayerTrainingPassDownUI::ToRefresh() {
  bool hasPhase = selectedPhase != TrainingPhase::None;
  go_PassDonwInfoDesc->SetActive(!hasPhase);
  UIUtil::SetActive(uiToPlayerList, hasPhase && !toPlayer);
  go_ToPlayerInfoUI->SetActive(bool(toPlayer));
  if (!toPlayer) return;
  uiToTrainingInfo->Apply(toPlayer);
  uiToTrainingPhase->Apply(*toPlayer, selectedPhase);
  SetBtnState();
}

void PlayerTrainingPassDownUI::SetBtnState() {
  std::optional<PassDownPrice> price = PassDownPrice::Of(selectedPhase);
  btn_PassDown->SetEnabled(price && price->isAffordable());
  UIUtil::SetActive(cost, price.has_value());
  if (!price) return;
  cost->SetItem(price->itemID);
  cost->Apply(price->amount, price->amount, 0);
}

// Choosing a trained phase that one card gives away, and the card that receives it.

CardList PlayerTrainingPassDownUI::GetPlayer(Category category) const {
  CardList cards = PlayerUpgradeScene::GetPlayerList_Player(category);
  std::erase_if(cards, [this](const auto& card) {
    return card == fromPlayer || card->isPitcher() != fromPlayer->isPitcher() ||
           card->GetPhase_UpperLimit() < selectedPhase;
  });
  return cards;
}

void PlayerTrainingPassDownUI::ResetToPlayerList() {
  uiToPlayerList->Reload();
  TellIfNobodyListed();
}

void PlayerTrainingPassDownUI::TellIfNobodyListed() {
  constexpr StringId kNoPlayers{925624};
  if (uiToPlayerList->cards().empty()) MessageUI::Active(kNoPlayers);
}

void PlayerTrainingPassDownUI::OnClickTrainingPhase(TrainingPhase phase) {
  if (phase == selectedPhase || !fromPlayer->IsTrainingComplete(phase)) return;
  selectedPhase = phase;
  FromRefresh();
  ToRefresh();
  toPlayer ? ReleaseUnfitReceiver() : ResetToPlayerList();
}

void PlayerTrainingPassDownUI::OnClickCardItem(int uid) {
  toPlayer = CardManager::Inst().FindCard(uid);
  ToRefresh();
}

void PlayerTrainingPassDownUI::OnReleaseCardItem(int /*uid*/) {
  toPlayer = nullptr;
  ToRefresh();
  ResetToPlayerList();
}

void PlayerTrainingPassDownUI::ReleaseUnfitReceiver() {
  constexpr StringId kReceiverTooLow{925689};
  if (toPlayer->GetPhase_UpperLimit() >= selectedPhase) return;
  OnReleaseCardItem(toPlayer->uniqueID);
  MessageUI::Active(kReceiverTooLow);
}

// Passing the phase down.

void PlayerTrainingPassDownUI::OnClickPassDown() {
  std::optional<PassDownPrice> price = PassDownPrice::Of(selectedPhase);
  if (!price) return;
  TrainingPassDownPopUI::Open({this, [this, price] { DoPassDown(*price); }}, *fromPlayer, selectedPhase, *price);
}

void PlayerTrainingPassDownUI::DoPassDown(const PassDownPrice& shown) {
  constexpr StringId kTryAgain{933110};
  using namespace Net::GProtocol;
  if (!toPlayer) return;
  if (!shown.isAffordable()) {
    ToRefresh();
    return MessageUI::Active(kTryAgain);
  }
  OnSend_R_TEAMCARD_TRAINING_TRANSFER(toPlayer->uniqueID, fromPlayer->uniqueID, selectedPhase,
                                      shown.isUseItem() ? TransferPayment::Item : TransferPayment::Cash, shown.amount,
                                      shown.stackUID);
}

Routine PlayerTrainingPassDownUI::ShowMove(TrainingPhase phase) {
  constexpr StringId kWasPassedDown{925691}, kNothingToPass{925690};
  if (!toPlayer) co_return;
  go_Block->SetActive(true);
  co_await uiFromTrainingPhase->StartEffet(phase);
  bool hasPhasesLeft = fromPlayer->GetCount_Training() > 0;
  if (hasPhasesLeft) selectedPhase = fromPlayer->GetPhase_LowComplete();
  FromRefresh();
  co_await uiToTrainingPhase->StartEffet(phase);
  ToRefresh();
  MessageUI::Active(kWasPassedDown);
  co_await Seconds{1};

  go_Block->SetActive(false);
  if (hasPhasesLeft) {
    ReleaseUnfitReceiver();
  } else {
    MessageUI::Active(kNothingToPass);
    hub->OnReturnTraining();
  }
}
