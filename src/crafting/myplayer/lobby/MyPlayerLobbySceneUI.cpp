/*
 * Pairs slots and buttons by index, hides the buttons left over and forwards the clicks of the
 * rest.
 */
#include "crafting/myplayer/lobby/MyPlayerLobbySceneUI.h"

#include "engine/scene/FieldList.h"

TEMPLATE("Legend/MyPlayer/MyPlayerLobbySceneUI", MyPlayerLobbySceneUI)

void MyPlayerLobbySceneUI::Apply(const std::vector<MyPlayerSlot>& slots) {
  for (int i = 0; i < Count(slotButtons); ++i) {
    MyPlayerLobbyButtonUI& button = *slotButtons[i];
    button.SetActive(HasIndex(slots, i));
    if (!HasIndex(slots, i)) continue;
    button.Apply(slots[i]);
    // Reads the scene's callback at the click, so it may be set after Apply.
    button.onClickLobbyButton = {this, [this](const MyPlayerSlot& slot) { onClickLobbyButton(slot); }};
    button.onClickDelect = {this, [this](int slotNo) { onClickDelect(slotNo); }};
  }
}
