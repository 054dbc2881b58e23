#pragma once

#include "match/core/Utility.h"

// Converts between the three spaces of a match: the world in metres, the screen in pixels from its bottom left corner,
// and the interface in units from its centre. Also calculates what the play screens display.
namespace Match::GameUtil {

/// Where the pitcher releases the ball when pitches are simulated without being shown.
inline constinit Vec3 aiSimulPitchStart{0, 1.7f, 18};

// The size of the screen in proportion to the 800 x 480 units for which the interface is designed.
float resolutionWidth();
float resolutionHeight();
inline float resolutionMax() { return std::max(resolutionWidth(), resolutionHeight()); }
inline float resolutionMin() { return std::min(resolutionWidth(), resolutionHeight()); }
inline float resolutionToUI() { return resolutionMin(); }
inline float resolutionToWorld() { return 1 / resolutionMin(); }

Vec2 GameWorldToScreen(Vec3 position);
/// `position.z` is the distance in front of the camera.
Vec3 ScreenToGameWorld(Vec3 position);
Vec2 UIWorldToScreen(Vec3 position);
Vec3 ScreenToUIWorld(Vec3 position);
Vec3 WorldToUIWorld(Vec3 position);
/// The point in the world that `position` covers on the screen, as far from the camera as home plate.
Vec3 UIWorldToWorld(Vec3 position);
/// The strike zone as it appears on the screen, in the interface's units.
Rect GetStrikeZoneSize();

using Utility::IsInFielder;
constexpr bool IsOutFielder(E_PLAYER_POSITION role) {
  return role >= E_PLAYER_POSITION::ePP_LF && role <= E_PLAYER_POSITION::ePP_RF;
}
/// True if the pitch is in the strike zone. The left and the lower edge belong to the zone, the others don't.
bool IsStrike(Vec3 pos);
/// Where to draw the mark of a perfect pitch: it moves from `start` to `end` during the second half of the flight;
/// empty before and after that.
std::optional<Vec3> GetBallPickingPosition(Vec2 start, Vec2 end);
SwingTiming ConvertTiming(float timing);

/// Converts km/h to miles an hour, despite its name.
inline int ConvertMileToKM(float km) { return RoundToInt(km * 0.621371f); }
/// The speed of the current pitch in km/h; `ballSpeed` is its time of flight in seconds.
int CalcPitchSpeedForUI(float ballSpeed);
/// Finds which arrows show how the current pitcher's pitch breaks: their direction and how many there are.
void GetPitchDirIndicatorsData(PitchType pitchType, uint8_t& btTurn, uint8_t& btCount);
// Both sizes are 0, so the marker of the batter's timing always has the least size that `MatchBallPickerUI` allows.
inline Vec2 GetPitchingMeterMinSize() { return {0, 0}; }
inline Vec2 CalcBatterTimingSize() { return GetPitchingMeterMinSize(); }

}  // namespace Match::GameUtil
