#pragma once

namespace StandIn {

class User;

/// Whether any of the user's rosters holds that card.
bool IsFielded(const User& user, int uniqueID);

/// Whether the roster may take the field. Every slot and position has to be filled once, with one of the user's
/// players. The lineups with and without a designated hitter need the same batters. No person may appear twice among
/// players and staff, and no card kind may exceed its limit.
bool IsLegalRoster(const User& user, int rosterNo);

}  // namespace StandIn
