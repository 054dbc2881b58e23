#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/CardManager.h"
#include "cards/PlayerFactory.h"
#include "cards/tables/PlayerTBL.h"
#include "crafting/legend/LegendManager.h"
#include "crafting/legend/LegendMessages.h"
#include "crafting/legend/LegendPlayerListTBL.h"
#include "crafting/materials/Production.h"
#include "standin/mail/Mails.h"
#include "standin/shop/Catalogue.h"

using namespace Net::GProtocol;
using Legend::CardState;
using Legend::MaterialInfo;

namespace {

constexpr auto kKind = Legend::CType::Legend;

/// What his own club's legends still ask for.
struct OpenSlot {
  static std::vector<OpenSlot> Of(const Fan& fan) {
    std::vector<OpenSlot> open;
    for (const MaterialInfo& recipe : LegendManager::Inst().lstMaterialInfo) {
      const auto* legend = LegendPlayerListTBL::GetData(recipe.legendUID);
      if (recipe.cardType != ToInt(kKind) || PlayerTBL::GetData(legend->playerID)->teamNo != fan.peers.user.teamNo)
        continue;
      for (const PlayerMaterial& slot : recipe.lstPlayer) {
        if (!slot.bRegister() && !slot.data.isValid())
          open.push_back({recipe.legendUID, Production::HoldsTrophies(recipe.lstTrophy), slot});
      }
    }
    return open;
  }

  int legendUID;
  bool hasTrophies;
  PlayerMaterial slot;
};

/// Whom he has no place for any more fills them, the cheapest first.
void Register(Fan& fan) {
  for (auto& [legendUID, hasTrophies, slot] : OpenSlot::Of(fan)) {
    CardList cards = LegendManager::GetRegisterPossibleList(slot);
    std::erase_if(cards, [](const auto& card) { return card->isLock || card->IsIncludeToRoster(); });
    if (cards.empty()) continue;
    slot.playerUID = (*std::ranges::min_element(cards, {}, &PlayerBase::price))->uniqueID;
    Fan::Must(OnSend_R_LEGEND_UPDATE_MATERIAL(kKind, legendUID, slot));
    PacketRead in = fan.Await(PROTOCOL_TYPE::A_LEGEND_UPDATE_MATERIAL);
    Fan::Must(OnRecv_A_LEGEND_UPDATE_MATERIAL(in, kKind));
  }
}

std::optional<Auction::DefaultInfo> CheapestFor(Fan& fan, const PlayerMaterial& slot) {
  constexpr int kHighestOnSale = 3;
  std::optional<Auction::DefaultInfo> cheapest;
  auto accepts = [&](int playerID, int enchant) {
    return slot.Accepts(*PlayerFactory::BuildNewCard(playerID, enchant, 0));
  };
  for (const PlayerData& player : PlayerTBL::Rows()) {
    if (player.teamNo != fan.peers.user.teamNo || !accepts(player.playerID, kHighestOnSale)) continue;
    for (const Auction::DefaultInfo& offer : fan.OffersOf(player.playerID)) {
      bool isBetter = offer.count > 0 && (!cheapest || offer.price < cheapest->price);
      if (isBetter && accepts(player.playerID, offer.enchant)) cheapest = offer;
    }
  }
  return cheapest;
}

/// Once he has a recipe's trophy he looks for the players on the market, one for each slot until his mail has come.
std::optional<Purchase::Offer> FindMaterial(Fan& fan) {
  // The legend is worth all of them.
  constexpr double kGoldForAPoint = 1000;
  const auto& mails = fan.peers.user.Of<StandIn::Mails>().held;
  for (const auto& [legendUID, hasTrophies, slot] : OpenSlot::Of(fan)) {
    auto fits = [&](const StandIn::Mail& mail) {
      return mail.player.playerID != 0 && slot.Accepts(*mail.player.Build());
    };
    if (!hasTrophies || std::ranges::any_of(mails, fits)) continue;
    if (auto offer = CheapestFor(fan, slot))
      return Purchase::Offer{double(offer->price), offer->price / kGoldForAPoint, [&fan, offer] { fan.Buy(*offer); }};
  }
  return {};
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
const Habit kMaterials(Habit::Field, &Register);
const Purchase kContracts(&FindLegend);
const Purchase kRecipes(&FindMaterial);

}  // namespace
