#pragma once

namespace Challenge {

/// `Action` is played by hand, `Simulation` is simulated. Says of what kind a challenge is, and also which of the two
/// ways the user has chosen to play it.
GAME_ENUM(ActionType, int, Action, Simulation)
/// Which ways of playing a challenge allows.
GAME_ENUM(PlayChoice, int, ActionOnly, SimulationOnly, Both)

}  // namespace Challenge
