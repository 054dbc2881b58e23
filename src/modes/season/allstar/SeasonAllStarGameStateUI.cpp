#include "modes/season/allstar/SeasonAllStarGameStateUI.h"

#include "engine/layout/Template.h"

COMPONENT(SeasonAllStarGameStateUI)
