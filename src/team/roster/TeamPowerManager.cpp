/*
 * Stores each roster's pitcher and batter power at index `roster - 1`, starting from zeros.
 */
#include "team/roster/TeamPowerManager.h"

#include "app/frame/AccountManagers.h"

ACCOUNT(TeamPowerManager)

bool TeamPowerManager::Initialize() {
  Destroy();
  return true;
}

void TeamPowerManager::SetTeamPower(int roster, int pitcher, int batter) {
  if (!HasIndex(pitcherPower, roster - 1)) return;
  pitcherPower[roster - 1] = pitcher;
  batterPower[roster - 1] = batter;
}

// A roster number without an entry counts as unchanged, so an invalid number never asks for a
// report.
bool TeamPowerManager::IsChangedTeamPower(int roster, int pitcher, int batter) const {
  return HasIndex(pitcherPower, roster - 1) &&
         (pitcherPower[roster - 1] != pitcher || batterPower[roster - 1] != batter);
}

std::array<int, 4> TeamPowerManager::GetTeamPowerAllInfo() const {
  return {pitcherPower[0], batterPower[0], pitcherPower[1], batterPower[1]};
}
