#pragma once

#include "net/PacketRead.h"
#include "user/UserBase.h"

namespace Net {

/// The user's gold, diamonds and bonus points, in the order in which answers carry them.
struct Balances {
  static Balances Read(PacketRead& in) { return {in.ReadInt64(), in.ReadInt64(), in.ReadInt64()}; }

  void Apply() const {
    UserBase& user = UserBase::Inst();
    user.InitPrevExchange();
    user.Point_Change(point);
    user.Cash_Change(cash);
    user.Mileage_Change(mileage);
  }

  int64_t point = 0, cash = 0, mileage = 0;
};

/// Sets one total. The old one is kept for the game-event log, which records both.
inline void ApplyBalance(E_GAME_MONEY type, int64_t total) {
  UserBase::Inst().InitPrevExchange();
  UserBase::Inst().SetMoney(type, total);
}

inline void ApplyBalances(int64_t point, int64_t cash) {
  ApplyBalance(E_GAME_MONEY::eGM_POINT, point);
  UserBase::Inst().Cash_Change(cash);
}

}  // namespace Net
