/*
 * Leads the user from the choice of a card to the request that ranks it up. In the first phase a
 * click on the list sets the target, and OnRegisterTargetPlayer sends it to the server. The answer
 * leads to RegisterTargetPlayer, which works out the terms and swaps the list for the material
 * view. There the user picks a staff member, and either a player or an item, before OnDoingRankUp
 * asks and sends the choice. Both phases share the model, which ReleaseTargetPlayer empties on the
 * way back to the first.
 */
#include "team/growth/rankup/PlayerRankUpUI.h"

#include "app/helpers/Lists.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/CardManager.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/StaffManager.h"
#include "cards/utility/GearLoss.h"
#include "cards/widgets/TargetSlotUI.h"
#include "team/growth/PlayerUpgradeScene.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/rankup/RankUpViewUI.h"
#include "team/growth/rankup/RankupItemBoxUI.h"
#include "team/growth/widgets/GrowthCardItem.h"
#include "team/growth/widgets/GrowthCardList.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemManager.h"

TEMPLATE("TeamManage/Upgrade/PlayerRankUpUI", PlayerRankUpUI)

namespace {

CardList GetTargetPlayers(PlayerRankUpUI::Category category) {
  return Those(PlayerUpgradeScene::GetPlayerList_Player(category),
               [](const auto& card) { return card->isEnableRankup(); });
}

}  // namespace

void PlayerRankUpUI::Describe(Fields& f) {
  FIELDS(uiPlayerList, uiTargetSlot, uiRankUpView);
  METHOD(OnRegisterTargetPlayer);
  METHOD(OnReleaseTargetPlayer);
  METHOD(OnClickUseItem);
  METHOD(OnDoingRankUp);
}

void PlayerRankUpUI::Init() {
  constexpr StringId kNeedsFullEnchant{925581};
  using Self = PlayerRankUpUI;
  Clear();
  uiPlayerList->Initialize({.cards = GetTargetPlayers,
                            .sorts = GrowthCardList::SortOption::ByPriceAndOverall(),
                            .fill = {this, &Self::FillCell},
                            .onClickCard = {this, &Self::OnSelectTargetPlayer}});
  uiPlayerList->SetDesc(kNeedsFullEnchant);
  uiRankUpView->Initialize(model);
  uiRankUpView->onClickUID_Player = {this, &Self::OnSelectMaterialPlayer};
  uiRankUpView->onClickUID_Staff = {this, &Self::OnSelectMaterialStaff};
  uiRankUpView->onClickItem = {this, &Self::OnClickItem};
  // Brings the tab into its first phase: list and target slot visible, material view hidden, no
  // target.
  ReleaseTargetPlayer();
}

void PlayerRankUpUI::ShowCard(Category category, int uniqueID) {
  uiPlayerList->SelectCategory(category);
  uiPlayerList->Reload();
  // Takes the same path as a click, so an unknown card, or one at the highest rank, doesn't become
  // the target.
  OnSelectTargetPlayer(uniqueID);
}

void PlayerRankUpUI::Refresh() {
  // The target may have left the user's cards since it was chosen. Its materials mean nothing
  // without it, so the whole choice is dropped.
  if (model.targetPlayer && !CardManager::Inst().FindCard(model.targetPlayer->uniqueID)) return ReleaseTargetPlayer();
  if (!isRegistered()) {
    uiPlayerList->Refresh();
    return uiTargetSlot->SelectTarget(model.targetPlayer);
  }
  // Materials that can't be used any more go first, so that the list and the view are drawn from
  // what remains. The list keeps showing players or staff, whichever was open.
  model.DropUnusable();
  uiRankUpView->ShowMaterialList(uiRankUpView->showPlayers());
  uiRankUpView->UpdateMaterials();
}

void PlayerRankUpUI::ReleaseTargetPlayer() {
  model = {};
  SetRegistered(false);
  uiPlayerList->Reload();
  UpdateTargetPlayer(nullptr);
}

// The target, which is the card to rank up.

bool PlayerRankUpUI::isRegistered() const { return uiRankUpView->object().activeSelf(); }

void PlayerRankUpUI::SetRegistered(bool value) {
  UIUtil::SetActive(uiPlayerList, !value);
  UIUtil::SetActive(uiTargetSlot, !value);
  UIUtil::SetActive(uiRankUpView, value);
}

void PlayerRankUpUI::FillCell(GrowthCardItem& cell, const Ptr<PlayerBase>& card) const {
  if (card == model.targetPlayer) cell.SetSelect(Card::SelectType::Dest);
  cell.SetPrice(card->price);
}

void PlayerRankUpUI::OnSelectTargetPlayer(int uniqueId) {
  constexpr StringId kHighestRank{925588};
  Ptr<PlayerBase> card = CardManager::Inst().FindCard(uniqueId);
  if (!card) return;
  // The card that was the target until now stays selected.
  if (RankUpTerms::IsAtMaxRank(*card)) return MessageUI::Active(kHighestRank);
  // A second click on the target deselects it.
  UpdateTargetPlayer(card == model.targetPlayer ? nullptr : card);
}

void PlayerRankUpUI::UpdateTargetPlayer(const Ptr<PlayerBase>& player) {
  // The rank is tested here too, since this method is public and not every caller comes through
  // OnSelectTargetPlayer.
  model.targetPlayer = player && !RankUpTerms::IsAtMaxRank(*player) ? player : nullptr;
  uiTargetSlot->SelectTarget(model.targetPlayer);
  // Comes after the change of the model, because FillCell compares each card with the target to
  // mark it.
  uiPlayerList->Redraw();
}

void PlayerRankUpUI::OnRegisterTargetPlayer() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Only asks the server. The view doesn't change until RegisterTargetPlayer runs.
  Net::GProtocol::OnSend_R_RANK_UP_ENCHANT_DEST_CHOICE(model.targetPlayer->uniqueID);
}

void PlayerRankUpUI::RegisterTargetPlayer() {
  // Clear or Refresh may have dropped the target between the request and the answer.
  if (!model.targetPlayer) return;
  // OnClickUseItem and OnSelectItem do nothing while the terms are unset.
  model.terms = RankUpTerms::Of(*model.targetPlayer);
  SetRegistered(true);
  uiRankUpView->UpdateTargetPlayer();
  uiRankUpView->ShowMaterialList(true);
  uiRankUpView->UpdateMaterials();
}

void PlayerRankUpUI::OnReleaseTargetPlayer() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  ReleaseTargetPlayer();
}

// The materials, which are given up for the target.

void PlayerRankUpUI::OnSelectMaterialPlayer(int uniqueId) {
  constexpr StringId kIsLocked{925626}, kIsRented{925625};
  Ptr<PlayerBase> card = CardManager::Inst().FindCard(uniqueId);
  if (!card) return;
  // Locked and rented cards are refused with a message, and the materials stay as they were.
  if (card->isLock) return MessageUI::Active(kIsLocked);
  if (card->isRentalCard()) return MessageUI::Active(kIsRented);
  model.materialPlayer = card == model.materialPlayer ? nullptr : card;
  // A player and an item exclude each other, so choosing a player drops the item; OnSelectItem
  // does the reverse.
  model.materialItem = nullptr;
  // When the player is deselected, the list of players opens for another choice. True stands for
  // players, false for staff.
  if (!model.materialPlayer) uiRankUpView->ShowMaterialList(true);
  uiRankUpView->UpdateMaterials();
}

void PlayerRankUpUI::OnSelectMaterialStaff(int uniqueId) {
  constexpr StringId kStaffLocked{925589};
  Ptr<StaffBase> staff = StaffManager::Inst().FindCard(uniqueId);
  if (!staff) return;
  if (staff->isLock) return MessageUI::Active(kStaffLocked);
  // The staff member is chosen independently of the other materials, so neither the player nor the
  // item is touched.
  model.materialStaff = staff == model.materialStaff ? nullptr : staff;
  if (!model.materialStaff) uiRankUpView->ShowMaterialList(false);
  uiRankUpView->UpdateMaterials();
}

void PlayerRankUpUI::OnClickUseItem() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (!model.terms) return;
  // Passes the ID of the item chosen so far, or 0 if there is none.
  RankupItemBoxUI::Open(*model.terms, model.materialItem ? model.materialItem->nItemID : 0,
                        {this, &PlayerRankUpUI::OnSelectItem});
}

void PlayerRankUpUI::OnSelectItem(int itemID) {
  Ptr<ItemData> stack = ItemManager::Inst().GetItemByItemID(itemID);
  // The item is looked up by its ID only now, and may be gone. The materials then stay unchanged.
  if (!stack || !model.terms) return;
  model.materialPlayer = nullptr;
  model.materialItem = stack;
  uiRankUpView->UpdateMaterials();
}

// A click on the chosen item takes it back and offers the players again. There is at most one, so
// the ID isn't needed.
void PlayerRankUpUI::OnClickItem(int /*itemID*/) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  model.materialItem = nullptr;
  uiRankUpView->ShowMaterialList(true);
  uiRankUpView->UpdateMaterials();
}

void PlayerRankUpUI::OnDoingRankUp() {
  constexpr StringId kAskToRankUp{925598};
  AppSound::PlayUISound(UIEffectSound::Ok);
  std::string question = Manage::Utility::GetString(kAskToRankUp);
  // Only a player among the materials can bring the gear warning into the question.
  if (model.materialPlayer) question = Manage::Utility::WithGearLoss(question, {model.materialPlayer});
  // The lambda holds its own copy of the model, so what is sent is what the user was asked about,
  // even if the selection changes or is cleared while the box is open.
  MessageBoxUI::Ask({.notiType = NotiType::Question, .msg = question}, [choice = model] {
    // Of player and item at most one is set, and 0 is sent in place of the other.
    Net::GProtocol::OnSend_R_RANK_UP_ENCHANT(
        choice.targetPlayer->uniqueID, choice.materialPlayer ? choice.materialPlayer->uniqueID : 0,
        choice.materialStaff->uniqueID, choice.materialItem ? choice.materialItem->nUniqueID : 0, 1);
  });
}
