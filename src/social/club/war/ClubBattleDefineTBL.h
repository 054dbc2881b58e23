#pragma once

#include "app/tables/Table.h"

GAME_ENUM(ClubBattleDefine, int, Default_Reword_Point, Join_Members, RankingPage_CountMax, RankingPage_TopMax, Max)

/// The constants of the club war.
class ClubBattleDefineTBL : public CustomTable<ClubBattleDefineTBL> {
 public:
  static float GetData(ClubBattleDefine type);
  std::string ToString() const override { return Format("ClubBattleDefineTBL({0})", data.size()); }

 private:
  bool Load() override;

  std::array<float, ToInt(ClubBattleDefine::Max)> data{};
};
