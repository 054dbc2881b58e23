#include "match/actors/GiveWay.h"
#include "match/actors/Judge.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/core/Utility.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"

using namespace Match;

namespace {

/// Facing along `way`.
Vec3 RightOf(Vec3 way) { return {way.z, 0, -way.x}; }

/// Whom somebody on his way might run into.
struct Passer {
  Vec3 PlaceIn(float seconds) const { return place + velocity * std::min(seconds, stopsIn); }

  Vec3 place, velocity{0};
  float stopsIn = 0;
};

std::vector<Passer> PeopleOnField(const GameManager& game) {
  std::vector<Passer> people;
  const DefenseAIManager& defense = game.defenseAIMgr;
  for (const DefenseAI* fielder : defense.Fielders()) {
    Passer& person = people.emplace_back(fielder->FootPosition());
    // He does not stop for a runner while he is after the ball.
    bool isAfterBall = fielder == defense.holder().get() && !defense.play().BallCatchDone;
    if (!isAfterBall || fielder->RemainTime() <= 0) continue;
    person.stopsIn = fielder->RemainTime();
    person.velocity = (fielder->task().TargetPosition - person.place) / person.stopsIn;
  }
  for (E_PLAYER_POSITION role : kUmpireRoles) {
    // He may have stood aside.
    if (Ref<Elbowroom> room = GiveWay::RoomOf(game.playerMgr.GetJudge(role))) people.emplace_back(room->place());
  }
  return people;
}

/// How far to the right of his way a man passes the next of these people: as a rule on the side away from the mound,
/// which is behind a fielder. Who waits at the end of the way belongs there.
float RoomToPass(const std::vector<Passer>& people, Vec3 place, Vec3 goal, float speed) {
  // In metres, and seconds.
  constexpr float kRoom = 1.1f, kFarthest = 1.6f, kAtGoal = 2.5f, kForesight = 1.4f, kAfterwards = 0.1f;
  Vec3 way = Normalized(goal - place), right = RightOf(way), velocity = way * speed;
  float soonest = std::min(kForesight, (Distance(place, goal) - kAtGoal) / speed), room = 0;
  for (const Passer& person : people) {
    Vec3 closing = velocity - person.velocity;
    float time = glm::dot(person.place - place, closing) / glm::dot(closing, closing);
    if (time > person.stopsIn) time = glm::dot(person.PlaceIn(time) - place, way) / speed;
    Vec3 meeting = person.PlaceIn(std::max(time, 0.f)), apart = meeting - place - velocity * time;
    bool theyMeet = time >= -kAfterwards && time <= soonest && Magnitude(apart) < kRoom;
    if (!theyMeet) continue;
    soonest = time;
    float aside = glm::dot(apart, right), outward = glm::dot(meeting - Utility::kMound, right) > 0 ? 1.f : -1.f;
    room = aside + outward * kRoom;
    if (std::abs(room) > kFarthest) room = aside - outward * kRoom;
  }
  return room;
}

/// How far he has to the right until he runs beside the foul line, on dirt.
float WayToFirstBaseLane(Vec3 place) {
  // In metres. The last steps lead to the bag.
  constexpr float kBesideLine = 0.4f, kLastSteps = 4;
  Vec3 first = Utility::GetBasePos(1);
  if (Distance(place, first) < kLastSteps) return 0;
  return std::max(kBesideLine - glm::dot(place, RightOf(Normalized(first))), 0.f);
}

}  // namespace

void GiveWay::KeepToLanes(const GameManager& game) {
  // In metres a second: how fast he steps aside.
  constexpr float kRunning = 2, kStanding = 1;
  const std::vector<Passer> people = PeopleOnField(game);
  for (E_PLAYER_POSITION role : kAttackerRoles) {
    Ref<PlayerAIAttack> runner = game.playerMgr.runnerMgr->GetRunner(role);
    Ref<Elbowroom> room = runner ? RoomOf(runner->m_Player) : nullptr;
    if (!room) continue;
    bool isOnHisWay = runner->m_Timer.Active() && runner->RemainTime() > 0;
    room->pace = isOnHisWay ? kRunning : kStanding;
    if (!isOnHisWay) continue;
    Vec3 place = Flat(runner->position()), goal = Flat(runner->m_TargetPos);
    float aside = RoomToPass(people, place, goal, Distance(place, goal) / runner->RemainTime());
    if (aside == 0 && runner->runState() == E_RUN_STATE::RunTo1B) aside = WayToFirstBaseLane(place);
    if (aside != 0) room->liking = RightOf(Normalized(goal - place)) * aside;
  }
}
