#pragma once

namespace Match {

class GameManager;

/// The last play is over. What remains is ceremony, and the way to the result. A tutorial has none.
bool HasEnded(const GameManager& match);
/// The same, or the running play is the last: nothing is left that the user could lose by going.
bool IsDecided(const GameManager& match);
/// Goes one step on through the ceremony. A play runs on to its end.
void HurryToResult(GameManager& match);

}  // namespace Match
