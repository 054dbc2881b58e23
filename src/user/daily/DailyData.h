#pragma once

namespace DailyCheckDefine {
constexpr int MAX_CHECK_DAY = 28;
}

struct DailyReward {
  int rewardItemID = 0, rewardCnt = 0;
};

/// The user's attendance this month, and on how many days they have logged in: altogether and in a row.
struct DailyData {
  void SetLoginData(uint8_t btMonth, uint8_t btCount, uint8_t btMaxCount) {
    btLoginMonth = btMonth;
    btLoginCount = btCount;
    btLoginMaxCount = btMaxCount;
  }
  bool CheckDailyPopup() const {
    return btLoginMonth != 0 && btLoginCount >= 1 && btLoginCount <= DailyCheckDefine::MAX_CHECK_DAY &&
           !isLoadDailyCheck;
  }

  /// True from the login until the server announces a new day (`E_DAILY_UPDATE`).
  bool isLoadDailyCheck = false;
  uint8_t btLoginMonth = 0, btLoginCount = 0, btLoginMaxCount = 0, btRemainCnt = 0;
  int btAccumLogin = 0, btContiLogin = 0;
};
