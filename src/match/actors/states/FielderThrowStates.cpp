// A fielder with the ball: he throws it, or steps on a base.

#include "match/actors/Gloves.h"
#include "match/actors/PlayerManager.h"
#include "match/actors/states/FielderState.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"

namespace {

using ThrowMotion = E_DEF_THROW_TYPE_NEW;
using Flag = DefenseValueType;
using Match::Instance::gameMgr;

// For a throw whose clip is missing: the fielder runs forward, and then throws with another motion. He would run
// `kRunUp` metres in the whole animation state, but throws after the share `kRunUpEnd` of it.
constexpr float kRunUp = 5, kRunUpEnd = 0.12f;
/// If the ball was stuck in the glove, the fielder has it in his hand after this part of the wind-up.
constexpr float kPulledOut = 0.65f;
// The first baseman's throw around the infield after a play. The angle is in degrees above the ground, the speed in
// metres a second times the ball's mass. The ball disappears after `kFlipLife` seconds.
constexpr float kFlipAngle = 14, kFlipSpeed = 2.465f, kFlipLife = 1.5f;

struct PlayerDefenderStateThrow : FielderState {
  using enum ThrowMotion;

  PlayerDefenderStateThrow() : FielderState("THROW") {}

  void OnStateEnter(Animator&, const StateInfo& state) override {
    ShadowUpdateChecker();
    if (!ai()) return;
    bActionEntered = ThrowStartMotion.Has(state);
    StartPos = m_Player->GetPosition();
    if (auto motion = ThrowStartMotion.Of(state)) WindUp(*motion);
    if (auto motion = ThrowEndMotion.Of(state)) Release(*motion);
  }

  void OnStateUpdate(Animator& animator, const StateInfo& state) override {
    ThrowMotion motion = ThrowStartMotion.Of(state).value_or(None);
    if (IsAnyOf(motion, THROW_STANDUP1, THROW_STANDUP2, THROW_SIDESTEP3, THROW_EASY2)) TurnPlayer(animator);
    bool stillHasBall = gameMgr->ballMgr.ballType == BallType::CatchBall;
    if (motion == THROW_JUGGLE1 && state.normalizedTime > kPulledOut && stillHasBall)
      gameMgr->ballMgr.SetParent(m_Player->playerThrowHand);
  }

  void OnStateMove(Animator& animator, const StateInfo& state) override {
    if (!m_Player) return MoveModel(animator);
    if (!ai()) return;
    if (ThrowStartMotion.Has(state) || ThrowEndMotion.Has(state)) {
      if (!ai()->GetValue(Flag::OnCatchMotion)) MovePlayerInside(animator);
    } else if (isTimedByMotions() && !bActionEntered) {
      RunUp(state.normalizedTime);
    }
  }

  void OnStateExit(Animator&, const StateInfo& state) override {
    if (!ai()) return;
    ai()->AddValue(Flag::Catch, false);
    if (ThrowEndMotion.Of(state) == THROW_STANDUP2) m_Player->RepositionFootStep(false);
  }

  void OnStateMachineExit(Animator&, int group) override {
    if (ai() && group == m_nStateMachineHash) ai()->AddValue(Flag::Throw, false);
  }

  void WindUp(ThrowMotion motion) {
    m_Player->RepositionFootStep(false);
    if (IsAnyOf(motion, THROW_TURN3, THROW_TURN4)) ai()->BodyRotation_180TargetPos();
    if (motion == THROW_JUGGLE1) ai()->BodyRotation_TargetPos();
  }

  void Release(ThrowMotion motion) {
    if (isTimedByMotions()) ai()->ThrowBall();
    if (IsAnyOf(motion, THROW_SIDESTEP1, THROW_TURN1, THROW_TURN3, THROW_TURN4, THROW_STANDUP2))
      ai()->BodyRotation_TargetPos();
    if (motion == THROW_STANDUP1) TurnTowards(ai()->task().TargetPosition, 0.2f);
    ai()->StartThrowDelayAction();
  }

  /// Makes up for a missing throwing motion, so that the fielder is never left holding the ball.
  void RunUp(float progress) {
    m_Player->SetPosition(StartPos + m_Player->playerObject->forward() * kRunUp * progress);
    if (progress <= kRunUpEnd) return;
    ai()->SetNumber(E_DEF_ANIMATOR_PARAM::ThrowType, ToInt(THROW_ONESTEP3));
    ai()->FireAlone(E_DEF_ANIMATOR_TRIGGER::StartThrow);
  }

  const Motions<ThrowMotion> ThrowStartMotion = FamiliesOf<ThrowMotion>("_AC"),
                             ThrowEndMotion = FamiliesOf<ThrowMotion>("_END");
  /// True if the last state was a wind-up.
  bool bActionEntered = false;
  Vec3 StartPos{0};
};

/// The fielder carries the ball to a base for a force-out.
struct PlayerDefenderStateTouchBase : FielderState {
  PlayerDefenderStateTouchBase() : FielderState("TOUCH_BASE") {}

  void OnStateEnter(Animator&, const StateInfo& state) override {
    ShadowUpdateChecker();
    Ref<DefenseAI> fielder = ai();
    if (!fielder) return;
    fielder->AddValue(Flag::OnBaseStepMotion);
    fielder->SetFlag(E_DEF_ANIMATOR_PARAM::StepCatch, false);
    if (backStep.Has(state)) fielder->BodyRotation_180TargetPos();
    if (!touches.Has(state)) return;
    planner().OnBaseReach(*fielder);
    fielder->SetFlag(E_DEF_ANIMATOR_PARAM::BaseCatchEndMotion, gameMgr->playerMgr.IsEnableTurnEnd());
    fielder->TryNextAction();
  }

  void OnStateExit(Animator& animator, const StateInfo& state) override {
    // The flag is also cleared when a throw ends the motion before its last state.
    bool goesOn = dicState.contains(animator.state().fullPathHash);
    if (ai() && (lastSteps.Has(state) || !goesOn)) ai()->AddValue(Flag::OnBaseStepMotion, false);
  }
  void OnStateMove(Animator& animator, const StateInfo& state) override {
    if (!backStep.Has(state)) MovePlayer(animator);
  }
  void OnStateIK(Animator& animator, const StateInfo&) override { TurnPlayer(animator); }

  const States backStep = Named({"FORCE_TAG_3_AC"});
  const States touches = Named({"FORCE_TAG_1_END", "FORCE_TAG_2_DE", "FORCE_TAG_3_DE"});
  const States lastSteps = Named({"FORCE_TAG_1_END", "FORCE_TAG_2_END", "FORCE_TAG_3_DE"});
};

/// What a fielder does when the play or the inning is over.
struct PlayerDefenderStateSituationEndMove : FielderState {
  PlayerDefenderStateSituationEndMove() : FielderState("SITUATION_END_MOVE") {}

  void OnStateEnter(Animator&, const StateInfo& state) override {
    ShadowUpdateChecker();
    Ref<DefenseAI> fielder = ai();
    if (!fielder) return;
    if (windUps.Has(state))
      fielder->Rotator->SetRotateThrow(fielder->task().TargetPosition - m_Player->GetFootStepPos_YZero(), 1,
                                       m_Player->isLeftHand);
    if (aimedFlip.Has(state)) fielder->BodyRotation_TargetPos();
    if (flips.Has(state) && m_Player->playerThrowHand) {
      gameMgr->ballMgr.MakeThrowBall(m_Player->playerThrowHand->position(), m_Player->playerObject->forward(),
                                     kFlipAngle, kFlipSpeed, false);
    }
    // The user may have ordered another throw while the fielder was winding up for this one.
    bool isFree = fielder->task().throwStep.ThrowAction == DEFENSE_ACTION::eDR_NONE &&
                  gameMgr->ballMgr.ballObject->IsUnder(*m_Player->playerObject);
    gameMgr->ballMgr.SetDestroyTime(kFlipLife);
    Ref<DefenseAI> pitcher = planner().GetDefensePlayer(E_PLAYER_POSITION::ePP_P);
    if (!pitcher) return;
    if (lobWindUps.Has(state)) {
      TurnTowards(pitcher->FootPosition(), 0.3f);
      pitcher->Rotator->SetRotate(m_Player->GetFootStepPos_YZero() - pitcher->FootPosition(), 0.3f);
    }
    if (lobs.Has(state) && isFree)
      ThrowBack(*gameMgr, m_Player->playerThrowHand->position(), pitcher->m_Player->GetPosition());
  }

  void OnStateExit(Animator&, const StateInfo& state) override {
    if (lastOuts.Has(state) && ai()) TurnTowards(ai()->task().TargetPosition, 2);
  }

  void OnStateMove(Animator& animator, const StateInfo& state) override {
    MovePlayerInside(animator);
    if (lastOuts.Has(state)) TurnPlayer(animator);
  }

  const States windUps = Named({"FB_THROW.FB_THROW_1_AC", "FB_THROW.FB_THROW_2_AC"});
  const States lobWindUps = Named({"FB_THROW.LOB_AC"}), lobs = Named({"FB_THROW.LOB_END"});
  const States flips = Named({"FB_THROW.FB_THROW_1_END", "FB_THROW.FB_THROW_2_END"}),
               aimedFlip = Named({"FB_THROW.FB_THROW_2_END"});
  const States lastOuts =
      Named({"BASE_CATCH_INNING_END.BASE_CATCH_INNING_END1", "BASE_CATCH_INNING_END.BASE_CATCH_INNING_END2",
             "BASE_CATCH_INNING_END.BASE_CATCH_INNING_END3"});
};

}  // namespace

STATE_BEHAVIOUR(PlayerDefenderStateThrow)
STATE_BEHAVIOUR(PlayerDefenderStateTouchBase)
STATE_BEHAVIOUR(PlayerDefenderStateSituationEndMove)
