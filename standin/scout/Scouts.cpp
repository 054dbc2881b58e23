#include "standin/scout/Scouts.h"

#include "cards/PlayerFactory.h"
#include "cards/tables/PlayerDefineKindTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "league/tables/TeamGroupTBL.h"
#include "standin/Seconds.h"
#include "standin/keeping/KeptAsJson.h"
#include "standin/trade/Trades.h"
#include "team/recruit/scouting/ScoutTables.h"

USER_KEEPS(Scouts)

namespace StandIn {
namespace {

struct Candidate {
  int playerID, overall;
};

bool MayFind(const ManageScoutSendData& scout, const PlayerData& player, int overall) {
  const PlayerDefineKindData* kind = PlayerDefineKindTBL::GetKindData(player.kind);
  if (!kind || kind->isNoTransfer()) return false;
  if (!scout.btAllEmblem && !Contains(scout.lstCardEmblemName, kind->iconName64)) return false;
  return scout.nOverallMin <= overall && overall <= scout.nOverallMax;
}

/// How many players the scout looks at for each one that he brings; he takes the best of them. For four times the price
/// he looks at twice as many.
int LooksOf(const ManageScoutSendData& scout) {
  constexpr int kDiamond = 200;
  constexpr double kGoldForOneMore = 200;
  ScoutPrice price = scout.price();
  int gold = price.amount * (price.kind == ScoutCostKind::Diamond ? kDiamond : 1);
  return 1 + int(std::lround(std::sqrt(gold / kGoldForOneMore)));
}

/// What it costs to sign a player whom a scout has found: gold, rounded down to hundreds.
int64_t PriceOf(Peers& peers, int playerID) {
  int percent = ScoutTerms::kLeast + peers.Roll(ScoutTerms::kMost - ScoutTerms::kLeast + 1);
  return MarketPrice(playerID, 1, 0) * percent / 10000 * 100;
}

}  // namespace

int Scouts::Trip::secondsLeft() const { return SecondsUntil(endsAt); }
int Scouts::secondsToFree() const { return SecondsUntil(freeAt); }

Scouts::Trip* Scouts::FindTrip(int scoutKind) {
  auto trip = trips.find(scoutKind);
  return trip != trips.end() && trip->second.secondsLeft() > 0 ? &trip->second : nullptr;
}

bool Fits(const PlayerData& player, const ManageScoutOptionData& option) {
  constexpr int kBatters = 1;
  const TeamGroupData* club = TeamGroupTBL::Find(player.teamNo);
  switch (option.scoutOptionType) {
    case SCOUTER_OPTION_TYPE::eSOT_PLAYER:
      return player.isPitcher() == (option.scoutOptionValue != kBatters);
    case SCOUTER_OPTION_TYPE::eSOT_LEAGUE:
      return club && club->teamLeague == option.scoutOptionValue;
    default:
      return club && club->teamDivision == option.scoutOptionValue;
  }
}

std::vector<Scouts::Found> DrawFound(Peers& peers, const ManageScoutSendData& scout, const std::vector<int>& options) {
  constexpr int kMostFound = 4;
  std::vector<Candidate> candidates;
  for (const PlayerData& player : PlayerTBL::Rows()) {
    bool fits = std::ranges::all_of(options, [&](int id) {
      const auto* option = ManageScoutOptionTBL::FindRow(&ManageScoutOptionData::scoutOptionID, id);
      return !option || Fits(player, *option);
    });
    int overall = fits ? PlayerFactory::BuildNewCardEnchant(player.playerID)->overall() : 0;
    if (fits && MayFind(scout, player, overall)) candidates.push_back({player.playerID, overall});
  }
  std::vector<Scouts::Found> found;
  while (Count(found) < kMostFound && !candidates.empty()) {
    auto best = candidates.begin() + peers.Roll(Count(candidates));
    for (int look = 1; look < LooksOf(scout); ++look) {
      auto other = candidates.begin() + peers.Roll(Count(candidates));
      if (other->overall > best->overall) best = other;
    }
    found.push_back({best->playerID, DrawPlayStyle(peers), PriceOf(peers, best->playerID)});
    candidates.erase(best);
  }
  return found;
}

}  // namespace StandIn
