#include "match/actors/GiveWay.h"
#include "match/actors/Judge.h"
#include "match/core/GameManager.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"

using namespace Match;

namespace {

Vec3 NearestOnWay(Vec3 from, Vec3 to, Vec3 place) {
  Vec3 way = to - from;
  return from + way * Clamp01(glm::dot(place - from, way) / std::max(glm::dot(way, way), 0.01f));
}

/// From his place to one where he is neither in the fielder's way nor in that of the ball.
Vec3 WayAside(Vec3 place, const DefenseAI& fielder) {
  // In metres: how far off he is clear, and from where on the ball is low enough to hit him.
  constexpr float kClear = 2.5f, kLastBounces = 8;
  Vec3 spot = Flat(fielder.task().TargetPosition), way{0};
  for (Vec3 from : {fielder.FootPosition(), spot - Normalized(spot) * kLastBounces}) {
    Vec3 apart = place + way - NearestOnWay(from, spot, place + way);
    way += Normalized(apart) * std::max(kClear - Magnitude(apart), 0.f);
  }
  return way;
}

}  // namespace

void GiveWay::ClearFieldersWay(const GameManager& game) {
  // In metres a second.
  constexpr float kPace = 3;
  Ref<DefenseAI> fielder = game.ballMgr.ballType == BallType::HitBall ? game.defenseAIMgr.holder() : nullptr;
  for (E_PLAYER_POSITION role : std::span(kUmpireRoles).subspan(1)) {
    auto umpire = game.playerMgr.GetJudge(role);
    Ref<Elbowroom> room = RoomOf(umpire);
    if (!room) continue;
    room->pace = kPace;
    room->liking = fielder ? WayAside(Flat(umpire->GetFootStepPos()), *fielder) : Vec3(0);
  }
}
