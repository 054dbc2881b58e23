#include "team/recruit/scene/PlayerRecruitScene.h"

#include "team/recruit/PlayerRecruitAuctionScene.h"
#include "team/recruit/lobby/PlayerRecruitLobbyScene.h"
#include "team/recruit/pieces/PlayerRecruitPlayerPieceScene.h"
#include "team/recruit/scouting/PlayerRecruitScoutScene.h"
#include "ui/bars/MainTopUI.h"

SCENE("PlayerRecruitScene", PlayerRecruitScene)

void PlayerRecruitScene::OnStart() {
  Open(UI::PlayerRecruitScene, "PlayerRecruit/PlayerRecruitSceneUI");
  sceneMgr.Add(Type::Lobby, MakePtr<PlayerRecruitLobbyScene>(*this));
  sceneMgr.Add(Type::Auction, MakePtr<PlayerRecruitAuctionScene>(*this));
  sceneMgr.Add(Type::Scout, MakePtr<PlayerRecruitScoutScene>(*this));
  sceneMgr.Add(Type::PlayerPiece, MakePtr<PlayerRecruitPlayerPieceScene>(*this));
  OnChange(Type(AppScene::Inst().subSceneType), true);
}

void PlayerRecruitScene::OnDestroy() {
  HostScene::OnDestroy();
  MainTopUI::Active(false);
}

void PlayerRecruitScene::OnChange(Type type, bool bForce) { sceneMgr.Change(type, bForce); }

bool PlayerRecruitScene::OnMove(int subScene) {
  OnChange(Type(subScene));
  return true;
}

bool PlayerRecruitScene::OnBack() {
  if (sceneMgr.OnBack()) return true;
  // If the scene behind this one is the main menu, goes to this scene's lobby first.
  if (AppScene::Inst().stackCount() > 1 || sceneMgr.currentScene() == Type::Lobby) return false;
  return sceneMgr.Change(Type::Lobby, true);
}
