/*
 * Keeps the table of who fills which role, steps the people on the field, and carries a play from
 * the throw through the hit to the end of the turn. A runner is known in two places, as a player
 * in `slots` and as an AI in `runnerMgr`, and `DestoyPlayer` clears both together. `Initialize`
 * has to come first, because it creates the runner manager on which the lookups and the turn-end
 * check rely. Fielders move in `UpdateFixedStep`, batter and runners in `UpdateRunner`, so the
 * caller drives both.
 */
#include "match/actors/PlayerManager.h"

#include "engine/scene/Object.h"
#include "match/actors/BatInHand.h"
#include "match/actors/GiveWay.h"
#include "match/actors/Gloves.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/RescLoader.h"
#include "match/core/Team.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"

using namespace Match;
using enum E_PLAYER_POSITION;

namespace {

Ref<PlayerAIAttack> AttackOf(const Ref<Player>& player) { return player ? player->aiAttack() : nullptr; }

void Step(const Ref<Player>& player) {
  if (player) player->UpdateFixedStep();
}

}  // namespace

void PlayerManager::Initialize(bool simulator) {
  slots = {};
  fencePlays = {};
  runnerMgr = MakePtr<AttackAIManager>();
  runnerMgr->Initialize(simulator);
  if (simulator) return;
  RescLoader::ADD(RescType::Player, [self = Ref<PlayerManager>(this)] { return self && self->Load(); });
  RescLoader::ADD(RescType::Player, [self = Ref<PlayerManager>(this)] { return self && self->LoadJudge(); });
  // The teams are read now, not when the queued job runs, so the game manager must already have
  // both of them.
  for (const auto& team : {Instance::gameMgr->awayTeam, Instance::gameMgr->homeTeam}) {
    RescLoader::ADD(RescType::Player,
                    [self = Ref<PlayerManager>(this), team] { return self && self->DressLineup(*team); });
  }
}

void PlayerManager::Destoy() {
  if (runnerMgr) runnerMgr->Destroy();
}

void PlayerManager::UpdateFixedStep() {
  // This list runs from first base to right field, so pitcher and catcher need their own steps
  // below. The gloves are pointed after all of them have been stepped.
  for (const auto& fielder : GetDefenderPlayerList()) Step(fielder);
  Step(pitcher());
  Step(slot(ePP_C));
  UpdateJudges();
  TakeThrowBack(*Instance::gameMgr);
  PointGloves(*Instance::gameMgr);
  GiveWay::UpdateFixedStep(*Instance::gameMgr);
}

void PlayerManager::UpdateRunner() {
  for (const auto& attacker : Slots(ePP_BATTER, ePP_RUNNER_3B)) Step(attacker);
}

Ref<Player> PlayerManager::GetPlayer(Role role) const {
  // A runner is found through his AI, so one who is registered in `slots` but unknown to the
  // runner manager gives null here.
  if (!Contains(kRunnerRoles, role)) return slot(role);
  Ref<PlayerAIAttack> runner = runnerMgr->GetRunner(role);
  return runner ? runner->m_Player : nullptr;
}

void PlayerManager::RegistPlayer(Role eRole, const Ref<Player>& player) {
  if (eRole != ePP_NONE && HasIndex(slots, eRole)) At(slots, eRole) = player;
}

void PlayerManager::DestoyPlayer(Role role) {
  Ref<Player> runner = Contains(kRunnerRoles, role) ? slot(role) : nullptr;
  // An empty base or a fielder's role ends here. The batter goes on even if `runner` is null, and
  // then his model is not hidden by this method.
  if (!runner && role != ePP_BATTER) return;
  runnerMgr->DestroyRunner(role);
  if (runner) runner->ClearObject();
  RegistPlayer(role, nullptr);
}

void PlayerManager::ClearRunner() {
  for (Role role : kRunnerRoles) DestoyPlayer(role);
}

int PlayerManager::GetRunnerCount() const {
  return std::ranges::count_if(runners(), [](const Ref<Player>& runner) { return static_cast<bool>(runner); });
}

int PlayerManager::GetAliveRunnerCount() const {
  // `AttackOf` turns each slot into its AI before the test, so an empty base arrives as null and
  // is not counted.
  return std::ranges::count_if(
      runners(), [](const auto& ai) { return ai && !ai->play().isOut && !ai->play().isScore; }, AttackOf);
}

int PlayerManager::GetOutRunnerCount() const {
  return std::ranges::count_if(Match::kAttackerRoles, [&](Role role) {
    Ref<PlayerAIAttack> ai = AttackOf(GetPlayer(role));
    return ai && ai->play().isOut;
  });
}

Ref<Player> PlayerManager::GetNextBasePlayer(int nextBase) const {
  for (Role role : {ePP_RUNNER_1B, ePP_RUNNER_2B, ePP_RUNNER_3B, ePP_BATTER}) {
    Ref<PlayerAIAttack> ai = AttackOf(slot(role));
    // Finds someone whose next base lies beyond the one he is aiming for. For base 2, a player
    // with `nextBase` 2 and `targetBase` 1 matches, but with `targetBase` 2 he does not. The
    // batter is tried last.
    if (ai && ai->play().nextBase == nextBase && ai->play().targetBase < nextBase) return slot(role);
  }
  return nullptr;
}

void PlayerManager::OnPitcherThrow() {
  GameManager& game = *Instance::gameMgr;
  // A call in another state is ignored, so the throw cannot restart a play that has moved on.
  if (game.GetGameState() == StateType::ThrowStart) game.SetGameState(StateType::Throw, true);
}

void PlayerManager::HitBall() {
  GameManager& game = *Instance::gameMgr;
  GameInfo& info = game.EditInfo();
  // A miss or a hit batter leaves the game state and the fielders untouched here.
  if (!info.isHit || info.isHitByPitch) return;

  game.ballMgr.OnHit(info.ball.hitPos, BatInHand(*batter()).BarrelNear(game.ballMgr.splineZeroPos));
  game.ballMgr.MakeHitBall(info.ball);
  // A home run is measured to where it would have come down without the stands.
  const BallPhysics& flight = game.ballMgr.ballPhysics;
  float time = 0;
  info.impactDistance =
      Magnitude(info.hitResult == HitResult::Homerun ? Flat(flight.GetYPos(0, 0, time)) : flight.GetImpactPosition(0));

  if (!game.isHomerun()) {
    // After a foul that nobody can catch, pitcher and catcher stay in their places, since the next pitch follows
    // without a cut.
    for (const auto& battery : Slots(ePP_P, ePP_C)) {
      if (battery && info.hitResult != HitResult::Foul)
        battery->parameter->SetParameterBOOL(E_PARAMETER_DEFENDER::bHit, true);
    }
    runnerMgr->OnHitRunnerState(info.isHit, info.isFoul,
                                game.defenseAIMgr.RunnerJudgment_HitBall(RunnerBallJudgmentTiming::OnHit));
    TellPlateUmpireOfHit();
  }
  game.SetGameState(StateType::Hit, true);
  game.defenseAIMgr.SetPlay(true);
  game.defenseAIMgr.CreateErrorBall();
}

void PlayerManager::ActiveSteal(bool bHold) {
  Instance::gameMgr->CheckStealToggle();
  const StealBaseInfo& orders = Instance::gameMgr->gameInfo.stealInfo;
  auto send = [&](Role role, float delay) {
    if (!orders.IsStealing(role)) return;
    // When the pitcher throws to a base, one common delay replaces the separate delay of each
    // base.
    runnerMgr->SetSteal(role, true, bHold ? AttackerConst_No_TBL::g_HoldStealDelay : delay);
  };
  send(ePP_RUNNER_3B, orders.stealDelayTime3BtoHome);
  send(ePP_RUNNER_2B, orders.stealDelayTime2Bto3B);
  send(ePP_RUNNER_1B, orders.stealDelayTime1Bto2B);
}

bool PlayerManager::IsEnableTurnEnd() const {
  const GameManager& game = *Instance::gameMgr;
  const GameInfo& info = game.gameInfo;
  bool isBallDead = info.isHitByPitch || info.hitResult == HitResult::Foul || info.hitResult == HitResult::BuntOut;
  // Three outs or a dead ball end the turn without asking the runner manager, whose consent is
  // needed in the cases below.
  if (info.isThreeOuts() || isBallDead) return true;
  if (!runnerMgr->IsEnableTurnEnd()) return false;
  if (!game.defenseTeam->isControl() && !game.defenseTeam->isAI() && !game.attackTeam->isControl()) return true;

  const DefenseAIManager& defense = game.defenseAIMgr;
  Ref<Player> fielder = GetPlayer(defense.play().CatchPlayerPosition);
  bool isBackInTheInfield = fielder && fielder->IsInFielder() && game.ballMgr.ballType != BallType::HitBall;
  // An outfielder who has caught the ball and has no throw to make lets the turn end; if he still
  // has a target, it goes on. For an infielder it is enough that the ball no longer counts as a
  // batted one.
  return isBackInTheInfield || (defense.play().BallCatchDone && defense.play().ThrowTargetPlayer == ePP_NONE);
}
