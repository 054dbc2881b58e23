#pragma once

/// The state of a mission that has a reward. Lists are sorted in this order: what can be claimed comes first.
GAME_ENUM(MissionState, int, Reward, Doing, Complete)

constexpr MissionState MissionStateOf(int count, int goal, bool isReceived) {
  if (isReceived) return MissionState::Complete;
  return count < goal ? MissionState::Doing : MissionState::Reward;
}
