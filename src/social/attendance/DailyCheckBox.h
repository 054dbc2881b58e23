#pragma once

GAME_ENUM(DailyCheckBoxTapType, int, DailyCheck, Accumulate_Attend, NewDailyCheck, /*7 days*/ Event_1,
          /*14 days*/ Event_2, None)

/// Lets other screens work with the box of all attendance boards (`DailyCheckBoxUI`).
namespace DailyCheckBox {

/// Opens the box on this board, or on the calendar if the user has no such board.
void Open(DailyCheckBoxTapType type);
void Close();
/// Refreshes the boards, because a new day has begun.
void Renew();
/// Stamps this day on the open board, because its gift has come.
void Adjust_CheckElement(int day);

}  // namespace DailyCheckBox
