#pragma once

#include "app/frame/IScene.h"
#include "menu/lobby/GameModeSelectUI.h"
#include "net/IProtocol.h"

class GameModeSceneUI;
namespace Net {
struct GameModeLobbyInfo;
}

/// The lobby from which the user picks a game mode.
class GameModeScene : public Component, public IScene {
 public:
  bool OnBack() override { return false; }
  bool OnMove(int /*subScene*/) override { return true; }

  void ApplyLobby(const Ptr<Net::GameModeLobbyInfo>& info);
  void OnClickAction(GameModeSelectUI::BTN btn);
  /// Opens the season's scene. The caller has made sure that the user doesn't have to wait for a new season.
  static void EnterSeason();

 protected:
  void OnStart() override;
  void OnDestroy() override;

 private:
  void Initialize();
  void Refresh_RemoveLimit();
  void Refresh_ClubWarEvent();

  SceneProtocol<GameModeScene> sceneProtocol;
  Ref<GameModeSceneUI> sceneUI;
};
