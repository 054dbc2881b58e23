#pragma once

#include "net/Result.h"
#include "team/trade/staff/StaffTradeTables.h"

class PacketRead;

/// A staff trade as the user has put it together.
struct StaffTradeOrder {
  std::vector<int> lstUID;
  StaffTradeOptionData::Purchases lstProb{};
  /// The user can buy steps that raise the chance of a certain grade. This is their price, in gold.
  int64_t cost = 0;
  Trade::StateType kindID = Trade::StateType::Manager;
};

/// The user trades in staff cards, and chooses one of the staff members who are offered for them. `offers` is filled
/// only on success, and never with an unknown staff member.
namespace Net::GProtocol {

enum class StaffTradeRefusal : uint8_t {
  WrongNumber = 1,
  NoSuchCard,
  NotOneKind,
  NotPaid,
  InUse,
  WrongSteps,
  OffersPending
};
Result OnSend_R_TEAMSTAFF_TRADE(const StaffTradeOrder& order);
/// Removes the traded cards from the inventory.
Result OnRecv_A_TEAMSTAFF_TRADE(PacketRead& in, StaffOffers& offers);

enum class StaffSelectRefusal : uint8_t { NoSuchOffer = 1, IsOver };
Result OnSend_R_TEAMSTAFF_TRADE_SELECT(int selectIndex);
Result OnRecv_A_TEAMSTAFF_TRADE_SELECT(PacketRead& in);

enum class StaffReOfferRefusal : uint8_t { NoNewOffers = 1, NotPaid };
Result OnSend_R_TEAMSTAFF_TRADE_REOFFER(int64_t cost);
/// The answer does not say whether the offers are managers or coaches.
Result OnRecv_A_TEAMSTAFF_TRADE_REOFFER(PacketRead& in, StaffOffers& offers);

Result OnSend_R_TEAMSTAFF_TRADE_CHECK();
Result OnRecv_A_TEAMSTAFF_TRADE_CHECK(PacketRead& in, StaffOffers& offers);

}  // namespace Net::GProtocol
