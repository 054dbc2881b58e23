#pragma once

#include "match/live/wire/PlayBodies.h"

// In a live match the phone of the batting side decides what the fielders do about a batted ball, and sends it to the
// other phone, so that both show the same play.
namespace Match {

Msg::FieldingPlan PlanOf(const DefenseAIManager& defense);
/// Makes the fielders follow the other phone's plan for the batted ball.
void AdoptPlan(DefenseAIManager& defense, const Msg::FieldingPlan& plan);

}  // namespace Match
