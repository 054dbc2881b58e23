#pragma once

#include "menu/lobby/GameModeSelectUI.h"

/// The screen on which the user chooses a game mode: a backdrop for `GameModeSelectUI`.
class GameModeSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  void Apply(const Ptr<Net::GameModeLobbyInfo>& info);
  void RefreshClubWarInfo();

  Callback<GameModeSelectUI::BTN> onClickAction;

 private:
  void OnClickAction(GameModeSelectUI::BTN btn) { onClickAction(btn); }

  Ref<Object> goRoot_GameMode;
  Ref<GameModeSelectUI> uiGameModeSelect;
};
