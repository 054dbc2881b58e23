#pragma once

namespace Challenge {

/// Played by hand (`Action`) or simulated. This is the kind of a challenge, and also the way in which the user has
/// chosen to play one.
GAME_ENUM(ActionType, int, Action, Simulation)
/// Which ways of playing a challenge allows.
GAME_ENUM(PlayChoice, int, ActionOnly, SimulationOnly, Both)

}  // namespace Challenge
