#include "match/presentation/controls/fielding/GameStealThrowUI.h"

#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/presentation/controls/PitchCall.h"

COMPONENT(GameStealThrowUI)

/// True if the runners start with the pitch because there are two outs and a full count. The catcher cannot throw them
/// out then: a third strike ends the inning, and ball four moves them on.
static bool AreRunnersOffWithThePitch(const Match::GameManager& match) {
  const Match::GameInfo& info = match.gameInfo;
  auto isOn = [&](int base) { return static_cast<bool>(match.playerMgr.GetPlayer(Match::kRunnerRoles[base - 1])); };
  if (info.outCount != 2 || info.ballCount != 3 || info.strikeCount != 2 || !isOn(1)) return false;
  // This pitch has made the count full, so the runners did not start because of it.
  if (IsBallOrStrike(info.hitResult)) return false;
  return isOn(2) || !isOn(3) || !info.stealInfo.steal3BtoHome;
}

void GameStealThrowUI::Describe(Fields& f) {
  FIELDS(object_isSteal, button_Throw);
  METHOD(OnThrow);
}

bool GameStealThrowUI::IsShownIn(StateType state) const {
  using enum StateType;
  return (state == ThrowStart || state == Throw || state == ThrowEnd || state == Control) &&
         gameMgr().gameInfo.isSteal() && !AreRunnersOffWithThePitch(gameMgr());
}

void GameStealThrowUI::Apply() {
  StateType state = gameMgr().GetGameState();
  if (state == StateType::Control) return;
  bool offersThrow = gameMgr().isManualGame() && !gameMgr().isAutoThrow();
  ApplyActive(state != StateType::ThrowEnd, state != StateType::ThrowStart && offersThrow);
}

void GameStealThrowUI::OnUpdate(StateType) {
  if (isThirdOutCalled()) SetActive(false);
}

void GameStealThrowUI::ApplyActive(bool warns, bool offersThrow) {
  object_isSteal->SetActive(warns);
  button_Throw->SetActive(offersThrow);
}

void GameStealThrowUI::OnThrow() { gameMgr().gameInterface.OnStealThrow(); }
