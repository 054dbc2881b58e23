#pragma once

#include "match/core/DataManager.h"
#include "match/core/GameManager.h"

/// A match with a real ball in its stadium, but without screens, sound device or OpenGL. It ends with this object.
class PlayedGame {
 public:
  /// Loads the match, which begins with the first frame.
  PlayedGame(Ptr<Match::DataManager> setUp, uint64_t seed);
  PlayedGame(const PlayedGame&) = delete;
  ~PlayedGame();

  void Frame();
  /// False if the match logs an error or gets stuck first; `trouble` then says why.
  bool PlayUntil(const std::function<bool()>& done);
  /// Plays until this state begins the next time.
  bool PlayUntil(Match::StateType state);
  bool PlayToEnd() { return PlayUntil(Match::StateType::GameExit); }
  /// Describes what each player is doing, which shows who waits for whom.
  static std::string Describe();

  Match::GameManager& match() const;

  /// Runs after every frame.
  Callback<> onFrame;
  float frameLength = 1 / 60.f;
  std::string trouble;
  Log::Capture log;

 private:
  Ref<Object> world;
  Match::StateType lastState{};
  /// The seconds of game time since the current state began.
  float stateTime = 0;
};
