#pragma once

// How far a ball has flown, as the screens say it: in feet where the edition counts in miles, like the numbers on the
// walls.
namespace Match {

int ShownDistance(float metres);
/// "121 m" or "397 ft".
std::string DistanceText(float metres);

}  // namespace Match
