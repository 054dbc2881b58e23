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

/// If two people on the field would be in each other's way, the one with the lower rank steps aside. These are the
/// ranks of the runners and of the fielder at the ball; the other fielders have the number of their position, and the
/// umpires have 0.
constexpr int kRunning = 20, kAtBall = 30;
/// In metres: people who are this near to each other play at the same base.
constexpr float kSameBag = 2.5f;

bool IsInPlay(const GameManager& game) {
  return IsAnyOf(game.GetGameState(), StateType::Hit, StateType::Control, StateType::Hold);
}

/// True if the fielder is about to catch or to throw the ball, or to make a tag or a force-out with it.
bool IsAtBall(const DefenseAI& fielder, const GameManager& game) {
  using enum DEFENSE_ACTION;
  DEFENSE_ACTION action = fielder.task().CurAction;
  // A fielder with his foot on the base is only done when his wait is over, because he stays there until the out is
  // called.
  bool isDone = (action == eDR_CATCH_BALL_DELAY_WAIT && fielder.RemainTime() < 0) ||
                IsAnyOf(action, eDR_END_RETURN, eDR_GO_DUGOUT, eDR_1B_SITUATION_END_THROW, eDR_1B_CATCH_GO_DUGOUT);
  return IsInPlay(game) && !isDone && game.defenseAIMgr.holder().get() == &fielder;
}

/// True if the fielder covers a base and may still be thrown to: nobody at that base has the ball yet.
bool CoversBag(const DefenseAI& fielder, const GameManager& game) {
  using enum DEFENSE_ACTION;
  bool covers = IsAnyOf(fielder.task().CurAction, eDR_BASE_FAST_COVER, eDR_BASE_FAST_COVER_WITHOUT_DELAY,
                        eDR_BASE_REACHING, eDR_BASE_REACH_END, eDR_ON_BASE);
  Ref<DefenseAI> holder = game.defenseAIMgr.holder();
  return covers && !(holder && Distance(holder->FootPosition(), fielder.FootPosition()) < kSameBag);
}

/// In metres: how much room a fielder leaves people with a higher rank. One who runs to cover a base squeezes past
/// them, and on his last steps he makes way for nobody.
float BerthOf(const DefenseAI& fielder, const GameManager& game) {
  constexpr float kFielder = 1.4f, kOnHisWay = 1, kLastSteps = 4;
  if (!CoversBag(fielder, game)) return kFielder;
  return Distance(fielder.FootPosition(), Flat(fielder.task().TargetPosition)) > kLastSteps ? kOnHisWay : 0;
}

/// True if the runner makes way for nobody: he is near a base, or runs to the one that the fielder with the ball goes
/// or throws to.
bool HasRightToBag(const PlayerAIAttack& runner, const GameManager& game) {
  // In metres: this near to a base the runner takes his last steps to it.
  constexpr float kLastSteps = 4;
  Vec3 place = Flat(runner.position()), goal = Flat(runner.m_TargetPos);
  Ref<DefenseAI> holder = game.defenseAIMgr.holder();
  if (holder && Distance(Flat(holder->task().TargetPosition), goal) < kSameBag) return true;
  return std::ranges::any_of(std::array{1, 2, 3},
                             [&](int base) { return Distance(place, Utility::GetBasePos(base)) < kLastSteps; });
}

}  // namespace

void GiveWay::UpdateFixedStep(const GameManager& game) {
  RankPeople(game);
  // If two of these functions choose a place for the same person, the last one decides.
  ShareBags(game);
  ClearThePlate(game);
  LetTheBallPass(game);
}

void GiveWay::RankPeople(const GameManager& game) {
  // In metres: how much room runners and umpires leave people with a higher rank.
  constexpr float kRunner = 1.1f, kUmpire = 2.2f, kUmpireAtPitch = 0.75f;
  for (const DefenseAI* fielder : game.defenseAIMgr.Fielders()) {
    Ref<Elbowroom> room = RoomOf(fielder->m_Player);
    if (!room) continue;
    room->rank = IsAtBall(*fielder, game) ? kAtBall : ToInt(fielder->role());
    room->berth = BerthOf(*fielder, game);
    room->goal = Flat(fielder->task().TargetPosition);
  }
  for (E_PLAYER_POSITION role : kAttackerRoles) {
    Ref<PlayerAIAttack> runner = game.playerMgr.runnerMgr->GetRunner(role);
    Ref<Elbowroom> room = runner ? RoomOf(runner->m_Player) : nullptr;
    if (!room) continue;
    room->rank = kRunning;
    room->berth = HasRightToBag(*runner, game) ? 0 : kRunner;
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
