#pragma once

GAME_ENUM(DailyCheckBoxTapType, int, DailyCheck, Accumulate_Attend, NewDailyCheck, /*7 days*/ Event_1,
          /*14 days*/ Event_2, None)

/// An attendance board shows a gift for each day, and stamps the days on which the user has come. `DailyCheckBoxUI` is
/// the box that shows the boards. Other screens open and update it with these functions.
namespace DailyCheckBox {

/// Opens the box on this board, or on the month's calendar (`DailyCheck`) if the user has no such board.
void Open(DailyCheckBoxTapType type);
/// Refreshes the boards, because a new day has begun.
void Renew();
/// Stamps this day on the open board; call it when the server has granted the day's gift.
void Adjust_CheckElement(int day);

}  // namespace DailyCheckBox
