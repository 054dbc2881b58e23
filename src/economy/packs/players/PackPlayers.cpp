#include "economy/packs/players/PackPlayers.h"

#include "cards/PlayerFactory.h"
#include "cards/utility/ItemUtility.h"
#include "economy/shop/tables/RulePlayerMarketListTBL.h"
#include "economy/shop/tables/RulePlayerMarketTopTBL.h"
#include "economy/shop/tables/RuleRosterTBL.h"
#include "economy/shop/tables/RuleTeamItemListTBL.h"
#include "user/items/ItemTBL.h"

namespace Manage::Utility {
namespace {

constexpr int kMostRosterSteps = 100;
// Ends the search if, by a mistake in the tables, a pack contains itself.
constexpr int kMostPackDepth = 4;

std::vector<const RulePlayerMarketListData*> MarketRows(const ItemTBLData& item) {
  auto* top = RulePlayerMarketTopTBL::GetData(item.itemEffectValue);
  if (!top || !top->isValid() || top->onOff == 0) return {};
  return RulePlayerMarketListTBL::GetData(top->topType1, top->topType2);
}

const RuleRosterData* RosterStep(const ItemTBLData& item, int step) {
  auto* rule = RuleRosterTBL::GetData(item.itemEffectValue, step);
  return rule && rule->isValid() ? rule : nullptr;
}

/// Runs the test on the pack. If the user chooses a team with it, there is one pack for each team, and all of them have
/// to pass.
bool EveryPackPasses(int itemUID, bool (*test)(const ItemTBLData&), int depth = 0) {
  auto* item = GetItemData(itemUID);
  if (!item || depth > kMostPackDepth) return false;
  if (!item->IsSelectTeamCardPack()) return test(*item);
  auto packs = RuleTeamItemListTBL::GetDataList(item->itemEffectValue);
  return !packs.empty() &&
         std::ranges::all_of(packs, [&](auto* pack) { return EveryPackPasses(pack->itemID, test, depth + 1); });
}

void AddNewCard(CardList& cards, int playerID) {
  if (auto card = PlayerFactory::BuildNewCardEnchant(playerID)) cards.push_back(card);
}

}  // namespace

bool IsMarketPlayerListItem(int itemUID) {
  return EveryPackPasses(itemUID, [](const ItemTBLData& item) { return !MarketRows(item).empty(); });
}

std::optional<CardList> GetMarketPlayerList(int itemUID) {
  auto* item = GetItemData(itemUID);
  if (!item) return {};
  auto rows = MarketRows(*item);
  if (rows.empty()) return {};
  CardList players;
  for (auto* row : rows) AddNewCard(players, row->playerUID);
  return players;
}

bool IsRosterPlayerListItem(int itemUID) {
  return EveryPackPasses(itemUID, [](const ItemTBLData& item) { return RosterStep(item, 0) != nullptr; });
}

std::optional<CardList> GetRosterPlayerList(int itemUID) {
  auto* item = GetItemData(itemUID);
  if (!item) return {};
  CardList players;
  for (int step = 0; step < kMostRosterSteps; ++step) {
    auto* rule = RosterStep(*item, step);
    if (!rule) break;
    for (int playerID : std::span(rule->playerID).first(rule->playerCount())) AddNewCard(players, playerID);
  }
  return players;
}

}  // namespace Manage::Utility
