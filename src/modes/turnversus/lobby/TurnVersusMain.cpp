/*
 * Runs the lobby: `Enter` connects the screen's buttons to the handlers here, and these send the
 * requests or open a box. Starting a new match and going on with an open one share `SendPlay`.
 * While the lobby is open, refresh events ask the server for the matches again; `Exit` ends that.
 */
#include "modes/turnversus/lobby/TurnVersusMain.h"

#include "engine/scene/World.h"
#include "modes/turnversus/TurnVersusManager.h"
#include "modes/turnversus/TurnVersusUtility.h"
#include "modes/turnversus/lobby/TurnVersusMainUI.h"
#include "modes/turnversus/messages/TurnVersusMessages.h"
#include "modes/turnversus/result/TurnVersusHistoryBoxUI.h"
#include "modes/turnversus/scene/TurnVersusScene.h"
#include "modes/turnversus/tables/TurnVersusDefineTBL.h"
#include "net/Packet.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/RefreshUI.h"

namespace GProtocol = Net::GProtocol;
using TurnVersus::MatchInfo;

namespace {

// Takes the place of a match id in `SendPlay`, so no real match may have the id 0.
constexpr uint32_t kNewMatch = 0;
constexpr const char* kTurnKey = "TurnVersusMain";

void SendPlay(uint32_t matchID) {
  TurnVersusManager& turnVs = TurnVersusManager::Inst();
  GProtocol::OnSend_R_TURNVERSUS_MATCH_PLAY(matchID == kNewMatch, turnVs.playRoster, matchID);
  // The coming turn makes the stored details outdated. Without them, `OnInfo` asks the server
  // again.
  turnVs.RemoveMatchInfoEx(matchID);
}

/// Updates the list of open matches, but not while a turn is about to start: the request tells the server that the user
/// is back in the lobby, so the server would forget the turn.
void AskForMatches() {
  // Covers both stages of a start: the play request is still locked, or the next scene is already
  // loading.
  bool isTurnComing = Packet::IsLock(PROTOCOL_TYPE::R_TURNVERSUS_MATCH_PLAY) || World::Inst().isLoadingScene();
  if (!isTurnComing) GProtocol::OnSend_R_TURNVERSUS_USER_INFO(/*isAwaited*/ false);
}

}  // namespace

void TurnVersusMain::Enter() {
  constexpr StringId kGameModes{916000}, kTurnVersus{915050};
  TurnVersusSubScene::Enter();
  ui = scene.sceneUI->ActiveUI<TurnVersusMainUI>(sceneType, "TurnVersus/TurnVersusMain");
  ui->OnMatch = {this, &TurnVersusMain::OnMatch};
  // The order matters, as the actions carry no names: play, info, push.
  ui->rowActions = {{this, &TurnVersusMain::OnPlay}, {this, &TurnVersusMain::OnInfo}, {this, &TurnVersusMain::OnPush}};
  ui->Apply();
  MainTopUI::Active(true, kGameModes, kTurnVersus);
  MainBottomUI::Active();
  // Both events share one key, so the single `Remove` in `Exit` drops them together.
  for (RefreshType type : {RefreshType::TurnVersus_Turn, RefreshType::Attendance})
    RefreshUI::Register(kTurnKey, type, &AskForMatches);
}

void TurnVersusMain::Exit() {
  RefreshUI::Remove(kTurnKey);
  // The scene's UI may already be gone when the lobby is left.
  if (scene.sceneUI) scene.sceneUI->InActiveUI(sceneType);
}

void TurnVersusMain::Refresh() { ui->Apply(); }

void TurnVersusMain::OnMatch() {
  constexpr StringId kTooManyMatches{915043};
  // The limit is exclusive: with a limit of 20, the user can start a match while 19 are listed,
  // but not while 20 are.
  if (Count(TurnVersusManager::Inst().matchList) < TurnVersusDefineTBL::GetData(TurnVersusDefineTBL::Type::Max_MyTurn))
    return SendPlay(kNewMatch);
  MessageBoxUI::Open({.notiType = NotiType::Alert, .msg = kTooManyMatches});
}

void TurnVersusMain::OnPlay(const MatchInfo& info) { SendPlay(info.matchIDx); }

void TurnVersusMain::OnInfo(const MatchInfo& info) {
  // Details that are already stored open at once; otherwise this only sends the request, and no
  // box opens here.
  if (const auto* details = TurnVersusManager::Inst().GetMatchInfoEx(info.matchIDx))
    return TurnVersusHistoryBoxUI::Open(*details);
  GProtocol::OnSend_R_TURNVERSUS_MATCH_INFO(info.matchIDx);
}

void TurnVersusMain::OnPush(const MatchInfo& info) {
  auto state = uint8_t(ToInt(TurnVersus::Utility::GetMatchState(info)));
  // Remembers the match only if the request went out, so a failed one leaves `pushedMatch` as it
  // was.
  if (GProtocol::OnSend_R_TURNVERSUS_MATCH_PUSH(info.matchIDx, state).isOK()) scene.pushedMatch = info.matchIDx;
}
