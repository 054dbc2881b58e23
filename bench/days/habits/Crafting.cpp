#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/CardManager.h"
#include "cards/tables/PlayerTBL.h"
#include "crafting/legend/LegendManager.h"
#include "crafting/legend/LegendMessages.h"
#include "crafting/legend/LegendPlayerListTBL.h"
#include "crafting/materials/Production.h"
#include "economy/shop/PurchaseMessages.h"
#include "shell/global/DataGlobalProtocol.h"
#include "standin/shop/Catalogue.h"

using namespace Net::GProtocol;
using Legend::CardState;
using Legend::MaterialInfo;

namespace {

constexpr auto kKind = Legend::CType::Legend;

/// The cheapest spare card for each slot that is still empty; none when one of them finds nobody.
std::optional<CardList> FindCards(const MaterialInfo& recipe) {
  CardList chosen;
  for (const PlayerMaterial& slot : recipe.lstPlayer) {
    if (slot.bRegister() || slot.data.isValid()) continue;
    CardList cards = LegendManager::GetRegisterPossibleList(slot);
    std::erase_if(
        cards, [&](const auto& card) { return card->isLock || card->IsIncludeToRoster() || Contains(chosen, card); });
    if (cards.empty()) return {};
    chosen.push_back(*std::ranges::min_element(cards, {}, &PlayerBase::price));
  }
  return chosen;
}

void BuyContract(Fan& fan, const StandIn::Goods& contract) {
  Fan::Must(OnSend_R_SHOP_BUY(contract.id, 0, {}, 0, 0));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_SHOP_BUY);
  Net::GoodsBuyData bought;
  bool hasPaid = false;
  OnRecv_A_SHOP_BUY(in, bought, hasPaid);
  if (!hasPaid) throw GameError("no contract was sold");
  DataGlobalProtocol::Inst().RefreshMoney(bought.remainCash, bought.remainPoint, bought.remainMileage, -1);
  fan.Settle();
}

void Make(Fan& fan, const MaterialInfo& recipe, const StandIn::Goods& contract, const CardList& cards) {
  BuyContract(fan, contract);
  for (auto card = cards.begin(); PlayerMaterial slot : std::vector(recipe.lstPlayer)) {
    if (slot.bRegister() || slot.data.isValid()) continue;
    slot.playerUID = (*card++)->uniqueID;
    Fan::Must(OnSend_R_LEGEND_UPDATE_MATERIAL(kKind, recipe.legendUID, slot));
    PacketRead in = fan.Await(PROTOCOL_TYPE::A_LEGEND_UPDATE_MATERIAL);
    Fan::Must(OnRecv_A_LEGEND_UPDATE_MATERIAL(in, kKind));
  }
  Fan::Must(OnSend_R_LEGEND_MANUFACTURE(kKind, recipe));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_LEGEND_MANUFACTURE);
  Fan::Must(OnRecv_A_LEGEND_MANUFACTURE(in, kKind));
}

/// The legend who would help most, of those for whom only the contract is missing.
std::optional<Purchase::Offer> FindLegend(Fan& fan) {
  std::map<PlayerPosition, int> weakest = fan.WeakestStarters();
  std::optional<Purchase::Offer> best;
  for (const MaterialInfo& recipe : LegendManager::Inst().lstMaterialInfo) {
    const auto* legend = LegendPlayerListTBL::GetData(recipe.legendUID);
    const Legend::CardInfo* card = LegendManager::Inst().FindCard(recipe.legendUID);
    if (recipe.cardType != ToInt(kKind) || !legend || !card || card->cardState != CardState::None) continue;
    const PlayerData& player = *PlayerTBL::GetData(legend->playerID);
    double power = player.playerStatus - weakest[player.mainPosition];
    if (!Production::HoldsTrophies(recipe.lstTrophy) || fan.Owns(player) || power <= (best ? best->power : 0)) continue;
    std::optional<CardList> cards = FindCards(recipe);
    if (!cards) continue;
    auto goods = StandIn::Catalogue();
    const StandIn::Goods contract = *FindIf(goods, [&](const auto& each) { return each.itemID == recipe.itemID; });
    best = {double(contract.price), power, [&fan, &recipe, contract, cards] { Make(fan, recipe, contract, *cards); }};
  }
  return best;
}

void CollectLegends(Fan& fan) {
  LegendManager& legends = LegendManager::Inst();
  legends.InitializeCard();
  legends.InitializeMaterial();
  legends.SetSelectCardType(ToInt(kKind));
  Fan::Must(OnSend_R_LEGEND_INFO(kKind));
  PacketRead info = fan.Await(PROTOCOL_TYPE::A_LEGEND_INFO);
  Fan::Must(OnRecv_A_LEGEND_INFO(info, kKind));
  for (const Legend::CardInfo& card : std::vector(legends.lstCardInfo)) {
    if (card.cardState != CardState::Complete) continue;
    Fan::Must(OnSend_R_LEGEND_REWARD(kKind, card.legendUID, Legend::RewardType::None, 0));
    PacketRead in = fan.Await(PROTOCOL_TYPE::A_LEGEND_REWARD);
    Ptr<PlayerBase> made;
    Fan::Must(OnRecv_A_LEGEND_REWARD(in, kKind, made));
  }
}

const Habit kFinishedLegends(Habit::Open, &CollectLegends);
const Purchase kLegends(&FindLegend);

}  // namespace
