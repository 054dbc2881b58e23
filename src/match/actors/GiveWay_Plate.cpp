#include "match/actors/GiveWay.h"
#include "match/actors/Judge.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"

using namespace Match;
using enum E_PLAYER_POSITION;

namespace {

void WaitAt(Vec3 spot, const auto& person) {
  // How fast the person moves to the spot, in metres a second.
  constexpr float kPace = 1.6f;
  Ref<Elbowroom> room = GiveWay::RoomOf(person);
  if (!room) return;
  room->pace = kPace;
  room->liking = spot - Flat(person->GetFootStepPos());
}

/// While a pop-up comes down to the catcher, keeps the plate umpire beside him in the picture, neither in front of him
/// nor behind him. The camera stands beside first base.
void ClearTheView(const GameManager& game) {
  // In metres across the camera's view: how far the umpire keeps from the point where the ball will be caught.
  constexpr float kBeside = 1.8f;
  Ref<Player> catcher = game.playerMgr.GetPlayer(ePP_C);
  Ptr<Judge> umpire = game.playerMgr.GetJudge(ePP_JUDGE_H);
  if (!catcher || !umpire || game.defenseAIMgr.holder() != catcher->aiDefense()) return;
  const Vec3 across = Normalized(Vec3{1, 0, 2}), place = Flat(umpire->GetFootStepPos());
  const float off = glm::dot(place - Flat(game.defenseAIMgr.BallCatchTargetPosition()), across);
  if (std::abs(off) < kBeside) WaitAt(place + across * (std::copysign(kBeside, off) - off), umpire);
}

}  // namespace

void GiveWay::ClearThePlate(const GameManager& game) {
  // From `kBehindPlate` the umpire sees the plate without hiding it. A fielder within `kWaits` metres of the plate
  // waits for the throw at `kBesidePlate`.
  constexpr Vec3 kBehindPlate{-1.4f, 0, -3.2f}, kBesidePlate{1.1f, 0, 1.1f};
  constexpr float kWaits = 2;
  if (game.GetGameState() != StateType::Control) return;
  ClearTheView(game);
  if (!game.playerMgr.runnerMgr->GetRunnerByCurrentTargetBase(kHomeBase, /*bJudge*/ true)) return;
  WaitAt(kBehindPlate, game.playerMgr.GetJudge(ePP_JUDGE_H));
  // If the catcher has gone after the ball, the pitcher covers home plate.
  for (E_PLAYER_POSITION role : {ePP_P, ePP_C}) {
    Ref<Player> fielder = game.playerMgr.GetPlayer(role);
    if (!fielder || game.defenseAIMgr.holder() == fielder->aiDefense()) continue;
    if (Magnitude(Flat(fielder->GetFootStepPos())) < kWaits) WaitAt(kBesidePlate, fielder);
  }
}
