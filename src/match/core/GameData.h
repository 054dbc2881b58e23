#pragma once

#include "match/core/DataManager.h"

/// The mode and the set-up record of the next match.
namespace GameData {

/// The record that a mode fills before each match. Null for the modes `None`, `ClubOccupy` and `Editor`.
Ptr<Match::DataManager> RecordOf(Match::GameMode mode);
/// Selects the record of this mode, which the game-play scene then plays.
void OnMatchMode(Match::GameMode gMode);

inline Match::GameMode matchMode = Match::GameMode::None;
inline Ptr<Match::DataManager> matchDataMgr;

}  // namespace GameData
