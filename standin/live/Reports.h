#pragma once

#include "engine/base/Date.h"
#include "league/MatchTypes.h"

// A match between two users begins and ends with a long message to each of them. These build it for one side.
namespace StandIn {

class Peers;
class Room;

/// The answer to a user who joins: both teams as they began. The state of the match follows with the next batter.
std::vector<uint8_t> JoinAnswer(Peers& peers, const Room& room, Match::FieldType side, Match::MatchStatus status);
/// Enters the match in the user's record, pays them, and returns the message that says so.
std::vector<uint8_t> BookResult(Peers& peers, const Room& room, Match::FieldType side, bool isPresent,
                                DateTime startedAt);

}  // namespace StandIn
