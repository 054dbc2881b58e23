#pragma once

#include "net/Refuse.h"

class PacketRead;
struct NetworkResult;
namespace Club {
struct ClubBase;
}

// Messages that connect the user to the club server, and those about the club that may come in any scene.
namespace Net::GProtocol {

/// Reads the description of a club, which several answers share; the other fields of `club` stay as they are.
void OnRead_ClubDetail(PacketRead& in, Club::ClubBase& club);

/// Why the server refuses a request that can only fail because the user has no club.
enum class ClubRefusal : uint8_t { InNoClub = 1 };

/// Asks for the user's own club.
Result OnSend_R_CLUB_MYCLUB_INFO(bool isAwaited = true);
Result OnRecv_A_CLUB_MYCLUB_INFO(PacketRead& in);

enum class JoinResult : uint8_t {
  Joined,
  HasAClub,
  HasAsked,
  IsFull,
  /// The club still has to accept the request.
  Waits,
  LeftLately,
  IntroductionTooLong,
  NoSuchClub,
  TooManyRequests,
  TakesNobody,
  /// The club has accepted the request, so the user is a member now.
  Accepted,
  TeamNotReady,
  NotNow
};
Result OnRecv_E_CLUB_JOIN_FINISH(PacketRead& in, int& clubKey);
inline bool HasJoinedClub(Result joinFinish) {
  return joinFinish == JoinResult::Joined || joinFinish == JoinResult::Accepted;
}

enum class ClubConnectRefusal : uint8_t { InNoClub = 1, NotReachable };
Result OnSend_R_CLUB_CONNECT();
/// Stores the club server's address.
Result OnRecv_A_CLUB_CONNECT(PacketRead& in);
/// Registers the user at the server of their club.
Result OnSend_R_CLUB_USERJOIN();
Result OnRecv_A_CLUB_USERJOIN(PacketRead& in);

Result OnSend_R_CLUB_BUFF_INFO();
Result OnRecv_A_CLUB_BUFF_INFO(PacketRead& in);
Result OnRecv_E_CLUB_BUFF_CHANGE(PacketRead& in);
Result OnRecv_E_CLUB_LEVEL_UP(PacketRead& in);

}  // namespace Net::GProtocol
