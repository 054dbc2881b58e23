/*
 * Offers a button for each combination of occupied bases and fills the bases with batters from the
 * order of the attacking team. A button passes its state to `ActiveRunner`, which looks it up in
 * `kSituations` and asks `CheckRunnerSlotIndex` for the batter of each base.
 */
#include "devtools/cheats/cheat_runner.h"

#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/running/AttackAIManager.h"

using namespace Match;

namespace {

using enum E_PLAYER_POSITION;

struct Situation {
  BaseRunnerState state;
  const char* name;
  /// The runners' roles, beginning with the lead runner.
  std::vector<E_PLAYER_POSITION> runners;
};

const Situation kSituations[] = {
    {BaseRunnerState::None, "Bases empty", {}},
    {BaseRunnerState::Base1B, "First", {ePP_RUNNER_1B}},
    {BaseRunnerState::Base2B, "Second", {ePP_RUNNER_2B}},
    {BaseRunnerState::Base3B, "Third", {ePP_RUNNER_3B}},
    {BaseRunnerState::Base1B2B, "First and second", {ePP_RUNNER_2B, ePP_RUNNER_1B}},
    {BaseRunnerState::Base1B3B, "First and third", {ePP_RUNNER_3B, ePP_RUNNER_1B}},
    {BaseRunnerState::Base2B3B, "Second and third", {ePP_RUNNER_3B, ePP_RUNNER_2B}},
    {BaseRunnerState::BaseFull, "Bases loaded", {ePP_RUNNER_3B, ePP_RUNNER_2B, ePP_RUNNER_1B}},
};

}  // namespace

void cheat_runner::Describe(Fields& f) {
  for (const Situation& one : kSituations) f(one.name, this, [this, state = one.state] { ActiveRunner(state); });
}

void cheat_runner::ActiveRunner(BaseRunnerState state) {
  GameManager* match = TestMatch();
  if (!match) return;
  AttackAIManager& runners = *match->playerMgr.runnerMgr;
  // Clears the bases first, so that no runner from an earlier situation remains; for `None`, this
  // is all that happens.
  for (E_PLAYER_POSITION role : kRunnerRoles) runners.ActiveRunner(role, false, 0);

  auto situation = std::ranges::find(kSituations, state, &Situation::state);
  if (situation == std::end(kSituations)) return;
  // The lead runner must be the one who batted earliest, hence the order of roles in the table.
  // With the bases loaded, the offsets are -3 for third, -2 for second and -1 for first; at
  // batting order 5 these are slots 2, 3 and 4.
  int offset = -Count(situation->runners);
  for (E_PLAYER_POSITION role : situation->runners) runners.ActiveRunner(role, true, CheckRunnerSlotIndex(offset++));
}

int cheat_runner::CheckRunnerSlotIndex(int nCheck) {
  int slot = (TestMatch() ? TestMatch()->attackTeam->curBattingOrder : 0) + nCheck;
  if (slot < 0) return nCheck + kBattingOrderLength - 1;
  return slot < kBattingOrderLength ? slot : nCheck - 1;
}
