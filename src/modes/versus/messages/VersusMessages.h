#pragma once

#include "league/PlayType.h"
#include "league/VersusTypes.h"
#include "net/Result.h"

class PacketRead;
struct VersusSetInfo;
namespace Versus {
struct UserRankList;
}

// The messages of the ranked modes' lobby, and of the search for an opponent.
namespace Net::GProtocol {

Result OnSend_R_VERSUS_INFO(Versus::eModeType modeType);
Result OnRecv_A_VERSUS_INFO(PacketRead& in);
/// `modeType` is `Max` if the message brings no week's result.
Result OnRecv_E_VERSUS_WEEKLY_REWARD(PacketRead& in, Versus::eModeType& modeType);
Result OnRecv_E_VERSUS_WEEKLY_REWARD_EX(PacketRead& in);

Result OnSend_R_VERSUS_PLAYER_RECORD();
Result OnRecv_A_VERSUS_PLAYER_RECORD(PacketRead& in);
Result OnSene_R_VERSUS_RANKING_USER(Match::PlayType playType, Versus::eRankType rankType);
Result OnRecv_A_VERSUS_RANKING_USER(PacketRead& in, Versus::UserRankList& rankInfos);
/// Returns `Locked` for friendly matches, which have no history.
Result OnSend_R_VERSUS_HISTORY(Versus::eModeType modeType);
Result OnRecv_A_VERSUS_HISTORY(PacketRead& in);

Result OnSene_R_VERSUS_TICKET(int currentTickCount);
Result OnRecv_A_VERSUS_TICKET(PacketRead& in);
Result OnRecv_E_VERSUS_COMMERCIAL_UPDATE(PacketRead& in);

Result OnSend_R_VERSUS_RECORD_MISSION_INFO(int seasonNum, uint8_t type);
Result OnRecv_A_VERSUS_RECORD_MISSION_INFO(PacketRead& in);
Result OnSend_R_VERSUS_RECORD_MISSION_CHANGE(int versusSeason, uint8_t type, uint8_t currMission, uint8_t changeCount);
// These two are about the current mode.
Result OnRecv_A_VERSUS_RECORD_MISSION_CHANGE(PacketRead& in);
Result OnRecv_E_VERSUS_WEEKLY_RECORD_MISSION_RENEW(PacketRead& in);

enum class VersusJoinResult : uint8_t { Queued, InAMatch, NoTicket, BadRoster, AlreadyQueued, Offline };
Result OnSend_R_VERSUS_AI_JOIN(const VersusSetInfo& sInfo);
Result OnRecv_A_VERSUS_AI_JOIN(PacketRead& in);
Result OnSend_R_VERSUS_JOIN(const VersusSetInfo& sInfo);
Result OnRecv_A_VERSUS_JOIN(PacketRead& in);
enum class VersusCancelRefusal : uint8_t { PairedAlready = 3 };
Result OnSend_R_VERSUS_CANCEL();
Result OnRecv_A_VERSUS_CANCEL(PacketRead& in);
Result OnRecv_E_VERSUS_CANCEL(PacketRead& in);
/// `eventType` is not 0 for a match that is under way already.
Result OnRecv_E_VERSUS_MATCHING(PacketRead& in, int& eventType);
Result OnRecv_E_VERSUS_MATCHSTART(PacketRead& in);

}  // namespace Net::GProtocol
