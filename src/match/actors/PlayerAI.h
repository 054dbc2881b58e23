#pragma once

#include "app/helpers/CustomTimer.h"

namespace Match {
class Player;
}

/// The AI that moves a player. The fielders have one kind, the batter and the runners another.
class PlayerAI : public Tracked {
 public:
  virtual void Init(Match::Player& player);
  virtual void UpdateFixedStep() {}

  Ref<Match::Player> m_Player;
  CustomTimer m_Timer;
  Vec3 m_vDefaultPos{0}, m_vOrigPos{0}, m_TargetPos{0};
};
