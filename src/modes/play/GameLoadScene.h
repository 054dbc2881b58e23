#pragma once

#include "match/core/DataManager.h"

class GamePlayScene;

/// Builds the selected match behind the loading screen.
class GameLoadScene {
 public:
  explicit GameLoadScene(GamePlayScene& scene) : scene(scene) {}

  /// Begins to load. Returns false if the match cannot be played with its set-up.
  bool Enter();
  /// Called in each frame; returns true once the match is loaded.
  bool Execute();
  /// Stops loading, because the user leaves the scene.
  void Break();

  /// Sets up a match between the first two clubs of the league, with the user as the visitors. It is played when the
  /// program starts straight into a match, without a mode that sets one up.
  static Ptr<Match::DataManager> BuildTestMatchData();
  static inline Match::PlayModuleType testModule = Match::PlayModuleType::Single;

  /// The last step of loading: hands the match to the module that plays it, and resumes it where it was left.
  static bool StartPlay();

 private:
  bool LoadMatch();

  GamePlayScene& scene;
};
