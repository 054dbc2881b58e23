#include "team/badges/deck/TeamBadgeLevels.h"

#include "cards/CardManager.h"
#include "cards/rosters/TeamAbilityTBL.h"
#include "league/tables/TeamGroupTBL.h"
#include "team/badges/TeamAbilityUtility.h"

namespace TeamBadgeLevels {

Badges GetTeamAbilityDeckInfosByTeamNo(int teamNo) {
  return TeamAbilityTBL::FindRows([&](const TeamAbilityData& badge) {
    return badge.abilityType() == TeamAbilityType::Team && badge.deckTeamNo == teamNo;
  });
}

TeamCounts GetDicMyTeamBadge(int rosterNo) {
  CardList players = CardManager::Inst().GetRosterPlayers(rosterNo);
  TeamCounts counts;
  for (const TeamGroupData& club : TeamGroupTBL::Rows()) {
    auto belongs = [&](const auto& card) { return TeamAbility::Utility::CountsForTeam(*card, club.teamGroupNo); };
    if (int count = std::ranges::count_if(players, belongs)) counts.Add(club.teamGroupNo, count);
  }
  return counts;
}

std::vector<Badges> GetTeamAbilityDeckInfos(int rosterNo) {
  std::vector<Badges> levels(GetTeamAbilityDeckInfosByTeamNo(0).size());
  for (auto [teamNo, count] : GetDicMyTeamBadge(rosterNo)) {
    Badges own = GetTeamAbilityDeckInfosByTeamNo(teamNo);
    for (int level = 0; level < std::min(Count(levels), Count(own)); ++level) {
      if (own[level]->deckPlayerCount <= count) levels[level].push_back(own[level]);
    }
  }
  return levels;
}

Badges GetLevelsWith(const TeamAbilityData* worn) {
  Badges levels = GetTeamAbilityDeckInfosByTeamNo(0);
  Badges own = worn ? GetTeamAbilityDeckInfosByTeamNo(worn->deckTeamNo) : Badges();
  for (int level = 0; level < std::min(Count(levels), Count(own)); ++level) {
    if (own[level] == worn) levels[level] = worn;
  }
  return levels;
}

}  // namespace TeamBadgeLevels
