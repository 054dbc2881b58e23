#pragma once

#include "net/Result.h"
#include "social/club/ClubBase.h"

class PacketRead;

// The best clubs of the game.
namespace Net::GProtocol {

struct Top100Info {
  std::vector<Club::ClubBase> lstRank;
  /// Below 1 for a user without a ranked club.
  int myClubRanking = 0;
};
enum class TopRankRefusal : uint8_t { NobodyRanked = 1 };
/// Pages count from 1.
Result OnSend_R_CLUB_TOP_RANK(uint8_t pageNO);
Result OnRecv_A_CLUB_TOP_RANK(PacketRead& in, Top100Info& top100info);

}  // namespace Net::GProtocol
