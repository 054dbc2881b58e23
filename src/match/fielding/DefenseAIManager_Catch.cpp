/*
 * Carries out the moment when a ball reaches a fielder's hand, and starts what follows.
 * `CatchBall` is the entry: it marks the catch as done, puts the ball in the glove, and branches
 * by the kind of ball to a batted ball, a good throw or a bad throw. These branches charge errors,
 * report to the judge and plan the next throw, and for the first two the runners then reconsider.
 * Afterwards the other fielders are told of the catch.
 */
#include "match/camera/GameCamera.h"
#include "match/fielding/Shorthand.h"
#include "match/presentation/audio/CommentaryManager.h"
#include "match/presentation/audio/GameSound.h"

using namespace Fielding;

namespace {

void TakeInGlove(DefenseAIManager& planner, const DefenseAI& catcher) {
  const Match::Player& player = *catcher.m_Player;
  const bool isBatted = planner.play().judged.m_CatchType_ForJudge == BALL_CATCH_TYPE::Hitball;
  // A thrown ball always goes to the glove, even if the motion is a bare-handed one.
  bool isBareHanded = isBatted && catcher.task().CatchType == CatchMotion::HAND;
  Game().ballMgr.CatchTheBall(isBareHanded ? player.playerThrowHand : player.playerGlove);
  if (isBatted) {
    bool dived = IsAnyOf(catcher.task().CurAction, eDR_DIVING_CATCH_FLY_BALL, eDR_DIVING_CATCH_GROUND_BALL);
    Game().commentaryMgr.PlayCommentary(dived ? CommentatorSoundType::Hustle
                                              : CommentatorSoundType::BallCatchByDefender);
  }
  Game().gameCamera.SetTarget(player.playerObject, false);
  Game().gameSound.PlaySound(EffectSoundType::DefenseCatch);
}

void LetRunnersThinkAgain() {
  if (!Game().isTutorial()) runners().CheckRunBack2Throw();
}

void OnBattedBallCaught(DefenseAIManager& planner, const DefenseAI& catcher, bool TryNextScenario) {
  if (Ref<DefenseAI> fumbler = planner.GetDefensePlayer(planner.play().catchError.FumblePlayer);
      fumbler && planner.play().catchError.FumblePlay) {
    // A fumble counts as an error only if it changed the play. When the fumbler picks the ball up
    // himself and the best throw is still to the fielder noted before the fumble, nothing is
    // charged; if a teammate had to fetch it, it is.
    bool hasCostTheOut = fumbler.get() != &catcher || planner.CalcBestThrowTarget(catcher.role()) !=
                                                          planner.play().catchError.ThrowTargetIfNotFumble;
    if (hasCostTheOut) fumbler->AddCurrentTurnErrorCount();
  }
  runners().OnCatchRunnerState(true, planner.play().HitBallCatchType);
  if (IsCaughtInTheAir(planner.play().HitBallCatchType)) {
    Game().OnJudgeReport(AI_REPORT::eAR_FLY_CATCH, catcher.m_Player, planner.holder().get());
  }
  if (TryNextScenario) planner.MakeDefenseSenario_ThrowBall();
  LetRunnersThinkAgain();
}

}  // namespace

void DefenseAIManager::OnThrowCaught(DefenseAI& catcher, bool TryNextScenario) {
  Ref<DefenseAI> thrower = GetDefensePlayer(ThrowPlayer);
  Ref<PlayerAIAttack> runner = GetBaseAheadRunner(catcher.task().MyBase);
  // For a throw to a base, the umpire's call there decides whether it was an error.
  if (thrower && ThrowErrorPlay && !catcher.task().OnBaseCatch && runner && runner->play().isBaseReach) {
    thrower->AddCurrentTurnErrorCount();
  }
  // The arrival at the base is handled before the next play is planned.
  if (catcher.task().OnBaseCatch) OnBaseReach(catcher);
  if (TryNextScenario && catcher.task().OnBaseCatch) {
    OnBaseCatchTrySenario();
  } else if (TryNextScenario) {
    ThrowTargetPlayer = ePP_NONE;
    // A catch made as part of a moving play already has its continuation, so a new throw is
    // planned only when there is none.
    if (CurMoveCatchType == MOVE_CATCH_TYPE::None) MakeDefenseSenario_ThrowBall();
  }
  LetRunnersThinkAgain();
}

void DefenseAIManager::OnBadThrowCaught(DefenseAI& catcher) {
  ThrowTargetPlayer = ePP_NONE;
  if (ThrowErrorPlay) Game().OnJudgeReport(AI_REPORT::eAR_ERRORBALL_CATCH, catcher.m_Player, &catcher);
  Ref<PlayerAIAttack> runner = GetBaseAheadRunner(catcher.task().MyBase);
  // The cases go from the most to the least urgent need to move: a throw that went wide sends him
  // back to the base, a runner who can be put out at the base makes him step on it, and otherwise
  // he tries a tag. Without a live runner, or if no tag can be set up, he waits.
  if (IsAlive(runner)) {
    if (CurrentThrowError == THROW_ERROR_TYPE::LeftRight) return Setting_RunTo_Base(catcher, catcher.task().MyBase);
    if (runner->isBaseCatchOutState()) {
      float landed = CurTime + Const::Base_Self_Cover_Delay + Const::High_Throw_Error_Catch_Delay;
      return catcher.SetAction(eDR_BASE_STEP, Vec3{0}, landed);
    }
    if (SetupTag(catcher)) return;
  }
  catcher.SetAction(eDR_CATCH_BALL_DELAY_WAIT);
}

void DefenseAIManager::CatchBall(bool TryNextScenario, bool ifSimulTimeBase) {
  if (SIMULATION_TIME_BASE() && !ifSimulTimeBase) return;
  Ref<DefenseAI> catcher = GetDefensePlayer(judged.m_CatchPlayer_ForJudge);
  // The exchange lets the effects of the catch happen once. A repeated call skips them and just
  // tells the other fielders again.
  if (!std::exchange(BallCatchDone, true)) {
    CatchedTime = CurTime;
    if (!catcher) return;
    TakeInGlove(*this, *catcher);
    if (judged.m_CatchType_ForJudge == BALL_CATCH_TYPE::Hitball) {
      // A foul that is not caught for an out ends here: no throw is planned, and the other
      // fielders hear nothing.
      if (Info().isFoul && Info().hitResult != Match::HitResult::FlyOut) return;
      OnBattedBallCaught(*this, *catcher, TryNextScenario);
    } else if (judged.m_CatchType_ForJudge == BALL_CATCH_TYPE::ThrowBall_Error) {
      OnBadThrowCaught(*catcher);
    } else {
      OnThrowCaught(*catcher, TryNextScenario);
    }
  }
  for (DefenseAI* fielder : Fielders()) {
    if (fielder != catcher.get()) fielder->Event_BallCatch(judged.m_CatchType_ForJudge, HitBallCatchType);
  }
}
