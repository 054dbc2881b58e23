#pragma once

#include "match/fielding/DefenseTypes.h"

class PlayerAIAttack;

namespace Match {

class Player;

/// Finds the players and places that a viewer wants to see in the current play. These functions change nothing.
namespace Spotlight {

/// The base to which a runner is racing against a throw or a tag; `None` if there is no such race.
DEFENSE_ACTION_BASE BaseOfRace();
/// True if nothing more can come of this play.
bool IsPlayDecided();
/// True if the ball comes down, or bounces, among the fans.
bool LeavesThePark();
/// True while the ball is tossed back to the pitcher after a play.
bool IsGoingBack();
/// Seconds until somebody picks up a ball that has landed; 0 if no ball lies or rolls free.
float TimeUntilPickedUp();

/// The leading runner on his way home; nobody after the third out.
Ref<PlayerAIAttack> BoundForHome();
bool IsEverybodyHome();
Ref<PlayerAIAttack> Scorer();
/// How many runs this play has brought, including those that do not count yet.
int CountRuns();

/// The fielder who has made an error in this play.
Ref<Player> Culprit();
/// The hero of a hit, once the play has come to rest: the batter if nobody is out, else the runner whom he brought in.
Ref<PlayerAIAttack> HeroOfHit();
/// The leading runner who has stolen a base; nobody if a runner was put out.
Ref<PlayerAIAttack> HeroOfSteal();

/// The place of the hero of a hit.
std::optional<Vec3> PlaceOfSuccess();
/// The place of a batter who runs on beyond first, while the ball comes back from the outfield.
std::optional<Vec3> PlaceOfExtraBases();
/// The base where a throw that is in the air will meet a runner.
std::optional<Vec3> PlaceOfRace();
/// The place of whoever will catch an outfielder's throw, or the catcher's throw on a steal. It is known as soon as the
/// thrower has the ball.
std::optional<Vec3> PlaceOfReceiver();

}  // namespace Spotlight
}  // namespace Match
