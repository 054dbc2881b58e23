#pragma once

#include "match/core/ChangeData.h"
#include "modes/turnversus/TurnVersusRecords.h"

class PacketRead;

/// Tells the server of the running turn play by play, so that it can go on from there. Each sender says whether its
/// message went out, and each refusal is shown.
namespace TurnVersusMatchProtocol {

/// Makes the keeper of the match that has just been built report here.
void BindKeeper();

bool OnSend_N_TURNVERSUS_MATCH_TURN_END();
bool OnSend_R_TURNVERSUS_MATCH_PLAYER_CHANGE(bool isAway, const Match::ChangeList& changeList);
bool OnSend_R_TURNVERSUS_MATCH_INNING_END();
/// Credits the user with what it gives; nothing when refused.
std::optional<TurnVersus::MatchReward> OnRecv_A_TURNVERSUS_MATCH_INNING_END(PacketRead& in);
/// For a user who leaves in the middle of his turn.
bool OnSend_R_TURNVERSUS_MATCH_SAVE();

}  // namespace TurnVersusMatchProtocol
