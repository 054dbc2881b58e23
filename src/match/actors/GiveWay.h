#pragma once

#include "engine/draw/Elbowroom.h"
#include "engine/scene/Object.h"
#include "match/core/MatchTypes.h"

namespace Match {
class GameManager;
class Player;
}  // namespace Match

/// How people on the field give way to each other. It is only for the eye: the rules have them at their true places.
namespace GiveWay {

/// Once a step.
void UpdateFixedStep(const Match::GameManager& game);

/// A fielder stands beside his bag, with a foot against it, and leaves the rest of it to the runner, who keeps to the
/// outer half.
void ShareBags(const Match::GameManager& game);
/// Where a fielder stands, from his true place, once the play is over and there is a runner beside him: so far aside
/// that a throw back to the pitcher does not fly past the runner's face.
std::optional<Vec3> PlaceOutOfLine(const Match::Player& fielder, const Match::GameManager& game);
/// Who runs or walks over the field goes round the others, and the batter keeps to the dirt on his way to first.
void KeepToLanes(const Match::GameManager& game);
/// While the ball is in play the plate umpire leaves the catcher room, and under a foul pop the batter does. Whoever
/// scores without a throw has the plate to himself.
void ClearThePlate(const Match::GameManager& game);
/// The umpires at the bases stand aside from whoever takes a batted ball.
void ClearFieldersWay(const Match::GameManager& game);
/// A batted ball goes past whoever does not catch it, and never through him.
void LetTheBallPass(const Match::GameManager& game);

/// Of a player or an umpire; none while he has no model.
Ref<Elbowroom> RoomOf(const auto& person) {
  return person && person->playerObject ? person->playerObject->template Get<Elbowroom>() : nullptr;
}

}  // namespace GiveWay
