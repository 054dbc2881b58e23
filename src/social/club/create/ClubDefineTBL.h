#pragma once

#include "app/tables/LineTable.h"

GAME_ENUM(ClubDefine, int, Found_Cash, Found_Gold, Min_Members, Max_Members, Reentrance_Time, Buff_ChangeTIme,
          Buff_ChangeCash, Buff_ChangeGold, Buff_ChangeClubGold, Donate_CashMax, Donate_GoldMax, MaxSignUp,
          MaxSignUpTime, DonateWaitTime, LeaveWaitTime, ApplyJoinMax, DailyKickMax, DailyKick_CP, Max)

/// The constants of all clubs; times are in minutes.
class ClubDefineTBL : public LineTable<ClubDefineTBL, ClubDefine> {};
