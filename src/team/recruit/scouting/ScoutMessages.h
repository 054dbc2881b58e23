#pragma once

#include "net/Result.h"

class PacketRead;
namespace Net {
struct ScoutPlayerInfo;
}

namespace Net::GProtocol {

/// Asks for what the recruiting lobby shows of the market, the scouts and the pieces.
Result OnSend_R_RECRUIT_LOBBY_INFO();
Result OnRecv_A_RECRUIT_LOBBY_INFO(PacketRead& in);

Result OnSend_R_SCOUT_INFO();
Result OnRecv_A_SCOUT_INFO(PacketRead& in);
/// Why the server refuses to show the players whom a scout has found, or to let the user recruit one of them.
enum class ScoutRefusal : uint8_t { NoScout = 1, RecruitedAlready, TooLittleGold, NoRoom };
/// Asks for the report of a scout who is out: the players whom he has found.
Result OnSend_R_SCOUT_DETAIL_INFO(int scoutKind);
Result OnRecv_A_SCOUT_DETAIL_INFO(PacketRead& in);
enum class DispatchRefusal : uint8_t { NotPaid = 1, NobodyFits, NoAdvert, NoSuchScout };
/// Sends out the chosen scout with the chosen options.
Result OnSend_R_SCOUT_DISPATCH(bool isADReward);
Result OnRecv_A_SCOUT_DISPATCH(PacketRead& in);
Result OnSend_R_SCOUT_RECRUIT(int scoutKind, int playerIndex);
/// Also adds the card to the user's cards, unless they have no room.
Result OnRecv_A_SCOUT_RECRUIT(PacketRead& in, ScoutPlayerInfo& recruit);
/// Tells the server that the scout's time is over. Fails while the answer about another scout is awaited.
Result OnSend_R_SCOUT_RELEASE(int scoutKind);
Result OnRecv_A_SCOUT_RELEASE(PacketRead& in, int& scoutKind);

}  // namespace Net::GProtocol
