#include "match/actors/Bearing.h"

#include "engine/anim/Animator.h"
#include "engine/draw/Elbowroom.h"
#include "engine/draw/Footing.h"
#include "engine/draw/Reaching.h"
#include "engine/scene/Object.h"
#include "match/actors/Judge.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Utility.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"

using namespace Match;
using enum E_PLAYER_POSITION;

namespace {

constexpr Vec3 kMound{0, 0, 18.4f};

/// Between two plays the ball goes back to the pitcher.
bool IsThrownBack(const GameManager& game) {
  return game.ballMgr.ballType == BallType::ThrowBall &&
         (game.defenseAIMgr.play().BallCatchDone || !game.defenseAIMgr.holder());
}

/// From the bag towards the infield, or on a steal away from it, and out of the way of the runner who is nearest to it.
/// Nothing while he is there.
std::optional<Vec3> FreeSideOf(Vec3 bag, const PlayerManager& players) {
  // In metres.
  constexpr float kIsThere = 0.8f, kIsNear = 15;
  Vec3 lane{kIsNear, 0, 0};
  for (E_PLAYER_POSITION role : {ePP_BATTER, ePP_RUNNER_1B, ePP_RUNNER_2B, ePP_RUNNER_3B}) {
    Ref<Player> runner = players.GetPlayer(role);
    if (Vec3 way = runner ? Flat(runner->GetFootStepPos() - bag) : lane; Magnitude(way) < Magnitude(lane)) lane = way;
  }
  if (Magnitude(lane) < kIsThere) return {};
  // The throw on a steal comes from home plate, and he needs the thief between himself and that.
  Vec3 side = Normalized(Instance::gameMgr->gameInfo.isSteal() ? bag : kMound - bag);
  return Magnitude(lane) < kIsNear ? Normalized(side - Normalized(lane) * 0.9f * glm::dot(side, Normalized(lane)))
                                   : side;
}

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
    auto umpire = game.playerMgr.GetJudge(role);
    // He may have stood aside.
    Ref<Elbowroom> room = umpire && umpire->playerObject ? umpire->playerObject->Get<Elbowroom>() : nullptr;
    if (room) people.emplace_back(room->place());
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
    float aside = glm::dot(apart, right), outward = glm::dot(meeting - kMound, right) > 0 ? 1.f : -1.f;
    room = aside + outward * kRoom;
    if (std::abs(room) > kFarthest) room = aside - outward * kRoom;
  }
  return room;
}

// In metres from a base.
constexpr float kLastSteps = 4;

/// How far he has to the right until he runs beside the foul line, on dirt. The last steps lead to the bag.
float WayToLane(Vec3 place) {
  // In metres.
  constexpr float kBesideLine = 0.4f;
  Vec3 first = Utility::GetBasePos(1);
  if (Distance(place, first) < kLastSteps) return 0;
  return std::max(kBesideLine - glm::dot(place, RightOf(Normalized(first))), 0.f);
}

Footing::Slab BagOf(int base) {
  // In metres. Home plate is level with the ground, and reaches so far from its tip, where the base lines meet.
  constexpr float kHalf = 0.2f, kHeight = 0.08f, kPlate = 0.43f;
  if (base == 0) return {{0, 0, kPlate / 2}, kHalf, 0};
  return {Flat(Utility::GetBasePos(base)), kHalf, kHeight};
}

std::optional<Footing::Slab> BagNear(Vec3 place) {
  for (int base = 1; base < 4; ++base) {
    if (Distance(place, Utility::GetBasePos(base)) < kLastSteps) return BagOf(base);
  }
  return {};
}

/// How far he keeps from the middle of a bag: inside stands whoever covers it. Nothing while he is there.
std::optional<Vec3> WayToOuterHalf(Vec3 bag, const PlayerManager& players) {
  // In metres.
  constexpr float kOffMiddle = 0.15f;
  std::optional<Vec3> inside = FreeSideOf(bag, players);
  return inside ? std::optional(*inside * -kOffMiddle) : std::nullopt;
}

bool StepsOnBag(const Player& fielder) {
  return fielder.aiDefense()->task().CurAction == DEFENSE_ACTION::eDR_BASE_RUN_AND_STEP;
}

/// He may be a little off it when the ball comes.
bool PlaysAtBag(const Player& fielder) {
  using enum DEFENSE_ACTION;
  const FieldingTask& task = fielder.aiDefense()->task();
  return StepsOnBag(fielder) || task.BeforeAction == eDR_BASE_RUN_AND_STEP ||
         (task.CurAction == eDR_CATCH_THROW_BALL && task.OnBaseCatch);
}

/// From his true place to one beside the bag that he covers; nothing while he covers none there.
std::optional<Vec3> WayBeside(Vec3 bag, const Player& fielder, const PlayerManager& players, Vec3 before) {
  // In metres from its middle: who is this near covers it, or plays at it; and how far off his hips are.
  constexpr float kCovers = 0.7f, kPlaysAtIt = 1.3f, kHipsOff = 0.45f;
  Vec3 hips = Flat(fielder.GetFootStepPos() - bag), place = Flat(fielder.GetPosition() - bag);
  if (Magnitude(hips) >= (PlaysAtBag(fielder) ? kPlaysAtIt : kCovers)) return {};
  if (StepsOnBag(fielder)) return Normalized(hips) * (kHipsOff - Magnitude(hips));
  std::optional<Vec3> side = FreeSideOf(bag, players);
  if (!side) return before;
  float off = glm::dot(place, *side);
  return *side * std::max(BagOf(0).radius, off + kHipsOff - glm::dot(hips, *side)) - place;
}

/// From his place to one that is so many metres from whoever is at work there.
Vec3 StepBackFrom(Vec3 work, Vec3 place, float clear) {
  Vec3 apart = Flat(place - work);
  return Normalized(apart) * std::max(clear - Magnitude(apart), 0.f);
}

void StandAside(const Ref<Object>& model, Vec3 liking) {
  // In metres a second.
  constexpr float kPace = 1.6f;
  Ref<Elbowroom> room = model ? model->Get<Elbowroom>() : nullptr;
  if (!room) return;
  room->pace = kPace;
  room->liking = liking;
}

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

void PlantFeet(Object& model) {
  Ref<Footing> footing = model.Add<Footing>();
  for (const char* side : {"L", "R"}) {
    auto bone = [&](const char* name) { return model.Find(Format("Bip001 {0} {1}", side, name)); };
    footing->AddLeg(bone("Thigh"), bone("Calf"), bone("Foot"), bone("Toe0"));
  }
}

void ReturnTo(Player& player, Vec3 place, bool bForce) {
  constexpr float kStep = 0.5f;
  Vec3 before = player.GetPosition();
  player.SetPosition(place, bForce);
  Vec3 way = Flat(player.GetPosition() - before);
  if (player.animator && Magnitude(way) < kStep) player.animator->LeaveBody(way);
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

void ThrowNewBall(const PlayerManager& players) {
  Ref<Player> catcher = players.GetPlayer(ePP_C);
  if (catcher && catcher->parameter) catcher->parameter->SetParameterBOOL(E_PARAMETER_DEFENDER::bCatcherCatchEnd, true);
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

void LeaveBagsToRunners(const PlayerManager& players) {
  // In metres a second.
  constexpr float kPlaying = 2.5f, kStanding = 1;
  for (E_PLAYER_POSITION role : kFielderRoles) {
    Ref<Player> fielder = players.GetPlayer(role);
    Ref<Elbowroom> room = fielder && fielder->playerObject ? fielder->playerObject->Get<Elbowroom>() : nullptr;
    if (!room || !fielder->aiDefense()) continue;
    Ref<Footing> footing = fielder->playerObject->Get<Footing>();
    footing->slab.reset();
    footing->staysBeside = true;
    room->pace = PlaysAtBag(*fielder) ? kPlaying : kStanding;
    Vec3 before = std::exchange(room->liking, Vec3(0));
    for (int base = 0; base < 4; ++base) {
      Footing::Slab bag = BagOf(base);
      std::optional<Vec3> way = WayBeside(bag.middle, *fielder, players, before);
      if (!way) continue;
      room->liking = *way;
      footing->slab = bag;
    }
  }
}

void KeepToLanes(const GameManager& game) {
  // In metres a second: how fast he steps aside.
  constexpr float kRunning = 2, kStanding = 1;
  const std::vector<Passer> people = PeopleOnField(game);
  for (E_PLAYER_POSITION role : {ePP_BATTER, ePP_RUNNER_1B, ePP_RUNNER_2B, ePP_RUNNER_3B}) {
    Ref<PlayerAIAttack> runner = game.playerMgr.runnerMgr->GetRunner(role);
    Ref<Object> model = runner ? runner->m_Player->playerObject : nullptr;
    Ref<Elbowroom> room = model ? model->Get<Elbowroom>() : nullptr;
    if (!room) continue;
    bool isOnHisWay = runner->m_Timer.Active() && runner->RemainTime() > 0;
    room->pace = isOnHisWay ? kRunning : kStanding;
    Vec3 place = Flat(runner->position()), goal = Flat(runner->m_TargetPos);
    Ref<Footing> footing = model->Get<Footing>();
    footing->staysBeside = false;
    auto bag = footing->slab = BagNear(place);
    room->liking = bag ? WayToOuterHalf(bag->middle, game.playerMgr).value_or(room->liking) : Vec3(0);
    if (!isOnHisWay) continue;
    float aside = RoomToPass(people, place, goal, Distance(place, goal) / runner->RemainTime());
    if (aside == 0 && runner->runState() == E_RUN_STATE::RunTo1B) aside = WayToLane(place);
    if (aside != 0) room->liking = RightOf(Normalized(goal - place)) * aside;
  }
}

void ClearThePlate(const GameManager& game) {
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
    StandAside(umpire->playerObject, isRunComing ? kBehindPlate - spot : leaveRoom(spot));
  }
  // Else he runs.
  if (batter && game.gameInfo.isFoul) StandAside(batter->playerObject, leaveRoom(batter->GetFootStepPos()));
  if (!isRunComing) return;
  // The pitcher covers for a catcher who is after the ball.
  for (E_PLAYER_POSITION role : {ePP_P, ePP_C}) {
    Ref<Player> fielder = game.playerMgr.GetPlayer(role);
    if (!fielder || game.defenseAIMgr.holder() == fielder->aiDefense()) continue;
    Vec3 spot = Flat(fielder->GetFootStepPos());
    if (Magnitude(spot) < kWaits) StandAside(fielder->playerObject, kBesidePlate - spot);
  }
}

void ClearFieldersWay(const GameManager& game) {
  // In metres a second.
  constexpr float kPace = 3;
  Ref<DefenseAI> fielder = game.ballMgr.ballType == BallType::HitBall ? game.defenseAIMgr.holder() : nullptr;
  for (E_PLAYER_POSITION role : std::span(kUmpireRoles).subspan(1)) {
    auto umpire = game.playerMgr.GetJudge(role);
    Ref<Elbowroom> room = umpire && umpire->playerObject ? umpire->playerObject->Get<Elbowroom>() : nullptr;
    if (!room) continue;
    room->pace = kPace;
    room->liking = fielder ? WayAside(Flat(umpire->GetFootStepPos()), *fielder) : Vec3(0);
  }
}

void CheerTheOut(const PlayerManager& players) {
  // Values of `WaitToRestType`.
  constexpr int kSignalOuts = 4, kHitGlove = 5;
  if (!players.IsEnableTurnEnd()) return;
  int outs = Instance::gameMgr->gameInfo.outCount;
  for (auto role : {ePP_1B, ePP_2B, ePP_3B, ePP_SS}) {
    Ref<Player> fielder = players.GetPlayer(role);
    if (!fielder || !fielder->parameter) continue;
    bool signals = (ToInt(role) + outs) % 2 == 0;
    fielder->parameter->SetParameterINT(E_DEF_ANIMATOR_PARAM::WaitToRestType, signals ? kSignalOuts : kHitGlove);
  }
}
