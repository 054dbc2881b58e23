#include "team/trade/staff/StaffTradeMessages.h"

#include "cards/staff/StaffManager.h"
#include "net/Request.h"
#include "user/Balances.h"

namespace Net::GProtocol {
namespace {

using enum PROTOCOL_TYPE;

/// What one staff card adds to a stat beyond the values of the table. `owner` is the index of an offer or the unique id
/// of a card.
struct BonusLine {
  void AddTo(const Ptr<StaffBase>& staff, PROTOCOL_TYPE answer) const {
    if (!staff) return Log::Warning("[OnRecv_{0}] StaffCard({1}) find is failed!", NameOf(answer), owner);
    staff->AddStat(PlayerAddStat{stat}, value);
  }

  int owner = 0;
  uint8_t stat = 0, value = 0;
};

TradeStaffSuggestData ReadOffer(PacketRead& in) {
  int index, staffID;
  uint8_t grade, style, unused;
  in.Into(index, staffID, grade, style, unused, unused);
  Ptr<StaffBase> staff = StaffBase::BuildCard(staffID, PlayStyle{style});
  staff->InitStat();
  return {index, staff};
}

std::vector<TradeStaffSuggestData> ReadOffers(PacketRead& in, PROTOCOL_TYPE answer) {
  auto offers = in.ReadList([&] { return ReadOffer(in); });
  std::erase_if(offers, [](const auto& offer) { return !offer.staff->staffData; });
  for (int left = in.ReadCount<uint8_t>(); left > 0; --left) {
    BonusLine line;
    int unused;
    in.Into(line.owner, unused, line.stat, line.value);
    auto* offer = FindIf(offers, [&](const auto& each) { return each.offerIndex == line.owner; });
    line.AddTo(offer ? offer->staff : nullptr, answer);
  }
  return offers;
}

}  // namespace

Result OnSend_R_TEAMSTAFF_TRADE(const StaffTradeOrder& order) {
  return Request(R_TEAMSTAFF_TRADE, Counted<uint8_t>(order.lstUID), Counted<uint8_t>(order.lstProb), order.cost,
                 uint8_t(order.kindID));
}

Result OnRecv_A_TEAMSTAFF_TRADE(PacketRead& in, StaffOffers& offers) {
  if (Result result = Answer(R_TEAMSTAFF_TRADE, in); !result.isOK()) return result;
  auto list = ReadOffers(in, A_TEAMSTAFF_TRADE);
  auto given = in.ReadIDs();
  int64_t gold, cash;
  in.Into(gold, cash);
  offers = {.list = list, .kind = in.ReadEnum<Trade::StateType>()};
  for (int uID : given) StaffManager::Inst().RemoveCard(uID);
  ApplyBalances(gold, cash);
  return Result::OK;
}

Result OnSend_R_TEAMSTAFF_TRADE_SELECT(int selectIndex) { return Request(R_TEAMSTAFF_TRADE_SELECT, selectIndex); }

Result OnRecv_A_TEAMSTAFF_TRADE_SELECT(PacketRead& in) {
  if (Result result = Answer(R_TEAMSTAFF_TRADE_SELECT, in); !result.isOK()) return result;
  int index, staffID, uniqueID;
  uint8_t grade, style;
  bool isLock;
  in.Into(index, staffID, uniqueID, grade, style, isLock);
  auto lines = in.ReadList([&] { return BonusLine{in.ReadInt32(), in.ReadByte(), in.ReadByte()}; });

  StaffManager& inventory = StaffManager::Inst();
  inventory.Receive(uniqueID, staffID, style, isLock);
  for (const BonusLine& line : lines) line.AddTo(inventory.FindCard(line.owner), A_TEAMSTAFF_TRADE_SELECT);
  return Result::OK;
}

Result OnSend_R_TEAMSTAFF_TRADE_REOFFER(int64_t cost) { return Request(R_TEAMSTAFF_TRADE_REOFFER, cost); }

Result OnRecv_A_TEAMSTAFF_TRADE_REOFFER(PacketRead& in, StaffOffers& offers) {
  if (Result result = Answer(R_TEAMSTAFF_TRADE_REOFFER, in); !result.isOK()) return result;
  auto list = ReadOffers(in, A_TEAMSTAFF_TRADE);
  int64_t gold, cash;
  in.Into(gold, cash);
  ApplyBalances(gold, cash);
  offers = {.list = list, .isReOffer = true};
  return Result::OK;
}

Result OnSend_R_TEAMSTAFF_TRADE_CHECK() { return Request(R_TEAMSTAFF_TRADE_CHECK); }

Result OnRecv_A_TEAMSTAFF_TRADE_CHECK(PacketRead& in, StaffOffers& offers) {
  if (Result result = Answer(R_TEAMSTAFF_TRADE_CHECK, in); !result.isOK()) return result;
  auto kind = in.ReadEnum<Trade::StateType>();
  bool isReOffer = in.ReadBoolean();
  offers = {ReadOffers(in, A_TEAMSTAFF_TRADE_CHECK), kind, isReOffer};
  return Result::OK;
}

}  // namespace Net::GProtocol
