/*
 * Runs the enchant tab in two phases, the choice of a target and then that of its materials.
 * Touches on cards arrive in OnClickCardItem: in the first phase it asks the server for the card's
 * price, and the answer makes the card the target, while in the second it adds or removes a
 * material. materials_ holds the target and everything chosen for it, and UpdateInfo redraws the
 * panels from it. Turning materials into experience and the attempt itself are requests too, and
 * the tab moves on when Update_Exp or UpdateUI_EnchantResult is called.
 */
#include "team/growth/enchant/PlayerEnchantUI.h"

#include "app/sound/AppSound.h"
#include "app/tables/constants/GameCommonTBL.h"
#include "app/text/TextUtility.h"
#include "cards/CardManager.h"
#include "cards/CardMessages.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/StaffUtility.h"
#include "cards/widgets/ExpGauge.h"
#include "cards/widgets/TargetSlotUI.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/scene/FieldList.h"
#include "team/growth/PlayerUpgradeScene.h"
#include "team/growth/enchant/EnchantInfoUI.h"
#include "team/growth/enchant/EnchantTables.h"
#include "team/growth/enchant/RequiredPriceUI.h"
#include "team/growth/enchant/TrainerSelectPopupUI.h"
#include "team/growth/materials/AutoMaterialPopupUI.h"
#include "team/growth/materials/EnchantIntoExpBoxUI.h"
#include "team/growth/materials/MaterialListUI.h"
#include "team/growth/materials/UseEnchantExpBoxUI.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/widgets/GrowthCardItem.h"
#include "team/growth/widgets/GrowthCardList.h"
#include "team/growth/widgets/SuccessRateUI.h"
#include "ui/boxes/MessageUI.h"
#include "user/EVENT_INFO.h"
#include "user/items/ItemManager.h"

TEMPLATE("TeamManage/Upgrade/PlayerEnchantUI", PlayerEnchantUI)

namespace {
constexpr StringId kMostEnchantExp{925301}, kLeastEnchantExp{925302}, kPosition{925600};

namespace Events = Net::EVENT_INFO;
using Manage::Utility::GetStringFormat;
using TeamManage::Upgrade::Utility::EventLines;
using TeamManage::Upgrade::Utility::PercentOf;

std::vector<GrowthCardList::SortOption> Sorts() {
  using namespace Manage::Utility;
  auto sorts = GrowthCardList::SortOption::ByPriceAndOverall();
  // The order has to match Enchant::Sort, because ShowCard selects a sort by its number. HighPrice
  // comes third there, so exactly two sorts must stand before the shared ones.
  sorts.insert(sorts.begin(),
               {{kMostEnchantExp, CompareByEnchantPoint}, {kLeastEnchantExp, CompareByEnchantPoint_Down}});
  sorts.push_back({kPosition, CompareByMainPosition});
  return sorts;
}

std::string RunningEvents() {
  return EventLines({{926002, Events::enchantRestoreEvtRate},
                     {926003, Events::enchantTrainerEvtRate},
                     {926004, Events::enchantBaseEvtRate},
                     {926005, Events::enchantMaterialEvtRate},
                     {926006, Events::enchantAdditionalMaterialCount},
                     {926007, Events::enchantCostDiscount},
                     {926008, Events::enchantBonusTrainingPoint},
                     {926020, Events::enchantExpEvtRate}});
}

// Counts only experience that the card already holds. Materials that are merely chosen make no
// difference here.
bool IsFull(const PlayerBase& card) { return card.enchantCurExp >= card.enchantMaxExp(); }

}  // namespace

void PlayerEnchantUI::Describe(Fields& f) {
  FIELDS(uiTargetSlot, uiPlayerList, uiInfo, uiMatList, uiRequiredPrice, uiSuccessRate, go_Block);
  METHOD(OnSelect);
  METHOD(OnClickAutoMaterial);
  METHOD(OnClickUseItem);
  METHOD(OnClickTrainerSlot);
  METHOD(OnClickExpExchange);
  METHOD(OnClickEnchant);
}

void PlayerEnchantUI::Init() {
  // Must come before the rules are set, because Clear replaces materials_ as a whole, rules
  // included.
  Clear();
  int materialMaxCount =
      GameCommonTBL::GetData(GameCommonData::ENCHANT_MATERIAL_MAX_COUNT) + Events::enchantAdditionalMaterialCount;
  // An event may add places, but one request can carry only so many cards. With 10 places, 5 more
  // from an event and a request limit of 12, the user gets 12.
  materials_.rules = {.maxCount = std::min(materialMaxCount, Net::GProtocol::kMostCardsPerRequest),
                      .eventRate = Events::enchantExpEvtRate,
                      .roundsUp = true,
                      .hasEqualPlayerBonus = true};
  uiPlayerList->Initialize({.cards = PlayerUpgradeScene::GetPlayerList_Player,
                            .sorts = Sorts(),
                            .fill = {this, &PlayerEnchantUI::FillCell},
                            .onClickCard = {this, &PlayerEnchantUI::OnClickCardItem},
                            .arrange = {this, &PlayerEnchantUI::Sort_EqualPlayer}});
  uiInfo->Initialize({this, &PlayerEnchantUI::OnClickCardItem});
  uiMatList->onClickCard = {this, &PlayerEnchantUI::OnClickCardItem};
  uiMatList->onClickItem = {this, &PlayerEnchantUI::OnClickItem};
  uiRequiredPrice->onEffFinish = {this, &PlayerEnchantUI::OnEffFinish};
  uiSuccessRate->Set_Event(RunningEvents());
  SetChoosingTarget(true);
  uiPlayerList->Reload();
  UpdateInfo();
}

void PlayerEnchantUI::Clear() {
  // Select the target's category (its roster, or none) in the list, because the next tab begins with the category that
  // was shown last.
  if (targetPlayer() && !isChoosingTarget())
    uiPlayerList->SelectCategory(TeamManage::Upgrade::Utility::CategoryOf(*targetPlayer()));
  // The target is part of materials_ and goes with it, so its category had to be read before this.
  materials_ = {};
  trainerData = nullptr;
  isInitAutoItems = true;
  go_Block->SetActive(false);
  uiMatList->EndEffect();
}

// Steps back from the materials to the choice of a target, and returns true only if it did so.
// While the gauge effect holds go_Block active, it changes nothing.
bool PlayerEnchantUI::Shuts() {
  if (isChoosingTarget() || go_Block->activeSelf()) return false;
  DeselectTarget();
  return true;
}

void PlayerEnchantUI::ShowCard(Category category, int uniqueID) {
  uiPlayerList->SelectCategory(category);
  uiPlayerList->SelectSort(ToInt(TeamManage::Upgrade::Enchant::Sort::HighPrice));
  uiPlayerList->Reload();
  // Acts like a touch by the user, so the same refusals apply, and the card becomes the target
  // only when its price has arrived.
  OnClickCardItem(uniqueID);
}

void PlayerEnchantUI::Refresh() {
  // The target may have left the user's cards in the meantime. DeselectTarget redraws everything
  // itself, so nothing below is needed then.
  if (targetPlayer() && !CardManager::Inst().FindCard(targetPlayer()->uniqueID)) return DeselectTarget();
  materials_.DropUnusable();
  uiPlayerList->Refresh();
  UpdateInfo();
}

GrowthTab::Category PlayerEnchantUI::category() const { return uiPlayerList->category(); }

EnchantRates PlayerEnchantUI::rates() const {
  return targetPlayer() ? EnchantRates::Of(*targetPlayer(), materials_, trainerData.get()) : EnchantRates();
}

void PlayerEnchantUI::UpdateInfo() {
  uiPlayerList->Redraw();
  uiTargetSlot->SelectTarget(targetPlayer());
  // The panels below all describe a target, so without one only the list and the slot are brought
  // up to date.
  if (!targetPlayer()) return;
  uiTargetSlot->gauge->SetPercent(PercentOf(materials_.gathered, materials_.required));

  // Taking a material away can leave too little experience for a trainer. It is dropped before the
  // panels and rates() read it, or they would still count it.
  if (!materials_.isEnough()) trainerData = nullptr;
  uiInfo->SetTargetPlayer(targetPlayer(), IsFull(*targetPlayer()));
  uiInfo->SelectTrainer(trainerData.get());
  uiInfo->SetEnableExpBtn(materials_.totalPlayerExp() > 0);
  uiMatList->Apply(materials_);
  uiRequiredPrice->Apply(materials_);
  EnchantRates now = rates();
  // Nothing caps the sum here: a base of 90 percent and a bonus of 30 are passed on as a total of
  // 120.
  uiSuccessRate->Apply_Rate(now.Percent(now.baseRate), now.Percent(now.bonus()), now.Percent(now.total()));
  uiSuccessRate->SetStaffTeamEffect(EnchantRates::TeamStaff());
  uiMatList->label_Risk->SetActive(now.total() < EnchantRates::kCertain);
}

// The list of cards.

void PlayerEnchantUI::Sort_EqualPlayer(CardList& cards) const {
  if (!targetPlayer()) return;
  // The target is taken out before the cards are grouped and goes back to the front afterwards. It
  // returns only if it was in the list, so a target from another category is not slipped in.
  bool hadTarget = std::erase(cards, targetPlayer()) > 0;
  // Being stable, this keeps the chosen sort within both groups: from A1, B, A2, C with A as the
  // target's player it makes A1, A2, B, C.
  std::ranges::stable_partition(cards, [this](const auto& card) { return materials_.IsEqualPlayer(*card); });
  if (hadTarget && listsTarget_) cards.insert(cards.begin(), targetPlayer());
}

void PlayerEnchantUI::FillCell(GrowthCardItem& cell, const Ptr<PlayerBase>& card) const {
  constexpr StringId kMax{925334};
  if (card == targetPlayer()) cell.SetSelect(Card::SelectType::Dest);
  if (materials_.Has(card->uniqueID)) cell.SetSelect(Card::SelectType::Src);
  cell.SetPrice(card->price);
  cell.Set_AdditionalRate(materials_.IsEqualPlayer(*card));
  // A card at the highest level has no next level to fill up for, so it gets a full bar and a text
  // instead of its experience.
  if (card->playerEnchant >= kMaxEnchant) return cell.SetExp(100, kMax);
  cell.SetExp(PercentOf(card->enchantCurExp, card->enchantMaxExp()));
}

void PlayerEnchantUI::OnClickCardItem(int uniqueId) {
  constexpr StringId kIsRented{925625}, kIsAtHighest{925663};
  Ptr<PlayerBase> card = CardManager::Inst().FindCard(uniqueId);
  if (!card) return;
  if (card->isRentalCard()) return MessageUI::Active(kIsRented);
  // The limit on the level below applies only to targets, so a card at the highest level is still
  // passed on as a material.
  if (!isChoosingTarget()) return UpdateMaterial(card);
  if (card->playerEnchant >= kMaxEnchant) return MessageUI::Active(kIsAtHighest);
  // Marks the coming answer as the result of a touch, which lets Update_TargetSlot take the same
  // card as a second touch.
  isEnchant = false;
  Net::GProtocol::OnSend_R_TEAMCARD_ENCHANT_CARD_PRICE(uniqueId);
}

// The target, which is the card whose level is to rise.

bool PlayerEnchantUI::isChoosingTarget() const { return uiTargetSlot->object().activeSelf(); }

void PlayerEnchantUI::SetChoosingTarget(bool value) {
  constexpr StringId kChoosePlayer{925323}, kChooseMaterials{925553}, kNoMaterials{821104};
  // The slot's active state is itself the record of the phase, which isChoosingTarget reads back.
  // Switching the slot anywhere else would change what a touch on a card does.
  uiTargetSlot->object().SetActive(value);
  uiInfo->object().SetActive(!value);
  uiPlayerList->SetActive_MenuCategory(value);
  uiPlayerList->SetDesc(value ? kChoosePlayer : kChooseMaterials);
  value ? uiPlayerList->SetEmptyText() : uiPlayerList->SetEmptyText(kNoMaterials, targetPlayer());
}

void PlayerEnchantUI::SetTarget(const Ptr<PlayerBase>& card, int64_t requiredPrice) {
  materials_.target = card;
  // This is a copy of the card's experience at this moment, so SetTarget has to be called again
  // whenever that experience changes.
  materials_.gathered = card ? card->enchantCurExp : 0;
  materials_.required = card ? requiredPrice : 0;
}

void PlayerEnchantUI::Update_TargetSlot(int destUniqueId, int64_t basePrice) {
  Ptr<PlayerBase> card = CardManager::Inst().FindCard(destUniqueId);
  if (!card) return;
  // A card that has begun to gather experience, or has a maximum of its own, keeps that maximum.
  // Only an untouched card takes the price that the server sent.
  bool hasBegun = card->enchantCurExp > 0 || card->playerEnchantMaxExp != 0;
  // Deselects only when a touch asked for the price. After an attempt the price of the same card
  // is requested again, and isEnchant keeps that answer from dropping the target.
  bool isSecondTouch = !isEnchant && card == targetPlayer() && isChoosingTarget();
  SetTarget(isSecondTouch ? nullptr : card, hasBegun ? card->enchantMaxExp() : basePrice);
  uiPlayerList->Reload();
  UpdateInfo();
}

void PlayerEnchantUI::OnSelect() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (!targetPlayer()) return;
  SetChoosingTarget(false);
  uiPlayerList->SelectCategory(Category::NonRoster);
  // Sort_EqualPlayer reads this flag, so the target is left out for this one Reload. Later reloads
  // put it at the front again if the category holds it.
  listsTarget_ = false;
  uiPlayerList->Reload();
  listsTarget_ = true;
  UpdateInfo();
}

void PlayerEnchantUI::DeselectTarget() {
  // Needs a target, and must run before SetTarget drops it, since the list goes back to the
  // category in which that card is found.
  uiPlayerList->SelectCategory(TeamManage::Upgrade::Utility::CategoryOf(*targetPlayer()));
  SetTarget(nullptr, 0);
  SetChoosingTarget(true);
  uiPlayerList->Reload();
  Clear_Material();
}

// The materials, which are turned into experience for the target.

void PlayerEnchantUI::Clear_Material() {
  materials_.Clear();
  trainerData = nullptr;
  UpdateInfo();
}

void PlayerEnchantUI::UpdateMaterial(const Ptr<PlayerBase>& card) {
  constexpr StringId kMostMaterials{925628}, kIsLocked{925626}, kIsInRoster{925627}, kExpIsCovered{925614};
  switch (materials_.Toggle(card)) {
    case MaterialChoice::Refusal::Target:
      // Touching the target among the materials is no mistake but a way back to the choice of a
      // target.
      return DeselectTarget();
    case MaterialChoice::Refusal::Locked:
      return MessageUI::Active(kIsLocked);
    case MaterialChoice::Refusal::InRoster:
      return MessageUI::Active(kIsInRoster);
    case MaterialChoice::Refusal::NoPlace:
      return MessageUI::Active(GetStringFormat(kMostMaterials, materials_.rules.maxCount));
    case MaterialChoice::Refusal::Enough:
      return MessageUI::Active(kExpIsCovered);
    default:
      return UpdateInfo();
  }
}

void PlayerEnchantUI::SelectItems(const MaterialChoice::Items& items) {
  materials_.lstSelectItems = items;
  UpdateInfo();
}

void PlayerEnchantUI::OnClickItem(int itemID) {
  // One touch removes all the pieces of that item, not just one.
  materials_.SetItemCount(itemID, 0);
  UpdateInfo();
}

void PlayerEnchantUI::OnClickUseItem() {
  constexpr StringId kOfferExpItems{925329};
  AppSound::PlayUISound(UIEffectSound::Ok);
  auto items = ItemManager::Inst().GatherItemByEffCategory(ITEM_EFFECT_CATEGORY::EnchantEXPItem);
  if (items.empty()) return ShopPopUp::Offer(kOfferExpItems, GoodsCategory::Item);
  UseEnchantExpBoxUI::Open(materials_, std::move(items), {this, &PlayerEnchantUI::SelectItems});
}

void PlayerEnchantUI::OnClickAutoMaterial() {
  // Passes true for the first opening since Clear and false for each later one.
  AutoMaterialPopupUI::Open({this, &PlayerEnchantUI::OnClickAutoOk}, std::exchange(isInitAutoItems, false));
}

void PlayerEnchantUI::OnClickAutoOk(const MaterialFilter& filter) {
  constexpr StringId kExpIsCovered{925614}, kMaterialsPicked{925303}, kNoneToPick{925330};
  // Takes the cards outside the rosters, whichever category the list is showing.
  CardList candidates = PlayerUpgradeScene::GetPlayerList_Player(Category::NonRoster);
  Sort(candidates, Manage::Utility::CompareByPrice_Down);
  // Cards of the target's player move ahead of the rest, so that AutoPick is offered those that
  // also raise the chance first. The price order survives within both groups.
  Sort_EqualPlayer(candidates);
  // Only the cards chosen before are dropped. The chosen items stay and are still there when
  // AutoPick runs.
  materials_.lstMatPlayers.clear();
  MaterialChoice::Pick pick = materials_.AutoPick(candidates, filter);
  UpdateInfo();
  MessageUI::Active(pick == MaterialChoice::Pick::Enough ? kExpIsCovered
                    : pick == MaterialChoice::Pick::Some ? kMaterialsPicked
                                                         : kNoneToPick);
}

void PlayerEnchantUI::OnClickExpExchange() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  EnchantIntoExpBoxUI::Open(materials_.lstMatPlayers, {this, &PlayerEnchantUI::OnClickExpOk});
}

void PlayerEnchantUI::OnClickExpOk() {
  if (!targetPlayer()) return;
  Net::GProtocol::OnSend_R_TEAMCARD_ENCHANT_EXP(targetPlayer()->uniqueID, materials_.required,
                                                materials_.totalPlayerExp(), materials_.lstMatPlayers,
                                                materials_.lstSelectItems);
}

void PlayerEnchantUI::Update_Exp(int64_t prevExp, int destUniqueId) {
  Ptr<PlayerBase> card = CardManager::Inst().FindCard(destUniqueId);
  // The answer may come after the user has moved on to another card or back to the choice of a
  // target. Then the effect would have nothing to show, and a redraw is enough.
  if (!card || card != targetPlayer() || isChoosingTarget()) return Refresh();
  // Takes over the card's new experience, which the bar below needs as its end value.
  SetTarget(card, card->enchantMaxExp());
  materials_.Clear();
  uiPlayerList->Reload();

  // Stays up until OnEffFinish, which the end of the bar's movement triggers. Until then Shuts
  // refuses as well.
  go_Block->SetActive(true);
  AppSound::PlayUISound(UIEffectSound::Enchant_RemoveCard);
  uiMatList->PlayEffect();
  uiInfo->SetTargetEffect(true);
  uiInfo->SetEnableExpBtn(false);
  // With 200 before, 500 now and 1000 required, the bar climbs from 20 to 50 percent.
  uiRequiredPrice->UpdateSlider(prevExp, materials_.gathered, materials_.required);
}

void PlayerEnchantUI::OnEffFinish() {
  go_Block->SetActive(false);
  uiInfo->SetTargetEffect(false);
  uiMatList->EndEffect();
  Clear_Material();
  // Clear_Material has just redrawn the panels, so the effect for a full card is started after it.
  if (!targetPlayer() || !IsFull(*targetPlayer())) return;
  AppSound::PlayUISound(UIEffectSound::Enchant_MaxExp);
  uiInfo->SetMaxEffect(true);
}

// The attempt to raise the target's level.

void PlayerEnchantUI::OnClickTrainerSlot() {
  constexpr StringId kTrainerNeedsExp{925681}, kChoosePlayerFirst{925616}, kChargeFirst{925699}, kIsCertain{925668};
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  if (!targetPlayer()) return MessageUI::Active(kChoosePlayerFirst);
  if (!materials_.isEnough()) {
    return MessageUI::Active(GetStringFormat(kTrainerNeedsExp, Manage::Utility::GetMoneyText(materials_.required)));
  }
  // Chosen materials are not enough for a trainer. They must have been turned into experience
  // first, because IsFull looks at the card alone.
  if (!IsFull(*targetPlayer())) return MessageUI::Active(kChargeFirst);
  if (rates().needsNoTrainer()) return MessageUI::Active(kIsCertain);
  // Grade 0 tells the popup that no trainer is chosen yet.
  TrainerSelectPopupUI::Open(trainerData ? trainerData->grade : 0, {this, &PlayerEnchantUI::OnClickTrainerPopupOk});
}

void PlayerEnchantUI::OnClickTrainerPopupOk(const EnchantTrainerData* data) {
  constexpr StringId kOfferTrainer{925617};
  bool isOwned = data && ItemManager::Inst().GetItemCount(data->itemId) > 0;
  // A trainer that the user does not own is never kept. It clears the earlier choice just as null
  // does, but also leads to the offer of the shop.
  trainerData = ManageEnchantTrainerTBL::Keep(isOwned ? data : nullptr);
  UpdateInfo();
  if (data && !isOwned) ShopPopUp::Offer(kOfferTrainer, GoodsCategory::Item);
}

void PlayerEnchantUI::OnClickEnchant() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // The request names the user's own item, not the row of the table, and 0 stands for no trainer.
  int trainer = trainerData ? ItemManager::Inst().GetUniqueID(trainerData->itemId) : 0;
  Net::GProtocol::OnSend_R_TEAMCARD_ENCHANT(targetPlayer()->uniqueID, trainer);
}

void PlayerEnchantUI::UpdateUI_EnchantResult() {
  uiSuccessRate->Set_Event(RunningEvents());
  Ptr<PlayerBase> card = targetPlayer();
  if (!card) return Refresh();
  // At the highest level there is no further attempt to prepare, so the tab returns to the choice
  // of a target.
  if (card->playerEnchant >= kMaxEnchant) return DeselectTarget();
  SetTarget(card, card->enchantMaxExp());
  uiPlayerList->Reload();
  Clear_Material();
  // Set before the request, so that the answer updates the required price for the new level
  // instead of counting as a second touch.
  isEnchant = true;
  Net::GProtocol::OnSend_R_TEAMCARD_ENCHANT_CARD_PRICE(card->uniqueID);
}
