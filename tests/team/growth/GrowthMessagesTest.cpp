#include "cards/staff/StaffManager.h"
#include "net/Refuse.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/training/TrainingResultInfo.h"
#include "tests/support/Cards.h"
#include "tests/support/GameTest.h"
#include "tests/support/Wire.h"
#include "user/UserBase.h"
#include "user/items/ItemManager.h"

namespace {

using namespace Net::GProtocol;
using enum PROTOCOL_TYPE;
using Byte = uint8_t;

constexpr Byte kOK = 0;
constexpr int kTarget = 1, kMaterial = 2, kStaff = 3, kStack = 4, kUnknown = 99, kManual = 208;
constexpr PlayerAddStat kPower = PlayerAddStat::B_Power;

auto PowerOnly(int value) {
  return [=](PacketWriter& out) {
    for (int stat = 0; stat < kStatCount; ++stat) out.Write(Byte(stat == ToInt(kPower) ? value : 0));
  };
}

class GrowthMessages : public GameTest {
 protected:
  GrowthMessages() {
    CardManager::Inst().Initialize(100);
    target = CardManager::Inst().BuildCard(kTarget, TestCards::kCatcher, 5, 0);
    material = CardManager::Inst().BuildCard(kMaterial, TestCards::kShortstop, 5, 0);
    StaffManager::Inst().Initialize();
    StaffManager::Inst().BuildCard(kStaff, 1);
    ItemManager::Inst().Initialize();
    ItemManager::Inst().AddItem(kStack, kManual, 10, false, 0, 0);
    UserBase::Inst().Cash_Change(500);
  }
  ~GrowthMessages() override { ItemManager::Inst().Initialize(); }

  static int pieces() { return ItemManager::Inst().GetItemByUniqueID(kStack)->nStackCount; }
  static int64_t cash() { return UserBase::Inst().GetMoney(E_GAME_MONEY::eGM_CASH); }
  static bool hasMaterial() { return bool(CardManager::Inst().FindCard(kMaterial)); }

  Wire wire;
  Ptr<PlayerBase> target, material, player;
  CardChange change;
};

TEST_F(GrowthMessages, ARequestNamesItsItemStacksAndCannotBeSentTwice) {
  EXPECT_TRUE(OnSend_R_TEAMCARD_ENCHANT(kTarget, 0).isOK());
  EXPECT_EQ(OnSend_R_TEAMCARD_ENCHANT(kTarget, 0), Net::Result::Locked);
  EXPECT_EQ(wire.TakeBytes(R_TEAMCARD_ENCHANT), BodyBytes(kTarget, 0, 1));
  OnSend_R_TEAMCARD_AWAKE_EXP(kTarget, 900, 70, {material}, {{kManual, 3}});
  EXPECT_EQ(wire.TakeBytes(R_TEAMCARD_AWAKE_EXP),
            BodyBytes(kTarget, int64_t{900}, int64_t{70}, Byte{1}, kMaterial, Byte{1}, kStack, 3));
}

TEST_F(GrowthMessages, ATruncatedAnswerSpendsNothingButOneForAnUnknownTargetSpendsItsMaterials) {
  int64_t prevExp = 0;
  auto cut = Body(kOK, kTarget, int64_t{90}, int64_t{40}, 0, Byte{1}, kMaterial, Byte{1}, kStack);
  EXPECT_THROW(OnRecv_A_TEAMCARD_ENCHANT_EXP(cut, prevExp, player), GameError);
  EXPECT_TRUE(hasMaterial() && target->enchantCurExp == 0);

  auto in = Body(kOK, kUnknown, int64_t{90}, int64_t{40}, 0, Byte{1}, kMaterial, Byte{1}, kStack, 3);
  EXPECT_TRUE(OnRecv_A_TEAMCARD_ENCHANT_EXP(in, prevExp, player).isOK());
  EXPECT_FALSE(hasMaterial() || player);
  EXPECT_EQ(pieces(), 7);
}

TEST_F(GrowthMessages, AFailedRankUpStillSpendsItsMaterials) {
  auto in = Body(Byte{2}, kTarget, kMaterial, kStaff, Byte{1}, int64_t{777}, kStack, 2);
  EXPECT_EQ(OnRecv_A_RANK_UP_ENCHANT(in, change), RankUpRefusal::Failed);
  EXPECT_EQ(change.prevPlayer->rank, 0);
  EXPECT_EQ(change.curPlayer->price, 777);
  EXPECT_FALSE(hasMaterial() || StaffManager::Inst().FindCard(kStaff));
  EXPECT_EQ(pieces(), 8);
}

TEST_F(GrowthMessages, ANewTrainingReplacesTheOldOneOfItsPhaseAndCanBeTransferred) {
  int untrained = target->GetStat(kPower);
  TrainingPhase phase;
  StatValues gains;
  TrainingResultInfo info;
  for (int gain : {5, 2}) {
    auto in = Body(kOK, kTarget, Byte{1}, Byte{2}, PowerOnly(gain), 300, Byte{4}, 3, 1, 0, int64_t{480}, Byte{1}, 2);
    OnRecv_A_TEAMCARD_TRAINING(in, phase, change, gains, info);
    EXPECT_EQ(change.prevPlayer->GetStat(kPower), untrained);
    EXPECT_EQ(change.curPlayer->GetStat(kPower), untrained + gain);
  }
  EXPECT_FALSE(info.isEnd());
  EXPECT_EQ(cash(), 480);

  auto in = Body(0, Byte{1}, /*by item*/ Byte{1}, Byte{2}, kMaterial, kTarget, PowerOnly(2), PowerOnly(0), int64_t{0},
                 1, kStack);
  Ptr<PlayerBase> giver;
  OnRecv_A_TEAMCARD_TRAINING_TRANSFER(in, giver, player, phase);
  EXPECT_EQ(target->GetStat(kPower), untrained);
  EXPECT_EQ(material->training.GetStat(phase, kPower), 2);
  EXPECT_EQ(cash(), 480);
  EXPECT_EQ(pieces(), 9);
}

TEST_F(GrowthMessages, RedistributingPotentialKeepsOnlyTheExtraSlots) {
  auto awake = Body(kOK, kTarget, kStaff, 0, int64_t{0}, int64_t{60}, Byte{0});
  OnRecv_A_TEAMCARD_AWAKE(awake, change);
  EXPECT_GT(change.curPlayer->overall(), change.prevPlayer->overall());
  EXPECT_EQ(cash(), 440);

  int awakened = target->GetStat(kPower);
  auto open = Body(kOK, kTarget, Byte{2}, PowerOnly(3));
  OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_OPEN(open, player);
  auto grow = Body(kOK, kTarget, Byte(kPower), Byte{3}, Byte{1}, Byte{1}, int64_t{0}, int64_t{0}, kStack, kManual, 1);
  bool isSuccess = false;
  OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_GROWUP(grow, player, isSuccess);
  EXPECT_TRUE(isSuccess);
  EXPECT_GT(target->GetStat(kPower), awakened);

  auto deal = Body(kOK, kTarget, Byte{2}, PowerOnly(2), kStack, kManual, 1);
  OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_REFRESH(deal, player);
  EXPECT_EQ(target->Get_PotentialAddStat(kPower)->openSum(), 3);
  EXPECT_EQ(target->Get_PotentialGrownUpCountAll(), 0);
  EXPECT_EQ(target->GetStat(kPower), awakened);

  std::vector<PlayerAddStat> stats;
  std::vector<uint8_t> values;
  auto transfer = Body(kOK, kTarget, kMaterial, Byte{1}, Byte(kPower), Byte{4}, kStack, 2);
  EXPECT_TRUE(OnRecv_A_TEAMCARD_STAT_TRANSFER(transfer, player, material, stats, values).isOK());
  EXPECT_EQ(target->GetStat(kPower), awakened + 4);
  EXPECT_FALSE(hasMaterial());
  EXPECT_EQ(pieces(), 6);
}

}  // namespace
