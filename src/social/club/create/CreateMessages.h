#pragma once

#include "net/Result.h"

class PacketRead;
namespace Club {
struct ClubBase;
}

// Founding a club, and changing its name, description, emblem and rules.
namespace Net::GProtocol {

enum class ClubCreateRefusal : uint8_t {
  HasAClub = 1,
  CannotAfford,
  NameTaken,
  LeftLately,
  NameTooLong,
  BadEmblem,
  IntroductionTooLong,
  ForbiddenWord,
  BadEmblem2
};
Result OnSend_R_CLUB_CREATE(const Club::ClubBase& club);
/// Makes the user the manager of the new club.
Result OnRecv_A_CLUB_CREATE(PacketRead& in);
enum class ClubChangeRefusal : uint8_t {
  InNoClub = 1,
  NoRight,
  BadEmblem,
  CannotAfford,
  NameTooLong,
  NameTaken,
  NameTooShort,
  RankOutOfDate,
  IntroductionTooLong,
  ForbiddenWord,
  NotNow
};
Result OnSend_R_CLUB_INFO_CHANGE(uint8_t memberLebel, const Club::ClubBase& club);
Result OnRecv_A_CLUB_INFO_CHANGE(PacketRead& in, int& useCash, int& useMoney);

}  // namespace Net::GProtocol
