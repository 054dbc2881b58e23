#include "match/core/Instance.h"

#include "match/core/DataManager.h"

Match::GameMode Match::Instance::gameMode() { return dataMgr ? dataMgr->gameMode : GameMode::None; }
