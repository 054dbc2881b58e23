/*
 * Ties an umpire to his model in the scene and drives its animations. `Initialize` has to succeed
 * before `Reset`, `SetTurnResult` or `SetOut` is called, since these use `parameter` unchecked. In
 * each fixed step his shadow follows his pelvis, and while the head look is enabled he also turns
 * to the ball.
 */
#include "match/actors/Judge.h"

#include "engine/anim/Animator.h"
#include "match/actors/AIHeadLookAt.h"
#include "match/actors/JudgeStateMachineBase.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Utility.h"
#include "match/physics/BallManager.h"

namespace Match {

using enum E_PARAMETER_JUDGE;

bool Judge::Initialize(E_PLAYER_POSITION eRole, const Ref<Object>& go) {
  playerObject = go;
  playerRole = eRole;
  animator = go->Get<Animator>();
  // On this failure `playerObject` and the role are already set, but `parameter` stays null.
  if (!animator) {
    Log::Error("Player.Initialize() Not found Animator Component! : {0} / eRole({1})", go->name, NameOf(eRole));
    return false;
  }
  for (auto* behaviour : animator->GetBehaviours<JudgeStateMachineBase>()) behaviour->Initialize(*this);
  parameter = std::make_unique<PlayerAnimatorParameterManager>(animator);
  if ((playerRootDummy = go->FindChild("Root_Dummy"))) {
    playerFootStep = playerRootDummy->Find("Bip001 Pelvis");
    playerShadow = playerRootDummy->Find("NSShadow");
  }
  SetDefaultPosition();
  HeadLookComponent = go->GetOrAdd<AIHeadLookAt>();
  return true;
}

void Judge::SetDefaultPosition() {
  if (!playerObject) return;
  playerObject->SetPosition(Utility::GetDefaultPosition(playerRole));
  playerObject->LookAt(Vec3(0));
}

// Taken from the pelvis, so it moves with the animation and has a height. Without that bone it is
// the origin, at home plate.
Vec3 Judge::GetFootStepPos() const { return playerFootStep ? playerFootStep->position() : Vec3(0); }

void Judge::UpdateShadow() {
  if (playerShadow && playerShadow->activeSelf()) playerShadow->SetPosition(Utility::GetShadowPos(GetFootStepPos()));
}

void Judge::UpdateFixedStep() {
  UpdateShadow();
  if (!HeadLookComponent || !HeadLookComponent->enabled()) return;
  HeadLookComponent->TargetPos = Instance::gameMgr->ballMgr.GetBallPos();
  // The height is dropped here, so a high ball does not tilt his whole body; only the head look
  // gets it.
  playerObject->LookAt(Flat(HeadLookComponent->TargetPos));
}

// With `bTurnEnd` he stays where he stands; otherwise he also returns to his default place.
void Judge::Reset(bool bTurnEnd) {
  parameter->SetParameterBOOL(bMoveComplete, false);
  parameter->SetParameterBOOL(bThrow, false);
  if (HeadLookComponent) HeadLookComponent->SetEnabled(false);
  PlayAnimationState(playerRole == E_PLAYER_POSITION::ePP_JUDGE_H ? StatePath::kPlateUmpireWait
                                                                  : StatePath::kBaseUmpireWait);
  if (!bTurnEnd) SetDefaultPosition();
}

void Judge::PlayAnimationState(std::string_view szStateName) {
  if (animator) animator->Play(szStateName);
}

void Judge::SetTurnResult(TurnResult result) {
  switch (result) {
    case TurnResult::Strike:
      return parameter->SetParameterTRIGGER(tStrike);
    case TurnResult::StrikeOut:
      return parameter->SetParameterTRIGGER(tSO);
    case TurnResult::Foul:
      return parameter->SetParameterTRIGGER(tFoul);
    // A walk and a hit batter share the trigger of a ball.
    case TurnResult::Ball:
    case TurnResult::BaseOnBalls:
    case TurnResult::HitByPitch:
      return parameter->SetParameterTRIGGER(tBall);
    default:
      return;
  }
}

// For example, safe on a contended play (false, true) fires `tSafe_Dynamic`.
void Judge::SetOut(bool bOut, bool bContend) {
  parameter->SetParameterTRIGGER(bOut ? (bContend ? tOut_Dynamic : tOut_Normal)
                                      : (bContend ? tSafe_Dynamic : tSafe_Normal));
}

}  // namespace Match
