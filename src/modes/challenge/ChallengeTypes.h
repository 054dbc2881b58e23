#pragma once

namespace Challenge {

/// The kind of a challenge, and the way in which the user takes it on.
GAME_ENUM(ActionType, int, Action, Simulation)
/// The ways that a challenge leaves to the user.
GAME_ENUM(PlayChoice, int, ActionOnly, SimulationOnly, Both)

}  // namespace Challenge
