#include "social/events/EventMessages.h"

#include "crafting/monster/MonsterManager.h"
#include "economy/ads/AdManager.h"
#include "economy/equipment/EquipManager.h"
#include "economy/market/AuctionManager.h"
#include "economy/shop/ConditionalManager.h"
#include "net/ReadArray.h"
#include "net/Request.h"
#include "net/SceneAnswer.h"
#include "social/club/ClubManager.h"
#include "social/events/HotTimeEvent.h"
#include "user/EVENT_INFO.h"

namespace Net::GProtocol {
namespace {

using enum PROTOCOL_TYPE;

ExpireTimer ReadTimer(PacketRead& in) {
  ExpireTimer timer;
  timer.Active(in.ReadInt32());
  return timer;
}

bool ReadIsOne(PacketRead& in) { return in.ReadByte() == 1; }

}  // namespace

Result OnSend_R_EVENT_POPUP_INFO(uint8_t language, uint8_t upComming) {
  return Request(R_EVENT_POPUP_INFO, upComming, language);
}

Result OnSend_R_HOTTIME_INFO() { return Request(R_HOTTIME_INFO); }

Result OnRecv_A_HOTTIME_INFO(PacketRead& in) {
  Result result = Answer(R_HOTTIME_INFO, in);
  if (in.remaining() == 0) return result;
  HotTimeEvent event;
  for (int left = in.ReadCount(); left > 0; --left)
    in.Into(event.btMode, event.btDetail, event.nExpireTime, event.btType, event.nValue);
  for (int left = in.ReadCount(); left > 0; --left) {
    in.Into(event.nSeq, event.btMode, event.btDetail, event.nExpireTime, event.btType, event.btPlayType,
            event.nPlayCount, event.nMaxCount, event.nItemUID, event.nItemCount);
  }
  return result;
}

Result OnSend_R_SERVER_EVENT_INFO() { return Request(R_SERVER_EVENT_INFO); }

Result OnRecv_A_SERVER_EVENT_INFO(PacketRead& in) {
  using namespace EVENT_INFO;
  static constexpr int* kGrowthRates[] = {
      &trainingPointEvtRate,  &trainingResetEvtRate,      &trainingPerfectEvtRate, &enchantRestoreEvtRate,
      &enchantTrainerEvtRate, &enchantBaseEvtRate,        &enchantMaterialEvtRate, &enchantAdditionalMaterialCount,
      &enchantCostDiscount,   &enchantBonusTrainingPoint, &enchantExpEvtRate,      &rankUpBaseEvtRate,
      &rankUpBonusEvtRate};
  auto readRate = [&] { return std::pair{in.ReadByte(), in.ReadInt32()}; };

  Answered(R_SERVER_EVENT_INFO);
  int warSeason, warSeconds;
  uint8_t warEntry;
  Auction::EventInfo market;
  in.Into(warSeason, warSeconds, warEntry, market.btEventTicketPer, market.btEventSell);
  int equipBonus, equipBonusSeconds, equipZone, equipZoneSeconds;
  uint16_t equipBonusPercent, equipZonePoints;
  in.Into(equipBonus, equipBonusPercent, equipBonusSeconds, equipZone, equipZonePoints, equipZoneSeconds);
  MonsterEventInfo monster{in.ReadInt32(), in.ReadInt32()};
  auto skills = in.ReadList([&] { return SkillEvent{in.ReadEnum<SkillEventType>(), in.ReadInt16()}; });
  auto growthRates = ReadArray<int, std::size(kGrowthRates)>(in);
  auto [playFactor, trainingFactor, scoutA, scoutB] = ReadArray<uint8_t, 4>(in);
  auto countLimits = in.ReadList([&] {
    return std::tuple{in.ReadInt32(), ReadIsOne(in), in.ReadInt32(), in.ReadInt32(), in.ReadInt32()};
  });
  auto timeLimits = in.ReadList([&] { return std::tuple{in.ReadInt32(), ReadIsOne(in), in.ReadInt32()}; });
  bool hasBingo = ReadIsOne(in);
  auto [bingoMax, bingoCount, bingoSeconds, bingoSlotSeconds] = ReadArray<int, 4>(in);
  auto awakeningRates = in.ReadList(readRate);
  auto staffDiscounts = in.ReadList(readRate);
  auto [potentialDiscount, pieceRate] = ReadArray<int, 2>(in);
  uint8_t webEvent = in.ReadByte();

  Club::ClubWar& war = ClubManager::Inst().clubWarInfo;
  war.warBaseInfo.SetClubWarBaseInfo(warSeason, 0, warSeconds);
  war.warEnterInfo.SetEnterInfo(warEntry);
  AuctionManager::Inst().eventInfo = market;
  constexpr int kItemFollows = 0;
  EquipManager::Inst().equipEventInfo = EquipEventInfo::Of(equipBonus, equipBonusPercent, equipBonusSeconds);
  EquipManager::Inst().SetEventZoneInfo(
      EquipEventZoneInfo::Of(equipZone, kItemFollows, equipZonePoints, equipZoneSeconds));
  MonsterManager::Inst().SetEventInfo(monster);

  // Placements are only keys, so one that this version does not know does no harm.
  AdManager& ads = AdManager::Inst();
  for (auto [place, isOn, most, count, seconds] : countLimits)
    ads.AddCountLimitDic(ADCOUNTLIMIT(place), {isOn, count, most, seconds});
  for (auto [place, isOn, seconds] : timeLimits) ads.SetTimeLimit(ADTIMELIMIT(place), isOn, seconds);
  ads.SetBingoData(hasBingo, bingoCount, bingoMax, bingoSeconds, bingoSlotSeconds);

  for (SkillEvent skill : skills) Add_SkillEvent(skill);
  for (size_t i = 0; i < growthRates.size(); ++i) *kGrowthRates[i] = growthRates[i];
  SetPlayPoint(playFactor);
  SetSeasonTrainingPoint(trainingFactor);
  SetIsScoutEvent(scoutA != 0 || scoutB != 0);
  awakeningExpEvts.clear();
  for (auto [kind, rate] : awakeningRates) AddAwakeningExpEvt(kind, rate);
  awakeningManagerDisRate = awakeningCoachDisRate = 0;
  for (auto [staffType, rate] : staffDiscounts) SetAwakeningStaffCostRate(staffType, rate);
  SetPotentialGrowUpDisRate(potentialDiscount);
  SetPieceAddRate(pieceRate);
  SetIsWebEvent(webEvent);
  return Result::OK;
}

Result OnRecv_E_ADJUST_FUNNEL_UPDATE(PacketRead& in, std::vector<uint8_t>& codes) {
  codes = in.ReadBytes(in.ReadCount());
  return Result::OK;
}

Result OnRecv_E_SHOP_MISSION_CONDITION(PacketRead& in, bool& isFirst) {
  isFirst = in.ReadBoolean();
  auto offers = in.ReadList([&] {
    ConditionalShopData offer;
    in.Into(offer.orderNo, offer.conditionalShopUID, offer.chargeID);
    offer.expireTimer = ReadTimer(in);
    in.Into(offer.itemID, offer.itemCount, offer.bonusItemUID, offer.bonusCount, offer.bonusMileage);
    return offer;
  });
  if (!isFirst) ConditionalManager::Inst().Clear();
  for (const ConditionalShopData& offer : offers) ConditionalManager::Inst().AddData(offer);
  return Result::OK;
}

}  // namespace Net::GProtocol

ANSWER_ANYWHERE(A_HOTTIME_INFO) { Net::GProtocol::OnRecv_A_HOTTIME_INFO(in); }
