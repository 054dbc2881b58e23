#pragma once

#include "engine/draw/Elbowroom.h"
#include "engine/scene/Object.h"
#include "match/core/MatchTypes.h"

namespace Match {
class GameManager;
class Player;
}  // namespace Match

/// How people on the field give way to each other: whoever has no part in the play steps aside in time for those who
/// have one. It is only for the eye: the rules have them at their true places.
namespace GiveWay {

/// Once a step.
void UpdateFixedStep(const Match::GameManager& game);

/// Who goes before whom: the fielder at the ball, then runners, the other fielders, and the umpires last.
void RankPeople(const Match::GameManager& game);
/// A fielder stands beside his bag, with a foot against it, and leaves the rest of it to the runner, who keeps to the
/// outer half. On his way to first the batter keeps to the dirt.
void ShareBags(const Match::GameManager& game);
/// Where a fielder stands, from his true place, once the play is over and there is a runner beside him: so far aside
/// that a throw back to the pitcher does not fly past the runner's face.
std::optional<Vec3> PlaceOutOfLine(const Match::Player& fielder, const Match::GameManager& game);
/// While a run comes home, catcher, pitcher and umpire wait where they leave the plate free.
void ClearThePlate(const Match::GameManager& game);
/// A batted ball goes past whoever does not catch it, and never through him.
void LetTheBallPass(const Match::GameManager& game);

/// Of a player or an umpire; none while he has no model.
Ref<Elbowroom> RoomOf(const auto& person) {
  return person && person->playerObject ? person->playerObject->template Get<Elbowroom>() : nullptr;
}

}  // namespace GiveWay
