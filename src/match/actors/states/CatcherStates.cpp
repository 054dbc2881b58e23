// The catcher between pitches. `PitcherStates.cpp` chooses and starts the motion with which he catches the pitch.

#include "engine/anim/Animator.h"
#include "engine/draw/SceneCamera.h"
#include "match/actors/Gloves.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/actors/PlayerManager.h"
#include "match/actors/PlayerStateMachineBase.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/physics/BallManager.h"

namespace {

using namespace Match;
using Instance::gameMgr;

/// A throw that is not part of a play. `angle` is in degrees above the ground; `speed` is in metres a second,
/// multiplied by the ball's mass.
struct Toss {
  float angle, speed;
};
constexpr Toss kAroundTheHorn{12, 2.61f};
constexpr float kTossLife = 1.5f;

// Values of `nCommonType`.
constexpr int kCatcherFields = 1, kPitchIsOver = 2;

struct PlayerCatcherStateWait : PlayerStateMachineBase {
  PlayerCatcherStateWait() : PlayerStateMachineBase("DEFENDER.CATCHER.C_WAIT") {}

  void OnStateMachineEnter(Animator&, int group) override {
    if (m_Player && group == m_nStateMachineHash) m_Player->Reset();
  }
};

struct PlayerCatcherStateCatch : PlayerStateMachineBase {
  PlayerCatcherStateCatch() : PlayerStateMachineBase("DEFENDER.CATCHER.C_CATCH") {}

  void OnStateEnter(Animator&, const StateInfo&) override {}
};

/// The catcher throws the ball back, or after a strikeout to a base.
struct PlayerCatcherStateReturn : PlayerStateMachineBase {
  PlayerCatcherStateReturn() : PlayerStateMachineBase("DEFENDER.CATCHER.C_RETURN") {}

  void OnStateEnter(Animator&, const StateInfo& state) override {
    if (!isInMatch() || !m_Player->aiDefense()) return;
    // After a foul the catcher throws another ball, but not while the old one is still seen.
    if (gameMgr->gameInfo.isFoul && !hasBall() && IsBallSeen()) return;
    if (transfers.Has(state) && !gameMgr->gameInfo.isFoul) TellFielders();
    if (transfers.Has(state) || pickUps.Has(state)) gameMgr->ballMgr.CatchTheBall(hand());
    if (returns.Has(state) && hand()) return ThrowBack(*gameMgr, hand()->position(), Utility::kMound);
    for (int base = 1; base <= Count(baseThrows.hashes); ++base) {
      if (state.fullPathHash != baseThrows.hashes[base - 1]) continue;
      Throw(Utility::GetBasePos(base) - m_Player->GetFootStepPos_YZero(), kAroundTheHorn);
    }
    gameMgr->ballMgr.SetDestroyTime(kTossLife);
  }

  void OnStateMove(Animator& animator, const StateInfo& state) override {
    if (pickUps.Has(state) || baseThrows.Has(state)) MovePlayer(animator);
  }

  /// The hand that throws. Only catchers whom a user has created have motions to throw with the left hand. Any other
  /// left-hander throws with his right hand, although his glove is on it (`playerGlove`).
  Ref<Object> hand() const {
    return m_Player->isLeftHand && !m_Player->isMyPlayer() ? m_Player->playerGlove : m_Player->playerThrowHand;
  }

  bool hasBall() const { return gameMgr->ballMgr.ballObject->IsUnder(*m_Player->playerObject); }
  static bool IsBallSeen() {
    Ref<SceneCamera> camera = SceneCamera::Main();
    return camera && camera->Shows(gameMgr->ballMgr.GetBallPos());
  }

  void Throw(Vec3 direction, Toss toss) {
    if (hand()) gameMgr->ballMgr.MakeThrowBall(hand()->position(), direction, toss.angle, toss.speed, true);
  }

  static void TellFielders() {
    for (const Ref<Player>& fielder : gameMgr->playerMgr.GetDefenderPlayerList()) {
      if (fielder && fielder->parameter)
        fielder->parameter->SetParameterINT(E_PARAMETER_DEFENDER::nCommonType, kPitchIsOver);
    }
  }

  const States transfers =
      Named({"HD_throw_1", "HD_throw_10", "HD_throw_11", "HD_throw_12", "HD_throw_15", "HD_throw_16", "HD_throw_17"});
  const States returns = Named({"HD_return_1", "HD_return_15", "HD_return_16", "HD_return_17"});
  const States pickUps = Named({"HD_STRIKEOUT_THROW_1_AC", "HD_STRIKEOUT_THROW_2_AC", "HD_STRIKEOUT_THROW_3_AC"});
  const States baseThrows = Named({"HD_STRIKEOUT_THROW_1_END", "HD_STRIKEOUT_THROW_2_END", "HD_STRIKEOUT_THROW_3_END"});
};

struct PlayerCatcherDefense : PlayerStateMachineBase {
  PlayerCatcherDefense() : PlayerStateMachineBase("DEFENDER.CATCHER.C_DEFENCE") {}

  void OnStateMachineEnter(Animator&, int) override {
    if (m_Player) m_Player->parameter->SetParameterINT(E_PARAMETER_DEFENDER::nCommonType, kCatcherFields);
  }
};

struct PlayerCatcherSituationSO : PlayerStateMachineBase {
  PlayerCatcherSituationSO() : PlayerStateMachineBase("DEFENDER.CATCHER.C_SITUATION.C_SO") {}
};

}  // namespace

STATE_BEHAVIOUR(PlayerCatcherStateWait)
STATE_BEHAVIOUR(PlayerCatcherStateCatch)
STATE_BEHAVIOUR(PlayerCatcherStateReturn)
STATE_BEHAVIOUR(PlayerCatcherDefense)
STATE_BEHAVIOUR(PlayerCatcherSituationSO)
