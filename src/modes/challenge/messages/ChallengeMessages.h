#pragma once

#include "net/Result.h"

class PacketRead;
class UserTeamInfo;
namespace Challenge {
struct ListInfo;
}

// The challenge scene's requests and their answers. A refusal changes nothing.
namespace Net::GProtocol {

Result OnSend_R_CHALLENGE_LIST();
Result OnRecv_A_CHALLENGE_LIST(PacketRead& in);

enum class ChallengeRewardRefusal : uint8_t { AlreadyReceived = 1, NotCleared };
Result OnSend_R_CHALLENGE_REWARD(const Challenge::ListInfo& listInfo);
Result OnRecv_A_CHALLENGE_REWARD(PacketRead& in);

Result OnSend_R_CHALLENGE_LINEUP(const Challenge::ListInfo& listInfo);
Result OnRecv_A_CHALLENGE_LINEUP(PacketRead& in, Ptr<UserTeamInfo>& userTeamInfo);

enum class ChallengeStartRefusal : uint8_t { IsOver = 1, WonAlready, AllTaken, BadRoster, NotThatWay };
/// Starts the challenge with the way of playing and the roster that `ChallengeManager` has.
Result OnSend_R_CHALLENGE_MATCHSTART(const Challenge::ListInfo& listInfo);
/// Sets up the match in `ChallengeManager::matchDataMgr()`. Returns `Failed` if a team can't be built.
Result OnRecv_A_CHALLENGE_MATCHSTART(PacketRead& in);

}  // namespace Net::GProtocol
