#pragma once

#include "social/club/User.h"

namespace Club::Utility {

GAME_ENUM(SortType, int, UserKey, Rank, AccExp, WeekExp, PrevWeekExp, Overall)

/// Sorts in ascending order; members with the same value are sorted by `User::rank`, then by key. `bReverse` reverses
/// the result.
void MultiCompare(Users::List& members, SortType sort, bool bReverse);
/// Returns the members with this rank, or all of them for `None`.
Users::List FliterList(const Users::List& members, ClubMemberLevel level);

/// Writes "Online", or how long ago the member was online.
std::string GetLoginText(const User& member);

}  // namespace Club::Utility
