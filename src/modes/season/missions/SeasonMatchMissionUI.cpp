#include "modes/season/missions/SeasonMatchMissionUI.h"

#include "engine/layout/Template.h"

TEMPLATE("Season/Item/MatchMission", SeasonMatchMissionUI)
