#pragma once

#include "net/Result.h"
#include "social/club/join/SearchInfo.h"

class PacketRead;

// Messages with which users look for a club and clubs look for members.
namespace Net::GProtocol {

/// `filterType` is the number of a `JoinType`.
Result OnSend_R_CLUB_SEARCH(const std::string& name, uint8_t level, uint8_t filterType, uint8_t searchType,
                            uint8_t pageNO);
/// Succeeds for the last page, too, which has a result code of its own.
Result OnRecv_A_CLUB_SEARCH(PacketRead& in, Club::SearchInfo::Page& page);

/// Asks a club to take the user in; `E_CLUB_JOIN_FINISH` brings the outcome.
Result OnSend_N_CLUB_JOIN_SEND(int clubKey, const std::string& introduce);
/// Why the server refuses to list or cancel the user's requests to join, or to list their invitations.
enum class JoinSendRefusal : uint8_t { HasAClub = 1, AnsweredMeanwhile };
Result OnSend_R_CLUB_JOIN_SEND_INFO();
Result OnRecv_A_CLUB_JOIN_SEND_INFO(PacketRead& in, Club::SearchInfo::Page& page);
Result OnSend_R_CLUB_JOIN_SEND_CANCEL(int clubKey);
Result OnRecv_A_CLUB_JOIN_SEND_CANCEL(PacketRead& in, int& clubKey);

enum class ClubInviteRefusal : uint8_t { InNoClub = 1, NoSuchUser, HasAClub, InvitedAlready, ClubFull };
Result OnSend_R_CLUB_INVITE_SEND(const std::string& friendName);
Result OnRecv_A_CLUB_INVITE_SEND(PacketRead& in, std::string& friendName);
Result OnSend_R_CLUB_INVITE_RECV_INFO();
Result OnRecv_A_CLUB_INVITE_RECV_INFO(PacketRead& in, Club::SearchInfo::Page& page);

// The following messages are for a club's officers, who list, accept and deny applicants.
enum class JoinRecvRefusal : uint8_t { InNoClub = 1, NoRight, RankOutOfDate };
Result OnSend_R_CLUB_JOIN_RECV_INFO(uint8_t authLevel, uint8_t pageNO);
struct JoinRecvPage {
  int pageNO = 0;
  bool isLast = false;
};
/// Succeeds for the last page, too, which has a result code of its own.
Result OnRecv_A_CLUB_JOIN_RECV_INFO(PacketRead& in, JoinRecvPage& page);
enum class JoinConfirmRefusal : uint8_t {
  InNoClub = 1,
  Withdrawn,
  NotNow,
  NoRight,
  JoinedAnother,
  IsFull,
  IsMember,
  RankOutOfDate
};
Result OnSend_R_CLUB_JOIN_RECV_CONFIRM(int userKey, uint8_t authLevel);
/// Adds the new member to the list, or replaces an entry with the same key.
Result OnRecv_A_CLUB_JOIN_RECV_CONFIRM(PacketRead& in, int& JoinUserIndex);
enum class JoinDenyRefusal : uint8_t { InNoClub = 1, Withdrawn, NotNow, NoRight, RankOutOfDate, HasAClub };
Result OnSend_R_CLUB_JOIN_RECV_DENY(const std::vector<int>& userKeys, uint8_t authLevel);
Result OnRecv_A_CLUB_JOIN_RECV_DENY(PacketRead& in);
Result OnRecv_E_CLUB_NEW_MEMBERJOIN(PacketRead& in);

}  // namespace Net::GProtocol
