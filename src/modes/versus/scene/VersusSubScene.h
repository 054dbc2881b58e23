#pragma once

#include "app/frame/TStateManager.h"

class VersusScene;

/// One stage of the versus scene. It lives as long as the scene; overrides enter the base first and leave it last.
class VersusSubScene : public IState, public Tracked {
 public:
  NESTED_ENUM(Type, int, VersusMain, VersusAction, VersusSimul, FriendShipMain, FriendShipResult, MatchStart,
              MatchFinish, MatchResult)

  VersusSubScene(VersusScene& scene, Type sceneType) : scene(scene), sceneType(sceneType) {}

  void Enter() override;
  void Exit() override;
  /// True when it took the back key.
  virtual bool OnBack() { return false; }
  /// Shows the manager's records anew.
  virtual void Refresh() {}

 protected:
  VersusScene& scene;
  const Type sceneType;
};
