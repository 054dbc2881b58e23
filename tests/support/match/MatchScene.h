#pragma once

#include "match/core/GameManager.h"
#include "tests/support/GameTest.h"

/// A match between two clubs, as `./play --match` starts it, with all its screens. A test fails on any error that is
/// logged.
class MatchScene : public GameTest {
 protected:
  using StateType = Match::StateType;

  ~MatchScene() override;

  /// Loads the match and stops at its first frame.
  void Start(Match::PlayModuleType module, uint64_t seed = 1);
  /// Plays until `done` returns true. Throws if an error is logged, or if it takes longer than this many seconds; then
  /// the error says what each player was waiting for.
  void PlayUntil(const std::function<bool()>& done, float seconds = 600);
  void PlayUntil(StateType state, float seconds = 600);
  /// If PICTURES names a folder, saves the current frame there.
  void SaveFrame(std::string_view name);

  static Match::GameManager& match();

  Log::Capture log;
};
