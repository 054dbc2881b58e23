/*
 * Carries the turn versus requests to the server and leads each answer to the screen. `GProtocol`
 * reads the packets, and the handlers here decide what the user sees: a refreshed sub-scene, a
 * box, or the start of a turn. A play request leads either straight into the match or to the
 * `MatchStart` sub-scene. A push answer is tied to its request through `pushedMatch`, which holds
 * a single ID, so a second push sent before the first answer replaces it.
 */
#include "modes/turnversus/scene/TurnVersusSceneProtocol.h"

#include "modes/turnversus/TurnVersusManager.h"
#include "modes/turnversus/grades/TurnVersusGradeResultBoxUI.h"
#include "modes/turnversus/messages/TurnVersusMessages.h"
#include "modes/turnversus/result/TurnVersusHistoryBoxUI.h"
#include "modes/turnversus/scene/TurnVersusScene.h"
#include "net/Packet.h"
#include "shell/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "user/UserBase.h"

using namespace Net;

namespace {

constexpr StringId kCannotPlay{915042}, kNoDetails{825001}, kPushed{915088}, kNotPushed{915089};

StringId ReasonNotToPlay(Result result) {
  constexpr std::array kByCode{915042, 915043, 915042, 915044, 915045, 915046};
  // Server codes count from 1: code 4 takes index 3 and gives 915044. Code 0 or a code above 6 has
  // no entry and gets the general text.
  return HasIndex(kByCode, result.server() - 1) ? StringId{kByCode[result.server() - 1]} : kCannotPlay;
}

void OnRecv_A_TURNVERSUS_MATCH_INFO(PacketRead& in) {
  uint32_t matchID = 0;
  if (!GProtocol::OnRecv_A_TURNVERSUS_MATCH_INFO(in, matchID).isOK()) return MessageUI::Active(kNoDetails);
  TurnVersusHistoryBoxUI::Open(*TurnVersusManager::Inst().GetMatchInfoEx(matchID));
}

}  // namespace

void TurnVersusSceneProtocol::OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) {
  using enum PROTOCOL_TYPE;
  switch (id) {
    case A_TURNVERSUS_USER_INFO:
      GProtocol::OnRecv_A_TURNVERSUS_USER_INFO(in);
      // Comes after the packet has been read, because the sub-scene draws from the records in
      // `TurnVersusManager`.
      return scene->subScene()->Refresh();
    case E_TURNVERSUS_REWARD:
      GProtocol::OnRecv_E_TURNVERSUS_REWARD(in);
      TurnVersusGradeResultBoxUI::Open();
      return MainTopUI::RefreshMyMoney();
    case A_TURNVERSUS_MATCH_INFO:
      return OnRecv_A_TURNVERSUS_MATCH_INFO(in);
    case A_TURNVERSUS_MATCH_PLAY:
      return OnRecv_A_TURNVERSUS_MATCH_PLAY(in);
    case A_TURNVERSUS_MATCH_PUSH:
      return OnRecv_A_TURNVERSUS_MATCH_PUSH(in);
    default:
      return SceneProtocol::OnRecvMessage(id, in);
  }
}

void TurnVersusSceneProtocol::OnSend_R_TURNVERSUS_USER_INFO() {
  // Details kept from earlier answers must not be shown beside the records that are now asked for.
  TurnVersusManager::Inst().matchInfoExList.clear();
  GProtocol::OnSend_R_TURNVERSUS_USER_INFO();
}

void TurnVersusSceneProtocol::OnSend_R_TURNVERSUS_MATCH_PLAY(uint32_t matchID) {
  TurnVersusManager& turnVs = TurnVersusManager::Inst();
  // The first argument tells a new match from a turn in an existing one.
  GProtocol::OnSend_R_TURNVERSUS_MATCH_PLAY(matchID == 0, turnVs.playRoster, matchID);
  // The details go as soon as the turn is requested, before the server has agreed to it.
  turnVs.RemoveMatchInfoEx(matchID);
}

void TurnVersusSceneProtocol::OnRecv_A_TURNVERSUS_MATCH_PLAY(PacketRead& in) {
  uint32_t matchID = 0;
  if (Result result = GProtocol::OnRecv_A_TURNVERSUS_MATCH_PLAY(in, matchID); !result.isOK())
    return void(MessageBoxUI::Open({.notiType = NotiType::Alert, .msg = ReasonNotToPlay(result)}));
  UserBase::Inst().InitPrevExchange();
  // A match already among the user's records goes straight to play. An ID without a record is a
  // new match, which shows its start first.
  if (TurnVersusManager::Inst().GetMatchInfo(matchID)) return scene->OnMatchStart();
  scene->StateChange(TurnVersusSubScene::Type::MatchStart);
}

void TurnVersusSceneProtocol::OnSend_R_TURNVERSUS_MATCH_PUSH(uint32_t matchID, uint8_t inningState) {
  // If sending fails, the ID of the earlier push stays in place.
  if (GProtocol::OnSend_R_TURNVERSUS_MATCH_PUSH(matchID, inningState).isOK()) pushedMatch = matchID;
}

void TurnVersusSceneProtocol::OnRecv_A_TURNVERSUS_MATCH_PUSH(PacketRead& in) {
  bool isSent = GProtocol::OnRecv_A_TURNVERSUS_MATCH_PUSH(in).isOK();
  // Null if there is no record with that ID. The mark is then skipped, but the user still gets the
  // message.
  TurnVersus::MatchInfo* match = TurnVersusManager::Inst().GetMatchInfo(pushedMatch);
  if (isSent && match) match->MarkPushed();
  MessageUI::Active(isSent ? kPushed : kNotPushed);
  scene->subScene()->Refresh();
}
