#pragma once

namespace StandIn {

class User;

/// Whether any of the user's rosters holds that card.
bool IsFielded(const User& user, int uniqueID);

/// Whether the roster may take the field: every slot and position filled once with a player of the user's, the same
/// batters in the lineups with and without a designated hitter, each person only once among players and staff, and no
/// card kind above its limit.
bool IsLegalRoster(const User& user, int rosterNo);

}  // namespace StandIn
