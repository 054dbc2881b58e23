#pragma once

#include "engine/draw/Elbowroom.h"
#include "engine/scene/Object.h"
#include "league/MatchTypes.h"

namespace Match {
class GameManager;
class Player;
}  // namespace Match

/// Makes people on the field give way to each other: those without a part in the play step aside in time for those who
/// have one. This only changes where they are drawn; the rules use their true places.
namespace GiveWay {

/// Called in every fixed step.
void UpdateFixedStep(const Match::GameManager& game);

/// Decides who gives way to whom: first comes the fielder at the ball, then runners, the other fielders, and the
/// umpires last.
void RankPeople(const Match::GameManager& game);
/// Puts a fielder beside his base, with a foot against it, and runners on its outer half. A batter on his way to first
/// runs on the dirt beside the foul line.
void ShareBags(const Match::GameManager& game);
/// How far a fielder moves aside before he throws back to the pitcher. Otherwise the ball would fly past the face of a
/// runner beside him, or over the batter. Nothing if he need not move.
std::optional<Vec3> PlaceOutOfLine(const Match::Player& fielder, const Match::GameManager& game);
/// While a runner comes home, lets the catcher, the pitcher and the umpire wait beside the plate.
void ClearThePlate(const Match::GameManager& game);
/// Moves fielders out of the way of a ball that they do not catch, so that it never flies through them.
void LetTheBallPass(const Match::GameManager& game);

/// The room that a player or an umpire takes up; null while he has no model.
Ref<Elbowroom> RoomOf(const auto& person) {
  return person && person->playerObject ? person->playerObject->template Get<Elbowroom>() : nullptr;
}

}  // namespace GiveWay
