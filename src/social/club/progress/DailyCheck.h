#pragma once

namespace Club {

/// The user's daily check-in to their club.
struct DailyCheck {
  /// Looks up the gift for `month` and `day`. False if the table has none; the gift of the last check-in then stays.
  bool Apply();

  /// The date of the user's last check-in, by the server's calendar.
  uint8_t month = 0, day = 0;
  int expUID = 0, expCount = 0, rewardUID = 0, rewardCount = 0;
  /// True if the user has checked in today.
  bool isCheck = false;
};

}  // namespace Club
