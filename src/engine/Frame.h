#pragma once

/// One frame: input, the world's steps, layout, `draw` when given, destruction and scene change.
void RunFrame(float seconds, const std::function<void()>& draw = {});

/// The game moves things in steps or jumps. This calls `draw` while every object is shown somewhere on the way to its
/// new place, so that motion looks smooth. Call it once a frame.
void ShowInMotion(const std::function<void()>& draw);

/// A user who touches the screen reacts to a picture that is already a little old. This is its age on average, in
/// seconds of game time. Code that judges a tap to a few hundredths of a second subtracts it.
float SecondsSinceSeen();
