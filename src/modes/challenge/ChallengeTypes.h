#pragma once

namespace Challenge {

/// The kind of a challenge, and the way in which the user takes it on.
GAME_ENUM(ActionType, int, Action, Simulation)
/// Which ways of playing a challenge allows.
GAME_ENUM(PlayChoice, int, ActionOnly, SimulationOnly, Both)

}  // namespace Challenge
