#pragma once

namespace Club {

/// The user's daily check-in to their club.
struct DailyCheck {
  /// Takes the gift of this date from the table; false if there is none, and then the former gift stays.
  bool Apply();

  /// The date of the user's last check-in, by the server's calendar.
  uint8_t month = 0, day = 0;
  int expUID = 0, expCount = 0, rewardUID = 0, rewardCount = 0;
  /// True if the user has checked in today.
  bool isCheck = false;
};

}  // namespace Club
