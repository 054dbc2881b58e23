#pragma once

#include "match/modules/RelayPlayModule.h"

namespace Match {

/// A challenge that the user plays. Its end is shown for a moment before the match closes.
class ChallengePlayModule : public SinglePlayModule {
 public:
  PlayModuleType GetModuleType() const override { return PlayModuleType::Challenge; }
  void OnUpdate(StateType state) override;

 private:
  static constexpr float gameExitTime = 3;

  void OnEnterGameExit() override {}
};

/// A challenge that is played as a relay.
class ChallengeAIModule : public RelayPlayModule {
 public:
  void Initialize() override;
  PlayModuleType GetModuleType() const override { return PlayModuleType::ChallengeAI; }
};

}  // namespace Match
