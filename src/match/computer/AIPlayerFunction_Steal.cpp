/*
 * Controls the computer's base running between pitches, and the pitcher's answer to it. A steal is
 * judged by comparing the runner's time with the time of the delivery and the catcher's throw;
 * this outlook and the match situation then select a table row that holds the chance. Leads are
 * derived from how long a pick-off takes and how fast the runner gets back. Pick-offs choose a
 * runner first and then roll against his speed.
 */
#include "match/actors/PlayerManager.h"
#include "match/computer/AIPlayerFunction.h"
#include "match/computer/AIRunnerConditionTBL.h"
#include "match/computer/AISituationTBL.h"
#include "match/core/Utility.h"
#include "match/core/tables/GlobalConstTBL.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/fielding/tables/DefenseConst_No_TBL.h"
#include "match/live/MatchProtocol.h"
#include "match/physics/tables/StatCurves.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"
#include "match/running/Running.h"

using namespace Match;
using namespace Running;
using enum AIRunnerConstType;
using Utility::CalcStatus;
using Utility::CheckRandomPer100;

namespace {

/// The expected result of a steal, with the numbers that `AIRunnerConditionTBL` uses.
enum class StealOutlook { AlwaysRuns = -1, Close, Safe, Out };

Ref<PlayerAIAttack> RunnerOn(int base) { return Game().playerMgr.runnerMgr->GetRunner(RoleAt(base)); }
float Scaled(AIRunnerConstType best, AIRunnerConstType worst, float stat) {
  return CalcStatus(Tuning(best), Tuning(worst), stat);
}

/// With this count the runners always go: the pitch can only bring a walk, the third out, or a ball in play.
bool IsFullCountWithTwoOut() { return Info().outCount == 2 && Info().ballCount == 3 && Info().strikeCount == 2; }

/// Seconds from the pitcher's first movement until the ball is in the catcher's mitt.
float DeliveryTime() {
  constexpr float kBeyondThePlate = 1.1f;
  // `max` keeps a negative animation time from shortening the delivery.
  float time = std::max(Utility::GetPlayerAnimationPlayTime(ePP_P, "P_throw_1"), 0.f);
  if (Ref<Player> pitcher = Game().playerMgr.pitcher()) {
    // The pitcher's first pitch stands in for whatever he will throw, at the speed rate now in
    // `GameInfo`. Without a pitcher, only the animation counts.
    int fastball = pitcher->playerStatus->GetFirstPitchID();
    time += kBeyondThePlate * AIPlayerFunction::CalcBallSpeed(*pitcher, fastball, Info().pitch.ballSpeedRate, true);
  }
  return time;
}

/// Seconds from the catcher's mitt until the runner is tagged.
float ThrowDownTime(int base) {
  Ref<DefenseAI> catcher = Game().defenseAIMgr.GetDefensePlayer(ePP_C);
  if (!catcher) return 0;
  return Utility::GetExpectedThrowTime(catcher->FootPosition(), Utility::GetBasePos(base), catcher->fThrowSpeed(), -1) +
         DefenseConst_No_TBL::Default_Tag_Timing;
}

StealOutlook OutlookOf(const PlayerAIAttack& runner) {
  if (IsFullCountWithTwoOut()) return StealOutlook::AlwaysRuns;
  float run = AttackAIManager::GetExpectedRunTime(runner, runner.position(),
                                                  Utility::GetBasePos(runner.play().currentBase + 1));
  // Positive if the ball arrives before the runner. With a margin of 0.2 seconds, -0.3 is `Safe`,
  // 0.1 is `Close` and 0.3 is `Out`.
  float late = run - (DeliveryTime() + ThrowDownTime(runner.play().startBase + 1)),
        margin = Tuning(STEAL_SUCCESS_PROTAGE);
  return late <= -margin ? StealOutlook::Safe : late < margin ? StealOutlook::Close : StealOutlook::Out;
}

}  // namespace

void AIPlayerFunction::CalcRunnerSteal() {
  bool isNextBaseFree = true;
  // Goes from third to first, because a runner may go only if the base ahead is empty or its
  // runner is stealing too. With runners on first and second, the one on first stays if the one on
  // second does.
  for (int base = 3; base >= 1; --base) {
    bool isOccupied = static_cast<bool>(RunnerOn(base)),
         steals = isOccupied && isNextBaseFree && StealAICheck(RoleAt(base));
    if (steals) Game().SetStealToggle(RoleAt(base), true);
    isNextBaseFree = !isOccupied || steals;
  }
}

bool AIPlayerFunction::StealAICheck(E_PLAYER_POSITION role) {
  const AttackAIManager& runners = *Game().playerMgr.runnerMgr;
  Ref<PlayerAIAttack> runner = runners.GetRunner(role);
  if (!runner) return false;
  const GameInfo& info = Info();
  StealOutlook outlook = OutlookOf(*runner);
  int lead = (info.homeScore() - info.awayScore()) * (runner->m_Player->isHomeTeam ? 1 : -1);
  // If the runners go in any case, the situation is looked up without regard to the score.
  bool scoreMatters = outlook != StealOutlook::AlwaysRuns;
  const AISituationData* situation = AISituationTBL::GetData(
      runners.GetBaseRunnerState(), info.outCount, info.ballCount, info.strikeCount,
      scoreMatters ? AISituationTBL::ScoreTypeOf(lead) : AIScoreType::Any, scoreMatters ? lead : kAnyValue);
  auto* rule =
      situation ? AIRunnerConditionTBL::GetData(runner->play().startBase, ToInt(outlook), situation->id) : nullptr;
  // Without a matching situation or rule there is no steal. The table holds shares of 1, hence the
  // factor of 100.
  return rule && CheckRandomPer100(CalcStatus(rule->stealTryMax, rule->stealTryMin, runner->speedStat()) * 100);
}

// Sets the leads on all bases and sends them in a single message, with 0 for an empty base.
// Nothing is sent if all three are 0.
void AIPlayerFunction::CalcRunnerLead() {
  Vec3 leads(0);
  for (int base = 1; base <= 3; ++base) {
    CalcRunnerLeadDistance(base);
    if (Ref<PlayerAIAttack> runner = RunnerOn(base)) leads[base - 1] = runner->play().leadEndPosition;
  }
  if (leads != Vec3(0)) Instance::matchProtocol->OnSend_N_MATCH_LEAD(leads.x, leads.y, leads.z);
}

void AIPlayerFunction::CalcRunnerLeadDistance(int nBase) {
  Ref<PlayerAIAttack> runner = RunnerOn(nBase);
  if (!runner) return;
  // Pace and daring are interpolated on the stat without its fraction, while their corrections and
  // the random part use the exact stat.
  float speed = runner->speedStat(), whole = std::trunc(speed);
  float timeToGetBack = Game().defenseAIMgr.GetExpectedHoldTime(nBase) + Tuning(LEAD_TAGMOTION_TIME) +
                        DefenseConst_No_TBL::Default_Tag_Timing;
  float pace = Scaled(Best_LeadOff_Return_Speed, Worst_LeadOff_Return_Speed, whole) +
               LeadOffReturnSpeedCorrectionTBL::GetData(speed);
  float daring =
      Scaled(LEAD_RETURN_RATE_BEST, LEAD_RETURN_RATE_WORST, whole) + LeadReturnRateCorrectionTBL::GetData(speed);
  float far = Scaled(LEAD_DECREASE_BEST_MAX, LEAD_DECREASE_WORST_MAX, speed) +
              LeadDistanceFactorMaxCorrectionTBL::GetData(speed);
  float near = Scaled(LEAD_DECREASE_BEST_MIN, LEAD_DECREASE_WORST_MIN, speed) +
               LeadDistanceFactorMinCorrectionTBL::GetData(speed);
  // `pace` is the time for a distance of 100, so 100 / `pace` is the speed. With 1.5 seconds to
  // get back, a pace of 12.5 and a daring of 0.3, the lead is 1.5 * 8 * 0.3 = 3.6 plus the random
  // part.
  runner->SetLeadPosition(timeToGetBack * (100 / pace) * daring + Random::Float(near, far));
}

// `runner` is an output and stays empty exactly when the result is `Max`. The runner on second
// comes before the one on first, and third is never a target. No throw is considered if second and
// third are both taken, or if the runners go with the pitch anyway.
BaseType AIPlayerFunction::FindRunnerHoldTarget(Ref<PlayerAIAttack>& runner) {
  runner = {};
  if (IsFullCountWithTwoOut() || (RunnerOn(2) && RunnerOn(3))) return BaseType::Max;
  if ((runner = RunnerOn(2))) return BaseType::Base_2;
  return (runner = RunnerOn(1)) ? BaseType::Base_1 : BaseType::Max;
}

// Rolls a chance in per cent that depends on the runner's base and speed. Third base has no
// correction curve.
bool AIPlayerFunction::CalcExecuteAIRunnerHold(const PlayerAIAttack& runner) {
  using enum GlobalConstType;
  float speed = runner.speedStat();
  switch (runner.role()) {
    case ePP_RUNNER_1B:
      return CheckRandomPer100(CalcStatus(AI_1BRunner_Hold_PROTAGE_MAX, AI_1BRunner_Hold_PROTAGE_MIN, speed) +
                               AI1BRunnerHoldPROTAGETBL::GetData(speed));
    case ePP_RUNNER_2B:
      return CheckRandomPer100(CalcStatus(AI_2BRunner_Hold_PROTAGE_MAX, AI_2BRunner_Hold_PROTAGE_MIN, speed) +
                               AI2BRunnerHoldPROTAGETBL::GetData(speed));
    case ePP_RUNNER_3B:
      return CheckRandomPer100(CalcStatus(AI_3BRunner_Hold_PROTAGE_MAX, AI_3BRunner_Hold_PROTAGE_MIN, speed));
    default:
      return false;
  }
}

BaseType AIPlayerFunction::CalcAIPitcherRunnerHold() {
  Ref<PlayerAIAttack> runner;
  BaseType target = FindRunnerHoldTarget(runner);
  // The check for an empty `runner` must come first, since the next call dereferences it.
  return runner && CalcExecuteAIRunnerHold(*runner) ? target : BaseType::Max;
}
