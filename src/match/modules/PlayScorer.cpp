#include "match/modules/PlayScorer.h"

#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"
#include "match/simulation/records/GameRecorder.h"

namespace Match {
namespace {

using enum GameSituationType;

class PlayScorer {
 public:
  explicit PlayScorer(GameManager& match) : match(match) {}

  void Record() {
    RecordErrors();
    for (int base = 0; base < Count(kRunnerRoles); ++base) {
      if (auto runner = match.playerMgr.runnerMgr->GetRunner(kRunnerRoles[base])) RecordRunner(*runner, BaseType(base));
    }
    if (Ref<PlayerAIAttack> runner = batter->aiAttack())
      runner->isOut ? RecordBatterOut(*runner) : RecordBatter(*runner);
  }

 private:
  void RecordErrors() {
    const DefenseAIManager& defense = match.defenseAIMgr;
    bool isInfieldGrounder = defense.HitBallCatchType == HITBALL_CATCH_TYPE::EasyInfieldGround ||
                             defense.HitBallCatchType == HITBALL_CATCH_TYPE::HardInfieldGround;
    for (const DefenseAI* fielder : defense.Fielders()) {
      if (fielder->currentTurnErrorCount < 1) continue;
      GameRecorder::OnError(fielder->m_Player, fielder->currentTurnErrorCount);
      shouldBeOut |= isInfieldGrounder || fielder->role() == defense.catchError.CatchErrorPlayerPosition;
    }
  }

  void RecordRunner(const PlayerAIAttack& runner, BaseType base) {
    if (runner.isOut) {
      GameRecorder::OnRunnerOut(pitcher);
      isForceOut |= runner.isForce;
      ++runnersOut;
      if (!info.isSteal() && info.pitch.holdBase == base) GameRecorder::OnSituation(PKO, runner.m_Player);
    } else if (runner.isScore) {
      GameRecorder::OnRunsSocred(runner.m_Player);
    }
    bool hasAdvanced = runner.startBase < runner.safeBase;
    anyAdvanced |= hasAdvanced;

    bool isAwarded = info.hitResult == HitResult::HitByPitch || (info.hitResult == HitResult::Balls && runner.isForce);
    if (info.isHit || isAwarded || !info.stealInfo.IsStealing(At(kRunnerRoles, base))) return;
    if (!hasAdvanced && !runner.isOut && info.isThreeOuts()) return;
    GameRecorder::OnStolenBase(runner.m_Player, hasAdvanced);
    GameRecorder::OnSituation(hasAdvanced ? SB : CS, runner.m_Player);
  }

  void RecordBatter(const PlayerAIAttack& runner) {
    if (info.hitResult == HitResult::Balls) {
      Enter(&GameRecorder::OnBaseOnBalls, BB, runs);
    } else if (info.hitResult == HitResult::HitByPitch) {
      Enter(&GameRecorder::OnHitByPitchedBall, HBP, runs);
    } else if (info.hitResult == HitResult::Homerun) {
      RecordHit(kHomeBase);
    } else if (info.hitResult == HitResult::GroundDouble) {
      RecordHit(2);
    } else if (info.IsNextBatter()) {
      // A fielder's choice; also when the side is retired before he gets to first.
      isForceOut || runner.safeBase < 1 ? Enter(&GameRecorder::OnAtBat, GO, runs) : RecordReaching(runner.safeBase);
    }
    if (runner.isScore) GameRecorder::OnRunsSocred(batter);
  }

  void RecordBatterOut(const PlayerAIAttack& runner) {
    bool isCaught = info.hitResult == HitResult::FlyOut;
    if (info.hitResult == HitResult::StrikeOut || info.hitResult == HitResult::BuntOut) {
      Enter(&GameRecorder::OnStrikeOut, SO);
    } else if (anyAdvanced && !isForceOut && (info.swing.isBuntReady || (isCaught && runs > 0))) {
      Enter(&GameRecorder::OnSacrificeHit, info.swing.isBuntReady ? SAC : SF, runs);
    } else if (isCaught) {
      Enter(&GameRecorder::OnHitOut, AO);
    } else if (runner.isForce || runner.safeBase < 1) {
      Enter(&GameRecorder::OnHitOut, runnersOut == 0 ? GO : runnersOut == 1 ? GDP : TP, runnersOut == 0 ? runs : 0);
    } else {
      // He was put out trying for one base more.
      RecordReaching(runner.safeBase);
      GameRecorder::OnRunnerOut(pitcher);
    }
  }

  void RecordReaching(int base) { shouldBeOut ? Enter(&GameRecorder::OnBaseByError, E, runs) : RecordHit(base); }

  void RecordHit(int bases) {
    constexpr std::array kEvents{&GameRecorder::OnSingleHit, &GameRecorder::OnDoubleHit, &GameRecorder::OnTripleHit,
                                 &GameRecorder::OnHomeRun};
    constexpr std::array kEntries{HIT, HIT_2B, HIT_3B, HR};
    Enter(At(kEvents, bases - 1), At(kEntries, bases - 1), runs);
  }

  void Enter(void (*event)(GameRecorder::Who), GameSituationType entry, int extraValue = 0) {
    event(batter);
    GameRecorder::OnSituation(entry, batter, extraValue);
  }

  GameManager& match;
  const GameInfo& info = match.gameInfo;
  Ref<Player> batter = match.attackTeam->curBatter(), pitcher = match.defenseTeam->pitcher();
  int runs = match.playerMgr.runnerMgr->GetScoreRunner();
  // Of those who began the play on a base.
  int runnersOut = 0;
  bool anyAdvanced = false, isForceOut = false;
  /// But for an error, the batted ball was an out.
  bool shouldBeOut = false;
};

}  // namespace

void RecordPlay(GameManager& match) { PlayScorer(match).Record(); }

}  // namespace Match
