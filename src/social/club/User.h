#pragma once

#include "app/helpers/ExpireTimer.h"
#include "social/club/ClubTypes.h"

namespace Club {

/// One member of a club, or somebody who asks to become one.
struct User {
  /// `secondsAgo` is the number of seconds since the user was last online.
  void SetLastLogin(int secondsAgo) { lastLogin = DateTime::SteadyNow() - TimeSpan::FromSeconds(secondsAgo); }
  TimeSpan sinceLastLogin() const { return DateTime::SteadyNow() - lastLogin; }

  int clubKey = 0, userKey = 0, divisionNo = 0;
  std::string userName;
  uint8_t teamNO = 0, nationNO = 0;
  ClubMemberLevel authLevel = ClubMemberLevel::None;
  /// The experience that the user has earned for the club: altogether, this week and last week.
  int64_t accExp = 0, weekEXP = 0, prevWeekExp = 0;
  bool isLogin = false;
  DateTime joinDate = DateTime::Now();
  /// The user's rank by experience among the club's members, or by donations in the list of donors; 0 for none.
  int rank = 0;
  std::string introduce;
  /// On the steady clock, which a change of the device's time doesn't affect.
  DateTime lastLogin = DateTime::SteadyNow();
  int teamPower = 0;
  int64_t donateMoney = 0;
  bool isFriend = false;
};

/// A list of members.
struct Users {
  using List = std::vector<Ptr<User>>;

  int length() const { return Count(lstUsers); }
  void Add(Ptr<User> member) { lstUsers.push_back(std::move(member)); }
  /// Null when there is none.
  Ptr<User> Find(int userKey) const;
  void Remove(int userKey);
  /// Removes everybody except these members.
  void Clean(const std::vector<int>& userKeys);
  void Clear() { lstUsers.clear(); }

  int GetAuthLevelCount(ClubMemberLevel level) const;
  /// False if no member has this key.
  bool AuthLevelChange(int userKey, ClubMemberLevel level);
  int CalcAvgTeamPower() const;

  List lstUsers;
};

}  // namespace Club
