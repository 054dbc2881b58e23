/*
 * Rolls what comes out of packs. For players, the pack's value leads through the market tables to
 * a list, which is split into lots by kind; a weighted roll picks the lot and an even roll picks a
 * player in it. New player cards get their play style here but no unique id, which is left to the
 * code that hands them to the user. The `Peers` that the caller passes in supplies the rolls.
 */
#include "standin/packs/Draws.h"

#include "cards/staff/StaffTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "economy/shop/tables/RulePlayerMarketListTBL.h"
#include "economy/shop/tables/RulePlayerMarketTopTBL.h"
#include "standin/trade/Trades.h"

namespace StandIn {
namespace {

constexpr int kSquad = 0, kSeason = 3, kAllStar = 5, kGolden = 6, kLegend = 7;
// `kSquad` stands for these three kinds together, so they share one percentage.
constexpr std::array kSquadKinds{1, 2, 4};

struct Share {
  bool Holds(int cardKind) const { return kind == kSquad ? Contains(kSquadKinds, cardKind) : cardKind == kind; }

  int kind, percent;
};

/// How many of a hundred cards are of each kind, by the pack's `itemEffectValue`. Each entry also applies to the values
/// up to the next one.
const std::map<int, std::vector<Share>> kShares{
    {101, {{kSquad, 97}, {kSeason, 3}}},
    {102, {{kSquad, 85}, {kSeason, 12}, {kAllStar, 3}}},
    {103, {{kSquad, 60}, {kSeason, 25}, {kAllStar, 12}, {kGolden, 3}}},
    {104, {{kLegend, 100}}},
    {117, {{kSeason, 100}}},
    {121, {{kSquad, 60}, {kSeason, 25}, {kAllStar, 12}, {kGolden, 3}}},
    {131, {{kAllStar, 100}}},
};

struct Lot {
  int percent = 0;
  std::vector<int> players;
};

// Value 110 lies between 104 and 117 and so takes the shares of 104. A value below 101 has no
// shares and gives no lots.
std::vector<Lot> LotsOf(int packValue) {
  auto after = kShares.upper_bound(packValue);
  if (after == kShares.begin()) return {};
  std::vector<int> players = PlayersIn(packValue);
  std::vector<Lot> lots;
  for (const Share& share : std::prev(after)->second) {
    Lot& lot = lots.emplace_back();
    std::ranges::copy_if(players, std::back_inserter(lot.players), [&](int playerID) {
      const PlayerData* player = PlayerTBL::Find(playerID);
      return player && share.Holds(player->kind);
    });
    // A kind without players must weigh nothing, or `DrawPlayers` could roll on an empty list.
    // With value 102 and no all-stars listed, the weights are 85, 12 and 0.
    lot.percent = lot.players.empty() ? 0 : share.percent;
  }
  return lots;
}

}  // namespace

std::vector<int> PlayersIn(int packValue) {
  const RulePlayerMarketTopData* rule = RulePlayerMarketTopTBL::GetData(packValue);
  if (!rule || !rule->isValid() || rule->onOff == 0) return {};
  std::vector<int> players;
  for (const auto* row : RulePlayerMarketListTBL::GetData(rule->topType1, rule->topType2))
    players.push_back(row->playerUID);
  return players;
}

std::vector<Card> DrawPlayers(Peers& peers, int packValue, int count) {
  std::vector<Lot> lots = LotsOf(packValue);
  std::vector<int> percents;
  for (const Lot& lot : lots) percents.push_back(lot.percent);
  std::vector<Card> drawn;
  while (Count(drawn) < count) {
    std::optional<int> lot = DrawByWeight(peers, percents);
    if (!lot) throw GameError(Format("pack {0} is empty", packValue));
    const std::vector<int>& players = lots[*lot].players;
    drawn.push_back(Card::New(players[peers.Roll(Count(players))]));
    drawn.back().playStyle = DrawPlayStyle(peers);
  }
  return drawn;
}

// `players` is the function's own copy. Each drawn player is removed from it, so a list without
// duplicates gives nobody twice, and the loop ends early when the list runs out.
std::vector<Card> DrawDifferent(Peers& peers, std::vector<int> players, int count) {
  std::vector<Card> drawn;
  while (!players.empty() && Count(drawn) < count) {
    auto player = players.begin() + peers.Roll(Count(players));
    drawn.push_back(Card::New(*player));
    drawn.back().playStyle = DrawPlayStyle(peers);
    players.erase(player);
  }
  return drawn;
}

StaffCard DrawStaff(Peers& peers) {
  auto rows = StaffTBL::FindRows([](const StaffData& row) { return row.usable != 0; });
  return NewStaffCard(peers, *rows[peers.Roll(Count(rows))]);
}

}  // namespace StandIn
