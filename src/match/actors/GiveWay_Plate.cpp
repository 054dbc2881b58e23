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

/// From his place to one that is so many metres from whoever is at work there.
Vec3 StepBackFrom(Vec3 work, Vec3 place, float clear) {
  Vec3 apart = Flat(place - work);
  return Normalized(apart) * std::max(clear - Magnitude(apart), 0.f);
}

void StandAside(const auto& person, Vec3 liking) {
  // In metres a second.
  constexpr float kPace = 1.6f;
  Ref<Elbowroom> room = GiveWay::RoomOf(person);
  if (!room) return;
  room->pace = kPace;
  room->liking = liking;
}

}  // namespace

void GiveWay::ClearThePlate(const GameManager& game) {
  // In metres: the room that the catcher needs; and how near the plate somebody is who waits there for a throw.
  constexpr float kRoomToCatch = 1.8f, kWaits = 2;
  // While a runner comes home: where the umpire sees the plate without hiding it, and where the throw is waited for.
  constexpr Vec3 kBehindPlate{-1.4f, 0, -3.2f}, kBesidePlate{1.1f, 0, 1.1f};
  Ref<Player> catcher = game.playerMgr.GetPlayer(ePP_C), batter = game.playerMgr.GetPlayer(ePP_BATTER);
  auto umpire = game.playerMgr.GetJudge(ePP_JUDGE_H);
  if (!catcher) return;
  const Vec3 place = Flat(catcher->GetFootStepPos());
  bool isInPlay = game.GetGameState() == StateType::Control;
  bool isRunComing = isInPlay && game.playerMgr.runnerMgr->GetRunnerByCurrentTargetBase(kHomeBase, /*bJudge*/ true);
  auto leaveRoom = [&](Vec3 spot) { return isInPlay ? StepBackFrom(place, spot, kRoomToCatch) : Vec3(0); };
  if (umpire) {
    Vec3 spot = Flat(umpire->GetFootStepPos());
    StandAside(umpire, isRunComing ? kBehindPlate - spot : leaveRoom(spot));
  }
  // Else he runs.
  if (batter && game.gameInfo.isFoul) StandAside(batter, leaveRoom(batter->GetFootStepPos()));
  if (!isRunComing) return;
  // The pitcher covers for a catcher who is after the ball.
  for (E_PLAYER_POSITION role : {ePP_P, ePP_C}) {
    Ref<Player> fielder = game.playerMgr.GetPlayer(role);
    if (!fielder || game.defenseAIMgr.holder() == fielder->aiDefense()) continue;
    Vec3 spot = Flat(fielder->GetFootStepPos());
    if (Magnitude(spot) < kWaits) StandAside(fielder, kBesidePlate - spot);
  }
}
