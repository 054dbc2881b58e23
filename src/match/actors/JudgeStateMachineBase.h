#pragma once

#include "engine/anim/StateBehaviour.h"

namespace Match {
class Judge;
}

/// The behaviour of an umpire's animation states. It does nothing, as an umpire's motions have no effect on the match.
class JudgeStateMachineBase : public StateBehaviour {
 public:
  virtual void Initialize(Match::Judge& judge);

 protected:
  Ref<Match::Judge> m_Judge;
};
