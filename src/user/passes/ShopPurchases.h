#pragma once

#include "app/helpers/ExpireTimer.h"

/// A monthly pass that the user has bought.
struct MonthlyPassData {
  MonthlyPassData(int ID, int Seconds) : monthlyPassID(ID) { timer.Active(Seconds); }

  int monthlyPassID;
  ExpireTimer timer;
};

/// A premium service that the user has bought.
struct PremiumServiceData {
  PremiumServiceData(int ID, double Seconds) : UID(ID) { SetReminSeconds(Seconds); }

  void SetReminSeconds(double seconds) { timer.Active(TimeSpan::FromSeconds(seconds)); }
  bool isActive() const { return !timer.isExpire(); }

  int UID;
  ExpireTimer timer;
};

/// A mission package gives its rewards step by step, as the user completes missions. This is how far they have come.
struct PackagePurchaseData {
  int nMissionProductUID = 0, nCurrentAchievementCount = 0;
  /// The last step whose reward the user has claimed.
  uint8_t btCurrentRecvCount = 0;
  ExpireTimer expireTime;
  bool isPurchased = false;
};
