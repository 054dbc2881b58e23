#pragma once

/// The clocks of the frame loop, in seconds. They move only with the frames, so tests can drive them.
namespace Time {

constexpr float fixedDelta = 0.02f;
/// The sum of many frame lengths has a rounding error. A deadline therefore counts as reached this much early.
constexpr double kTolerance = 1e-5;

/// How fast game time runs; 0 pauses it.
inline float scale = 1;
/// This frame's length in game time; `fixedDelta` inside a fixed step.
inline float delta = 0;
/// This frame's length in real time.
inline float realDelta = 0;
/// Since the start of the program.
inline double game = 0, real = 0;
inline int64_t frame = 0;

}  // namespace Time
