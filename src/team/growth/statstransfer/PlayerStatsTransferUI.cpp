#include "team/growth/statstransfer/PlayerStatsTransferUI.h"

#include "app/helpers/Lists.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/CardManager.h"
#include "cards/utility/StatUtility.h"
#include "cards/widgets/TargetSlotUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "team/growth/PlayerUpgradeScene.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/statstransfer/StatsTransferBoxUI.h"
#include "team/growth/statstransfer/StatsTransferResourceUI.h"
#include "team/growth/statstransfer/TransferRules.h"
#include "team/growth/widgets/GrowthCardItem.h"
#include "team/growth/widgets/GrowthCardList.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/Upgrade/PlayerStatsTransferUI", PlayerStatsTransferUI)

namespace {
constexpr StringId kBest{880756};

using Self = PlayerStatsTransferUI;
using TeamManage::Upgrade::Utility::RoleStats;

/// One sort order for each stat of the role, with the best card first.
std::vector<GrowthCardList::SortOption> StatSorts(bool isPitcher) {
  using namespace Manage::Utility;
  std::vector<GrowthCardList::SortOption> sorts;
  for (PlayerAddStat stat : RoleStats(isPitcher)) {
    sorts.push_back({GetStringFormat(kBest, GetAddStatName(stat)), [stat](const auto& left, const auto& right) {
                       int lead = TransferRules::CompareValue(*right, stat) - TransferRules::CompareValue(*left, stat);
                       return std::clamp(lead, -1, 1);
                     }});
  }
  return sorts;
}

bool IsOwned(const Ptr<PlayerBase>& card) { return card && CardManager::Inst().FindCard(card->uniqueID); }

}  // namespace

void PlayerStatsTransferUI::Describe(Fields& f) {
  FIELDS(uiPlayerList, toggle_SameType, statsTransferTargetUI, statsTransferResourceUI, statsTransferBoxUI);
  METHOD(OnClickTarget);
  METHOD(OnClickSameBtn);
  METHOD(OnClickTransferStats);
}

void PlayerStatsTransferUI::Init() {
  Clear();
  statsTransferResourceUI->obj_TargetCard->onClickUID = {this, &Self::OnClickCardReset};
  statsTransferResourceUI->obj_ResourceCard->onClickUID = {this, &Self::OnClickResourceReset};
  statsTransferBoxUI->onClickOK = {this, &Self::OnClickTransfer};
  OnClickChangeStep(nullptr, true);
}

void PlayerStatsTransferUI::Clear() {
  targetBase = resourceBase = nullptr;
  statsTransferBoxUI->SetActive(false);
}

bool PlayerStatsTransferUI::Shuts() { return statsTransferBoxUI->Shuts(); }

void PlayerStatsTransferUI::Refresh() {
  if (targetBase && !IsOwned(targetBase)) return Init();
  uiPlayerList->Refresh();
  if (resourceBase && (resourceBase->isLock || !Contains(uiPlayerList->cards(), resourceBase))) resourceBase = nullptr;
  UpdateInfo();
}

void PlayerStatsTransferUI::OnClickChangeStep(const Ptr<PlayerBase>& pBase, bool isFirst) {
  constexpr StringId kChooseReceiver{821203}, kBetterReserves{880752}, kNoneIsBetter{880785};
  isFirstStep = isFirst;
  targetBase = pBase;
  resourceBase = nullptr;
  isFirstStep ? ListTargets() : ListResources();
  UIUtil::SetActive(statsTransferTargetUI, isFirstStep);
  UIUtil::SetActive(statsTransferResourceUI, !isFirstStep);
  UIUtil::SetActive(toggle_SameType, !isFirstStep);
  if (!isFirstStep) {
    uiPlayerList->HideMenuCategory();
    uiPlayerList->SetEmptyText(kNoneIsBetter);
  }
  uiPlayerList->SetDesc(isFirstStep ? kChooseReceiver : kBetterReserves);
  uiPlayerList->Reload();
  UpdateInfo();
}

void PlayerStatsTransferUI::UpdateInfo() {
  uiPlayerList->Redraw();
  if (isFirstStep) return statsTransferTargetUI->SelectTarget(targetBase);
  statsTransferResourceUI->Apply(targetBase, resourceBase);
}

void PlayerStatsTransferUI::FillCell(GrowthCardItem& cell, const Ptr<PlayerBase>& card) const {
  if (card == targetBase) cell.SetSelect(Card::SelectType::Dest);
  if (card == resourceBase) cell.SetSelect(Card::SelectType::Src);
  cell.SetPrice(card->price);
}

// The target, which receives the stats.

void PlayerStatsTransferUI::ListTargets() {
  uiPlayerList->Initialize({.cards = PlayerUpgradeScene::GetAwakenPlayers,
                            .sorts = GrowthCardList::SortOption::ByPriceAndOverall(),
                            .fill = {this, &Self::FillCell},
                            .onClickCard = {this, &Self::OnClickTargetCard}});
}

void PlayerStatsTransferUI::OnClickTargetCard(int unqID) {
  targetBase = CardManager::Inst().FindCard(unqID);
  UpdateInfo();
}

void PlayerStatsTransferUI::OnClickTarget() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  OnClickChangeStep(targetBase, false);
}

void PlayerStatsTransferUI::OnClickCardReset(int /*unqID*/) { OnClickChangeStep(nullptr, true); }

// The resource, which is the card that is given up for its stats.

void PlayerStatsTransferUI::ListResources() {
  toggle_SameType->SetQuietly(true);
  uiPlayerList->Initialize({.cards = [this](Category) { return GetResources(); },
                            .sorts = StatSorts(targetBase->isPitcher()),
                            .fill = {this, &Self::FillCell},
                            .onClickCard = {this, &Self::OnClickResourceCard},
                            .onMenuChanged = {this, &Self::OnRefreshCardList}});
}

CardList PlayerStatsTransferUI::GetResources() const {
  PlayerAddStat stat = RoleStats(targetBase->isPitcher()).at(uiPlayerList->sort());
  return Those(PlayerUpgradeScene::GetPlayerList_Player(Category::NonRoster), [&](const auto& card) {
    bool isOfWantedKind = !toggle_SameType->value() || card->cardKind() == targetBase->cardKind();
    return isOfWantedKind && TransferRules::Gain(*targetBase, *card, stat) > 0;
  });
}

void PlayerStatsTransferUI::OnClickResourceCard(int unqID) {
  constexpr StringId kLocked{821204}, kIsRented{925625};
  Ptr<PlayerBase> card = CardManager::Inst().FindCard(unqID);
  if (!card) return;
  if (card->isLock) return MessageUI::Active(kLocked);
  if (card->isRentalCard()) return MessageUI::Active(kIsRented);
  resourceBase = card;
  UpdateInfo();
}

void PlayerStatsTransferUI::OnClickResourceReset(int /*unqID*/) { OnRefreshCardList(); }

void PlayerStatsTransferUI::OnRefreshCardList() {
  resourceBase = nullptr;
  UpdateInfo();
}

void PlayerStatsTransferUI::OnClickSameBtn() {
  uiPlayerList->Reload();
  OnRefreshCardList();
}

void PlayerStatsTransferUI::OnClickTransferStats() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  statsTransferBoxUI->Apply(resourceBase, resourceBase->cardKind() == targetBase->cardKind());
}

void PlayerStatsTransferUI::OnClickTransfer(int count) {
  if (!IsOwned(targetBase) || !IsOwned(resourceBase)) return;
  Net::GProtocol::OnSend_R_TEAMCARD_STAT_TRANSFER(targetBase->uniqueID, resourceBase->uniqueID, count);
}
