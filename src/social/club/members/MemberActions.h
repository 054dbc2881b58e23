#pragma once

#include "social/club/ClubTypes.h"
#include "social/club/User.h"

namespace Club {

/// Does what an entry of a member's menu says. `onSent` is called at once, but for an expulsion only after the user has
/// confirmed it.
void DoWithMember(ClubMemberControllMenuType type, const Ptr<User>& member, Callback<> onSent = {});

}  // namespace Club
