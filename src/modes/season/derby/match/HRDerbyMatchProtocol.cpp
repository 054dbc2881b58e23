/*
 * Connects a played derby match with the server. BindKeeper fills the hooks of the GameKeeper, so
 * that the match can report its start, throws, hit results and end without knowing the messages.
 * The answers to the start and the end arrive at GamePlayScene, and GoOn then moves the match to
 * MatchInfo or GameEnd, or leaves it after a refusal.
 */
#include "modes/season/derby/match/HRDerbyMatchProtocol.h"

#include "app/frame/AppScene.h"
#include "match/core/GameKeeper.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "modes/play/GamePlayScene.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/derby/HRDerbyMessages.h"
#include "net/MessageId.h"
#include "ui/boxes/MessageUI.h"

using namespace Net;

namespace HRDerbyMatchProtocol {

/// Moves the match on. After a refusal, returns to the season's home screen, which asks again how the derby stands.
static void GoOn(PROTOCOL_TYPE answer, Result result, Match::StateType next) {
  constexpr StringId kCouldNotGoOn{911211};
  if (result.isOK()) return Match::Instance::gameMgr->SetGameState(next);
  Log::Error("[Season] OnRecv_{0} error({1})", answer, result.ToString());
  // The manager is dropped before the scene goes back, so that the season does not go on with a
  // derby state the server has refused.
  SeasonManager::Inst().events.hrDerbyMgr = nullptr;
  MessageUI::Active(kCouldNotGoOn, {.isAlert = true});
  AppScene::Back(true);
}

void BindKeeper() {
  Match::GameKeeper::Hooks& hooks = Match::GameKeeper::hooks();
  // The hook's result tells how the sending went. The server's own verdict comes later, in the
  // answers below.
  hooks.onSendHrDerbyMatchStart.send = [] { return GProtocol::OnSend_R_SEASON_HRDERBY_MATCHSTART().isOK(); };
  hooks.onSendHrDerbyMatchEnd.send = [] { return GProtocol::OnSend_R_SEASON_HRDERBY_MATCHEND().isOK(); };
  // The generic lambda passes on whatever fields the hook is called with, so the hook and the
  // message must agree on their number, order and types.
  hooks.onSendHrDerbyThrow.send = [](auto... fields) {
    return GProtocol::OnSend_N_SEASON_HRDERBY_THROW(fields...).isOK();
  };
  hooks.onSendHrDerbyHitResult.send = [](auto... fields) {
    return GProtocol::OnSend_N_SEASON_HRDERBY_HITRESULT(fields...).isOK();
  };
}

SCENE_ANSWER(GamePlayScene, A_SEASON_HRDERBY_MATCHSTART) {
  GoOn(PROTOCOL_TYPE::A_SEASON_HRDERBY_MATCHSTART, GProtocol::OnRecv_A_SEASON_HRDERBY_MATCHSTART(in),
       Match::StateType::MatchInfo);
}

SCENE_ANSWER(GamePlayScene, A_SEASON_HRDERBY_MATCHEND) {
  GoOn(PROTOCOL_TYPE::A_SEASON_HRDERBY_MATCHEND, GProtocol::OnRecv_A_SEASON_HRDERBY_MATCHEND(in),
       Match::StateType::GameEnd);
}

}  // namespace HRDerbyMatchProtocol
