/*
 * Searches a list of player rows that is kept in memory. `Setting` builds and sorts it, and a
 * search by filter does so itself if the list is empty. Results keep the list's order. Name hashes
 * are computed during searches by name and stay in the entries until `Refresh` or the next
 * `Setting`.
 */
#include "cards/PlayerSearch.h"

#include "cards/StatUnit.h"
#include "cards/tables/PlayerDefineKindTBL.h"
#include "cards/tables/PlayerTBL.h"

// The text is put in lower case because `PlayerName` hashes its names that way. An empty text
// gives `nameNo` 0, which turns the name test off.
PlayerSearch::Filter::Filter(std::string_view text, int kind, int minYear, int maxYear, std::vector<int> teams,
                             std::vector<PlayerPosition> positions)
    : name(ToLower(text)),
      nameNo(name.empty() ? 0 : TextHash(name)),
      kind(kind),
      minYear(minYear),
      maxYear(maxYear),
      lstTeam(std::move(teams)),
      lstPos(std::move(positions)) {}

PlayerSearch::Filter::Filter(const Auction::SearchInfo& info)
    : Filter(info.name, info.kind, info.minYear, info.maxYear, info.lstTeam, info.lstPosition) {
  oldPlayer = info.oldPlayer;
  statType = info.statType;
  statIndex = info.statIndex;
  minStat = info.minStat;
  maxStat = info.maxStat;
}

bool PlayerSearch::Filter::IsYear(int year) const {
  if (minYear == 0 || (minYear < 0 && !oldPlayer)) return true;
  // `maxYear` holds for old players too. With 2010 to 2015 and `oldPlayer` set, 1995 and 2012
  // pass, but 2005 does not.
  return year <= maxYear && (year >= minYear || (oldPlayer && year < 2000));
}

bool PlayerSearch::PlayerInfo::Filtering(const Filter& filter) {
  if (filter.nameNo != 0 && !HasName(filter)) return false;
  // The range, which includes both ends, is used only if its lower end is above 0 and its upper
  // end is not 0.
  if (filter.minStat > 0 && filter.maxStat != 0 && filter.statType != StatType::None) {
    int stat = GetStat(filter.statType, filter.statIndex);
    if (stat < filter.minStat || stat > filter.maxStat) return false;
  }
  return filter.IsYear(player->year) && (filter.kind == 0 || filter.kind == player->kind) &&
         (team < 1 || filter.IsTeam(team)) && filter.IsPosition(player->mainPosition);
}

bool PlayerSearch::PlayerInfo::HasName(const Filter& filter) {
  // Hidden rows are left out only when a name is searched for; a search without a name still finds
  // them.
  if (player->hideOff == 0) return false;
  const PlayerName* forms[] = {&player->nameData, &player->fullNameData, &player->firstNameData, &player->lastNameData};
  for (int form = 0; form < Count(forms); ++form) {
    if (nameHashes[form] == 0) nameHashes[form] = forms[form]->GetHashCode();
    // Different names can have the same hash, so a match is confirmed by comparing the texts.
    if (nameHashes[form] == filter.nameNo && ToLower(forms[form]->GetString()) == filter.name) return true;
  }
  return false;
}

int PlayerSearch::PlayerInfo::GetStat(StatType type, int index) const {
  if (type == StatType::Batter) return AtOrEmpty(player->batterStat, index);
  if (type == StatType::Pitcher) return AtOrEmpty(player->pitcherStat, index);
  return type == StatType::PitchType ? GetPitchStat(index) : 0;
}

int PlayerSearch::PlayerInfo::GetPitchStat(int column) const {
  // A temporary layer does the averaging, so only slots that hold a pitch count. A column outside
  // 0 to 3 converts to `Max` and gives 0.
  StatUnit base;
  base.pitchStats = player->pitchStat;
  return base.GetPitchStat(ConvertStatType(PlayerStatPitcherPitch{column}));
}

std::vector<int> PlayerSearch::Action(const Filter& filter) {
  if (!isValid()) Setting();
  std::vector<int> playerIDs;
  for (PlayerInfo& info : lstPlayer) {
    if (info.Filtering(filter)) playerIDs.push_back(info.player->playerID);
  }
  return playerIDs;
}

std::vector<int> PlayerSearch::Action(int playerID) {
  Setting();
  const PlayerData* wanted = PlayerTBL::GetData(playerID);
  if (!wanted) return {};
  // The full name is compared with all four forms of each player's name, so a player also passes
  // if only his card name equals it. The zeros and empty lists switch the other criteria off.
  std::vector<int> playerIDs = Action(Filter(wanted->fullName(), 0, 0, 0, {}, {}));
  std::erase_if(playerIDs, [&](int id) { return PlayerTBL::GetData(id)->isPitcher() != wanted->isPitcher(); });
  return playerIDs;
}

void PlayerSearch::Setting() {
  Cleanup();
  lstPlayer.reserve(PlayerTBL::GetCount());
  for (const PlayerData& data : PlayerTBL::GetPlayerDataList()) {
    const auto* kind = PlayerDefineKindTBL::GetKindData(data.kind);
    lstPlayer.push_back({PlayerTBL::Keep(&data), kind && kind->isAuctionJoker() ? 0 : data.teamNo});
  }
  // Players of equal strength stay in the table's order, because the sort is stable.
  std::ranges::stable_sort(lstPlayer, std::greater(), [](const PlayerInfo& info) { return info.player->playerStatus; });
}

void PlayerSearch::Refresh() {
  // A hash of 0 makes `HasName` compute it again from the current text; the list and its order
  // stay.
  for (PlayerInfo& info : lstPlayer) info.nameHashes = {};
}
