/*
 * Bats for the user in a match whose pitches the game itself throws, with a chosen spread in the
 * timing. TakeOver prepares the set-up before the match begins, and Play then runs after each
 * frame: it rolls this pitch's delay as the throw starts and swings when SecondsToBestSwing plus
 * that delay has run out. The spread of the aim is fixed and separate from the timing.
 */
#include "tests/support/match/ScriptedBatter.h"

#include "app/frame/GameSetting.h"
#include "engine/Frame.h"
#include "match/core/DataManager.h"
#include "match/core/GameGlobal.h"
#include "match/core/GameManager.h"
#include "match/core/GameUtil.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/core/TeamManager.h"
#include "match/core/tables/GameConfigTBL.h"
#include "match/physics/BallManager.h"
#include "tests/support/match/ScriptedBatter.h"

/// In metres: a thumb does not put the bat exactly on the mark.
static constexpr float kAimError = 0.02f;

// Turns two even rolls into one from the bell curve around 0 (Box-Muller). The first roll stays
// above 0, since its logarithm would be infinite there.
static float Normal(float deviation) {
  return deviation * std::sqrt(-2 * std::log(Random::Float(1e-6f, 1))) *
         std::cos(Random::Float(0, glm::radians(360.f)));
}

float ScriptedBatter::SecondsToBestSwing() {
  using enum GameConfigType;
  const Match::GameManager& match = *Match::Instance::gameMgr;
  auto config = &GameConfigTBL::GetData;
  // The depth at which the ball is halfway through the strike zone.
  float bestDepth = config(ThrowDistance) - 1 - (config(StrikeZoneBeginPerone) + config(StrikeZoneEndPerone)) / 2;
  float before = 0, after = 1;
  // Halves the interval twelve times, which finds the moment to 1/4096 of the flight. This needs a
  // depth that grows as the ball flies.
  for (int i = 0; i < 12; ++i) {
    float middle = (before + after) / 2;
    (match.ballMgr.splineBall.FindPosition(middle).z > bestDepth ? before : after) = middle;
  }
  // Here `ballSpeed` serves as the length of the flight in seconds. The swing must start earlier
  // by the time that the bat takes, and the result is negative once the best moment has passed.
  return (before - match.ballMgr.pitchRatio) * match.gameInfo.pitch.ballSpeed - GameGlobal::hitMotionTime +
         SecondsSinceSeen();
}

void ScriptedBatter::TakeOver(Match::DataManager& setUp, bool aimsByHand) {
  setUp.moduleType = Match::PlayModuleType::Single;
  setUp.teamMgr->awayTeam()->bPlay = true;
  // Both settings are global and stay this way after the match.
  GameSetting::IsPlayOptionAutoTracking = !aimsByHand;
  GameSetting::IsPlayOptionAutoRunning = true;
}

void ScriptedBatter::Play() {
  using Match::StateType;
  constexpr float kHalfStep = 0.01f;
  Match::GameManager& match = *Match::Instance::gameMgr;
  StateType state = match.GetGameState();
  // Ends the half in which the user's team would field, by declaring all its outs made.
  if (state == StateType::PitchAndSteal && !match.attackTeam->isMyTeam()) {
    match.EditInfo().SetOutCount(Match::kOutsPerHalf);
    return match.SetGameState(StateType::TurnEnd, true);
  }
  if (state == StateType::PlayerStatusView) match.gameInterface.OnSkip();
  // One roll for each pitch; a negative one makes him swing early.
  if (state == StateType::ThrowStart) late = Normal(timingError);
  Vec2 crossing = match.ballMgr.splineZeroPos;
  if (state != StateType::Throw || !Match::GameUtil::IsStrike({crossing, 0})) return;
  // Swings in the frame close to the moment and not in the first one after it: at 0.012 s he still
  // waits, at 0.009 s he swings.
  if (SecondsToBestSwing() + late > kHalfStep) return;
  match.gameInterface.OnSwing(crossing + Vec2(Normal(kAimError), Normal(kAimError)), false);
}
