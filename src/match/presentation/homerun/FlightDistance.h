#pragma once

// How far a ball has flown, as the screens say it: in feet in the edition `QSL` of the game, like the numbers on the
// walls, else in metres.
namespace Match {

int ShownDistance(float metres);
/// "121 m" or "397 ft".
std::string DistanceText(float metres);

}  // namespace Match
