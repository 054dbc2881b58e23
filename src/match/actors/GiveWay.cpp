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

/// Of two idle fielders the one with the higher number goes first. The umpires have 0.
constexpr int kRunning = 20, kAtWork = 30;

bool IsInPlay(const GameManager& game) {
  return IsAnyOf(game.GetGameState(), StateType::Hit, StateType::Control, StateType::Hold);
}

/// He has the ball to catch, to throw or to tag with.
bool IsAtWork(const DefenseAI& fielder, const GameManager& game) {
  using enum DEFENSE_ACTION;
  bool isDone = IsAnyOf(fielder.task().CurAction, eDR_CATCH_BALL_DELAY_WAIT, eDR_END_RETURN, eDR_GO_DUGOUT,
                        eDR_1B_SITUATION_END_THROW, eDR_1B_CATCH_GO_DUGOUT);
  return IsInPlay(game) && game.defenseAIMgr.holder().get() == &fielder && !isDone;
}

bool IsAtBag(const PlayerAIAttack& runner) {
  // In metres.
  constexpr float kLastSteps = 4;
  Vec3 place = Flat(runner.position());
  return std::ranges::any_of(std::array{1, 2, 3},
                             [&](int base) { return Distance(place, Utility::GetBasePos(base)) < kLastSteps; });
}

}  // namespace

void GiveWay::UpdateFixedStep(const GameManager& game) {
  RankPeople(game);
  // The later one has the last word on where somebody likes to stand.
  ShareBags(game);
  ClearThePlate(game);
}

void GiveWay::RankPeople(const GameManager& game) {
  // In metres: how much room an umpire leaves the players, and how much while he watches pitches.
  constexpr float kOutOfTheWay = 2.2f, kAtPitch = 0.75f;
  for (const DefenseAI* fielder : game.defenseAIMgr.Fielders()) {
    Ref<Elbowroom> room = RoomOf(fielder->m_Player);
    if (!room) continue;
    room->rank = IsAtWork(*fielder, game) ? kAtWork : ToInt(fielder->role());
    room->goal = Flat(fielder->task().TargetPosition);
  }
  for (E_PLAYER_POSITION role : kAttackerRoles) {
    Ref<PlayerAIAttack> runner = game.playerMgr.runnerMgr->GetRunner(role);
    Ref<Elbowroom> room = runner ? RoomOf(runner->m_Player) : nullptr;
    if (!room) continue;
    room->rank = IsAtBag(*runner) ? kAtWork : kRunning;
    room->goal = Flat(runner->m_TargetPos);
  }
  for (E_PLAYER_POSITION role : kUmpireRoles) {
    Ref<Elbowroom> room = RoomOf(game.playerMgr.GetJudge(role));
    if (!room) continue;
    bool isAtPlate = role == E_PLAYER_POSITION::ePP_JUDGE_H;
    room->berth = isAtPlate && !IsInPlay(game) ? kAtPitch : kOutOfTheWay;
    room->liking = Vec3(0);
  }
}
