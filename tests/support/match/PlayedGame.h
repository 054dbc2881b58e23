#pragma once

#include "match/core/DataManager.h"
#include "match/core/GameManager.h"

/// A match with a real ball in its stadium, but without screens, sound device or OpenGL. It lasts as long as this does.
class PlayedGame {
 public:
  /// Loads it; the first frame begins it.
  PlayedGame(Ptr<Match::DataManager> setUp, uint64_t seed);
  PlayedGame(const PlayedGame&) = delete;
  ~PlayedGame();

  void Frame();
  /// False when the match logs an error or stands still first; `trouble` then says why.
  bool PlayUntil(const std::function<bool()>& done);
  /// Up to the next beginning of that state.
  bool PlayUntil(Match::StateType state);
  bool PlayToEnd() { return PlayUntil(Match::StateType::GameExit); }
  /// Who is doing what, and so who waits for what.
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
  /// Seconds of game time since that state began.
  float stateTime = 0;
};
