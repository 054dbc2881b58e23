#pragma once

#include "engine/anim/StateBehaviour.h"

namespace Match {
class Judge;
}

/// The behaviour of an umpire's animation states. An umpire's motions decide nothing, so it only knows its umpire.
class JudgeStateMachineBase : public StateBehaviour {
 public:
  virtual void Initialize(Match::Judge& judge);

 protected:
  Ref<Match::Judge> m_Judge;
};
