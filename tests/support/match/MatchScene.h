#pragma once

#include "match/core/GameManager.h"
#include "tests/support/GameTest.h"

/// The test match in its real scene, with all its screens. A test fails on any error that is logged.
class MatchScene : public GameTest {
 protected:
  using StateType = Match::StateType;

  ~MatchScene() override;

  /// Up to the first frame of the loaded match.
  void Start(Match::PlayModuleType module, uint64_t seed = 1);
  /// Throws, saying who waits for what, when so many seconds pass first or an error is logged.
  void PlayUntil(const std::function<bool()>& done, float seconds = 600);
  void PlayUntil(StateType state, float seconds = 600);
  /// With PICTURES set to a folder, saves this very frame there.
  void SaveFrame(std::string_view name);

  static Match::GameManager& match();

  Log::Capture log;
};
