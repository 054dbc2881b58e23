#pragma once

#include "app/tables/Table.h"

GAME_ENUM(ClubDefine, int, Found_Cash, Found_Gold, Min_Members, Max_Members, Reentrance_Time, Buff_ChangeTIme,
          Buff_ChangeCash, Buff_ChangeGold, Buff_ChangeClubGold, Donate_CashMax, Donate_GoldMax, MaxSignUp,
          MaxSignUpTime, DonateWaitTime, LeaveWaitTime, ApplyJoinMax, DailyKickMax, DailyKick_CP, Max)

/// The constants of all clubs; times are in minutes.
class ClubDefineTBL : public CustomTable<ClubDefineTBL> {
 public:
  static float GetData(ClubDefine type);
  std::string ToString() const override { return Format("ClubDefineTBL({0})", data.size()); }

 private:
  bool Load() override;

  std::array<float, ToInt(ClubDefine::Max)> data{};
};
