#include "engine/draw/Footing.h"
#include "match/actors/GiveWay.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/core/Utility.h"
#include "match/fielding/DefenseAI.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"

using namespace Match;

namespace {

Footing::Slab BagOf(int base) {
  // In metres: half the width of a base, its height, and the length of home plate, which is level with the ground.
  constexpr float kHalf = 0.2f, kHeight = 0.08f, kPlate = 0.43f;
  if (base == 0) return {{0, 0, kPlate / 2}, kHalf, 0};
  return {Flat(Utility::GetBasePos(base)), kHalf, kHeight};
}

/// The side of a base on which its fielder stands, out of the way of the nearest runner. It is the side towards the
/// mound, or on a steal the far side as seen from home plate. Nothing while a runner is on the base.
std::optional<Vec3> FreeSideOf(Vec3 bag, const GameManager& game) {
  // In metres from the base: a runner within `kIsThere` stands on it, and for one within `kIsNear` the fielder makes
  // room.
  constexpr float kIsThere = 0.8f, kIsNear = 15;
  Vec3 lane{kIsNear, 0, 0};
  for (E_PLAYER_POSITION role : kAttackerRoles) {
    Ref<Player> runner = game.playerMgr.GetPlayer(role);
    if (Vec3 way = runner ? Flat(runner->GetFootStepPos() - bag) : lane; Magnitude(way) < Magnitude(lane)) lane = way;
  }
  if (Magnitude(lane) < kIsThere) return {};
  // On a steal the throw comes from home plate, and the runner has to arrive between the fielder and the plate.
  Vec3 side = Normalized(Flat(game.gameInfo.isSteal() ? bag : Utility::kMound - bag));
  return Magnitude(lane) < kIsNear ? Normalized(side - Normalized(lane) * 0.9f * glm::dot(side, Normalized(lane)))
                                   : side;
}

/// True if the fielder steps on the base for a force-out, or will do so after a throw that he catches on his way there.
bool StepsOnBag(const Player& fielder) {
  const FieldingTask& task = fielder.aiDefense()->task();
  return IsAnyOf(DEFENSE_ACTION::eDR_BASE_RUN_AND_STEP, task.CurAction, task.forced.action);
}

/// True if the fielder makes a play at the base, even if he is a little off it when the ball comes.
bool PlaysAtBag(const Player& fielder) {
  using enum DEFENSE_ACTION;
  const FieldingTask& task = fielder.aiDefense()->task();
  return StepsOnBag(fielder) || task.BeforeAction == eDR_BASE_RUN_AND_STEP ||
         (task.CurAction == eDR_CATCH_THROW_BALL && task.OnBaseCatch);
}

/// True while a fielder leaps for a high throw, and until he has stepped back on his base.
bool IsPulledOff(const Player& fielder) {
  using enum DEFENSE_ACTION;
  const DefenseAI& ai = *fielder.aiDefense();
  DEFENSE_ACTION action = ai.task().CurAction;
  return (action == eDR_JUMP_CATCH_THROW_ERROR_BALL && ai.GetValue(DefenseValueType::Catch)) ||
         (action == eDR_BASE_STEP && !ai.GetValue(DefenseValueType::Stop));
}

/// True if the fielder is on his way to a place near a base.
bool PassesBag(const Player& fielder) {
  using enum DEFENSE_ACTION;
  return IsAnyOf(fielder.aiDefense()->task().CurAction, eDR_SLOW_MOVE_NEAR_BASE, eDR_FAST_MOVE_NEAR_BASE);
}

/// The game puts a fielder who covers a base onto it, but he is drawn beside it. Returns the way from his true place to
/// where he is drawn; nothing if he does not cover this base. `before` is the previous way, which he keeps while a
/// runner is on the base.
std::optional<Vec3> WayBeside(Vec3 bag, const Player& fielder, const GameManager& game, Vec3 before) {
  // In metres from the middle of the base. A fielder within `kCovers` covers it, and one who makes a play at it may be
  // up to `kPlaysAtIt` away. His hips are drawn `kHipsOff` from it, or `kPulledOff` while he leaps for a high throw.
  constexpr float kCovers = 0.7f, kPlaysAtIt = 1.3f, kHipsOff = 0.45f, kPulledOff = 1.1f;
  Vec3 hips = Flat(fielder.GetFootStepPos() - bag), place = Flat(fielder.GetPosition() - bag);
  if (PassesBag(fielder) || Magnitude(hips) >= (PlaysAtBag(fielder) ? kPlaysAtIt : kCovers)) return {};
  if (StepsOnBag(fielder)) return Normalized(hips) * (kHipsOff - Magnitude(hips));
  std::optional<Vec3> side = FreeSideOf(bag, game);
  if (!side) return before;
  float off = glm::dot(place, *side), hipsOff = IsPulledOff(fielder) ? kPulledOff : kHipsOff;
  return *side * std::max(BagOf(0).radius, off + hipsOff - glm::dot(hips, *side)) - place;
}

void StandBesideBag(const Player& fielder, Elbowroom& room, const GameManager& game) {
  // How fast the fielder is drawn moving to his place beside the base, in metres a second.
  constexpr float kPlaying = 2.5f, kSteppingOff = 1.6f, kStanding = 1;
  Ref<Footing> footing = fielder.playerObject->Get<Footing>();
  footing->slab.reset();
  footing->staysBeside = true;
  if (std::optional<Vec3> place = GiveWay::PlaceOutOfLine(fielder, game)) {
    room.pace = kSteppingOff;
    room.liking = *place;
    return;
  }
  room.pace = PlaysAtBag(fielder) || IsPulledOff(fielder) ? kPlaying : kStanding;
  Vec3 before = std::exchange(room.liking, Vec3(0));
  for (int base = 0; base < 4; ++base) {
    Footing::Slab bag = BagOf(base);
    std::optional<Vec3> way = WayBeside(bag.middle, fielder, game, before);
    if (!way) continue;
    room.liking = *way;
    footing->slab = bag;
  }
}

/// How far the batter on his way to first has to move to the right, so that he runs on the dirt beside the foul line.
Vec3 WayToFirstBaseLane(Vec3 place) {
  // In metres to the right of the foul line.
  constexpr float kBesideLine = 0.4f;
  Vec3 line = Normalized(Utility::GetBasePos(1)), right{line.z, 0, -line.x};
  return right * std::max(kBesideLine - glm::dot(place, right), 0.f);
}

/// Leaves the inner half of a base to the fielder who covers it.
void KeepToOuterHalf(const PlayerAIAttack& runner, Elbowroom& room, const GameManager& game) {
  // In metres. Within `kLastSteps` of a base a runner goes for it, and keeps `kOffMiddle` away from its middle. On his
  // way to first he keeps `kPastLeg` away, to get past the leg of the first baseman, who stretches for the throw.
  constexpr float kLastSteps = 4, kOffMiddle = 0.15f, kPastLeg = 0.35f;
  Ref<Footing> footing = runner.m_Player->playerObject->Get<Footing>();
  footing->slab.reset();
  footing->staysBeside = false;
  for (int base = 1; base < 4 && !footing->slab; ++base) {
    if (Distance(Flat(runner.position()), Utility::GetBasePos(base)) < kLastSteps) footing->slab = BagOf(base);
  }
  const bool runsToFirst = runner.runState() == E_RUN_STATE::RunTo1B && runner.m_Timer.Active();
  if (!footing->slab) {
    room.liking = runsToFirst ? WayToFirstBaseLane(Flat(runner.position())) : Vec3(0);
  } else if (std::optional<Vec3> inside = FreeSideOf(footing->slab->middle, game)) {
    room.liking = *inside * -(runsToFirst ? kPastLeg : kOffMiddle);
  }
}

}  // namespace

void GiveWay::ShareBags(const GameManager& game) {
  for (E_PLAYER_POSITION role : kFielderRoles) {
    Ref<Player> fielder = game.playerMgr.GetPlayer(role);
    Ref<Elbowroom> room = RoomOf(fielder);
    if (room && fielder->aiDefense()) StandBesideBag(*fielder, *room, game);
  }
  for (E_PLAYER_POSITION role : kAttackerRoles) {
    Ref<PlayerAIAttack> runner = game.playerMgr.runnerMgr->GetRunner(role);
    if (Ref<Elbowroom> room = runner ? RoomOf(runner->m_Player) : nullptr) KeepToOuterHalf(*runner, *room, game);
  }
}
