#pragma once

#include "app/tables/LineTable.h"

GAME_ENUM(eIngameDirectionConst, int, CAMEREA_VIEWRATE_STRIKEOUT_BATTER_MYTEAM,
          CAMEREA_VIEWRATE_STRIKEOUT_PITCHER_MYTEAM, Max)

/// How often, in per cent, a strike-out shows the user's own batter or pitcher.
class IngameDirectionConstTBL : public LineTable<IngameDirectionConstTBL, eIngameDirectionConst, int> {};
