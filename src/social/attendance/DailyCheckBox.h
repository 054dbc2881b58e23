#pragma once

GAME_ENUM(DailyCheckBoxTapType, int, DailyCheck, Accumulate_Attend, NewDailyCheck, /*7 days*/ Event_1,
          /*14 days*/ Event_2, None)

/// The box with all attendance boards, as other screens know it.
namespace DailyCheckBox {

/// On the calendar where the user has no such board.
void Open(DailyCheckBoxTapType type);
void Close();
/// A new day has begun.
void Renew();
/// The gift of that day has come to the board that is open.
void Adjust_CheckElement(int day);

}  // namespace DailyCheckBox
