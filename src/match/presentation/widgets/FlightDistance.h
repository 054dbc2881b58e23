#pragma once

// How far a ball has flown, as the screens show it: in metres or, in the edition `QSL` of the game, in feet, like the
// numbers on the outfield walls.
namespace Match {

int ShownDistance(float metres);
/// "121 m" or "397 ft".
std::string DistanceText(float metres);

}  // namespace Match
