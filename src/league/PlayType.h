#pragma once

namespace Match {

/// How a match is played: by hand, as a report in text (`Relay`), watched, or simulated without any picture.
GAME_ENUM(PlayType, int, Play, Relay, View, Simul)
/// The part of the game that the user controls.
GAME_ENUM(PlayPart, int, All, Attack, Defense)
/// Under `FullCount` every batter starts with three balls and two strikes.
GAME_ENUM(GameRule, int, Normal, FullCount, Max)

}  // namespace Match
