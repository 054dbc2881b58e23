/*
 * Directs the messages that arrive during a match to the code of the mode being played. Messages
 * of the game server go through a switch, and those of the live-match server are offered to the
 * current live match; what neither handles goes on to the global protocol. `Initialize` takes over
 * the callback for live messages and `Destroy` gives it back, so the two have to be called as a
 * pair. `BindKeeper` covers the other direction, in which the match reports to the server.
 */
#include "match/core/scene/GamePlaySceneProtocol.h"

#include "app/frame/AppScene.h"
#include "match/core/GameKeeper.h"
#include "match/core/Instance.h"
#include "match/core/scene/GamePlayScene.h"
#include "match/core/scene/GamePlaySceneUI.h"
#include "match/live/MatchProtocol.h"
#include "match/presentation/FPSDisplay.h"
#include "modes/challenge/messages/ChallengeMatchProtocol.h"
#include "modes/homerun/HomerunMessages.h"
#include "modes/season/derby/match/HRDerbyMatchProtocol.h"
#include "modes/season/messages/SeasonMatchProtocol.h"
#include "modes/turnversus/messages/TurnVersusMatchProtocol.h"
#include "modes/turnversus/play/GameTurnVersusPlayUI.h"
#include "modes/turnversus/play/GameTurnVersusResultUI.h"
#include "net/NetworkManager.h"
#include "net/Request.h"
#include "shell/bars/MainTopUI.h"
#include "shell/global/GlobalProtocol.h"
#include "ui/screens/MainUI.h"

// Without a reward nothing is shown and the money stays as it is. With one, the money in the top
// bar is refreshed even if the screen for the result is not there.
static void OnTurnPaid(PacketRead& in) {
  auto reward = TurnVersusMatchProtocol::OnRecv_A_TURNVERSUS_MATCH_INNING_END(in);
  if (!reward) return;
  auto sceneUI = MainUI::GetUI<GamePlaySceneUI>(UI::GamePlayScene);
  if (auto screens = sceneUI->Get<GameTurnVersusPlayUI>(MatchScreen::TurnVersusPlay)) screens->resultUI->Open(*reward);
  MainTopUI::RefreshMyMoney();
}

void GamePlaySceneProtocol::Initialize() {
  Listen();
  // From here on live messages reach this object and no longer the global protocol directly.
  NetworkManager::Inst().CallBackRecvAx({this, &GamePlaySceneProtocol::OnRecvMessageAx});
}

void GamePlaySceneProtocol::Destroy() {
  IProtocol::Destroy();
  // The callback still points to this object, so it is given back to the global protocol before
  // the scene goes away.
  NetworkManager::Inst().CallBackRecvAx(&GlobalProtocol::OnRecvMessageAx);
  Packet::UnlockAllAX();
  // Their answers will find no game any more.
  Net::Answered(PROTOCOL_TYPE::R_SEASON_INGAME_INNING_CHANGE);
  Net::Answered(PROTOCOL_TYPE::R_SEASON_INGAME_PLAYER_CHANGE);
  Net::Answered(PROTOCOL_TYPE::R_SEASON_HRDERBY_MATCHSTART);
  Net::Answered(PROTOCOL_TYPE::R_SEASON_HRDERBY_MATCHEND);
  Net::Answered(PROTOCOL_TYPE::R_TURNVERSUS_MATCH_PLAYER_CHANGE);
  Net::Answered(PROTOCOL_TYPE::R_TURNVERSUS_MATCH_INNING_END);
  Net::Answered(PROTOCOL_TYPE::R_TURNVERSUS_MATCH_SAVE);
  Net::Answered(PROTOCOL_TYPE::R_CHALLENGE_MATCH_INNINGEND);
  Net::Answered(PROTOCOL_TYPE::R_CHALLENGE_MATCH_PLAYERCHANGE);
}

// Connects at most one mode, since a match has a single one. For a mode that is not named here
// nothing is bound.
void GamePlaySceneProtocol::BindKeeper(Match::GameMode mode) {
  if (mode == Match::GameMode::HomerunMode)
    Match::GameKeeper::hooks().onSendHrModeData.send = [](auto... ball) {
      // Returns whether the message could be sent. The function captures nothing, so it does not
      // depend on the lifetime of a scene.
      return Net::GProtocol::OnSend_N_HOMERUNMODE_DATA(ball...).isOK();
    };
  if (mode == Match::GameMode::Season) SeasonMatchProtocol::BindKeeper();
  if (mode == Match::GameMode::TurnVersus) TurnVersusMatchProtocol::BindKeeper();
  if (mode == Match::GameMode::Challenge) ChallengeMatchProtocol::BindKeeper();
}

void GamePlaySceneProtocol::OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) {
  using enum PROTOCOL_TYPE;
  switch (id) {
    case A_SEASON_INGAME_INNING_CHANGE:
      // The handler returns a value that is not needed here; the cast to `void` discards it so
      // that the call can stand in the `return`.
      return void(SeasonMatchProtocol::OnRecv_A_SEASON_INGAME_INNING_CHANGE(in));
    case A_SEASON_HRDERBY_MATCHSTART:
      return HRDerbyMatchProtocol::OnRecv_A_SEASON_HRDERBY_MATCHSTART(in);
    case A_SEASON_HRDERBY_MATCHEND:
      return HRDerbyMatchProtocol::OnRecv_A_SEASON_HRDERBY_MATCHEND(in);
    case A_SEASON_INGAME_PLAYER_CHANGE:
      return void(SeasonMatchProtocol::OnRecv_A_SEASON_INGAME_PLAYER_CHANGE(in));
    case A_TURNVERSUS_MATCH_PLAYER_CHANGE:
      return TurnVersusMatchProtocol::OnRecv_A_TURNVERSUS_MATCH_PLAYER_CHANGE(in);
    case A_TURNVERSUS_MATCH_INNING_END:
      return OnTurnPaid(in);
    case A_TURNVERSUS_MATCH_SAVE:
      // The match is left only if the handler accepts the answer; otherwise the player stays in
      // the scene.
      if (TurnVersusMatchProtocol::OnRecv_A_TURNVERSUS_MATCH_SAVE(in)) AppScene::Back(true);
      return;
    default:
      // Messages that do not belong to a match can arrive during one, so they are passed on
      // instead of being dropped.
      GlobalProtocol::OnRecvMessage(id, in);
  }
}

void GamePlaySceneProtocol::OnRecvMessageAx(PROTOCOL_TYPE_AX id, PacketRead& in) {
  // Answered before the live match is asked, so the measurement works even while there is none.
  if (id == PROTOCOL_TYPE_AX::E_MATCH_LATENCY) {
    // The first number goes back to the server unchanged and the second is for the display. They
    // have to be read in this order.
    uint32_t echo = in.Read<uint32_t>();
    FPSDisplay::latencyGap = in.Read<uint32_t>();
    Net::Notify(PROTOCOL_TYPE_AX::N_MATCH_LATENCY, echo);
    return;
  }
  Ptr<Match::MatchProtocol> match = Match::Instance::matchProtocol;
  // The global protocol gets the message if there is no live match or if the match returns false.
  if (!match || !match->OnRecvMessageAx(id, in)) GlobalProtocol::OnRecvMessageAx(id, in);
}
