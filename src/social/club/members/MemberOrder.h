#pragma once

#include "social/club/User.h"

namespace Club::Utility {

GAME_ENUM(SortType, int, UserKey, Rank, AccExp, WeekExp, PrevWeekExp, Overall)

/// Upwards; equal members stand by their places and keys. `bReverse` turns all of it around.
void MultiCompare(Users::List& members, SortType sort, bool bReverse);
/// Those of that rank; for `None` all of them.
Users::List FliterList(const Users::List& members, ClubMemberLevel level);

/// "Online", or how long ago he was there.
std::string GetLoginText(const User& member);

}  // namespace Club::Utility
