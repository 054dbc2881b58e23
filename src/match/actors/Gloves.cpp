#include "match/actors/Gloves.h"

#include "engine/draw/Reaching.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"

using namespace Match;
using enum E_PLAYER_POSITION;

namespace {

/// Between two plays the ball goes back to the pitcher.
bool IsThrownBack(const GameManager& game) {
  return game.ballMgr.ballType == BallType::ThrowBall &&
         (game.defenseAIMgr.play().BallCatchDone || !game.defenseAIMgr.holder());
}

}  // namespace

void ThrowNewBall(const PlayerManager& players) {
  Ref<Player> catcher = players.GetPlayer(ePP_C);
  if (catcher && catcher->parameter) catcher->parameter->SetParameterBOOL(E_PARAMETER_DEFENDER::bCatcherCatchEnd, true);
}

void TakeThrowBack(GameManager& game) {
  // In metres: it is as good as caught so near his glove, and sails over him above this height.
  constexpr float kWithinReach = 3, kHighestTake = 3;
  Ref<Player> pitcher = IsThrownBack(game) ? game.playerMgr.GetPlayer(ePP_P) : nullptr;
  if (!pitcher || !pitcher->playerGlove) return;
  Vec3 ball = game.ballMgr.GetBallPos();
  if (ball.y < kHighestTake && Distance(ball, pitcher->playerGlove->position()) < kWithinReach)
    game.ballMgr.CatchTheBall(pitcher->playerGlove);
}

void PointGloves(const GameManager& game) {
  Ref<DefenseAI> holder = game.defenseAIMgr.holder();
  E_PLAYER_POSITION catcher = game.ballMgr.ballType == BallType::PitchBall ? ePP_C
                              : IsThrownBack(game)                         ? ePP_P
                              : holder                                     ? holder->role()
                                                                           : ePP_NONE;
  bool isCatchable = !game.gameInfo.isHitByPitch && !(holder && holder->IsCatchFailType());
  for (E_PLAYER_POSITION role : kFielderRoles) {
    Ref<Player> fielder = game.playerMgr.GetPlayer(role);
    Ref<Reaching> reaching = fielder && fielder->playerObject ? fielder->playerObject->Get<Reaching>() : nullptr;
    if (reaching) reaching->wanted = role == catcher && isCatchable ? game.ballMgr.ballObject : nullptr;
  }
}
