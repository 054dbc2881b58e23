#pragma once

#include "standin/User.h"
#include "user/UserBase.h"

/// Expects that the client shows the money that the server has stored.
inline void ExpectSamePurse(const StandIn::User& user) {
  const UserBase& shown = UserBase::Inst();
  EXPECT_EQ(std::pair(shown.GetMoney(E_GAME_MONEY::eGM_POINT), shown.GetMoney(E_GAME_MONEY::eGM_CASH)),
            std::pair(user.gold, user.cash));
}
