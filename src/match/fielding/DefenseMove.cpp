#include "match/fielding/DefenseMove.h"

#include "match/physics/PhysicsUtil.h"

namespace {

constexpr float kBowAngle = 40, kBowReach = 0.75f;
/// In seconds: on a curve the fielder turns into his running direction only after this time.
constexpr float kSteeringDelay = 0.1f;

}  // namespace

DefenseMove DefenseMove::Straight(float startTime, float endTime, Vec3 from, Vec3 to) {
  DefenseMove move;
  move.m_StartTime = startTime;
  move.m_EndTime = endTime;
  move.m_StartPos = from;
  move.m_EndPos = to;
  return move;
}

DefenseMove DefenseMove::Accelerated(float speed, float startTime, float endTime, Vec3 from, Vec3 to, float accelTime) {
  DefenseMove move = Straight(startTime, endTime, Flat(from), Flat(to));
  float speedingUp = std::min(accelTime, endTime - startTime);
  if (!(speedingUp > 0)) return move;

  move.type = Type::Accelerated;
  move.m_AccelEndTime = startTime + speedingUp;
  move.m_AccelEndPos = MoveTowards(move.m_StartPos, move.m_EndPos, speed / accelTime * speedingUp * speedingUp / 2);
  if (speedingUp < accelTime) move.m_EndPos = move.m_AccelEndPos;
  return move;
}

DefenseMove DefenseMove::Curved(float startTime, float endTime, Vec3 from, Vec3 to, Vec3 facing) {
  DefenseMove move = Straight(startTime, endTime, Flat(from), Flat(to));
  Vec3 way = move.m_EndPos - move.m_StartPos;
  bool liesToTheLeft = facing.x * way.z - facing.z * way.x > 0;
  move.type = Type::Curved;
  move.m_vMidPointPos =
      move.m_StartPos + PhysicsUtil::RotateVectorToAngle(way, liesToTheLeft ? -kBowAngle : kBowAngle) * kBowReach;
  return move;
}

Vec3 DefenseMove::PositionAt(float time) const {
  if (time >= m_EndTime || m_EndTime <= m_StartTime) return m_EndPos;
  float t = InverseLerp(m_StartTime, m_EndTime, time);
  switch (type) {
    case Type::Straight:
      break;
    case Type::Accelerated: {
      if (time >= m_AccelEndTime) return Lerp(m_AccelEndPos, m_EndPos, InverseLerp(m_AccelEndTime, m_EndTime, time));
      float share = InverseLerp(m_StartTime, m_AccelEndTime, time);
      return Lerp(m_StartPos, m_AccelEndPos, share * share);
    }
    case Type::Curved: {
      Vec3 second = Lerp(m_StartPos, m_vMidPointPos, 0.25f), third = Lerp(m_vMidPointPos, m_EndPos, 0.75f);
      float u = 1 - t;
      return u * u * u * m_StartPos + 3 * t * u * u * second + 3 * t * t * u * third + t * t * t * m_EndPos;
    }
  }
  return Lerp(m_StartPos, m_EndPos, t);
}

bool DefenseMove::IsSteering(float time) const {
  return type == Type::Curved && time > m_StartTime + kSteeringDelay && time < m_EndTime;
}

void DefenseMoveController::SetMove(const DefenseMove& move, float now) {
  if (move.m_EndTime < move.m_StartTime) return;
  if (move.m_StartTime <= now) {
    Reset();
    CurMove = move;
  } else {
    waiting.push_back(move);
  }
}

void DefenseMoveController::Reset() {
  CurMove.reset();
  waiting.clear();
}

std::optional<DefenseMoveController::Step> DefenseMoveController::Update(float now) {
  std::erase_if(waiting, [&](const DefenseMove& move) {
    if (move.m_StartTime <= now) CurMove = move;
    return move.m_StartTime <= now;
  });
  if (!CurMove) return {};
  Step step{CurMove->PositionAt(now), CurMove->IsSteering(now)};
  if (now >= CurMove->m_EndTime) CurMove.reset();
  return step;
}
