/*
 * Keeps one team for each user code: an added team first removes its namesake and then goes to the
 * end of the list.
 */
#include "match/core/TeamManager.h"

namespace Match {

bool TeamManager::Initialize() {
  Cleanup();
  return true;
}

void TeamManager::AddTeam(Ptr<TeamInfo> team) {
  if (!team) return;
  RemoveTeam(team->userCode);
  gameTeams.push_back(std::move(team));
}

void TeamManager::RemoveTeam(int userCode) {
  std::erase_if(gameTeams, [&](const Ptr<TeamInfo>& team) { return team->userCode == userCode; });
}

}  // namespace Match
