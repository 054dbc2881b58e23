// From the pitcher's delivery until the pitch has been judged.

#include "cards/PlayerBase.h"
#include "engine/anim/Animator.h"
#include "engine/scene/Object.h"
#include "league/GameGlobal.h"
#include "league/tables/GameConfigTBL.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/actors/PlayerManager.h"
#include "match/camera/GameCamera.h"
#include "match/computer/AIPlayerFunction.h"
#include "match/core/GameUtil.h"
#include "match/core/Team.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/modules/SinglePlayModule.h"
#include "match/physics/BallManager.h"
#include "match/physics/tables/StatCurves.h"
#include "match/presentation/audio/CommentaryManager.h"
#include "match/presentation/audio/GameSound.h"
#include "match/presentation/effects/EffectManager.h"
#include "match/running/AttackAIManager.h"

namespace Match {
namespace {

using Comment = CommentatorSoundType;
using Direction = IngameDirectionType;
using Sound = EffectSoundType;

/// How far along its path the ball already is when the pitcher lets go, in seconds of its flight.
constexpr float kHeadStart = 0.05f;
/// Seconds from when the computer's batter turns his hips until he swings.
constexpr float kHipsLead = 0.1f;
// Where the ball is bunted, hits the batter's body and reaches the catcher, in metres in front of the plate.
constexpr float kBuntDepth = 0.1f, kBodysDepth = 0.15f, kCatchersDepth = -1;

void WindUp(Player& pitcher) { pitcher.parameter->SetParameterBOOL(E_PARAMETER_DEFENDER::bPitcherThrow, true); }

/// Turns the batter's hips before he swings, because the swing alone would be over in three frames. This only changes
/// the picture.
void OpenHips(Player& batter) {
  if (batter.animator && batter.animator->statePath() != StatePath::kBatterOpens)
    batter.PlayAnimationState(StatePath::kBatterOpens);
}

EffectType PowderOf(const Player& pitcher) {
  return pitcher.isLeftHand ? EffectType::PitchPowderL : EffectType::PitchPowderR;
}

/// Lets the ball drop to the ground between the batter and the plate.
void BounceOffBatter(BallManager& ball) {
  // The angle in degrees, the speed in metres a second, and the seconds until the ball disappears.
  constexpr float kUp = -15, kSpeed = 3, kSeen = 2;
  Vec3 place = ball.GetBallPos(), way{place.x > 0 ? -0.6f : 0.6f, 0, 1};
  ball.MakeThrowBall(place, way, kUp, kSpeed * PhysicsUtil::cfBallMass, true);
  ball.SetDestroyTime(kSeen);
}

/// Puts a pitch that was not hit into the catcher's mitt. While the picture does not show the mitt, it does not show
/// the ball, either.
void EndPitch(GameManager& match) {
  if (match.ballMgr.ballType != BallType::PitchBall) return;
  if (match.gameInfo.isHitByPitch) return BounceOffBatter(match.ballMgr);
  Ref<Player> catcher = match.playerMgr.GetPlayer(E_PLAYER_POSITION::ePP_C);
  if (!catcher || !catcher->playerGlove) return match.ballMgr.DestroyBall();
  match.ballMgr.CatchTheBall(catcher->playerGlove);
  match.ballMgr.ballObject->SetActive(match.gameCamera.isActiveCatcherArm());
}

}  // namespace

void SinglePlayModule::OnEnterThrowStart() {
  ballMgr.CatchTheBall(pitcher().playerThrowHand);
  ballMgr.BuildSplinePoint_Sample(gameMgr.CurrentPitch(defenseTeam().isAI()), gameInfo.pitch.ballMovement,
                                  pitcher().playerThrowHand->position(), {gameInfo.pitch.pitchPos, 0});
  if (gameInfo.hitResult == HitResult::Balls) {
    PlayDirection(ByHand(
        attackTeam().isControl() ? Direction::IntentionalBaseOnBalls_L_Att : Direction::IntentionalBaseOnBalls_L_Def,
        batter().isLeftHand));
    gameInfo.pitch.isIBB = true;
    gameInfo.stealInfo.Reset();
  } else {
    StartDelivery();
  }
  if (gameInfo.pitch.pitchRelease == PitchRelease::Fail) gameInterface.OnShowExclamationError(pitcher());
}

void SinglePlayModule::OnUpdateThrowStart() {
  if (gameInfo.pitch.isIBB && IsTimeUp(runnerMgr().runnerCount() > 0 ? IBBTime : 0)) WindUp(pitcher());
}

void SinglePlayModule::StartDelivery() {
  WindUp(pitcher());
  if (defenseTeam().isAI()) gameMgr.CalcAIPitchIndicatorPos();
  if (attackTeam().isAI()) {
    gameInfo.swing.hitIndicatorPos = Utility::strikeZoneCenter;
    gameInfo.swing.aiHitTiming = AIPlayerFunction::CalcAIHitTimming(gameInfo.pitch.pitchRelease);
    gameMgr.DecideAISwing(batter());
  } else {
    ShowPitchToBatter();
  }
  if (!defenseAIMgr.SIMULATION_TIME_BASE()) playerMgr.ActiveSteal(false);
  commentaryMgr.PlayCommentary(Comment::Pitching);
}

/// Shows the user where the pitch will cross the plate: the better the batter's eye, the more precisely.
void SinglePlayModule::ShowPitchToBatter() {
  using enum GameConfigType;
  auto tuning = &GameConfigTBL::GetData;
  float eye = batter().playerStatus->GetStatus(PlayerStatusType::B_BattingEye);
  float deception = Utility::CalcStatus(tuning(S_ZONE_BATTING_EYE_MAX_START), tuning(S_ZONE_BATTING_EYE_MIN_START), eye,
                                        tuning(S_ZONE_BATTING_EYE_MIN), tuning(S_ZONE_BATTING_EYE_MAX)) +
                    SZoneBattingEYEStartCorrectionTBL::GetData(TruncToInt(eye));
  gameInfo.pitch.pitchIndicatorPos =
      gameInfo.pitch.pitchPos + (gameInfo.pitch.pitchIndicatorPos - gameInfo.pitch.pitchPos) * deception;
}

void SinglePlayModule::OnEnterThrow() {
  bool isAI = defenseTeam().isAI();
  ballMgr.SetBallType(BallType::PitchBall);
  ballMgr.BuildSplinePoint(gameMgr.CurrentPitch(isAI), gameInfo.pitch.ballMovement,
                           pitcher().playerThrowHand->position(), {gameInfo.pitch.pitchPos, 0}, isAI,
                           pitcher().playerBase->GetStat(PlayerAddStat::P_Movement));
  gameInfo.isHitByPitch = playerMgr.CheckHitByPitch();
  PlayReleaseEffect();
  if (gameInfo.swing.aiBunt) gameInterface.OnPressBunt(gameInfo.swing.buntType);
  pitcher().IncPitchCount(1);
  if (attackTeam().isAI() || (attackTeam().isMyTeam() && gameMgr.isAutoTracking())) {
    gameInfo.swing.hitIndicatorPos = Utility::strikeZoneCenter;
  }
  if (attackTeam().isControl()) gameSound.PlaySound(Sound::PitchBall);
  if (gameInfo.isSteal()) commentaryMgr.PlayCommentary(Comment::Steal);
}

void SinglePlayModule::PlayReleaseEffect() {
  // The chance, in per cent, of a cloud of powder from the pitcher's hand, for each quality of the release.
  constexpr std::array kPowderChance{0.f, 10.f, 100.f, 30.f};
  if (Utility::CheckRandomPer100(AtOrEmpty(kPowderChance, gameInfo.pitch.pitchRelease)) && gameMgr.effectMgr) {
    gameMgr.effectMgr->PlayEffectByPos(PowderOf(pitcher()), pitcher().playerThrowHand->position());
  }
}

void SinglePlayModule::OnUpdateThrow() {
  // In a live match the ball may have to wait in the mitt until the other phone has decided about the pitch.
  bool isOver = !ballMgr.splineBall.isInitialized() || ballMgr.pitchRatio >= 1 ||
                ballMgr.GetBallPos().z < (gameInfo.isHitByPitch ? kBodysDepth : kCatchersDepth) ||
                ballMgr.ballType != BallType::PitchBall;
  if (!isOver) {
    MovePitch();
  } else if (!gameInfo.isHit) {
    EndPitch(gameMgr);
    if (attackTeam().isControl() || attackTeam().isAI() || gameInfo.isAttackThrowEnd) {
      gameMgr.SetGameState(StateType::ThrowEnd);
    }
  }
  if (gameInfo.hitResult != HitResult::Balls) SwingWhenDue();
}

void SinglePlayModule::MovePitch() {
  timer.Time = std::max(timer.Time, kHeadStart);
  ballMgr.UpdateBallLocation(timer.Time, gameInfo.pitch.ballSpeed);
}

float SinglePlayModule::PitchDepthIn(float seconds) const {
  return ballMgr.splineBall.FindPosition((timer.Time + seconds) / gameInfo.pitch.ballSpeed).z;
}

void SinglePlayModule::SwingWhenDue() {
  bool isLastChance = ballMgr.pitchRatio >= 1;
  if (attackTeam().isControl() && gameInfo.swing.isBuntReady) {
    if (isLastChance || PitchDepthIn(GameGlobal::buntTiming) < kBuntDepth) gameInterface.OnBunt(false);
  }
  if (!attackTeam().isAI() || (!gameInfo.swing.aiSwing && !gameInfo.swing.aiBunt)) return;
  auto isDueIn = [&](float seconds) {
    float travelled = std::abs(PitchDepthIn(seconds) - (GameConfigTBL::GetData(GameConfigType::ThrowDistance) - 1));
    return isLastChance || travelled >= gameInfo.swing.aiHitTiming;
  };
  float motionTime = gameInfo.swing.aiSwing ? GameGlobal::hitMotionTime : GameGlobal::buntTiming;
  if (gameInfo.swing.aiSwing && isDueIn(motionTime + kHipsLead)) OpenHips(batter());
  if (!isDueIn(motionTime)) return;
  if (std::exchange(gameInfo.swing.aiSwing, false)) return gameInterface.OnSwing(true);
  gameInfo.swing.aiBunt = false;
  gameInterface.OnBunt(true);
}

void SinglePlayModule::OnExitThrow() {
  if (gameMgr.effectMgr) gameMgr.effectMgr->StopEffect(PowderOf(pitcher()));
}

HitResult SinglePlayModule::JudgePitch() const {
  if (gameInfo.isHitByPitch) return HitResult::HitByPitch;
  if (gameInfo.swing.isSwing || GameUtil::IsStrike({ballMgr.splineZeroPos, 0})) {
    return gameInfo.strikeCount < 2 ? HitResult::Strike : HitResult::StrikeOut;
  }
  return gameInfo.ballCount < 3 ? HitResult::Ball : HitResult::Balls;
}

void SinglePlayModule::OnEnterThrowEnd() {
  EndPitch(gameMgr);
  if (attackTeam().isControl() || attackTeam().isAI()) gameInfo.hitResult = JudgePitch();
  if (gameInfo.hitResult == HitResult::HitByPitch) PlayDirection(Direction::HitByPitch, E_PLAYER_POSITION::ePP_BATTER);
  if (gameInfo.hitResult == HitResult::Balls) PlayDirection(Direction::Balls, E_PLAYER_POSITION::ePP_BATTER);
  gameMgr.OnThrowEnd();
  throwEndDirection = gameInfo.hitResult == HitResult::StrikeOut;
  if (gameInfo.isSteal() && !gameInfo.isThreeOuts()) return DefendSteal();
  if (throwEndDirection && gameMgr.isViewGame() && !gameInfo.swing.isSwing) LowerBat();
}

void SinglePlayModule::LowerBat() {
  // A batter who has taken the third strike hears the umpire's call before he lowers the bat.
  constexpr float kHears = 0.3f;
  constexpr int kLowersBat = 2;
  gameMgr.CallIn(kHears, [&players = playerMgr] {
    players.SetAtkSituation(E_PLAYER_POSITION::ePP_BATTER, ToInt(E_BATTER_SITUATION::SO), kLowersBat, true);
  });
}

void SinglePlayModule::DefendSteal() {
  enableStealCam = true;
  if (!gameMgr.isNetworkGame()) defenseAIMgr.OnSteal();
  bool userBats = attackTeam().isMyTeam();
  if (gameInfo.stealInfo.steal3BtoHome) {
    CutToBall(true);
  } else if (gameInfo.stealInfo.steal2Bto3B) {
    PlayDirection(userBats ? Direction::ThrowEnd_Steal3B_Att : Direction::ThrowEnd_Steal3B_Def);
  } else {
    PlayDirection(userBats ? Direction::ThrowEnd_Steal2B_Att : Direction::ThrowEnd_Steal2B_Def);
  }
  if (gameMgr.GetGameState() == StateType::ThrowEnd) gameMgr.SetGameState(StateType::Control);
}

void SinglePlayModule::ShowStrikeOutWhenDue() {
  // A user who watches sees the end of the swing and the umpire's call before the scene.
  constexpr float kStrikeOutSceneDelay = 0.3f, kWatchedDelay = 0.9f;
  if (throwEndDirection && HasWaited(gameMgr.isViewGame() ? kWatchedDelay : kStrikeOutSceneDelay)) {
    throwEndDirection = false;
    // The last out of the game has a scene of its own soon after. `outCount` includes this out.
    if (!gameMgr.IsPitcherWalkOff(gameInfo.outCount)) return gameMgr.OnDirectionSO();
    playerMgr.SetAtkSituation(E_PLAYER_POSITION::ePP_BATTER, ToInt(E_BATTER_SITUATION::SO), 1, true);
  }
}

void SinglePlayModule::OnUpdateThrowEnd() {
  if (gameInfo.isSteal() && !gameInfo.isThreeOuts()) return;
  ShowStrikeOutWhenDue();
  bool isLongPause = gameInfo.hitResult == HitResult::StrikeOut && !gameInfo.isThreeOuts();
  GoOnAfter(isLongPause ? throwEndTime_SO : throwEndTime, StateAfterPlay());
}

}  // namespace Match
