/*
 * Names the staff positions and team effects that tables, queries and widgets share.
 */
#pragma once

namespace Staff {

// Keep `Manager`, `Pitcher` and `Batter` together in this order: `GetPosition` uses it for its
// range check and text ids.
GAME_ENUM(Position, uint8_t, None, Manager, Pitcher, Batter)
GAME_ENUM(TeamEffectType, int, None, Enchant, TrainingPitcher, TrainingBatter)

}  // namespace Staff
