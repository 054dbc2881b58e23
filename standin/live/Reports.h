#pragma once

#include "engine/base/Date.h"
#include "match/core/MatchTypes.h"

// The two long messages that frame a live match, each for one side.
namespace StandIn {

class Peers;
class Room;

/// Both teams as they began; the state of a match under way follows with the next batter.
std::vector<uint8_t> JoinAnswer(Peers& peers, const Room& room, Match::FieldType side, Match::MatchStatus status);
/// Enters the match in that user's record, pays him, and gives the message that tells him so.
std::vector<uint8_t> BookResult(Peers& peers, const Room& room, Match::FieldType side, bool isPresent,
                                DateTime startedAt);

}  // namespace StandIn
