#include "match/actors/GiveWay.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"

using namespace Match;

namespace {

/// Returns how far from his true place a fielder has to be drawn, so that the ball doesn't fly through him before the
/// time `until`. He stays on the side of the ball on which he is drawn now, at `seenAt`.
Vec3 WayOutOfIt(const BallPhysics& ball, const DefenseAI& fielder, Vec3 seenAt, float now, float until) {
  // The ball has to pass the fielder at a distance of `kClear` metres, unless it is `kOverhead` metres high. Its path
  // is checked in steps of `kStep` seconds.
  constexpr float kClear = 0.8f, kOverhead = 2.1f, kStep = 0.04f;
  const Vec3 place = fielder.FootPosition();
  Vec3 last = ball.GetPosition(now);
  for (float time = now + kStep; time <= until; time += kStep) {
    const Vec3 from = std::exchange(last, ball.GetPosition(time)), way = Flat(last - from);
    const float length = Magnitude(way), along = glm::dot(place - from, way);
    if (from.y > kOverhead || !(length > 0) || along < 0 || along > length * length) continue;
    const Vec3 right = Vec3{way.z, 0, -way.x} / length;
    const float passes = glm::dot(Flat(from) - place, right);
    if (std::abs(passes) < kClear)
      return right * (passes - std::copysign(kClear, glm::dot(Flat(from) - seenAt, right)));
  }
  return Vec3{0};
}

/// Moves fielders aside who stand in the way of a throw to a teammate.
void ClearTheThrow(const GameManager& game) {
  // On the last `kBefore` metres of a throw, `kClear` metres on either side of its path are kept free. Fielders move
  // aside at `kPace` metres a second.
  constexpr float kClear = 0.9f, kBefore = 8, kPace = 3;
  const Ref<DefenseAI> receiver = game.defenseAIMgr.holder();
  if (!receiver || game.GetGameState() != StateType::Control) return;
  const Vec3 goal = receiver->FootPosition(), line = Normalized(Flat(game.ballMgr.GetBallPos()) - goal);
  const Vec3 right{line.z, 0, -line.x};
  const float left = Distance(Flat(game.ballMgr.GetBallPos()), goal);
  for (const DefenseAI* fielder : game.defenseAIMgr.Fielders()) {
    Ref<Elbowroom> room = fielder == receiver.get() ? nullptr : GiveWay::RoomOf(fielder->m_Player);
    const Vec3 way = fielder->FootPosition() - goal;
    const float before = glm::dot(way, line), off = glm::dot(way, right);
    if (!room || before < 0 || before > std::min(kBefore, left) || std::abs(off) > kClear) continue;
    // The fielder stays on the side of the line on which he is drawn.
    room->liking = right * (std::copysign(kClear, glm::dot(room->place() - goal, right)) - off);
    room->pace = kPace;
  }
}

}  // namespace

void GiveWay::LetTheBallPass(const GameManager& game) {
  // Fielders move aside at `kPace` metres a second. The ball's path is checked `kForesight` seconds ahead. For the
  // fielder who is going to catch the ball, the last `kBeforeCatch` seconds before his catch are left out.
  constexpr float kPace = 3, kForesight = 0.5f, kBeforeCatch = 0.4f;
  const DefenseAIManager& defense = game.defenseAIMgr;
  if (game.ballMgr.ballType == BallType::ThrowBall) ClearTheThrow(game);
  if (game.ballMgr.ballType != BallType::HitBall || defense.play().BallCatchDone) return;
  const float now = defense.clock().CurTime;
  for (const DefenseAI* fielder : defense.Fielders()) {
    // The catcher stays where he is, and so does an infielder through whose legs the ball goes.
    const bool mayBeHit =
        fielder->role() == E_PLAYER_POSITION::ePP_C || fielder->task().CurAction == DEFENSE_ACTION::eDR_FUMBLE_TUNNEL;
    Ref<Elbowroom> room = mayBeHit ? nullptr : RoomOf(fielder->m_Player);
    if (!room) continue;
    const bool isHis = fielder == defense.holder().get();
    const float until = std::min(now + kForesight, isHis ? defense.play().CatchTargetTime - kBeforeCatch : kNever);
    const Vec3 aside = WayOutOfIt(game.ballMgr.ballPhysics, *fielder, room->place(), now, until);
    if (aside == Vec3{0}) continue;
    room->liking = aside;
    room->pace = kPace;
  }
}
