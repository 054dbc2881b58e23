#include "match/actors/Gloves.h"

#include "engine/anim/Animator.h"
#include "engine/draw/Reaching.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"

using namespace Match;
using enum E_PLAYER_POSITION;

void ThrowNewBall(const PlayerManager& players) {
  Ref<Player> catcher = players.GetPlayer(ePP_C);
  if (catcher && catcher->parameter) catcher->parameter->SetParameterBOOL(E_PARAMETER_DEFENDER::bCatcherCatchEnd, true);
}

void ThrowBack(GameManager& game, Vec3 hand, Vec3 place) {
  // In metres: the pitcher catches the ball `kHeight` above his feet and `kInFront` in front of them. From nearer than
  // `kBeside` he is just handed the ball.
  constexpr float kHeight = 1.5f, kInFront = 0.35f, kBeside = 2;
  // In metres a second and in seconds: the ball flies at `kSpeed`, or faster if it would take longer than
  // `kLongestFlight`. If the pitcher misses it, it disappears `kMissed` later.
  constexpr float kSpeed = 20, kLongestFlight = 1.6f, kMissed = 0.5f;
  Vec3 glove = MoveTowards(place, Flat(hand) + kAxisUp * place.y, kInFront) + kAxisUp * kHeight, way = glove - hand;
  float distance = Magnitude(Flat(way)), flight = std::min(distance / kSpeed, kLongestFlight), speed, angle;
  Ref<Player> pitcher = game.playerMgr.GetPlayer(ePP_P);
  if (pitcher && distance < kBeside) return game.ballMgr.CatchTheBall(pitcher->playerGlove);
  PhysicsUtil::CalcDegreeAndVel_ByTime(way.y, distance, flight, speed, angle);
  game.ballMgr.MakeThrowBall(hand, Flat(way), angle, speed * PhysicsUtil::cfBallMass, true);
  game.ballMgr.SetDestroyTime(flight + kMissed);
}

bool IsThrownBack(const GameManager& game) {
  return game.ballMgr.ballType == BallType::ThrowBall &&
         (game.defenseAIMgr.play().BallCatchDone || !game.defenseAIMgr.holder());
}

void TakeThrowBack(GameManager& game) {
  // In metres from the pitcher's glove.
  constexpr float kWithinReach = 2;
  Ref<Player> pitcher = game.playerMgr.GetPlayer(ePP_P);
  if (!pitcher || !pitcher->playerGlove) return;
  const bool isOnItsWay = IsThrownBack(game);
  // The pitcher waits for the ball before he turns to the runners.
  pitcher->animator->SetBool("AwaitsBall", isOnItsWay && game.GetGameState() == StateType::TurnEnd);
  if (!isOnItsWay) return;
  const BallPhysics& flight = game.ballMgr.ballPhysics;
  Vec3 glove = pitcher->playerGlove->position();
  float gap = Distance(game.ballMgr.GetBallPos(), glove);
  bool comesNearer = Distance(flight.GetPosition(flight.GetActionTime() + Time::fixedDelta), glove) < gap;
  if (gap < kWithinReach && !comesNearer) game.ballMgr.CatchTheBall(pitcher->playerGlove);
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
