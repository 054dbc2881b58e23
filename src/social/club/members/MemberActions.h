#pragma once

#include "social/club/ClubTypes.h"
#include "social/club/User.h"

namespace Club {

/// What an entry of a member's menu does, in the house and in the box that shows him. `onSent` follows an expulsion
/// that the user has confirmed, and at once all else.
void DoWithMember(ClubMemberControllMenuType type, const Ptr<User>& member, Callback<> onSent = {});

}  // namespace Club
