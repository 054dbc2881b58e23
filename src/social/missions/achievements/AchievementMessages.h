#pragma once

#include "net/Result.h"

class PacketRead;

namespace Net::GProtocol {

/// One level of an achievement, counted from 0.
struct AchievementLevel {
  int nAchieveUID = 0;
  uint8_t btLevel = 0;
};

Result OnSend_R_ACHIEVEMENT_INFO();
Result OnRecv_A_ACHIEVEMENT_INFO(PacketRead& in);
/// Claims the rewards of these levels. One message has room for 255; the others are left for another claim.
Result OnSend_R_ACHIEVEMENT_REWARD(const std::vector<AchievementLevel>& levels);
/// Returns the levels that were rewarded, and updates the user's money.
Result OnRecv_A_ACHIEVEMENT_REWARD(PacketRead& in, std::vector<AchievementLevel>& datalist);

}  // namespace Net::GProtocol
