#include "menu/lobby/GameModeSceneUI.h"

#include "engine/layout/Template.h"

TEMPLATE("GameMode/GameModeSceneUI", GameModeSceneUI)

void GameModeSceneUI::Describe(Fields& f) { FIELD(goRoot_GameMode); }

void GameModeSceneUI::Init() {
  uiGameModeSelect = MakeUI<GameModeSelectUI>(goRoot_GameMode, "GameMode/GameModeSelectUI");
}

void GameModeSceneUI::Apply(const Ptr<Net::GameModeLobbyInfo>& info) {
  if (!uiGameModeSelect) return;
  uiGameModeSelect->Apply(info);
  uiGameModeSelect->onClickAction = {this, &GameModeSceneUI::OnClickAction};
}

void GameModeSceneUI::RefreshClubWarInfo() {
  if (uiGameModeSelect) uiGameModeSelect->RefreshClubWarInfo();
}
