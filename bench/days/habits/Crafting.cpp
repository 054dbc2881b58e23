#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/CardManager.h"
#include "cards/recipes/LegendPlayerListTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "crafting/legend/LegendManager.h"
#include "crafting/legend/LegendMessages.h"
#include "standin/shop/Catalogue.h"
#include "team/recipes/Production.h"

using namespace Net::GProtocol;
using Legend::CardState;
using Legend::CType;
using Legend::MaterialInfo;

namespace {

CType KindOf(const MaterialInfo& recipe) { return CType(recipe.cardType); }

const PlayerData& PlayerOf(const MaterialInfo& recipe) {
  auto* made = LegendPlayerListTBL::FindRow([&](const LegendPlayerTBLData& row) {
    return row.legendUID == recipe.legendUID && row.cardType == recipe.cardType;
  });
  return *PlayerTBL::GetData(made->playerID);
}

/// Legends and top cards are made out of other cards, by recipes. This is a place for which the fan still needs a card,
/// in one of the recipes of their own club.
struct OpenSlot {
  static std::vector<OpenSlot> Of(const Fan& fan) {
    std::vector<OpenSlot> open;
    for (const MaterialInfo& recipe : LegendManager::Inst().lstMaterialInfo) {
      if (PlayerOf(recipe).teamNo != fan.peers.user.teamNo) continue;
      for (const PlayerMaterial& slot : recipe.lstPlayer) {
        if (!slot.bRegister() && !slot.data.isValid())
          open.push_back({KindOf(recipe), recipe.legendUID, Production::HoldsTrophies(recipe.lstTrophy), slot});
      }
    }
    return open;
  }

  CType kind;
  int legendUID;
  bool hasTrophies;
  PlayerMaterial slot;
};

PacketRead AwaitOf(Fan& fan, CType kind, PROTOCOL_TYPE ofLegend, PROTOCOL_TYPE ofTopCard) {
  return fan.Await(kind == CType::Legend ? ofLegend : ofTopCard);
}

/// Fills the slots with spare cards, the cheapest first.
void Register(Fan& fan) {
  for (auto& [kind, legendUID, hasTrophies, slot] : OpenSlot::Of(fan)) {
    Ptr<PlayerBase> card = Fan::SpareFor(slot);
    if (!card) continue;
    slot.playerUID = card->uniqueID;
    Fan::Must(OnSend_R_LEGEND_UPDATE_MATERIAL(kind, legendUID, slot));
    PacketRead in =
        AwaitOf(fan, kind, PROTOCOL_TYPE::A_LEGEND_UPDATE_MATERIAL, PROTOCOL_TYPE::A_TOP_CARD_UPDATE_MATERIAL);
    Fan::Must(OnRecv_A_LEGEND_UPDATE_MATERIAL(in, kind));
  }
}

/// Buys a missing card for a recipe whose trophies the fan has, unless a card for that slot is already in the mail.
std::optional<Purchase::Offer> FindMaterial(Fan& fan) {
  // The price of a card counts as power, because the finished legend is worth all of its cards together.
  constexpr double kGoldForAPoint = 1000;
  for (const auto& [kind, legendUID, hasTrophies, slot] : OpenSlot::Of(fan)) {
    if (!hasTrophies || fan.Awaits(slot)) continue;
    if (auto offer = fan.CheapestFor(slot))
      return Purchase::Offer{double(offer->price), offer->price / kGoldForAPoint, [&fan, offer] { fan.Buy(*offer); }};
  }
  return {};
}

void Make(Fan& fan, const MaterialInfo& recipe) {
  fan.Stock(recipe.itemID);
  CType kind = KindOf(recipe);
  Fan::Must(OnSend_R_LEGEND_MANUFACTURE(kind, recipe));
  PacketRead in = AwaitOf(fan, kind, PROTOCOL_TYPE::A_LEGEND_MANUFACTURE, PROTOCOL_TYPE::A_TOP_CARD_MANUFACTURE);
  Fan::Must(OnRecv_A_LEGEND_MANUFACTURE(in, kind));
}

/// Buys the contract that a recipe asks for, and makes the card, if nothing else is missing.
std::optional<Purchase::Offer> FindContract(Fan& fan) {
  std::map<PlayerPosition, int> weakest = fan.WeakestStarters();
  for (const MaterialInfo& recipe : LegendManager::Inst().lstMaterialInfo) {
    const auto* card = FindIf(LegendManager::Inst().lstCardInfo, [&](const Legend::CardInfo& each) {
      return each.legendUID == recipe.legendUID && each.cardType == KindOf(recipe);
    });
    bool lacksOnlyContract =
        recipe.itemStackCount() == 0 && recipe.GetRegisterCount() == recipe.GetTotalMaterialCount() - 1;
    if (!card || card->cardState != CardState::None || !lacksOnlyContract) continue;
    const PlayerData& player = PlayerOf(recipe);
    if (!weakest.contains(player.mainPosition)) continue;
    return Purchase::Offer{double(Fan::ShelfOf(recipe.itemID).price),
                           double(player.playerStatus - weakest[player.mainPosition]),
                           [&fan, recipe] { Make(fan, recipe); }};
  }
  return {};
}

void Collect(Fan& fan, CType kind) {
  Fan::Must(OnSend_R_LEGEND_INFO(kind));
  PacketRead info = AwaitOf(fan, kind, PROTOCOL_TYPE::A_LEGEND_INFO, PROTOCOL_TYPE::A_TOP_CARD_INFO);
  Fan::Must(OnRecv_A_LEGEND_INFO(info, kind));
  for (const Legend::CardInfo& card : std::vector(LegendManager::Inst().lstCardInfo)) {
    if (card.cardType != kind || card.cardState != CardState::Complete) continue;
    Fan::Must(OnSend_R_LEGEND_REWARD(kind, card.legendUID, Legend::RewardType::None, 0));
    PacketRead in = AwaitOf(fan, kind, PROTOCOL_TYPE::A_LEGEND_REWARD, PROTOCOL_TYPE::A_TOP_CARD_REWARD);
    Ptr<PlayerBase> made;
    Fan::Must(OnRecv_A_LEGEND_REWARD(in, kind, made));
    fan.Used(kind == CType::Legend ? "legend" : "top card");
  }
}

void CollectCards(Fan& fan) {
  LegendManager::Inst().InitializeCard();
  LegendManager::Inst().InitializeMaterial();
  for (CType kind : {CType::Legend, CType::NewCard}) Collect(fan, kind);
}

const Habit kCraftedCards(Habit::Open, &CollectCards);
const Habit kMaterials(Habit::Craft, &Register);
const Purchase kContracts(&FindContract);
const Purchase kRecipes(&FindMaterial);

}  // namespace
