#pragma once

#include "app/helpers/ExpireTimer.h"

/// A place in the game that offers an advert. After each view, the user has to wait before they can watch another.
struct ADTimeLimitData {
  ADTimeLimitData(bool isEnable, int remainSecond, int itemUID, int64_t itemCount)
      : isEnable(isEnable), itemUID(itemUID), itemCount(itemCount) {
    remainTimer.Active(remainSecond);
  }

  bool canShow() const { return isEnable && remainTimer.isExpire(); }
  void Reset() { *this = {false, 0, 0, 0}; }

  bool isEnable;
  int itemUID;
  int64_t itemCount;
  ExpireTimer remainTimer;
};

/// A place that offers a limited number of adverts per period, with a wait between two of them.
struct ADCountLimitData {
  ADCountLimitData(bool isEnable, int curCount, int maxCount, int remainSecond)
      : isEnable(isEnable), curCount(curCount), maxCount(maxCount) {
    delayTimer.Active(remainSecond);
  }

  bool canShow() const { return isEnable && curCount < maxCount; }
  bool isDelay() const { return canShow() && !delayTimer.isExpire(); }
  void Reset() { *this = {false, 0, 0, 0}; }

  bool isEnable;
  int curCount, maxCount;
  ExpireTimer delayTimer;
};
