#pragma once

namespace Shell {

/// Fills the callbacks that the lower floors offer. Every program that runs the game calls it first, once.
void Join();

}  // namespace Shell
