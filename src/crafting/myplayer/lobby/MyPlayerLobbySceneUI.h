#pragma once

#include "crafting/myplayer/lobby/MyPlayerLobbyButtonUI.h"

/// The user's slots for created players, side by side.
class MyPlayerLobbySceneUI : public UIBase {
 public:
  void Describe(Fields& f) override { FIELD(slotButtons); }
  void Apply(const std::vector<MyPlayerSlot>& slots);

  Callback<const MyPlayerSlot&> onClickLobbyButton;
  /// Gets the number of the slot.
  Callback<int> onClickDelect;

 private:
  std::vector<Ref<MyPlayerLobbyButtonUI>> slotButtons;
};
