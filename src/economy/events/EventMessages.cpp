#include "economy/events/EventMessages.h"

#include "cards/equipment/EquipManager.h"
#include "crafting/monster/MonsterManager.h"
#include "economy/ads/AdManager.h"
#include "economy/events/HotTimeEvent.h"
#include "economy/market/AuctionManager.h"
#include "economy/shop/ConditionalManager.h"
#include "net/ReadArray.h"
#include "net/Request.h"
#include "net/SceneAnswer.h"
#include "social/club/ClubManager.h"
#include "user/EVENT_INFO.h"

namespace Net::GProtocol {
namespace {

using enum PROTOCOL_TYPE;

bool ReadIsOne(PacketRead& in) { return in.ReadByte() == 1; }

struct EquipEvents {
  explicit EquipEvents(PacketRead& in) { in.Into(bonus, bonusPercent, bonusSeconds, zone, zonePoints, zoneSeconds); }

  void Apply() const {
    constexpr int kItemFollows = 0;
    EquipManager& equips = EquipManager::Inst();
    equips.equipEventInfo = EquipEventInfo::Of(bonus, bonusPercent, bonusSeconds);
    equips.SetEventZoneInfo(EquipEventZoneInfo::Of(zone, kItemFollows, zonePoints, zoneSeconds));
  }

  int bonus, bonusSeconds, zone, zoneSeconds;
  uint16_t bonusPercent, zonePoints;
};

/// How many more adverts the user may watch in each place, and how long they have to wait for the next.
struct AdvertLimits {
  struct Views {
    int place;
    bool isOn;
    int most, count, seconds;
  };
  struct Wait {
    int place;
    bool isOn;
    int seconds;
  };

  explicit AdvertLimits(PacketRead& in) {
    counted = in.ReadList([&] {
      return Views{.place = in.ReadInt32(),
                   .isOn = ReadIsOne(in),
                   .most = in.ReadInt32(),
                   .count = in.ReadInt32(),
                   .seconds = in.ReadInt32()};
    });
    timed =
        in.ReadList([&] { return Wait{.place = in.ReadInt32(), .isOn = ReadIsOne(in), .seconds = in.ReadInt32()}; });
    hasBingo = ReadIsOne(in);
    in.Into(bingoMost, bingoCount, bingoSeconds, bingoSlotSeconds);
  }

  /// Places are only used as keys, so an unknown one does no harm.
  void Apply() const {
    AdManager& ads = AdManager::Inst();
    for (const Views& views : counted)
      ads.AddCountLimitDic(ADCOUNTLIMIT(views.place), {views.isOn, views.count, views.most, views.seconds});
    for (const Wait& wait : timed) ads.SetTimeLimit(ADTIMELIMIT(wait.place), wait.isOn, wait.seconds);
    ads.SetBingoData(hasBingo, bingoCount, bingoMost, bingoSeconds, bingoSlotSeconds);
  }

  std::vector<Views> counted;
  std::vector<Wait> timed;
  bool hasBingo;
  int bingoMost, bingoCount, bingoSeconds, bingoSlotSeconds;
};

struct AwakeningEvents {
  explicit AwakeningEvents(PacketRead& in) {
    auto readRate = [&] { return std::pair{in.ReadByte(), in.ReadInt32()}; };
    rates = in.ReadList(readRate);
    staffDiscounts = in.ReadList(readRate);
  }

  void Apply() const {
    using namespace EVENT_INFO;
    awakeningExpEvts.clear();
    for (auto [kind, rate] : rates) AddAwakeningExpEvt(kind, rate);
    awakeningManagerDisRate = awakeningCoachDisRate = 0;
    for (auto [staffType, rate] : staffDiscounts) SetAwakeningStaffCostRate(staffType, rate);
  }

  std::vector<std::pair<uint8_t, int>> rates, staffDiscounts;
};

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

  Answered(R_SERVER_EVENT_INFO);
  int warSeason, warSeconds;
  uint8_t warEntry;
  Auction::EventInfo market;
  in.Into(warSeason, warSeconds, warEntry, market.btEventTicketPer, market.btEventSell);
  EquipEvents equips(in);
  MonsterEventInfo monster{in.ReadInt32(), in.ReadInt32()};
  auto skills = in.ReadList([&] { return SkillEvent{SkillEventType(in.ReadByte()), in.ReadInt16()}; });
  auto growthRates = ReadArray<int, std::size(kGrowthRates)>(in);
  auto [playFactor, trainingFactor, scoutA, scoutB] = ReadArray<uint8_t, 4>(in);
  AdvertLimits adverts(in);
  AwakeningEvents awakening(in);
  auto [potentialDiscount, pieceRate] = ReadArray<int, 2>(in);
  uint8_t webEvent = in.ReadByte();

  Club::ClubWar& war = ClubManager::Inst().clubWarInfo;
  war.warBaseInfo.SetClubWarBaseInfo(warSeason, 0, warSeconds);
  war.warEnterInfo.SetEnterInfo(warEntry);
  AuctionManager::Inst().eventInfo = market;
  equips.Apply();
  MonsterManager::Inst().SetEventInfo(monster);
  adverts.Apply();
  for (SkillEvent skill : skills) Add_SkillEvent(skill);
  for (size_t i = 0; i < growthRates.size(); ++i) *kGrowthRates[i] = growthRates[i];
  SetPlayPoint(playFactor);
  SetSeasonTrainingPoint(trainingFactor);
  SetIsScoutEvent(scoutA != 0 || scoutB != 0);
  awakening.Apply();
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
    offer.expireTimer.Active(in.ReadInt32());
    in.Into(offer.itemID, offer.itemCount, offer.bonusItemUID, offer.bonusCount, offer.bonusMileage);
    return offer;
  });
  if (!isFirst) ConditionalManager::Inst().Clear();
  for (const ConditionalShopData& offer : offers) ConditionalManager::Inst().AddData(offer);
  return Result::OK;
}

}  // namespace Net::GProtocol

ANSWER_ANYWHERE(A_HOTTIME_INFO) { Net::GProtocol::OnRecv_A_HOTTIME_INFO(in); }
