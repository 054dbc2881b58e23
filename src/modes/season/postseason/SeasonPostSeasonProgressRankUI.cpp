#include "modes/season/postseason/SeasonPostSeasonProgressRankUI.h"

#include "engine/layout/Template.h"

TEMPLATE("Season/SeasonProgressBoxUI/PostSeasonRankUI_ForQSL", SeasonPostSeasonProgressRankUI)
