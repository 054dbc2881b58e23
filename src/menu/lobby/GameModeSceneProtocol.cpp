#include "menu/lobby/GameModeSceneProtocol.h"

#include "app/frame/AppScene.h"
#include "app/text/TextUtility.h"
#include "economy/shop/CallBackMsg.h"
#include "menu/lobby/GameModeScene.h"
#include "menu/lobby/LobbyMessages.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "user/results/GameModeLobbyInfo.h"

using namespace Net;

void GameModeSceneProtocol::OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) {
  if (id == PROTOCOL_TYPE::A_GAMEMODE_LOBBY_INFO) return OnRecv_A_GAMEMODE_LOBBY_INFO(in);
  if (id == PROTOCOL_TYPE::A_SEASON_REMOVE_LIMIT) return OnRecv_A_SEASON_REMOVE_LIMIT(in);
  SceneProtocol::OnRecvMessage(id, in);
}

void GameModeSceneProtocol::OnSend_R_GAMEMODE_LOBBY_INFO(bool isExistSeasonData) {
  GProtocol::OnSend_R_GAMEMODE_LOBBY_INFO(isExistSeasonData);
}

void GameModeSceneProtocol::OnSend_R_SEASON_REMOVE_LIMIT() { GProtocol::OnSend_R_SEASON_REMOVE_LIMIT(); }

void GameModeSceneProtocol::OnRecv_A_GAMEMODE_LOBBY_INFO(PacketRead& in) {
  auto info = MakePtr<GameModeLobbyInfo>();
  if (GProtocol::OnRecv_A_GAMEMODE_LOBBY_INFO(in, *info).isOK() && scene) scene->ApplyLobby(info);
}

void GameModeSceneProtocol::OnRecv_A_SEASON_REMOVE_LIMIT(PacketRead& in) {
  constexpr int kNothingToLift = 1, kTooFewItems = 3;
  Result result = GProtocol::OnRecv_A_SEASON_REMOVE_LIMIT(in);
  if (result.isOK()) {
    GameModeScene::EnterSeason();
  } else if (result.server() == kTooFewItems) {
    MessageBoxUI::Open({.msgType = MsgType::OkCancel,
                        .notiType = NotiType::Question,
                        .msg = StringId{911253},
                        .onMsg = &Manage::App::CallBackMsg::OnChangeItemShopScene});
  } else if (result.server() == kNothingToLift) {
    MessageUI::Active(StringId{911251});
    AppScene::ForceLoad(SceneType::MainMenuScene);
  } else {
    MessageUI::Active(Manage::Utility::GetStringFormat(970093, result.server()));
    Log::Error("[Season] OnRecv_A_SEASON_REMOVE_LIMIT error({0})", result.ToString());
  }
}
