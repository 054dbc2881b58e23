#pragma once

#include "league/MatchTypes.h"
#include "match/actors/PlayerAnimatorParameterManager.h"

class AIHeadLookAt;
class Object;

namespace Match {

/// An umpire: he acts out what the match has decided.
class Judge : public Tracked {
 public:
  /// False if the model has no animator; the umpire then does nothing.
  bool Initialize(E_PLAYER_POSITION eRole, const Ref<Object>& go);
  void UpdateFixedStep();
  /// Stops the umpire's gestures and, unless `bTurnEnd` is true, puts him back in his place.
  void Reset(bool bTurnEnd);
  void PlayAnimationState(std::string_view szStateName);
  void SetDefaultPosition();
  void SetTurnResult(TurnResult result);
  void SetOut(bool bOut, bool bContend);
  Vec3 GetFootStepPos() const;

  E_PLAYER_POSITION playerRole = E_PLAYER_POSITION::ePP_NONE;
  Ref<Object> playerObject, playerRootDummy, playerFootStep, playerShadow;
  Ref<Animator> animator;
  /// Never null.
  std::unique_ptr<PlayerAnimatorParameterManager> parameter = std::make_unique<PlayerAnimatorParameterManager>(nullptr);
  Ref<AIHeadLookAt> HeadLookComponent;

 private:
  void UpdateShadow();
};

}  // namespace Match
