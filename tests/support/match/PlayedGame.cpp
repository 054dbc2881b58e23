/*
 * Plays a match frame by frame and gives up on it once it logs an error or stays too long in one
 * state. The constructor seeds the dice, loads the world and starts the match; Frame then advances
 * the world, which moves the match along, and measures how long the present state has lasted. Both
 * forms of PlayUntil loop over Frame until their condition holds. If they fail, they leave the
 * reason in `trouble`, together with the text that Describe builds from the global match instance.
 */
#include "tests/support/match/PlayedGame.h"

#include "app/frame/AppScene.h"
#include "engine/anim/Animator.h"
#include "engine/layout/Template.h"
#include "engine/scene/World.h"
#include "match/actors/PlayerManager.h"
#include "match/core/Instance.h"
#include "match/core/PictureDice.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"
#include "modes/play/GameLoadScene.h"

using namespace Match;

namespace {

/// In seconds: a match that stays longer in one state is stuck.
constexpr float kLongestState = 45;

// Passes the world's own updates on to the match, so that advancing the world is enough to move
// both.
class MatchHost : public Component {
  void OnUpdate() override { Instance::UpdateFrame(); }
  void OnFixedStep() override { Instance::UpdateFixedStep(); }
};

std::string Place(Vec3 at) { return Format("({0:0.0} {1:0.0} {2:0.0})", at.x, at.y, at.z); }

std::string Pose(const Player& player) {
  return Format("at {0} in {1}", Place(player.GetFootStepPos()), player.animator ? player.animator->statePath() : "-");
}

// Each flag that is set brings its own space in front, so the result can follow a word directly:
// {true, "hit"} with {false, "foul"} gives " hit", and no flag set gives an empty text.
std::string Flags(std::initializer_list<std::pair<bool, const char*>> flags) {
  std::string names;
  for (auto [isSet, name] : flags) names += isSet ? Format(" {0}", name) : "";
  return names;
}

std::string DescribeRunner(const PlayerAIAttack& runner) {
  return Format("  {0}: {1} {2}, from {3} to {4} (next {5}, safe on {6}){7} {8}\n", runner.role(),
                runner.GetActionStatus(), runner.runState(), runner.play().startBase, runner.play().targetBase,
                runner.play().nextBase, runner.play().safeBase,
                Flags({{runner.play().isOut, "out"},
                       {runner.play().isScore, "scored"},
                       {runner.play().isBaseReach, "arrived"},
                       {runner.play().isForce, "forced"},
                       {runner.play().isSteal, "stealing"},
                       {runner.play().bStealDelay, "steal-delay"},
                       {runner.play().isCatchRunHold, "holding"},
                       {runner.play().isMustReturnBase, "must-return"},
                       {runner.play().isJudgeResultWait, "awaits-call"}}),
                Pose(*runner.m_Player));
}

}  // namespace

PlayedGame::PlayedGame(Ptr<DataManager> setUp, uint64_t seed) {
  // Both dice are seeded before the world is loaded, so that whatever is drawn during loading
  // follows the seeds too.
  Random::Seed(seed);
  PictureDice::Seed(1);
  world = Instantiate(LoadTemplate("Match/GamePlayWorld"));
  world->Add<MatchHost>();
  // The chain stops at the first step that fails. The error is then in `log`, so PlayUntil returns
  // false before it plays a frame.
  if (!Instance::Initialize(setUp, nullptr, false) || !Instance::Loading() || !GameLoadScene::StartPlay()) {
    Log::Error("the match did not start");
  }
}

PlayedGame::~PlayedGame() {
  Instance::Destroy();
  // The world and the time scale outlive this object, so both are put back for whatever runs next.
  World::Inst().Clear();
  Time::scale = 1;
}

GameManager& PlayedGame::match() const { return *Instance::gameMgr; }

void PlayedGame::Frame() {
  World::Inst().Advance(frameLength);
  World::Inst().EndFrame();
  StateType state = match().GetGameState();
  // Counts game time, not frames: at a scale of 2 a frame of 1/60 s adds 1/30 s, so the limit of
  // 45 s comes after about 1350 frames. The frame that brings a new state sets the count back to
  // 0.
  stateTime = std::exchange(lastState, state) == state ? stateTime + frameLength * Time::scale : 0;
  onFrame();
}

// The condition is tested before the first frame, so one that already holds costs no frame. An
// error in the log counts for more than the condition, and since it stays there, every later call
// fails at once.
bool PlayedGame::PlayUntil(const std::function<bool()>& done) {
  while (log.errors.empty() && stateTime < kLongestState) {
    if (done()) return true;
    Frame();
  }
  trouble = Format("{0}\n{1}", log.errors.empty() ? "the match stands still" : log.errors.front(), Describe());
  return false;
}

// If the match is in this state already, the first wait plays on until it has left, so that only a
// new beginning counts.
bool PlayedGame::PlayUntil(StateType state) {
  return PlayUntil([&] { return lastState != state; }) && PlayUntil([&] { return lastState == state; });
}

std::string PlayedGame::Describe() {
  if (!Instance::gameMgr) return Format("no match, in {0}", AppScene::sceneType());
  const GameManager& match = *Instance::gameMgr;
  const GameInfo& info = match.gameInfo;
  const DefenseAIManager& defense = match.defenseAIMgr;
  std::string text = Format("{0} in {1} {2}, {3}:{4}, {5} out, {6}-{7}; {8}{9}", match.GetGameState(),
                            info.inningType(), info.inning(), info.awayScore(), info.homeScore(), info.outCount,
                            info.ballCount, info.strikeCount, info.hitResult,
                            Flags({{info.swing.isSwing, "swung"},
                                   {info.isHit, "hit"},
                                   {info.isFoul, "foul"},
                                   {info.swing.isBuntReady, "bunt"},
                                   {info.isSteal(), "steal"},
                                   {info.pitch.holdBase != BaseType::Max, "pick-off"}}));
  text +=
      Format(" (up {0:0.0}, right {1:0.0}, force {2:0.0})\n", info.ball.LHValue, info.ball.LRValue, info.ball.hitForce);
  // Without runners or a ball there is no play to describe yet, and the lines below would reach
  // through null pointers.
  if (!match.playerMgr.runnerMgr || !match.ballMgr.ballObject) return text;

  text += Format("  ball: {0} at {1}\n", match.ballMgr.ballType, Place(match.ballMgr.GetBallPos()));
  text +=
      Format("  defence at {0:0.00}: {1} {2} by {3} at {4:0.00}, throw from {5} to {6}{7}\n", defense.clock().CurTime,
             defense.play().HitBallCatchType, defense.play().CatchType, defense.play().CatchPlayerPosition,
             defense.play().CatchTargetTime, defense.play().ThrowPlayer, defense.play().ThrowTargetPlayer,
             Flags({{!defense.clock().Play, "stopped"},
                    {defense.play().BallCatchDone, "caught"},
                    {defense.play().lookBack.Recheck_Throw, "looks-back"},
                    {match.playerMgr.runnerMgr->IsEnableTurnEnd(), "runners-at-rest"}}));
  for (const DefenseAI* fielder : defense.Fielders()) {
    text += Format("  {0}: {1} for {2} {3}\n", fielder->m_Player->playerRole, fielder->task().CurAction,
                   fielder->task().ActionBase, Pose(*fielder->m_Player));
  }
  // The batter counts as a runner here. The loop relies on the roles from the batter to the last
  // runner having consecutive numbers.
  for (int role = ToInt(E_PLAYER_POSITION::ePP_BATTER); role <= ToInt(kRunnerRoles.back()); ++role) {
    if (auto runner = match.playerMgr.runnerMgr->GetRunner(E_PLAYER_POSITION(role))) text += DescribeRunner(*runner);
  }
  return text;
}
