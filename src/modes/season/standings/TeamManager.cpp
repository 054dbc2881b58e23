#include "modes/season/standings/TeamManager.h"

#include "app/helpers/Lists.h"
namespace Season {

void TeamManager::AddTeam(Ptr<Team> team) {
  if (team) teams.push_back(std::move(team));
}

Ptr<Team> TeamManager::FindTeam(int tID) const {
  return FirstOrEmpty(teams, [&](const auto& team) { return team->teamID == tID; });
}

Ptr<Team> TeamManager::FindTeamBySeedNo(int seedNo) const {
  return FirstOrEmpty(teams, [&](const auto& team) { return team->seedNo == seedNo; });
}

std::vector<Ptr<Team>> TeamManager::TeamsOf(int league) const {
  return Those(teams, [&](const auto& team) { return league < 1 || team->league() == league; });
}

std::vector<int> TeamManager::leagues() const {
  std::vector<int> found;
  for (const auto& team : teams) {
    if (!Contains(found, team->league())) found.push_back(team->league());
  }
  return found;
}

}  // namespace Season
