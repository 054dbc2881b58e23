#pragma once

#include "net/Result.h"

class PacketRead;
struct VersusSetInfo;

// The messages about an invitation to a friendly match that the user has received, and about the room in which the two
// users prepare it. Those for whoever invites are in `social/friends/MatchInviteMessages.h`.
namespace Net::GProtocol {

Result OnRecv_E_EXERCISE_INVITE(PacketRead& in);
enum class FriendlyJoinRefusal : uint8_t { NoLongerValid = 1 };
// Without an invitation these two send nothing and return an error.
Result OnSend_R_EXERCISE_INVITE_JOIN(int playRosterNo);
Result OnSend_N_EXERCISE_INVITE_DENY();
Result OnRecv_A_EXERCISE_INVITE_JOIN(PacketRead& in);

Result OnRecv_E_EXERCISE_INFO(PacketRead& in);
Result OnSend_N_EXERCISE_MATCH_INFO(int nStadiumID, uint8_t btVersusType, uint8_t btActionType, uint8_t btMatchInning);
Result OnRecv_E_EXERCISE_MATCH_INFO(PacketRead& in);
Result OnSend_N_EXERCISE_PLAYER_INFO(uint8_t btRosterNum, int btPitcherIndex);
Result OnRecv_E_EXERCISE_PLAYER_INFO(PacketRead& in);
Result OnSend_N_EXERCISE_READY(uint8_t btReady);
Result OnRecv_E_EXERCISE_READY(PacketRead& in);
Result OnSend_N_EXERCISE_START();
Result OnRecv_E_EXERCISE_START(PacketRead& in);
Result OnSend_R_EXERCISE_PLAYER_EXIT();
Result OnRecv_A_EXERCISE_PLAYER_EXIT(PacketRead& in);

// Messages about rooms without an invitation. A server may use them; no screen does.
Result OnSend_R_EXERCISE_FRIEND();
Result OnRecv_A_EXERCISE_FRIEND(PacketRead& in);
Result OnSend_R_EXERCISE_CREATE(const VersusSetInfo& setInfo);
Result OnRecv_A_EXERCISE_CREATE(PacketRead& in);
Result OnSend_R_EXERCISE_QUICK_JOIN(const VersusSetInfo& setInfo);
Result OnRecv_A_EXERCISE_QUICK_JOIN(PacketRead& in);
Result OnSend_R_EXERCISE_QUICK_JOIN_CANCEL();
Result OnRecv_A_EXERCISE_QUICK_JOIN_CANCEL(PacketRead& in);
Result OnSend_R_EXERCISE_PLAYER_KICK(int userKey);
Result OnRecv_A_EXERCISE_PLAYER_KICK(PacketRead& in);
/// Reads which cards need a rest after the match.
Result OnRecv_E_EXERCISE_MATCHSTART(PacketRead& in);

}  // namespace Net::GProtocol
