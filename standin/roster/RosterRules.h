#pragma once

#include "standin/User.h"

namespace StandIn {

/// Whether the roster may take the field: every slot and position filled once with a card that the user owns, the same
/// batters in both orders, each person only once among players and staff, and no card kind above its limit.
bool IsLegalRoster(const Account& user, int rosterNo);

}  // namespace StandIn
