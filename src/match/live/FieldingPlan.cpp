#include "match/live/FieldingPlan.h"

#include "match/fielding/DefenseAIUtility.h"
#include "match/fielding/Shorthand.h"
#include "match/physics/PhysicsUtil.h"

namespace Match {

using namespace Fielding;

namespace {

/// What the fielder does. For a pitcher or catcher who still has to finish the pitch, it is what he does after that.
DEFENSE_ACTION ActionOf(const DefenseAI& fielder) {
  return fielder.task().CurAction == eDR_PITCHER_CATCHER_DELAY ? fielder.task().next.NextAction
                                                               : fielder.task().CurAction;
}

/// Where the fielder goes. `Msg::FieldingPlan` contains no places, as most actions find them by themselves.
Vec3 PlaceFor(DEFENSE_ACTION action, const DefenseAI& fielder, const DefenseAIManager& defense) {
  if (action == eDR_START_TOWARD_BALL) return PhysicsUtil::GetNearestPosition2(matchBall(), fielder.Position());
  bool follows = IsAnyOf(action, eDR_OUTFIELDER_JUST_FOLLOW, eDR_OUTFIELDER_HOMERUN_FOLLOW);
  return follows ? defense.BallCatchTargetPosition() : Vec3{0};
}

/// The fielders who really are on the field: when a message comes at the wrong time, the list may still hold some who
/// have just left it.
std::vector<DefenseAI*> PlacedFielders(const DefenseAIManager& defense) {
  std::vector<DefenseAI*> fielders = defense.Fielders();
  std::erase_if(fielders, [](const DefenseAI* fielder) { return !Contains(kFielderRoles, fielder->role()); });
  return fielders;
}

void HandOutActions(DefenseAIManager& defense, const Msg::FieldingPlan& plan) {
  for (DefenseAI* fielder : PlacedFielders(defense)) {
    int index = ToInt(fielder->role()) - 1;
    DEFENSE_ACTION action = plan.actions[index];
    bool hasOwnJob = fielder->role() == plan.catcher.role ? action != eDR_FENCE_PLAY_TRACKING
                                                          : fielder->role() == plan.misplayer.role;
    if (!hasOwnJob) fielder->SetAction(action, PlaceFor(action, *fielder, defense), plan.reachTimes[index]);
  }
}

void StageError(DefenseAIManager& defense, const Msg::FieldingPlan& plan) {
  defense.Receive_Error_DefenseSenario({.CatchErrorPlayerPosition = plan.misplayer.role,
                                        .CatchErrorTargetTime = plan.misplayer.time,
                                        .FumblePlayer = plan.FumblePlayer},
                                       plan.catcher.action, plan.misplayer.action);

  // This phone judges the play, so it also charges the error. A fumble is only charged if the runner is safe.
  Ref<DefenseAI> culprit = defense.GetDefensePlayer(plan.misplayer.role);
  if (culprit && !defense.play().catchError.FumblePlay) culprit->AddCurrentTurnErrorCount();
}

void SendCatcher(DefenseAIManager& defense, DefenseAI& fielder, const Msg::FieldingPlan::Job& job) {
  if (job.action != eDR_FENCE_PLAY_CATCH_REACH_BEFORE_BALL) {
    return fielder.SetAction(job.action, defense.BallCatchTargetPosition(), job.time);
  }
  fielder.ForceNextAction({.action = job.action,
                           .targetPos = Flat(defense.BallCatchTargetPosition()),
                           .startTime = fielder.task().ReachTime + fielder.FencePlayDelay(),
                           .targetTime = job.time});
}

}  // namespace

Msg::FieldingPlan PlanOf(const DefenseAIManager& defense) {
  Msg::FieldingPlan plan{defense.play().HitBallCatchType};
  for (const DefenseAI* fielder : PlacedFielders(defense)) {
    if (fielder->IsBaseCoveringAction()) continue;
    plan.actions[ToInt(fielder->role()) - 1] = fielder->task().CurAction;
    plan.reachTimes[ToInt(fielder->role()) - 1] = fielder->task().ReachTime;
  }

  Ref<DefenseAI> catcher = defense.holder();
  if (!catcher) return plan;
  DEFENSE_ACTION action = ActionOf(*catcher);
  plan.catcher = {catcher->role(), action == eDR_FENCE_PLAY_TRACKING ? eDR_FENCE_PLAY_CATCH_REACH_BEFORE_BALL : action,
                  defense.play().CatchTargetTime};
  if (Ref<DefenseAI> culprit = defense.GetDefensePlayer(defense.play().catchError.CatchErrorPlayerPosition)) {
    plan.misplayer = {culprit->role(), ActionOf(*culprit), defense.play().catchError.CatchErrorTargetTime};
    plan.FumblePlayer = defense.play().catchError.FumblePlayer;
  }
  return plan;
}

void AdoptPlan(DefenseAIManager& defense, const Msg::FieldingPlan& plan) {
  defense.BeginPlan(Info().swing.isBuntReady);
  defense.ExpectCatch(plan.HitBallCatchType, plan.catcher.role, plan.catcher.time);
  HandOutActions(defense, plan);

  if (plan.misplayer.role != ePP_NONE) return StageError(defense, plan);
  if (Ref<DefenseAI> catcher = defense.holder()) {
    SendCatcher(defense, *catcher, plan.catcher);
  } else if (!Info().isFoul && IsOutOfThePark()) {
    return DefenseAIUtility::SelectBaseCoverPlayer(matchBall());
  }
  defense.Setting_AfterCatchPlayerSelect(true);
}

}  // namespace Match
