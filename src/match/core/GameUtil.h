#pragma once

#include "match/core/Utility.h"

// Converts between the three spaces of a match: the world in metres, the screen in pixels from its bottom left corner,
// and the interface in units from its centre. Also holds the rules of what the play screens display.
namespace Match::GameUtil {

/// Where the last simulated pitch was released.
inline constinit Vec3 aiSimulPitchStart{0, 1.7f, 18};

// The screen against the 800 x 480 units that the interface is designed for.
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
/// The point under it at the depth of home plate.
Vec3 UIWorldToWorld(Vec3 position);
/// In the interface's units.
Rect GetStrikeZoneSize();

using Utility::IsInFielder;
constexpr bool IsOutFielder(E_PLAYER_POSITION role) {
  return role >= E_PLAYER_POSITION::ePP_LF && role <= E_PLAYER_POSITION::ePP_RF;
}
/// The left and the lower edge belong to the zone.
bool IsStrike(Vec3 pos);
/// Where a swipe meets the pitch, which must be in the second half of its flight.
std::optional<Vec3> GetBallPickingPosition(Vec2 start, Vec2 end);
SwingTiming ConvertTiming(float timing);

/// From km/h to miles an hour.
inline int ConvertMileToKM(float km) { return RoundToInt(km * 0.621371f); }
/// In km/h, of the current pitch; `ballSpeed` is its time of flight.
int CalcPitchSpeedForUI(float ballSpeed);
/// The arrows that show how a pitch of the current pitcher breaks.
void GetPitchDirIndicatorsData(PitchType pitchType, uint8_t& btTurn, uint8_t& btCount);
// The markers shrink to a point; their screens give them a least size.
inline Vec2 GetPitchingMeterMinSize() { return {0, 0}; }
inline Vec2 CalcBatterTimingSize() { return GetPitchingMeterMinSize(); }

}  // namespace Match::GameUtil
