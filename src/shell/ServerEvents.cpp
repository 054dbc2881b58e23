#include "cards/equipment/EquipManager.h"
#include "crafting/monster/MonsterManager.h"
#include "economy/ads/AdManager.h"
#include "economy/market/AuctionManager.h"
#include "net/ReadArray.h"
#include "net/Request.h"
#include "net/SceneAnswer.h"
#include "social/club/ClubManager.h"
#include "ui/screens/RefreshUI.h"
#include "user/EVENT_INFO.h"

namespace Net::GProtocol {
namespace {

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

/// Hands every running event to the manager that it concerns.
void OnRecv_A_SERVER_EVENT_INFO(PacketRead& in) {
  using namespace EVENT_INFO;
  static constexpr int* kGrowthRates[] = {
      &trainingPointEvtRate,  &trainingResetEvtRate,      &trainingPerfectEvtRate, &enchantRestoreEvtRate,
      &enchantTrainerEvtRate, &enchantBaseEvtRate,        &enchantMaterialEvtRate, &enchantAdditionalMaterialCount,
      &enchantCostDiscount,   &enchantBonusTrainingPoint, &enchantExpEvtRate,      &rankUpBaseEvtRate,
      &rankUpBonusEvtRate};

  Answered(PROTOCOL_TYPE::R_SERVER_EVENT_INFO);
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
}

}  // namespace
}  // namespace Net::GProtocol

ANSWER_ANYWHERE(A_SERVER_EVENT_INFO) {
  Net::GProtocol::OnRecv_A_SERVER_EVENT_INFO(in);
  RefreshUI::Action(RefreshType::Club_WarEvent);
  RefreshUI::Action(RefreshType::Main_WebEvent);
}
