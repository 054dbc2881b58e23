#include "cards/equipment/EquipListTBL.h"
#include "standin/Answer.h"
#include "standin/account/Gifts.h"
#include "standin/equipment/EquipExchange.h"
#include "standin/equipment/Wardrobe.h"
#include "standin/keeping/KeptAsJson.h"
#include "team/equipment/exchange/EquipExchangeMessages.h"

USER_KEEPS(EquipExchange)

using namespace StandIn;

namespace {

constexpr int kMostPieces = 10;
constexpr EquipExchangeTBLData kEventSlot{.slotKind = EquipExchangeType::Exchange_Event,
                                          .slotNo = 1,
                                          .rewardItemUID = 5022,
                                          .rewardItemCount = 1,
                                          .exchangeNeedPoint = 20};

std::vector<EquipExchangeTBLData> OpenSlots(const GrowthEvents& events) {
  std::vector<EquipExchangeTBLData> slots = EquipExchangeListTBL::Rows();
  if (events[GrowthEvent::EquipSlot] > 0) slots.push_back(kEventSlot);
  return slots;
}

/// A slot of the exchange, as a request names it. Spare equipment fills it with points, which then pay for its reward.
struct Slot {
  Slot(Session& session, PacketRead& in) : kind(in.ReadInt32()), no(in.ReadInt32()) {
    for (const EquipExchangeTBLData& row : OpenSlots(session.peers().growthEvents)) {
      if (ToInt(row.slotKind) == kind && row.slotNo == no) data = row;
    }
  }
  int& PointsOf(User& user) const { return user.Of<EquipExchange>().points[{kind, no}]; }

  int kind, no;
  std::optional<EquipExchangeTBLData> data;
};

}  // namespace

void StandIn::WriteEquipEvents(PacketWriter& out, const GrowthEvents& events, bool withItem) {
  constexpr int kNone = -1, kBonus = 1, kSlot = 2, kSeconds = 3 * 86400;
  int bonus = events[GrowthEvent::EquipPoints];
  bool hasSlot = events[GrowthEvent::EquipSlot] > 0;
  out.Write(bonus > 0 ? kBonus : kNone, uint16_t(100 + bonus), kSeconds, hasSlot ? kSlot : kNone);
  if (withItem) out.Write(kEventSlot.rewardItemUID);
  out.Write(uint16_t(kEventSlot.exchangeNeedPoint), kSeconds);
}

ANSWER(PROTOCOL_TYPE::R_EQUIP_EVENT_INFO) {
  session.Reply([&](PacketWriter& out) { WriteEquipEvents(out, session.peers().growthEvents, /*withItem*/ true); });
}

ANSWER(PROTOCOL_TYPE::R_EQUIP_EXCHANGE_INFO) {
  auto& points = session.user().Of<EquipExchange>().points;
  session.Reply(Counted<uint8_t>(OpenSlots(session.peers().growthEvents),
                                 [&](PacketWriter& out, const EquipExchangeTBLData& slot) {
                                   int kind = ToInt(slot.slotKind);
                                   out.Write(kind, slot.slotNo, points[{kind, slot.slotNo}], slot.exchangeNeedPoint);
                                 }));
}

ANSWER(PROTOCOL_TYPE::R_EQUIP_EXCHANGE_UPDATE) {
  User& user = session.user();
  Slot slot(session, in);
  std::vector<int> ids = in.ReadIDs();
  std::set<int> pieces(ids.begin(), ids.end());
  bool areSpare = std::ranges::all_of(pieces, [&](int id) { return IsSparePiece(user, id); });
  if (!slot.data || !areSpare || ids.empty() || Count(pieces) != Count(ids) || Count(ids) > kMostPieces)
    return session.Reply(Net::GProtocol::EquipExchangeRefusal::NotPossible);
  int worth = 0;
  for (int id : ids) worth += EquipExchangePointTBL::PointsOf(DataOf(user.equipment.extract(id).mapped())->grade);
  int& points = slot.PointsOf(user);
  points += worth * (100 + session.peers().growthEvents[GrowthEvent::EquipPoints]) / 100;
  session.Reply(kOK, slot.kind, slot.no, points, Counted<uint8_t>(ids));
}

ANSWER(PROTOCOL_TYPE::R_EQUIP_EXCHANGE_REWARD) {
  using enum Net::GProtocol::EquipRewardRefusal;
  User& user = session.user();
  Slot slot(session, in);
  if (!slot.data) return session.Reply(NoSuchSlot);
  int& points = slot.PointsOf(user);
  if (points < slot.data->exchangeNeedPoint) return session.Reply(TooFewPoints);
  points -= slot.data->exchangeNeedPoint;
  user.GiveUntold(slot.data->rewardItemUID, slot.data->rewardItemCount);
  SendGifts(session);  // Comes first, because the client redraws its equipment at the answer.
  session.Reply(kOK, slot.kind, slot.no, points, slot.data->rewardItemUID, int64_t{slot.data->rewardItemCount});
}
