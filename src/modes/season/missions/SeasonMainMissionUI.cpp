#include "modes/season/missions/SeasonMainMissionUI.h"

#include "engine/layout/Template.h"

TEMPLATE("Season/SeasonMainMissionUI", SeasonMainMissionUI)
