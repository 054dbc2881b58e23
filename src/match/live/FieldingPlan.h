#pragma once

#include "match/live/wire/PlayBodies.h"

// The batting side's phone plans the defence with its swing, so that both phones show the same play.
namespace Match {

Msg::FieldingPlan PlanOf(const DefenseAIManager& defense);
/// For the batted ball that is in the air. The plan is left standing until the bat meets it.
void AdoptPlan(DefenseAIManager& defense, const Msg::FieldingPlan& plan);

}  // namespace Match
