/*
 * Connects buttons in the inspector to the runner manager and the fielding judgment of the test
 * match. The inspector edits the fields of this component, and a button reads them at the moment
 * of its click, so a setting has to be made before the button is pressed. Methods that touch the
 * match check `TestMatch()` first, because `Runners()` dereferences it without a test.
 */
#include "devtools/cheats/DevRunner.h"

#include "devtools/cheats/CheatManager.h"
#include "devtools/frame/Inspector.h"
#include "engine/scene/FieldList.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/running/AttackAIManager.h"

using namespace Match;
using enum E_PLAYER_POSITION;

INSPECT_ENUM(HITBALL_CATCH_TYPE)

namespace {

AttackAIManager& Runners() { return *TestMatch()->playerMgr.runnerMgr; }

}  // namespace

void DevRunner::Describe(Fields& f) {
  FIELDS(bActive1B, bActive2B, bActive3B, nBaseNum, m_defResult, bCatchSuccess, held, bSteal1to2, bSteal2to3,
         bSteal3toH, bStealAll, bRunBack2to1, bRunBack3to2, bRunBackHto3, bRunBackALL, bHalfway1B, bHalfway2B,
         bHalfway3B, bHalfwayALL, bSafe, m_nLeadLevel);
  f("ActiveRunner 1B", this, [this] { ActiveRunner(ePP_RUNNER_1B); });
  // The three base buttons share `nBaseNum`, which is read on the click and not when the page is
  // built.
  f("SetBaseRun 1B", this, [this] { SetBaseRun(ePP_RUNNER_1B, nBaseNum); });
  f("ActiveRunner 2B", this, [this] { ActiveRunner(ePP_RUNNER_2B); });
  f("SetBaseRun 2B", this, [this] { SetBaseRun(ePP_RUNNER_2B, nBaseNum); });
  f("ActiveRunner 3B", this, [this] { ActiveRunner(ePP_RUNNER_3B); });
  f("SetBaseRun 3B", this, [this] { SetBaseRun(ePP_RUNNER_3B, nBaseNum); });
  METHOD(SetDefCatch);
  METHOD(SetCatchSuccess);
  METHOD(PlaySituation);
  METHOD(Reset);
}

void DevRunner::Reset() {
  bSteal1to2 = bSteal2to3 = bSteal3toH = bStealAll = false;
  bRunBack2to1 = bRunBack3to2 = bRunBackHto3 = false;
  bHalfway1B = bHalfway2B = bHalfway3B = false;
}

void DevRunner::SetBaseRun(E_PLAYER_POSITION eType, int nTargetBase) {
  if (TestMatch()) Runners().SetBaseRun(eType, nTargetBase);
}

void DevRunner::ActiveRunner(E_PLAYER_POSITION ePosition) {
  // A flag counts for its own role alone: with just `bActive2B` set, the 2B role gives true, while
  // the 1B and 3B roles give false and so take their runners off.
  bool isActive = (ePosition == ePP_RUNNER_1B && bActive1B) || (ePosition == ePP_RUNNER_2B && bActive2B) ||
                  (ePosition == ePP_RUNNER_3B && bActive3B);
  if (TestMatch()) Runners().ActiveRunner(ePosition, isActive, 0);
}

void DevRunner::SetDefCatch() {
  if (!TestMatch()) return;
  // Puts the runners into the waiting pose before the hit is reported below; a role without a
  // player is skipped.
  for (E_PLAYER_POSITION role : kRunnerRoles) {
    if (auto runner = TestMatch()->playerMgr.GetPlayer(role))
      runner->PlayAnimationState("ATTACKER.RUNNER.R_WAIT.READY");
  }
  Runners().OnHitRunnerState(/*bHit=*/true, /*bFoul=*/false, m_defResult);
}

void DevRunner::SetCatchSuccess() {
  if (!TestMatch()) return;
  // The reading comes from the defense, while `bCatchSuccess` comes from the inspector, so the two
  // need not agree.
  HITBALL_CATCH_TYPE read = TestMatch()->defenseAIMgr.RunnerJudgment_HitBall(RunnerBallJudgmentTiming::OnCatch);
  Runners().OnCatchRunnerState(bCatchSuccess, read);
}

void DevRunner::PlaySituation() {
  Ref<Player> batter = TestMatch() ? TestMatch()->playerMgr.batter() : nullptr;
  // Covers a missing match too, so `Runners()` below is reached with one.
  if (!batter) return;
  batter->Reset();
  Runners().SetSituation(ePP_BATTER, 0, 0, /*bPlay=*/false);
}
