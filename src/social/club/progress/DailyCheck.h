#pragma once

namespace Club {

/// The user's attendance in his club.
struct DailyCheck {
  /// Takes the gift of its date. Without a row it keeps the former one and gives false.
  bool Apply();

  /// When he checked in last, by the server's calendar.
  uint8_t month = 0, day = 0;
  int expUID = 0, expCount = 0, rewardUID = 0, rewardCount = 0;
  /// He has checked in today.
  bool isCheck = false;
};

}  // namespace Club
