#include "app/helpers/Lists.h"
#include "cards/CardEquipment.h"
#include "cards/CardResults.h"
#include "cards/equipment/EquipKinds.h"
#include "cards/equipment/EquipListTBL.h"
#include "cards/equipment/EquipManager.h"
#include "cards/equipment/EquipUtility.h"
#include "cards/equipment/exchange/SetInfo.h"
#include "team/equipment/EquipMessages.h"
#include "team/equipment/exchange/EquipExchangeMessages.h"
#include "tests/support/Cards.h"
#include "tests/support/Tables.h"
#include "tests/support/Wire.h"
#include "user/UserBase.h"

namespace {

using namespace TeamManage::Equip;
using testing::ElementsAre;
using testing::IsEmpty;

constexpr uint8_t kOK = 0;
constexpr int kCard = 1, kBat = 1011, kProBat = 4011, kElbowGuard = 1013, kAnkleGuard = 1014, kGum = 1026;

class EquipmentRules : public testing::Test {
 protected:
  void SetUp() override {
    LoadTables();
    cards.Initialize(100);
    card = cards.BuildCard(kCard, TestCards::kCatcher, 1, 0);
  }
  void Give(std::initializer_list<int> items) {
    for (int item : items) equips.AddEquip(100 + equips.lstEquips.size(), item, 0, 0);
  }
  std::vector<int> Listed(EquipFilterType filter, EquipSortType sort) {
    auto pieces = Those(equips.lstEquips, [&](const auto& piece) { return Equip::Utility::IsFilter(filter, *piece); });
    Equip::Utility::SortPieces(pieces, sort);
    return ItemsOf(pieces);
  }
  static std::vector<int> ItemsOf(const EquipManager::Pieces& pieces) {
    std::vector<int> items;
    for (const auto& piece : pieces) items.push_back(piece->itemID());
    return items;
  }
  Net::Result Wear(int pieceUID, EquipType kind) {
    PacketRead in = Body(kOK, kCard, pieceUID, uint8_t(kind));
    Net::PlayerEquipResultInfo worn;
    return Net::GProtocol::OnRecv_A_TEAMCARD_EQUIP_ITEM(in, worn);
  }

  EquipManager& equips = EquipManager::Inst();
  CardManager& cards = CardManager::Inst();
  Ptr<PlayerBase> card;
};

TEST_F(EquipmentRules, PuttingOnAPieceDestroysTheOneInItsSlot) {
  // Elbow guards and ankle guards share a slot.
  Give({kElbowGuard, kAnkleGuard, kBat});
  for (auto [piece, kind] :
       {std::pair{100, EquipType::ElbowGuard}, {102, EquipType::Bat}, {101, EquipType::AnkleGuard}}) {
    EXPECT_TRUE(Wear(piece, kind).isOK());
    EXPECT_TRUE(Wear(piece, kind).isOK()) << "the answer may come twice";
  }
  EXPECT_THAT(ItemsOf(equips.GetUsedEquips()), ElementsAre(kAnkleGuard, kBat));
  EXPECT_THAT(equips.GetNoneEquips(), IsEmpty());
  EXPECT_EQ(card->GetEquip(EquipType::ElbowGuard)->itemID(), kAnkleGuard);
  EXPECT_EQ(Wear(100, EquipType::ElbowGuard).client(), 1002);
}

TEST_F(EquipmentRules, InAMatchEachPieceFindsItsSlotInAnyOrder) {
  Equip::Utility::PutOn(*card, std::array{0, kElbowGuard, kBat, 0});
  EXPECT_EQ(card->GetEquip(EquipType::Bat)->itemID(), kBat);
  EXPECT_EQ(card->GetEquip(EquipType::ElbowGuard)->itemID(), kElbowGuard);
  EXPECT_EQ(card->equipCount(), 2);
}

TEST_F(EquipmentRules, TakingPiecesOffCostsMoneyAndStopsAtOneThatIsMissing) {
  Give({kBat, kElbowGuard});
  Wear(100, EquipType::Bat);
  Wear(101, EquipType::ElbowGuard);
  int batting = card->GetStat(PlayerAddStat::B_Power);
  PacketRead in = Body(kOK, int64_t{50}, int64_t{7}, kCard, uint8_t{3}, 100, 999, 101);
  Net::PlayerEquipResultInfo takenOff;
  EXPECT_EQ(Net::GProtocol::OnRecv_A_TEAMCARD_UNEQUIP_ITEM(in, takenOff).client(), 1003);
  EXPECT_EQ(UserBase::Inst().GetMoney(E_GAME_MONEY::eGM_POINT), 50);
  EXPECT_THAT(takenOff.lstUnequipItemID, ElementsAre(kBat));
  EXPECT_THAT(ItemsOf(equips.GetNoneEquips()), ElementsAre(kBat));
  EXPECT_EQ(card->GetStat(PlayerAddStat::B_Power), batting - 1);
  EXPECT_FALSE(card->IsEmptySlot(4));
}

TEST_F(EquipmentRules, TheListIsFilteredByKindAndSortedByGradeOrAge) {
  Give({kGum, kBat, kProBat, kAnkleGuard, kElbowGuard});
  using enum EquipFilterType;
  EXPECT_THAT(Listed(BatterGuard, EquipSortType::Oldest), ElementsAre(kAnkleGuard, kElbowGuard));
  EXPECT_THAT(Listed(Pitcher, EquipSortType::High), ElementsAre(kGum));
  EXPECT_THAT(Listed(BatterSpikes, EquipSortType::High), IsEmpty());
  EXPECT_THAT(Listed(All, EquipSortType::High), ElementsAre(kProBat, kBat, kElbowGuard, kAnkleGuard, kGum));
  EXPECT_THAT(Listed(All, EquipSortType::Low), ElementsAre(kGum, kAnkleGuard, kElbowGuard, kBat, kProBat));
  EXPECT_THAT(Listed(Batter, EquipSortType::Latest), ElementsAre(kElbowGuard, kAnkleGuard, kProBat, kBat));
}

TEST_F(EquipmentRules, EveryKindHasOneSlotAFilterAndAnIcon) {
  for (bool isPitcher : {false, true}) {
    for (int slot = 0; slot < EquipKind::kSlots; ++slot) {
      const EquipKind* kind = EquipKind::OfSlot(slot, isPitcher);
      EXPECT_EQ(CardEquipment::ConvertTypeToIndex(kind->type), slot);
      EXPECT_EQ(ToInt(kind->filter), (isPitcher ? 21 : 11) + slot);
    }
  }
  EXPECT_EQ(CardEquipment::ConvertTypeToIndex(EquipType::BatterNecklace), -1);
  for (const PlayerEquipData& row : EquipListTBL::Rows()) EXPECT_TRUE(EquipKind::Find(row.enum_EquipType()));
}

TEST_F(EquipmentRules, TheExchangeKnowsWhenASlotIsFull) {
  Give({kBat, kGum, kProBat});  // In the exchange, these pieces are worth one, one and eight points.
  using enum EquipExchangeType;
  equips.lstExchangeDatas = {EquipExchangeData(Exchange_Normal, 1, 0, 0, 0),
                             EquipExchangeData(Exchange_Event, 1, 85, 100, 0)};
  equips.SetEventZoneInfo(EquipEventZoneInfo::Of(1, 5022, 100, 60));
  EXPECT_EQ(equips.GetEventData()->rewardItemID(), 5022) << "though the slots were told first";
  EquipUpgrade::SetInfo chosen;
  for (const auto& piece : equips.lstEquips) chosen.SetSelectEquip(piece);
  chosen.SetSelectEquip(equips.lstEquips.front());
  EXPECT_EQ(Equip::Utility::GetExchangePointWithEvent(chosen), 9);
  EXPECT_FALSE(Equip::Utility::IsExchangePointMax(Exchange_Event, 1, chosen));
  EXPECT_TRUE(Equip::Utility::IsExchangePointMax(Exchange_Normal, 1, chosen));
  equips.equipEventInfo = EquipEventInfo::Of(1, 170, 60);
  EXPECT_EQ(Equip::Utility::GetExchangePointWithEvent(chosen), 15);
  EXPECT_TRUE(Equip::Utility::IsExchangePointMax(Exchange_Event, 1, chosen));
  EXPECT_EQ(Equip::Utility::GetBestEquipBaseBySetInfo(chosen)->itemID(), kProBat);

  PacketRead in = Body(kOK, ToInt(Exchange_Normal), 1, 7, uint8_t{1}, 102);
  EXPECT_TRUE(Net::GProtocol::OnRecv_A_EQUIP_EXCHANGE_UPDATE(in).isOK());
  EXPECT_EQ(equips.lstEquips.size(), 2u);
  EquipExchangeData& slot = *equips.GetExchangeData(Exchange_Normal, 1);
  EXPECT_TRUE(slot.IsEnableExchange());
  std::vector<float> steps;
  while (slot.isExchange) steps.push_back(slot.GetProgressRate() * slot.needPoint());
  EXPECT_FLOAT_EQ(steps.front(), 1.4f);
  EXPECT_EQ(steps.back(), 7);
  EXPECT_EQ(steps.size(), 6u);
}

}  // namespace
