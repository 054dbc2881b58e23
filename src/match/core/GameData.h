#pragma once

#include "match/core/DataManager.h"

/// The next match: the mode of the game to which it belongs, such as the season, and its set-up.
namespace GameData {

/// The set-up that a mode fills in before each match. Null for the modes `None`, `ClubOccupy` and `Editor`.
Ptr<Match::DataManager> RecordOf(Match::GameMode mode);
/// Selects the match that this mode has set up; the game-play scene then plays it.
void OnMatchMode(Match::GameMode gMode);

inline Match::GameMode matchMode = Match::GameMode::None;
inline Ptr<Match::DataManager> matchDataMgr;

}  // namespace GameData
