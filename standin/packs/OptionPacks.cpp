/*
 * Prices and draws packs whose list of players the buyer narrows down by up to four choices. A
 * choice's index in `chosen` plus one is its filter type; with the pack's item it leads to a table
 * row that holds both the surcharge and the condition. `PlayersIn` skips a choice that has no row,
 * so only `SurchargeFor` reveals that the pack doesn't offer it.
 */
#include "standin/packs/OptionPacks.h"

#include "cards/tables/PlayerTBL.h"
#include "economy/shop/tables/RulePlayerOptionListTBL.h"
#include "economy/shop/tables/RulePlayerOptionTBL.h"
#include "league/tables/TeamGroupTBL.h"
#include "standin/packs/Draws.h"
#include "standin/trade/Trades.h"
#include "user/items/ItemTBL.h"

namespace StandIn {
namespace {

using Filter = ShopOptionFilterType;
constexpr int kPitchers = 2;

const RulePlayerOptionListData* OptionsOf(int itemID) {
  const RulePlayerOptionData* rule = RulePlayerOptionTBL::GetData(ItemTBL::GetData(itemID)->itemEffectValue);
  return rule ? RulePlayerOptionListTBL::GetData(rule->optionType) : nullptr;
}

const OptionFilterInfo* FindOption(int itemID, Filter filter, int place) {
  const RulePlayerOptionListData* options = OptionsOf(itemID);
  return options ? FindIf(options->filterInfoList,
                          [&](const auto& row) { return row.filterType == filter && row.optionIndex == place; })
                 : nullptr;
}

bool Fits(const PlayerData& player, const OptionFilterInfo& option) {
  const TeamGroupData* club = TeamGroupTBL::Find(player.teamNo);
  // The division rounds down: a status of 566 gives an overall of 80, which still fits an option
  // from 75 to 80, as both ends of the range count.
  int overall = player.playerStatus / 7;
  switch (option.filterType) {
    case Filter::League:
      return club && club->teamLeague == option.optionValue1;
    case Filter::Division:
      return club && club->teamDivision == option.optionValue1;
    case Filter::Position:
      return player.isPitcher() == (option.optionValue1 == kPitchers);
    default:
      return option.optionValue1 <= overall && overall <= option.optionValue2;
  }
}

}  // namespace

bool IsOptionPack(int itemID) {
  const ItemTBLData* item = ItemTBL::Find(itemID);
  return item && item->effectCategory() == ITEM_EFFECT_CATEGORY::OptionCardPack;
}

std::optional<int> PackOptions::SurchargeFor(int itemID) const {
  int surcharge = 0;
  for (int i = 0; i < std::ssize(chosen); ++i) {
    auto filter = Filter(i + 1);
    // Zero means no choice and costs nothing, except for overall: there the pack needs a row with
    // index 0, and without one there is no price at all.
    if (chosen[i] == 0 && filter != Filter::Overall) continue;
    const OptionFilterInfo* option = FindOption(itemID, filter, chosen[i]);
    if (!option) return std::nullopt;
    surcharge += int(option->optionCost);
  }
  return surcharge;
}

std::vector<int> PackOptions::PlayersIn(int itemID) const {
  std::vector<int> players = StandIn::PlayersIn(ItemTBL::GetData(itemID)->itemEffectValue);
  for (int i = 0; i < std::ssize(chosen); ++i) {
    const OptionFilterInfo* option = FindOption(itemID, Filter(i + 1), chosen[i]);
    if (option) std::erase_if(players, [&](int id) { return !Fits(*PlayerTBL::GetData(id), *option); });
  }
  return players;
}

std::vector<Card> PackOptions::Draw(Peers& peers, int itemID, int count) const {
  std::vector<int> players = PlayersIn(itemID);
  if (players.empty()) throw GameError(Format("pack {0} holds nobody like that", itemID));
  std::vector<Card> drawn;
  // Each card is drawn from the whole list, so the same player can come up more than once.
  for (; count > 0; --count) {
    drawn.push_back(Card::New(players[peers.Roll(Count(players))]));
    drawn.back().playStyle = DrawPlayStyle(peers);
  }
  return drawn;
}

}  // namespace StandIn
