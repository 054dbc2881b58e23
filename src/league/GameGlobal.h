#pragma once

/// Constants and settings that all matches share.
class GameGlobal {
 public:
  // The lowest and the highest value of a player's stat.
  static float minStatusLimit();
  static float maxStatusLimit();

  /// Appends an entry to the device's exception log.
  static void LogFile(std::string_view logString);

  /// Seconds from the start of a swing, or of a bunt, until the bat meets the ball.
  static constexpr float hitMotionTime = 0.055f, buntTiming = 0.17f;
  /// In metres: how far a batted ball has to fly to leave the infield, to be deep, to be a big hit, and to be a big
  /// home run.
  static constexpr float inFieldDistance = 50, outFieldDistance = 70, bigHitDistance = 90, bigHomerunDistance = 130;

  // The limits of the camera that follows the ball.
  static constexpr float limitAngleX = 20, moveCameraY = 8;
  static constexpr float fovSpeedMin = 3, fovSpeedMax = 6;
  static constexpr float fovAttackMin = 3.5f, fovAttackMax = 14, fovDefenseMin = 3, fovDefenseMax = 10;

  /// The time scale to go back to after a pause.
  static inline float timeScale = 1;
};
