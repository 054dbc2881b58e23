#pragma once

#include "ui/screens/UIManager.h"

namespace Unit {
class SceneUnitUI;
}

/// The background of the versus scene, and a slot for the screen of each sub-scene.
class VersusSceneUI : public UIManager {
 public:
  /// The overview and the screen of one mode share the first.
  NESTED_ENUM(UIType, int, VersusMain, FriendShipMain, FriendShipResult, MatchStart, MatchResult, Max)

  void Describe(Fields& f) override;
  void Init() override;

  template <class Screen>
  Ref<Screen> ActiveUI(UIType slot, const char* path) {
    return Active<Screen>(ToInt(slot), path);
  }
  void InactiveUI(UIType slot) { Inactive(ToInt(slot)); }

 private:
  Ref<Unit::SceneUnitUI> uiSceneUnit;
};
