#pragma once

namespace Club {

/// The user's attendance in his club.
// Partial: only what the house shows of it.
struct DailyCheck {
  /// He has checked in today.
  bool isCheck = false;
};

}  // namespace Club
