#pragma once

#include "match/core/DataManager.h"

class GamePlayScene;

/// Builds the selected match behind the loading screen.
class GameLoadScene {
 public:
  explicit GameLoadScene(GamePlayScene& scene) : scene(scene) {}

  /// False for a set-up that cannot be played.
  bool Enter();
  /// Each frame; true once the match is loaded.
  bool Execute();
  /// The scene is left before that.
  void Break();

  /// The match that is played when no mode has selected one: the league's first two clubs, the user's as the visitors.
  static Ptr<Match::DataManager> BuildTestMatchData();
  static inline Match::PlayModuleType testModule = Match::PlayModuleType::Single;

  /// The last step of loading: hands the match to its play module, and resumes it where it was left.
  static bool StartPlay();

 private:
  bool LoadMatch();

  GamePlayScene& scene;
};
