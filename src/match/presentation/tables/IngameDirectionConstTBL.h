#pragma once

#include "app/tables/Table.h"

GAME_ENUM(eIngameDirectionConst, int, CAMEREA_VIEWRATE_STRIKEOUT_BATTER_MYTEAM,
          CAMEREA_VIEWRATE_STRIKEOUT_PITCHER_MYTEAM, Max)

/// How often, in per cent, a strike-out shows the user's own batter or pitcher.
class IngameDirectionConstTBL : public CustomTable<IngameDirectionConstTBL> {
 public:
  static int GetData(eIngameDirectionConst type);

 private:
  bool Load() override;

  std::array<int, ToInt(eIngameDirectionConst::Max)> data{};
};
