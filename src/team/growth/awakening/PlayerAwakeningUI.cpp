#include "team/growth/awakening/PlayerAwakeningUI.h"

#include "app/sound/AppSound.h"
#include "cards/CardManager.h"
#include "cards/CardMessages.h"
#include "cards/widgets/ExpGauge.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/scene/FieldList.h"
#include "team/growth/PlayerUpgradeScene.h"
#include "team/growth/awakening/ChargeExpUI.h"
#include "team/growth/awakening/SelectStaffUI.h"
#include "team/growth/awakening/TargetSelectUI.h"
#include "team/growth/materials/AutoMaterialPopupUI.h"
#include "team/growth/materials/EnchantIntoExpBoxUI.h"
#include "team/growth/materials/RulePlayerExpTBL.h"
#include "team/growth/materials/UseEnchantExpBoxUI.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/widgets/GrowthCardItem.h"
#include "team/growth/widgets/GrowthCardList.h"
#include "ui/boxes/MessageUI.h"
#include "user/EVENT_INFO.h"
#include "user/items/ItemManager.h"

TEMPLATE("TeamManage/Upgrade/PlayerAwakeningUI", PlayerAwakeningUI)

namespace {
constexpr StringId kMostAwakeningExp{926307}, kLeastAwakeningExp{926308};

using TeamManage::Upgrade::Utility::CategoryOf;
using TeamManage::Upgrade::Utility::PercentOf;

std::vector<GrowthCardList::SortOption> TargetSorts() {
  using namespace Manage::Utility;
  auto sorts = GrowthCardList::SortOption::ByPriceAndOverall();
  sorts.insert(sorts.begin(),
               {{kMostAwakeningExp, CompareAwakeningHighEXP}, {kLeastAwakeningExp, CompareAwakeningLowEXP}});
  return sorts;
}

}  // namespace

CardList PlayerAwakeningUI::GetAwakenablePlayers(Category category) {
  CardList cards = PlayerUpgradeScene::GetPlayerList_Player(category);
  std::erase_if(cards, [](const auto& card) { return !card->isAwakenable(); });
  return cards;
}

CardList PlayerAwakeningUI::GetNonRosterSrcPlayers() {
  CardList cards = PlayerUpgradeScene::GetPlayerList_Player(Category::NonRoster);
  std::erase_if(cards, [](const auto& card) { return card->rank == 0; });
  return cards;
}

void PlayerAwakeningUI::Describe(Fields& f) {
  FIELDS(uiPlayerList, uiTargetSelect, uiChargeExp, uiSelectStaff);
  METHOD(OnOpenChargeExp);
  METHOD(OnOpenStaffSelect);
  METHOD(OnAutoSelectSrc);
  METHOD(OnUseExpItem);
  METHOD(OnChargeExp);
}

void PlayerAwakeningUI::Init() {
  using Self = PlayerAwakeningUI;
  Clear();
  main = this;
  uiPlayerList->Initialize({.cards = std::bind_front(&Self::GetPlayers, this),
                            .sorts = TargetSorts(),
                            .fill = {this, &Self::FillCell},
                            .onClickCard = {this, &Self::OnClickCard}});
  uiTargetSelect->Initialize({this, &Self::OnSelectTarget});
  uiChargeExp->Initialize({this, &Self::OnDeselectTarget}, {this, &Self::OnSelectSrc}, {this, &Self::OnClickItem});
  uiSelectStaff->onBackTargetSelect = {this, &Self::OnBackTargetSelect};
  Enter(Step::Target);
}

void PlayerAwakeningUI::Clear() {
  main = nullptr;
  step_ = Step::Target;
  materials_ = {};
  askedUid_ = 0;
  uiSelectStaff->Clear();
}

bool PlayerAwakeningUI::Shuts() {
  return step_ == Step::Charge ? uiChargeExp->Shuts() : step_ == Step::Staff && uiSelectStaff->Shuts();
}

void PlayerAwakeningUI::ShowCard(Category category, int uniqueID) {
  uiPlayerList->SelectCategory(category);
  uiPlayerList->Reload();
  OnSelectTarget(uniqueID);
}

void PlayerAwakeningUI::Refresh() {
  if (targetPlayer() && !CardManager::Inst().FindCard(targetPlayer()->uniqueID)) return Init();
  materials_.DropUnusable();
  if (step_ != Step::Staff) uiPlayerList->Refresh();
  UpdateInfo();
}

void PlayerAwakeningUI::Enter(Step step) {
  constexpr StringId kNeedsRankStar{821101}, kNoMaterials{821105}, kWhoCanAwaken{926303};
  step_ = step;
  uiPlayerList->object().SetActive(step != Step::Staff);
  uiTargetSelect->object().SetActive(step == Step::Target);
  uiChargeExp->SetActive(step == Step::Charge);
  uiSelectStaff->SetActive(step == Step::Staff);
  if (step == Step::Staff) return uiSelectStaff->SetTarget(targetPlayer());

  bool isCharging = step == Step::Charge;
  uiPlayerList->SetSorts(isCharging ? GrowthCardList::SortOption::ByPriceAndOverall() : TargetSorts());
  uiPlayerList->SetActive_MenuCategory(!isCharging);
  uiPlayerList->SetDesc(isCharging ? kNeedsRankStar : kWhoCanAwaken);
  isCharging ? uiPlayerList->SetEmptyText(kNoMaterials, targetPlayer()) : uiPlayerList->SetEmptyText();
  uiPlayerList->Reload();
  UpdateInfo();
}

void PlayerAwakeningUI::UpdateInfo() {
  if (step_ == Step::Staff) return;
  uiPlayerList->Redraw();
  step_ == Step::Target ? uiTargetSelect->SetTarget(targetPlayer()) : uiChargeExp->Apply(materials_);
}

// The list of cards.

CardList PlayerAwakeningUI::GetPlayers(Category category) const {
  return step_ == Step::Charge ? GetNonRosterSrcPlayers() : GetAwakenablePlayers(category);
}

void PlayerAwakeningUI::FillCell(GrowthCardItem& cell, const Ptr<PlayerBase>& card) const {
  constexpr StringId kReady{926373};
  if (card == targetPlayer()) cell.SetSelect(Card::SelectType::Dest);
  if (materials_.Has(card->uniqueID)) cell.SetSelect(Card::SelectType::Src);
  cell.SetPrice(card->price);
  double percent = PercentOf(card->Get_AwakeningEXP(), card->Get_AwakeningRequiredEXP());
  cell.gauge->SetColors(TargetSelectUI::FillingColor(), TargetSelectUI::FullColor());
  cell.SetExp(percent, percent >= 100 && !card->IsAwakening() ? Text(kReady) : Text());
}

void PlayerAwakeningUI::OnClickCard(int uid) { step_ == Step::Charge ? OnSelectSrc(uid) : OnSelectTarget(uid); }

// The target, which is the card to awaken.

void PlayerAwakeningUI::SetTarget(const Ptr<PlayerBase>& card) {
  materials_ = {};
  if (!card) return;
  materials_.rules = {
      .maxCount = SRC_MAX, .eventRate = Net::EVENT_INFO::GetAwakeningExpRate(card->cardKind()), .needsRank = true};
  materials_.target = card;
  materials_.gathered = card->Get_AwakeningEXP();
  materials_.required = card->Get_AwakeningRequiredEXP();
}

void PlayerAwakeningUI::OnSelectTarget(int uid) {
  constexpr StringId kIsRented{925625}, kWhoCanAwaken{926303};
  AppSound::PlayUISound(UIEffectSound::Ok);
  Ptr<PlayerBase> card = CardManager::Inst().FindCard(uid);
  if (!card) return;
  if (card->isRentalCard()) return MessageUI::Active(kIsRented);
  if (!card->isAwakenable()) return MessageUI::Active(kWhoCanAwaken);
  if (card == targetPlayer()) {
    SetTarget(nullptr);
    return UpdateInfo();
  }
  if (Net::GProtocol::OnSend_R_CARD_PRICE(card->playerID(), uid, card->playerEnchant, card->rank).isOK())
    askedUid_ = uid;
}

void PlayerAwakeningUI::Update_TargetSlot(int uid) {
  if (std::exchange(askedUid_, 0) != uid || step_ != Step::Target) return;
  SetTarget(CardManager::Inst().FindCard(uid));
  UpdateInfo();
}

void PlayerAwakeningUI::OnDeselectTarget(int /*uid*/) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  uiPlayerList->SelectCategory(CategoryOf(*targetPlayer()));
  SetTarget(nullptr);
  Enter(Step::Target);
}

void PlayerAwakeningUI::OnBackTargetSelect(int uid) {
  Category category = CategoryOf(*targetPlayer());
  Init();
  ShowCard(category, uid);
}

void PlayerAwakeningUI::OnOpenChargeExp() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (targetPlayer()) Enter(Step::Charge);
}

void PlayerAwakeningUI::OnOpenStaffSelect() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (targetPlayer()) Enter(Step::Staff);
}

// The materials, which are turned into experience for the target.

void PlayerAwakeningUI::OnSelectSrc(int uid) {
  constexpr StringId kIsRented{925625}, kIsLocked{925626}, kExpIsCovered{926339}, kMostMaterials{926330};
  Ptr<PlayerBase> card = CardManager::Inst().FindCard(uid);
  if (!card) return;
  switch (materials_.Toggle(card)) {
    case MaterialChoice::Refusal::Rental:
      return MessageUI::Active(kIsRented);
    case MaterialChoice::Refusal::Locked:
      return MessageUI::Active(kIsLocked);
    case MaterialChoice::Refusal::NoPlace:
    case MaterialChoice::Refusal::Enough:
      return MessageUI::Active(materials_.isEnough() ? kExpIsCovered : kMostMaterials);
    default:
      return UpdateInfo();
  }
}

void PlayerAwakeningUI::OnAutoSelectSrc() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  AutoMaterialPopupUI::Open({this, &PlayerAwakeningUI::OnAutoMaterialMsg}, true);
}

void PlayerAwakeningUI::OnAutoMaterialMsg(const MaterialFilter& filter) {
  constexpr StringId kExpIsCovered{925614}, kMaterialsPicked{926331}, kNoneToPick{926371};
  CardList candidates = GetNonRosterSrcPlayers();
  Sort(candidates, Manage::Utility::CompareByPrice_Down);
  MaterialChoice::Pick pick = materials_.AutoPick(candidates, filter);
  UpdateInfo();
  MessageUI::Active(pick == MaterialChoice::Pick::Enough ? kExpIsCovered
                    : pick == MaterialChoice::Pick::Some ? kMaterialsPicked
                                                         : kNoneToPick);
}

void PlayerAwakeningUI::OnUseExpItem() {
  constexpr StringId kOfferItems{926338};
  AppSound::PlayUISound(UIEffectSound::Ok);
  auto items = ItemManager::Inst().GatherItemByEffCategory(ITEM_EFFECT_CATEGORY::AwakeningEXPItem);
  std::erase_if(items, [](const auto& item) { return RulePlayerExpTBL::ExpOfItem(item->nItemID) == 0; });
  if (items.empty()) return ShopPopUp::Offer(kOfferItems, GoodsCategory::Item);
  UseEnchantExpBoxUI::Open(materials_, std::move(items), {this, &PlayerAwakeningUI::SelectItems});
}

void PlayerAwakeningUI::SelectItems(const MaterialChoice::Items& selectItems) {
  materials_.lstSelectItems = selectItems;
  UpdateInfo();
}

void PlayerAwakeningUI::OnClickItem(int itemID) {
  materials_.SetItemCount(itemID, 0);
  UpdateInfo();
}

void PlayerAwakeningUI::OnChargeExp() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  EnchantIntoExpBoxUI::Open(materials_.lstMatPlayers, {this, &PlayerAwakeningUI::OnClickExpOk});
}

void PlayerAwakeningUI::OnClickExpOk() {
  if (!targetPlayer()) return;
  Net::GProtocol::OnSend_R_TEAMCARD_AWAKE_EXP(targetPlayer()->uniqueID, materials_.required,
                                              materials_.totalPlayerExp(), materials_.lstMatPlayers,
                                              materials_.lstSelectItems);
}

void PlayerAwakeningUI::Refresh_ChargeExp(int64_t price, int64_t curExp) {
  Ptr<PlayerBase> card = targetPlayer();
  if (!card) return Refresh();
  card->price = price;
  card->Set_AwakeningEXP(curExp);
  SetTarget(card);
  uiPlayerList->Reload();
  UpdateInfo();
}
