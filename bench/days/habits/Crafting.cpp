#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/CardManager.h"
#include "cards/tables/PlayerTBL.h"
#include "crafting/legend/LegendManager.h"
#include "crafting/legend/LegendMessages.h"
#include "crafting/legend/LegendPlayerListTBL.h"
#include "standin/shop/Catalogue.h"

using namespace Net::GProtocol;
using Legend::CardState;
using Legend::MaterialInfo;

namespace {

constexpr auto kKind = Legend::CType::Legend;

/// Whom he has no place for any more fills the recipes of his own club's legends, the cheapest first.
void Register(Fan& fan) {
  for (const MaterialInfo& recipe : std::vector(LegendManager::Inst().lstMaterialInfo)) {
    const auto* legend = LegendPlayerListTBL::GetData(recipe.legendUID);
    if (recipe.cardType != ToInt(kKind) || PlayerTBL::GetData(legend->playerID)->teamNo != fan.peers.user.teamNo)
      continue;
    for (PlayerMaterial slot : recipe.lstPlayer) {
      Ptr<PlayerBase> card = Fan::CheapestFor(slot);
      if (!card) continue;
      slot.playerUID = card->uniqueID;
      Fan::Must(OnSend_R_LEGEND_UPDATE_MATERIAL(kKind, recipe.legendUID, slot));
      PacketRead in = fan.Await(PROTOCOL_TYPE::A_LEGEND_UPDATE_MATERIAL);
      Fan::Must(OnRecv_A_LEGEND_UPDATE_MATERIAL(in, kKind));
    }
  }
}

void Make(Fan& fan, const MaterialInfo& recipe) {
  fan.Stock(recipe.itemID);
  Fan::Must(OnSend_R_LEGEND_MANUFACTURE(kKind, recipe));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_LEGEND_MANUFACTURE);
  Fan::Must(OnRecv_A_LEGEND_MANUFACTURE(in, kKind));
}

/// The contract of a legend for whom nothing else is missing.
std::optional<Purchase::Offer> FindLegend(Fan& fan) {
  std::map<PlayerPosition, int> weakest = fan.WeakestStarters();
  for (const MaterialInfo& recipe : LegendManager::Inst().lstMaterialInfo) {
    if (recipe.cardType != ToInt(kKind) || recipe.itemStackCount() > 0) continue;
    const Legend::CardInfo* card = LegendManager::Inst().FindCard(recipe.legendUID);
    bool lacksOnlyContract = recipe.GetRegisterCount() == recipe.GetTotalMaterialCount() - 1;
    if (!card || card->cardState != CardState::None || !lacksOnlyContract) continue;
    const PlayerData& player = *PlayerTBL::GetData(LegendPlayerListTBL::GetData(recipe.legendUID)->playerID);
    if (!weakest.contains(player.mainPosition)) continue;
    return Purchase::Offer{double(Fan::ShelfOf(recipe.itemID).price),
                           double(player.playerStatus - weakest[player.mainPosition]),
                           [&fan, recipe] { Make(fan, recipe); }};
  }
  return {};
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
    fan.Used("legend");
  }
}

const Habit kFinishedLegends(Habit::Open, &CollectLegends);
const Habit kMaterials(Habit::Craft, &Register);
const Purchase kContracts(&FindLegend);

}  // namespace
