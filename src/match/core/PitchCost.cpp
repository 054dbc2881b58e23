/*
 * Works out the stamina a pitcher loses. A cost for his role and one for his release, both taken
 * from the rule table, are added and multiplied by the number of pitches. The outcome of the last
 * pitch then adds to this sum or replaces it, and a full count scales the result.
 */
#include "match/core/PitchCost.h"

#include "match/core/tables/GameRuleTBL.h"

namespace Match {
namespace {

float ReleaseCost(PitchRelease release, float rate) {
  using enum GameRuleData;
  switch (release) {
    case PitchRelease::Fail:
      return Lerp(Rule(Fail_Decrease_Con_Min), Rule(Fail_Decrease_Con_Max), rate);
    case PitchRelease::Normal:
      return Lerp(Rule(Normal_Decrease_Con_Min), Rule(Normal_Decrease_Con_Max), rate);
    case PitchRelease::Best:
      return Lerp(Rule(Best_Decrease_Con_Min), Rule(Best_Decrease_Con_Max), rate);
    default:
      return Lerp(Rule(Power_Decrease_Con_Min), Rule(Power_Decrease_Con_Max), rate);
  }
}

float RoleCost(PlayerPosition role) {
  using enum GameRuleData;
  switch (role) {
    case PlayerPosition::SP:
      return Rule(PITCH_DECREASE_STAMINA_SP);
    case PlayerPosition::RP:
      return Rule(PITCH_DECREASE_STAMINA_RP);
    case PlayerPosition::CP:
      return Rule(PITCH_DECREASE_STAMINA_CP);
    default:
      return 0;
  }
}

}  // namespace

float PitchCost(const PitchEffort& effort, DecreaseStaminaType type, int count) {
  using enum GameRuleData;
  // One release is charged for all the pitches: with a role cost of 2, a release cost of 1 and 3
  // pitches the loss is 9.
  float loss = (RoleCost(effort.role) + ReleaseCost(effort.release, effort.releaseRate)) * count;
  if (type == DecreaseStaminaType::Hit) loss += Rule(Hit_Decrease_Con);
  if (type == DecreaseStaminaType::Homerun) loss += Rule(HR_Decrease_Con);
  // A hold replaces the sum, so role, release and `count` drop out, but the full-count factor
  // below still applies.
  if (type == DecreaseStaminaType::Hold) loss = Rule(HoldStaminaMinus);
  if (effort.rule == GameRule::FullCount) loss *= Rule(Fullcount_StaminaMinus_Protage);
  return loss;
}

}  // namespace Match
