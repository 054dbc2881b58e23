#pragma once

#include "app/helpers/ExpireTimer.h"
#include "social/club/ClubTypes.h"

namespace Club {

/// One member of a club.
// Partial: only what the login, the main menu and the card screens need.
struct User {
  int clubKey = 0, userKey = 0, divisionNo = 0;
  std::string userName;
  uint8_t teamNO = 0, nationNO = 0;
  ClubMemberLevel authLevel = ClubMemberLevel::None;
  /// The contribution: altogether, this week and last week.
  int64_t accExp = 0, weekEXP = 0, prevWeekExp = 0;
  bool isLogin = false;
  DateTime joinDate = DateTime::Now();
  int rank = 0;
  std::string introduce;
  ExpireTimer lastExpireTime;
  int teamPower = 0;
  int64_t donateMoney = 0;
  bool isFriend = false;
};

/// A list of members.
struct Users {
  void Add(Ptr<User> member) { lstUsers.push_back(std::move(member)); }
  int length() const { return Count(lstUsers); }

  std::vector<Ptr<User>> lstUsers;
};

}  // namespace Club
