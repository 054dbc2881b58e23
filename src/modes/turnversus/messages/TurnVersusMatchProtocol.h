#pragma once

#include "match/core/ChangeData.h"
#include "modes/turnversus/TurnVersusRecords.h"

class PacketRead;

/// Reports the user's turn to the server play by play, so that it can be resumed. Each sender returns whether its
/// message was sent; the user is told of every refusal.
namespace TurnVersusMatchProtocol {

/// Lets the match that was just built report its progress with these messages.
void BindKeeper();

bool OnSend_N_TURNVERSUS_MATCH_TURN_END();
bool OnSend_R_TURNVERSUS_MATCH_PLAYER_CHANGE(bool isAway, const Match::ChangeList& changeList);
bool OnSend_R_TURNVERSUS_MATCH_INNING_END();
/// Credits the user with the turn's reward and returns it; nothing if the server refused.
std::optional<TurnVersus::MatchReward> OnRecv_A_TURNVERSUS_MATCH_INNING_END(PacketRead& in);
/// Saves the turn for a user who leaves in the middle of it.
bool OnSend_R_TURNVERSUS_MATCH_SAVE();

}  // namespace TurnVersusMatchProtocol
