#pragma once

#include "app/frame/AppScene.h"

class TurnVersusScene;

/// One stage of the turn versus scene. It lives as long as the scene.
class TurnVersusSubScene : public IState, public Tracked {
 public:
  NESTED_ENUM(Type, int, Main, MatchStart, MatchResult, Max)

  TurnVersusSubScene(TurnVersusScene& scene, Type sceneType) : scene(scene), sceneType(sceneType) {}

  void Enter() override { AppScene::Change(ToInt(sceneType)); }
  /// True when it took the back key.
  virtual bool OnBack() { return false; }
  /// Shows the manager's records anew.
  virtual void Refresh() {}

 protected:
  TurnVersusScene& scene;
  const Type sceneType;
};
