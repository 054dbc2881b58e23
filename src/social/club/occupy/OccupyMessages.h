#pragma once

#include "net/Result.h"

class PacketRead;

// The clubs' contest for stadiums. These messages have no ids yet, so nothing calls their functions.
namespace Net::GProtocol {

/// What a registration has cost the club.
struct OccupyRegistInfo {
  int staduimID = 0, useClubMoney = 0;
  int64_t remainClubMoney = 0;
};

/// Reads how the last week has ended, and how the current one stands.
Result OnRecv_E_CLUB_MYCLUB_INFO_OCCUPY(PacketRead& in);
/// Returns the field on which a new match begins.
Result OnRecv_E_CLUB_OCCUPY_PARTYMATCH_NEW_MATCH(PacketRead& in, uint8_t& fieldIdx);

// These messages have no contents.
inline Result OnSend_R_CLUB_STADIUM_INFO() { return Result::OK; }
inline Result OnRecv_A_CLUB_STADIUM_INFO() { return Result::OK; }
inline Result OnSend_R_CLUB_OCCUPY_MATCH_INFO() { return Result::OK; }
inline Result OnRecv_A_CLUB_OCCUPY_MATCH_INFO() { return Result::OK; }

}  // namespace Net::GProtocol
