#pragma once

#include "match/fielding/DefenseTypes.h"

class PlayerAIAttack;

namespace Match {

class Player;

/// Whom and what a viewer wants to see of the play that is on. It only answers.
namespace Spotlight {

/// The base at which a throw, or the glove that has caught it, is after a runner.
DEFENSE_ACTION_BASE BaseOfRace();
/// Nothing more can come of this play.
bool IsPlayDecided();
/// The ball will come down, or bounce, among the fans.
bool LeavesThePark();
/// An infielder tosses the ball to the pitcher.
bool IsGoingBack();
/// Seconds for which nothing happens to the ball: it has landed, and nobody is there yet.
float TimeUntilPickedUp();

/// The next of those who are on their way home; after the third out nobody scores any more.
Ref<PlayerAIAttack> BoundForHome();
bool IsEverybodyHome();
Ref<PlayerAIAttack> Scorer();
/// The runs of this play, with those that do not count yet.
int CountRuns();

/// The fielder who has let a runner get there.
Ref<Player> Culprit();
/// Once a hit has come to rest: the batter if nobody is out for him, else the man whom he brought in.
Ref<PlayerAIAttack> HeroOfHit();
/// He has got there, or the catcher has not even thrown.
Ref<PlayerAIAttack> HeroOfSteal();

/// Places to look at: that of the hero of a hit,
std::optional<Vec3> PlaceOfSuccess();
/// that of a batter on his way beyond first, while the ball comes back from the outfield,
std::optional<Vec3> PlaceOfExtraBases();
/// the base where a throw that is on its way meets a runner,
std::optional<Vec3> PlaceOfRace();
/// and whom an outfielder throws to, as soon as he has the ball, or the catcher on a steal.
std::optional<Vec3> PlaceOfReceiver();

}  // namespace Spotlight
}  // namespace Match
