// From the crack of the bat, or from a pick-off throw, until the play has ended.

#include "app/frame/GameSetting.h"
#include "app/tables/constants/GameCommonTBL.h"
#include "engine/scene/Object.h"
#include "league/GameGlobal.h"
#include "match/actors/AnimatorNames.h"
#include "match/actors/BatInHand.h"
#include "match/actors/Gloves.h"
#include "match/actors/PlayerManager.h"
#include "match/camera/GameCamera.h"
#include "match/core/GameUtil.h"
#include "match/core/Team.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/modules/PlayScorer.h"
#include "match/modules/SinglePlayModule.h"
#include "match/physics/BallManager.h"
#include "match/presentation/audio/CommentaryManager.h"
#include "match/presentation/audio/GameSound.h"
#include "match/presentation/effects/EffectManager.h"
#include "match/running/AttackAIManager.h"

namespace Match {
namespace {

using Comment = CommentatorSoundType;
using Direction = IngameDirectionType;
using Sound = EffectSoundType;

void PlayHitEffect(EffectManager& effects, const GameInfo& info, Vec3 place) {
  EffectType burst = info.impactDistance > GameGlobal::outFieldDistance ? EffectType::HitNormal : EffectType::HitLow;
  if (GameSetting::gQuality == GameSetting::GrapicQuality::Low) {
    burst = EffectType::HitNormal;
  } else if (!info.isFoul && info.impactDistance > GameGlobal::bigHitDistance) {
    burst = EffectType::HitCritical;
    effects.PlayEffect(EffectType::HitCritical_UI);
  }
  effects.PlayEffectByPos(burst, place);
}

/// True for a fair ball, and for a foul that is caught.
bool IsWorthFollowing(const GameInfo& info) { return !info.isFoul || info.hitResult == HitResult::FlyOut; }

}  // namespace

bool SinglePlayModule::isBigHomerun() const {
  return gameInfo.hitResult == HitResult::Homerun && gameInfo.impactDistance > GameGlobal::bigHomerunDistance;
}

void SinglePlayModule::OnEnterHit() {
  constexpr float kCheerFade = 1, kLowestFlyAngle = 10;
  if (gameInfo.swing.isBuntReady) {
    commentaryMgr.PlayCommentary(Comment::Bunt);
    gameSound.PlaySound(Sound::Bunt);
  } else {
    PlayContact();
  }
  if (!gameMgr.isAIGame() && gameInfo.hitResult != HitResult::Foul) {
    gameSound.StopCheer(kCheerFade);
    gameSound.PlayCrowd(batter().isHomeTeam);
  }
  if (gameInfo.impactDistance > GameGlobal::bigHitDistance && attackTeam().isControl()) gameCamera.Shake();
  if (gameCamera.actionType == CameraActionType::TraceHit && IsWorthFollowing(gameInfo)) {
    gameCamera.SetTarget(ballMgr.ballObject, gameInfo.ball.LHValue > kLowestFlyAngle);
    gameCamera.SetTargetPos();
  }
}

void SinglePlayModule::PlayCrack() {
  if (attackTeam().isControl() && gameMgr.effectMgr) {
    PlayHitEffect(*gameMgr.effectMgr, gameInfo, BatInHand(batter()).BarrelNear(ballMgr.splineZeroPos));
  }
  bool isOutfield = gameInfo.impactDistance > GameGlobal::outFieldDistance;
  gameSound.PlaySound(isOutfield                                              ? Sound::Hit3
                      : gameInfo.impactDistance > GameGlobal::inFieldDistance ? Sound::Hit2
                                                                              : Sound::Hit1);
}

void SinglePlayModule::PlayContact() {
  PlayCrack();
  if (gameInfo.isFoul) return;
  bool isOutfield = gameInfo.impactDistance > GameGlobal::outFieldDistance;

  bool isHomerun = gameInfo.hitResult == HitResult::Homerun;
  float toFence = Utility::GetFenseDistance(ballMgr.ballPhysics.GetImpactPosition(0));
  if (isHomerun || toFence < GameCommonTBL::GetData(GameCommonData::LongHitDistance)) GameSetting::PlayVibrate();
  commentaryMgr.PlayCommentary(isHomerun ? Comment::Homerun : isOutfield ? Comment::OutField : Comment::InField);
  if (isBigHomerun()) PlayDirection(ByHand(Direction::Homerun_L, batter().isLeftHand));
}

void SinglePlayModule::OnUpdateHit() {
  constexpr float kShareOfCatchTime = 0.2f;
  float wait = std::min(hitDelayTime, kShareOfCatchTime * defenseAIMgr.play().CatchTargetTime);
  if (gameInfo.hitResult == HitResult::Homerun) wait = isBigHomerun() ? directionTime : HitHomerunDelayTime;
  if (!IsTimeUp(wait)) return;

  if (IsWorthFollowing(gameInfo)) {
    if (!isBigHomerun()) FollowBattedBall();
    if (gameInfo.isFoul) {
      commentaryMgr.PlayCommentary(Comment::FoulBall);
      // The foul will be caught, so the batter does not run, but watches it come down.
      playerMgr.SetAtkSituation(E_PLAYER_POSITION::ePP_BATTER, ToInt(E_BATTER_SITUATION::SO), 1, true);
    }
  } else if (gameInfo.hitResult != HitResult::BuntOut) {
    CallFoul();
    return gameMgr.SetGameState(StateType::TurnEnd);
  }
  gameMgr.SetGameState(StateType::Control);
}

void SinglePlayModule::FollowBattedBall() {
  constexpr float kRightAngle = 90;
  bool isBehindPlate = gameInfo.ball.LHValue > kRightAngle || std::abs(gameInfo.ball.LRValue) > kRightAngle;
  if (isBehindPlate && defenseAIMgr.play().CatchPlayerPosition == E_PLAYER_POSITION::ePP_C) {
    PlayDirection(Direction::BehindCatch);
  } else if (gameCamera.actionType != CameraActionType::TraceHit) {
    CutToBall(false);
  } else {
    if (!IsBatterLinkShot() || !PlayDirection(ByHand(Direction::BatterLink_L, batter().isLeftHand))) {
      gameCamera.OnHitCamera(CameraType::TraceCamera_01);
      gameCamera.SetMove();
    }
    gameCamera.SetTraceBall(false);
  }
}

/// True if the camera can show the play over the batter's shoulder: a routine play with nobody on base.
bool SinglePlayModule::IsBatterLinkShot() const {
  constexpr float kLongestRoutinePlay = 4;
  E_PLAYER_POSITION fielder = defenseAIMgr.play().CatchPlayerPosition;
  if (runnerMgr().runnerCount() > 0) return false;
  if (gameInfo.hitResult == HitResult::FlyOut) return GameUtil::IsOutFielder(fielder);
  return (GameUtil::IsInFielder(fielder) || fielder == E_PLAYER_POSITION::ePP_CF) &&
         defenseAIMgr.play().CatchTargetTime < kLongestRoutinePlay;
}

void SinglePlayModule::CutToBall(bool letGo) {
  gameCamera.ActiveCamera(CameraType::TraceCamera_02, false, ballMgr.ballObject);
  gameCamera.SetTargetPos();
  if (letGo) gameCamera.SetTarget(nullptr, false);
}

void SinglePlayModule::CallFoul() {
  gameInfo.turnResult = TurnResult::Foul;
  float wait = UntilFoulIsSeen();
  commentaryMgr.PlayCommentary(Comment::Foul, 0, wait);
  // The catcher throws the pitcher a new ball, but not while the camera still follows the old one.
  if (wait == 0) ThrowNewBall(playerMgr);
  if (gameInfo.strikeCount < 2) gameInfo.IncStrikeCount();
  gameMgr.CallIn(wait, [&match = gameMgr] {
    match.gameInterface.OnTurnResult(TurnResult::Foul);
    match.gameSound.PlaySound(Sound::CallFoul);
    match.gameInterface.OnRefreshScoreBoard();
  });
}

StateType SinglePlayModule::StateAfterPlay() const {
  return runnerMgr().GetScoreRunner() > 0 ? StateType::Score : StateType::TurnEnd;
}

void SinglePlayModule::OnEnterHold() {
  ballMgr.CatchTheBall(pitcher().playerThrowHand);
  commentaryMgr.PlayCommentary(Comment::Hold);
  gameSound.PlaySound(pitcher().isHomeTeam ? Sound::CrowdJeer_Home : Sound::CrowdJeer_Away);
  if (gameInfo.pitch.holdBase == BaseType::Base_2) {
    PlayDirection(attackTeam().isMyTeam() ? Direction::Hold_2B_Att : Direction::Hold_2B_Def);
  } else {
    PlayDirection(gameInfo.pitch.holdBase == BaseType::Base_1 ? Direction::Hold_1B : Direction::Hold_3B);
  }
  if (!gameInfo.isSteal()) return;
  enableStealCam = true;
  playerMgr.ActiveSteal(true);
  gameMgr.SetGameState(StateType::Control);
}

void SinglePlayModule::OnUpdateHold() {
  if (!gameInfo.isSteal() && playerMgr.IsEnableTurnEnd()) GoOnAfter(holdTime, StateAfterPlay());
}

void SinglePlayModule::OnUpdateControl() {
  if (IsEnabledTurnEnd()) {
    NamePlayWhenDue();
    return GoOnAfter(controlEndTime, StateAfterPlay());
  }
  timer.Time = 0;
  isPlayUnnamed = true;
}

void SinglePlayModule::NamePlayWhenDue() {
  constexpr float kLastCallTime = 0.9f;
  // The umpire may call a runner safe or out after the play has ended. Leave the user time to read that.
  bool isCallRead = gameCamera.secondsSinceCall() > kLastCallTime;
  if (HasWaited(kLastCallTime) && isCallRead) NamePlay();
}

void SinglePlayModule::NamePlay() {
  if (!std::exchange(isPlayUnnamed, false)) return;
  if (auto play = NameOfPlay(gameMgr)) gameInterface.ExeDelegate(UIEvent::OnPlayNamed, *play);
}

bool SinglePlayModule::IsEnabledTurnEnd() {
  constexpr float kStealShotTime = 2;
  // A user who only watches the match sees the runner arrive, and the umpire's call, without a cut.
  bool isCalled = gameMgr.isViewGame() && (gameCamera.staysForCall() || playerMgr.IsEnableTurnEnd());
  if (gameInfo.isSteal() && enableStealCam && gameCamera.curCamTime > kStealShotTime && !isCalled) {
    enableStealCam = false;
    CutToBall(ballMgr.ballType == BallType::CatchBall || ballMgr.ballType == BallType::None);
  }
  if (gameInfo.hitResult == HitResult::Homerun) return false;
  if (gameInfo.hitResult == HitResult::GroundDouble) return ballMgr.ballPhysics.IsImpacted();
  return playerMgr.IsEnableTurnEnd();
}

}  // namespace Match
