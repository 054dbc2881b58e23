#pragma once

#include "net/Result.h"
#include "social/club/User.h"

class PacketRead;

// Donations to the club, and the levels that they bring it.
namespace Net::GProtocol {

enum class DonateRefusal : uint8_t { InNoClub = 1, NothingGiven, OverDaysLimit, CannotAfford };
struct ClubDonateInfo {
  int64_t clubMoney = 0, clubExp = 0;
  /// What the user has donated in all, and today.
  int64_t donateAccPoint = 0, donateAccCash = 0;
  int donateDailyPoint = 0, donateDailyCash = 0;
};
Result OnSend_R_CLUB_MONEY_DONATE_INFO();
/// Returns the donors, sorted by what they gave, with their places.
Result OnRecv_A_CLUB_MONEY_DONATE_INFO(PacketRead& in, ClubDonateInfo& info, Club::Users::List& users);

/// `changeCP` and `changeExp` are the points and the experience that the user was promised for the club.
Result OnSend_R_CLUB_MONEY_DONATE(int usePoint, int useCash, int changeCP, int changeExp);
/// Updates the user's money, and the points and the experience of the club.
Result OnRecv_A_CLUB_MONEY_DONATE(PacketRead& in);

Result OnSend_R_CLUB_LEVELUP(uint8_t clubLevel);
Result OnRecv_A_CLUB_LEVELUP(PacketRead& in);

}  // namespace Net::GProtocol
