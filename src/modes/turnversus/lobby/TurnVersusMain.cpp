#include "modes/turnversus/lobby/TurnVersusMain.h"

#include "modes/turnversus/TurnVersusManager.h"
#include "modes/turnversus/TurnVersusUtility.h"
#include "modes/turnversus/lobby/TurnVersusMainUI.h"
#include "modes/turnversus/messages/TurnVersusMessages.h"
#include "modes/turnversus/result/TurnVersusHistoryBoxUI.h"
#include "modes/turnversus/scene/TurnVersusScene.h"
#include "modes/turnversus/tables/TurnVersusDefineTBL.h"
#include "shell/bars/MainBottomUI.h"
#include "shell/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"

using TurnVersus::MatchInfo;

void TurnVersusMain::Enter() {
  TurnVersusSubScene::Enter();
  ui = scene.sceneUI->ActiveUI<TurnVersusMainUI>(sceneType, "TurnVersus/TurnVersusMain");
  ui->OnMatch = {this, &TurnVersusMain::OnMatch};
  ui->rowActions = {{this, &TurnVersusMain::OnPlay}, {this, &TurnVersusMain::OnInfo}, {this, &TurnVersusMain::OnPush}};
  ui->Apply();
  MainTopUI::Active(true, StringId{916000}, StringId{915050});
  MainBottomUI::Active();
}

void TurnVersusMain::Exit() {
  if (scene.sceneUI) scene.sceneUI->InActiveUI(sceneType);
}

void TurnVersusMain::Refresh() { ui->Apply(); }

void TurnVersusMain::OnMatch() {
  if (Count(TurnVersusManager::Inst().matchList) < TurnVersusDefineTBL::GetData(TurnVersusDefineTBL::Type::Max_MyTurn))
    return scene.sceneProtocol.OnSend_R_TURNVERSUS_MATCH_PLAY(0);
  MessageBoxUI::Open({.notiType = NotiType::Alert, .msg = StringId{915043}});
}

void TurnVersusMain::OnPlay(const MatchInfo& info) {
  scene.sceneProtocol.OnSend_R_TURNVERSUS_MATCH_PLAY(info.matchIDx);
}

void TurnVersusMain::OnInfo(const MatchInfo& info) {
  if (const auto* details = TurnVersusManager::Inst().GetMatchInfoEx(info.matchIDx))
    return TurnVersusHistoryBoxUI::Open(*details);
  Net::GProtocol::OnSend_R_TURNVERSUS_MATCH_INFO(info.matchIDx);
}

void TurnVersusMain::OnPush(const MatchInfo& info) {
  scene.sceneProtocol.OnSend_R_TURNVERSUS_MATCH_PUSH(info.matchIDx, ToInt(TurnVersus::Utility::GetMatchState(info)));
}
