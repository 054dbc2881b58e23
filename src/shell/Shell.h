#pragma once

namespace Shell {

/// Sets the callbacks by which lower-level code, such as `app` and `net`, reaches the features. Every program that runs
/// the game calls it first, once.
void Join();

}  // namespace Shell
