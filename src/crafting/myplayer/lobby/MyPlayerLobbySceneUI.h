#pragma once

#include "crafting/myplayer/lobby/MyPlayerLobbyButtonUI.h"

/// The slots side by side.
class MyPlayerLobbySceneUI : public UIBase {
 public:
  void Describe(Fields& f) override { FIELD(slotButtons); }
  void Apply(const std::vector<MyPlayerSlot>& slots);

  Callback<const MyPlayerSlot&> onClickLobbyButton;
  /// Takes the slot's number.
  Callback<int> onClickDelect;

 private:
  std::vector<Ref<MyPlayerLobbyButtonUI>> slotButtons;
};
