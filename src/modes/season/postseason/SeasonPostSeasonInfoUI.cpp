#include "modes/season/postseason/SeasonPostSeasonInfoUI.h"

#include "engine/layout/Template.h"

TEMPLATE("Season/Home/PostSeasonInfo", SeasonPostSeasonInfoUI)
