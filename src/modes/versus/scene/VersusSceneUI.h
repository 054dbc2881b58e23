#pragma once

#include "ui/screens/HostSceneUI.h"

/// The background of the versus scene, and a slot for the screen of each sub-scene.
class VersusSceneUI : public HostSceneUI {
 public:
  /// The overview and the lobby of each mode share the slot `VersusMain`.
  NESTED_ENUM(UIType, int, VersusMain, FriendShipMain, FriendShipResult, MatchStart, MatchResult, Max)

  VersusSceneUI() : HostSceneUI(ToInt(UIType::Max)) {}

  template <class Screen>
  Ref<Screen> ActiveUI(UIType slot, const char* path) {
    return Active<Screen>(ToInt(slot), path);
  }
  void InactiveUI(UIType slot) { Inactive(ToInt(slot)); }
};
