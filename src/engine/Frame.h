#pragma once

/// One frame: input, the world's steps, layout, `draw` when given, destruction and scene change.
void RunFrame(float seconds, const std::function<void()>& draw = {});
