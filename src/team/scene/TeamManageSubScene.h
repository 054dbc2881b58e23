#pragma once

#include "app/frame/SubScene.h"
#include "cards/links/TeamManageSubSceneType.h"

class TeamManageScene;

/// A sub-scene of team management, such as its first page or the editor of a roster.
class TeamManageSubScene : public SubScene<TeamManageScene, TeamManageSubSceneType> {
 public:
  using SubScene::SubScene;
  void Enter() override { EnterAs(sceneType); }
  /// Redraws everything after cards have been added or removed.
  virtual void Refresh() {}
  /// Redraws the shown cards, because some have changed.
  virtual void Adjust() {}
  /// Gives a function that restores, when the user comes back, what the screen would otherwise forget. Empty if there
  /// is nothing to restore.
  virtual std::function<void()> Restorer() { return {}; }

 protected:
  /// Enters the sub-scene. If it has several screens, `place` is the one that opens first.
  void EnterAs(Type place);
};
