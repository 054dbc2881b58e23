#pragma once

/// One frame: input, the world's steps, layout, `draw` when given, destruction and scene change.
void RunFrame(float seconds, const std::function<void()>& draw = {});

/// Calls `draw` with everything shown in smooth motion, even what the game moves in steps or puts elsewhere at once.
/// Call this once a frame.
void ShowInMotion(const std::function<void()>& draw);

/// The average age, in seconds of game time, of the picture to which the user reacts with a touch in this frame. Code
/// that judges a tap to a few hundredths of a second subtracts this.
float SecondsSinceSeen();
