#pragma once

#include "engine/anim/Animator.h"
#include "match/actors/Player.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/actors/PlayerStateMachineBase.h"
#include "match/running/PlayerAIAttack.h"

/// The base class of the code that runs while an animation state of the batter or of a runner plays.
class AttackerState : public PlayerStateMachineBase {
 public:
  using PlayerStateMachineBase::PlayerStateMachineBase;

 protected:
  /// Empty outside a match.
  Ref<PlayerAIAttack> ai() const { return isInMatch() ? m_Player->aiAttack() : nullptr; }
  PlayerAnimatorParameterManager& parameter() const { return *m_Player->parameter; }

  void HideBats();
  void ShowDust(bool shown);
  void ShowSlidingDust(bool shown);
  /// Puts a player on a base, facing centre field.
  static void PlaceOnBase(Match::Player& player, int base);
};
