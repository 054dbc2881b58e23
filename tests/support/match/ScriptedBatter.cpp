#include "tests/support/match/ScriptedBatter.h"

#include "match/core/GameGlobal.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/tables/GameConfigTBL.h"
#include "match/physics/BallManager.h"
#include "tests/support/match/ScriptedBatter.h"

float ScriptedBatter::SecondsToBestSwing() {
  using enum GameConfigType;
  const Match::GameManager& match = *Match::Instance::gameMgr;
  auto config = &GameConfigTBL::GetData;
  float bestDepth = config(ThrowDistance) - 1 - (config(StrikeZoneBeginPerone) + config(StrikeZoneEndPerone)) / 2;
  float before = 0, after = 1;
  for (int i = 0; i < 12; ++i) {
    float middle = (before + after) / 2;
    (match.ballMgr.splineBall.FindPosition(middle).z > bestDepth ? before : after) = middle;
  }
  return (before - match.ballMgr.pitchRatio) * match.gameInfo.ballSpeed - GameGlobal::hitMotionTime;
}
