#pragma once

/// One frame: input, the world's steps, layout, `draw` when given, destruction and scene change.
void RunFrame(float seconds, const std::function<void()>& draw = {});

/// Calls `draw`, once a frame, with everything on its way where the game moves it from step to step or at once.
void ShowInMotion(const std::function<void()>& draw);

/// A finger of this frame answered the picture before: so many seconds of game time have passed, on average, since what
/// it showed. Whoever judges a tap to a few hundredths of a second takes them off.
float SecondsSinceSeen();
