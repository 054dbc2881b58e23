#pragma once

#include "net/Result.h"
#include "social/club/join/SearchInfo.h"

class PacketRead;

// How a user and a club find each other.
namespace Net::GProtocol {

/// `filterType` is a `JoinType`.
Result OnSend_R_CLUB_SEARCH(const std::string& name, uint8_t level, uint8_t filterType, uint8_t searchType,
                            uint8_t pageNO);
/// The last page is no failure.
Result OnRecv_A_CLUB_SEARCH(PacketRead& in, Club::SearchInfo::Page& page);

/// `E_CLUB_JOIN_FINISH` says what came of it.
Result OnSend_N_CLUB_JOIN_SEND(int clubKey, const std::string& introduce);
Result OnSend_R_CLUB_JOIN_SEND_INFO();
Result OnRecv_A_CLUB_JOIN_SEND_INFO(PacketRead& in, Club::SearchInfo::Page& page);
Result OnSend_R_CLUB_JOIN_SEND_CANCEL(int clubKey);
Result OnRecv_A_CLUB_JOIN_SEND_CANCEL(PacketRead& in, int& clubKey);

Result OnSend_R_CLUB_INVITE_SEND(const std::string& friendName);
Result OnRecv_A_CLUB_INVITE_SEND(PacketRead& in, std::string& friendName);
Result OnSend_R_CLUB_INVITE_RECV_INFO();
Result OnRecv_A_CLUB_INVITE_RECV_INFO(PacketRead& in, Club::SearchInfo::Page& page);

// The club's side: who waits to be taken in.
Result OnSend_R_CLUB_JOIN_RECV_INFO(uint8_t authLevel, uint8_t pageNO);
struct JoinRecvPage {
  int pageNO = 0;
  bool isLast = false;
};
/// The last page is no failure.
Result OnRecv_A_CLUB_JOIN_RECV_INFO(PacketRead& in, JoinRecvPage& page);
Result OnSend_R_CLUB_JOIN_RECV_CONFIRM(int userKey, uint8_t authLevel);
/// The new member replaces one of the same key.
Result OnRecv_A_CLUB_JOIN_RECV_CONFIRM(PacketRead& in, int& JoinUserIndex);
Result OnSend_R_CLUB_JOIN_RECV_DENY(const std::vector<int>& userKeys, uint8_t authLevel);
Result OnRecv_A_CLUB_JOIN_RECV_DENY(PacketRead& in);
Result OnRecv_E_CLUB_NEW_MEMBERJOIN(PacketRead& in);

}  // namespace Net::GProtocol
