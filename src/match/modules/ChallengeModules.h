#pragma once

#include "match/modules/RelayPlayModule.h"

namespace Match {

/// A challenge that the user plays; it lingers a moment before it is left.
class ChallengePlayModule : public SinglePlayModule {
 public:
  PlayModuleType GetModuleType() const override { return PlayModuleType::Challenge; }
  void OnUpdate(StateType state) override;

 private:
  static constexpr float gameExitTime = 3;

  void OnEnterGameExit() override {}
};

/// A challenge that is told as a relay.
class ChallengeAIModule : public RelayPlayModule {
 public:
  void Initialize() override;
  PlayModuleType GetModuleType() const override { return PlayModuleType::ChallengeAI; }
};

}  // namespace Match
