#pragma once

#include "match/core/DataManager.h"

/// The mode and the set-up record of the next match.
namespace GameData {

/// The record that a mode fills, match after match. The editor's matches and those for a club's ground have none.
Ptr<Match::DataManager> RecordOf(Match::GameMode mode);
/// Selects that record; the game-play scene then plays it.
void OnMatchMode(Match::GameMode gMode);

inline Match::GameMode matchMode = Match::GameMode::None;
inline Ptr<Match::DataManager> matchDataMgr;

}  // namespace GameData
