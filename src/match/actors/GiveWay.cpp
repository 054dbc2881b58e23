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
constexpr int kRunning = 20, kAtBag = 30, kAtBall = 40;

bool IsInPlay(const GameManager& game) {
  return IsAnyOf(game.GetGameState(), StateType::Hit, StateType::Control, StateType::Hold);
}

int RankOf(const DefenseAI& fielder, const GameManager& game) {
  using enum DEFENSE_ACTION;
  DEFENSE_ACTION action = fielder.task().CurAction;
  bool covers = IsAnyOf(action, eDR_BASE_FAST_COVER, eDR_BASE_FAST_COVER_WITHOUT_DELAY, eDR_BASE_REACHING,
                        eDR_BASE_REACH_END, eDR_ON_BASE);
  // He only keeps the ball, or walks off with it.
  bool isDone = IsAnyOf(action, eDR_CATCH_BALL_DELAY_WAIT, eDR_END_RETURN, eDR_GO_DUGOUT, eDR_1B_SITUATION_END_THROW,
                        eDR_1B_CATCH_GO_DUGOUT);
  if (!IsInPlay(game) || isDone) return ToInt(fielder.role());
  return game.defenseAIMgr.holder().get() == &fielder ? kAtBall : covers ? kAtBag : ToInt(fielder.role());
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
  // In metres: how much room they leave those who go before them.
  constexpr float kFielder = 1.4f, kRunner = 1.1f, kUmpire = 2.2f, kUmpireAtPitch = 0.75f;
  for (const DefenseAI* fielder : game.defenseAIMgr.Fielders()) {
    Ref<Elbowroom> room = RoomOf(fielder->m_Player);
    if (!room) continue;
    room->rank = RankOf(*fielder, game);
    room->berth = kFielder;
    room->goal = Flat(fielder->task().TargetPosition);
  }
  for (E_PLAYER_POSITION role : kAttackerRoles) {
    Ref<PlayerAIAttack> runner = game.playerMgr.runnerMgr->GetRunner(role);
    Ref<Elbowroom> room = runner ? RoomOf(runner->m_Player) : nullptr;
    if (!room) continue;
    // The bag is his, whoever plays there.
    bool isAtBag = IsAtBag(*runner);
    room->rank = isAtBag ? kAtBag : kRunning;
    room->berth = isAtBag ? 0 : kRunner;
    room->goal = Flat(runner->m_TargetPos);
  }
  for (E_PLAYER_POSITION role : kUmpireRoles) {
    Ref<Elbowroom> room = RoomOf(game.playerMgr.GetJudge(role));
    if (!room) continue;
    bool isAtPlate = role == E_PLAYER_POSITION::ePP_JUDGE_H;
    room->berth = isAtPlate && !IsInPlay(game) ? kUmpireAtPitch : kUmpire;
    room->liking = Vec3(0);
  }
}
