#pragma once

#include "match/core/DataManager.h"

namespace Match {

class GameManager;

/// The way to the one running match.
namespace Instance {

/// Null outside a match.
inline Ptr<GameManager> gameMgr;
inline Ptr<DataManager> dataMgr;

inline GameMode gameMode() { return dataMgr ? dataMgr->gameMode : GameMode::None; }

}  // namespace Instance
}  // namespace Match
