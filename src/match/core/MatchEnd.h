#pragma once

namespace Match {

class GameManager;

/// True once the last play is over, and only the ceremony and the result are left. Always false in a tutorial.
bool HasEnded(const GameManager& match);
/// True if the match has ended or the running play is its last, so that the user loses nothing by leaving.
bool IsDecided(const GameManager& match);
/// Skips one step of the ceremony on the way to the result. It does not cut a play short.
void HurryToResult(GameManager& match);

}  // namespace Match
