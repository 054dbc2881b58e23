#pragma once

#include "match/core/ChangeData.h"

// Reports from a running challenge match, and the answers. Each sender returns whether its message was sent.
namespace ChallengeMatchProtocol {

void BindKeeper();

bool OnSend_N_CHALLENGE_MATCH_TURNEND();
bool OnSend_R_CHALLENGE_MATCH_INNINGEND();
bool OnSend_R_CHALLENGE_MATCH_PLAYERCHANGE(bool isAway, const Match::ChangeList& changeList);
bool OnSend_R_CHALLENGE_MATCHEND();

}  // namespace ChallengeMatchProtocol
