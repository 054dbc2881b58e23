#pragma once

#include "net/Result.h"

/// What the shop has to know of the user's club to sell it buffs. The only one is in `BuffPurchase.cpp`.
class IClubPurse {
 public:
  static inline IClubPurse* main;

  virtual ~IClubPurse() = default;
  /// False if the user has no club.
  virtual bool isJoin() const = 0;
  /// The user's rank in the club, as messages name it.
  virtual uint8_t myRank() const = 0;
  virtual void SetClubPoint(int64_t value) = 0;
  /// Tells the user whether their club has bought the buff.
  virtual void ShowPurchase(Net::Result result) const = 0;

 protected:
  IClubPurse() { main = this; }
};
