#pragma once

#include "match/modules/RelayPlayModule.h"

namespace Match {

/// A match of the challenge mode that the user plays by hand. Its end is shown for a moment before the match closes.
class ChallengePlayModule : public SinglePlayModule {
 public:
  PlayModuleType GetModuleType() const override { return PlayModuleType::Challenge; }
  void OnUpdate(StateType state) override;

 private:
  static constexpr float gameExitTime = 3;

  void OnEnterGameExit() override {}
};

/// A match of the challenge mode that the computer plays for the user. It is reported in text.
class ChallengeAIModule : public RelayPlayModule {
 public:
  void Initialize() override;
  PlayModuleType GetModuleType() const override { return PlayModuleType::ChallengeAI; }
};

}  // namespace Match
