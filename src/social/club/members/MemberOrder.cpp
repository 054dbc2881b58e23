#include "social/club/members/MemberOrder.h"

#include "app/text/TextUtility.h"

namespace Club::Utility {

static int64_t KeyOf(const User& member, SortType sort) {
  switch (sort) {
    case SortType::AccExp:
      return member.accExp;
    case SortType::WeekExp:
      return member.weekEXP;
    case SortType::PrevWeekExp:
      return member.prevWeekExp;
    case SortType::Overall:
      return member.teamPower;
    case SortType::Rank:
      return member.rank;
    default:
      return member.userKey;
  }
}

void MultiCompare(Users::List& members, SortType sort, bool bReverse) {
  std::ranges::stable_sort(
      members, {}, [&](const auto& member) { return std::tuple(KeyOf(*member, sort), member->rank, member->userKey); });
  if (bReverse) std::ranges::reverse(members);
}

Users::List FliterList(const Users::List& members, ClubMemberLevel level) {
  Users::List chosen;
  std::ranges::copy_if(members, std::back_inserter(chosen), [&](const auto& member) {
    return level == ClubMemberLevel::None || member->authLevel == level;
  });
  return chosen;
}

std::string GetLoginText(const User& member) {
  constexpr int kOnline = 970066, kDays = 970062, kHours = 970063, kMinutes = 970064;
  using Manage::Utility::GetStringFormat;
  if (member.isLogin) return Manage::Utility::GetString(kOnline);
  TimeSpan past = member.sinceLastLogin();
  if (past.days() > 0) return GetStringFormat(kDays, past.days());
  if (past.hours() > 0) return GetStringFormat(kHours, past.hours());
  return GetStringFormat(kMinutes, std::max(1, past.minutes()));
}

}  // namespace Club::Utility
