#pragma once

#include "app/frame/TSceneManager.h"
#include "team/scene/TeamManageSubSceneType.h"

class TeamManageScene;
class TeamManageSceneUI;

/// One of the places inside team management.
class TeamManageSubScene : public TSceneManager<TeamManageSubSceneType>::IScene, public Tracked {
 public:
  using Type = TeamManageSubSceneType;

  TeamManageSubScene(TeamManageScene& scene, Type type, bool isRoot, bool isBack)
      : sceneType(type), scene(scene), isRoot_(isRoot), isBack_(isBack) {}

  bool isRootScene() const override { return isRoot_; }
  bool isBackScene() const override { return isBack_; }

  void Enter() override { EnterAs(sceneType); }
  /// True when it took the back key.
  virtual bool OnBack() { return false; }
  /// Draws everything anew: cards have come or gone.
  virtual void Refresh() {}
  /// Redraws the cards shown: some have changed.
  virtual void Adjust() {}

  const Type sceneType;

 protected:
  /// For a sub-scene of several screens: `place` is the one that opens first.
  void EnterAs(Type place);
  Ref<TeamManageSceneUI> sceneUI() const;

  TeamManageScene& scene;

 private:
  bool isRoot_, isBack_;
};
