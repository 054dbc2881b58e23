#pragma once

#include "match/core/GameInfo.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/running/RunningTypes.h"
#include "match/running/tables/AIRunnerConstTBL.h"

/// Short names and helpers that the source files about runners share.
namespace Running {

using Match::EditInfo;
using Match::Game;
using Match::Info;
using Role = E_PLAYER_POSITION;
using enum E_PLAYER_POSITION;

inline float Tuning(AIRunnerConstType key) { return AIRunnerConstTBL::GetData(key); }

/// The slot of a role: 0 for the batter, 1 to 3 for the runners, empty for anybody else.
inline std::optional<int> SlotOf(Role role) {
  if (role < ePP_BATTER || role > ePP_RUNNER_3B) return {};
  return ToInt(role) - ToInt(ePP_BATTER);
}
inline Role RoleAt(int slot) { return static_cast<Role>(ToInt(ePP_BATTER) + slot); }

// These give the state of a runner who runs to a base, who returns to it, and who stands on it; `None` if there is no
// such state.
inline E_RUN_STATE RunTo(int base) {
  using enum E_RUN_STATE;
  return AtOrEmpty(std::array{None, RunTo1B, RunTo2B, RunTo3B, RunToH}, base);
}
inline E_RUN_STATE ReturnTo(int base) {
  using enum E_RUN_STATE;
  return AtOrEmpty(std::array{None, Return1B, Return2B, Return3B}, base);
}
inline E_RUN_STATE OnBase(int base) {
  using enum E_RUN_STATE;
  return AtOrEmpty(std::array{None, OnBase1B, OnBase2B, OnBase3B, OnBaseH}, base);
}

/// True if the runner on base 1, 2 or 3 has the order to steal; can be set.
inline bool& StealOrder(int base) {
  auto& orders = Match::EditInfo().stealInfo;
  return base == 1 ? orders.steal1Bto2B : base == 2 ? orders.steal2Bto3B : orders.steal3BtoHome;
}

}  // namespace Running
