#include "tests/support/Tables.h"
#include "user/EVENT_INFO.h"
#include "user/UserBase.h"
#include "user/passes/ChargeMonthTBL.h"
#include "user/passes/ChargePremiumServicesTypeTBL.h"

namespace {

TEST(UserRecord, ComparesMoneyWithTheSnapshot) {
  constexpr auto kGold = E_GAME_MONEY::eGM_POINT;
  UserBase& user = UserBase::Inst();
  user.Money = {};
  user.Point_Change(800);
  EXPECT_EQ(user.GetPrevMoney(kGold), 800);
  user.InitPrevExchange();
  user.Point_Add(-300);
  EXPECT_EQ(user.GetChangeMoney(kGold), -300);
  EXPECT_EQ(user.GetPrevMoney(kGold), 800);
  user.Money = {};
}

TEST(UserRecord, OnlyTheFirstActivePremiumServiceCounts) {
  TableText services(ChargePremiumServicesTypeTBL::Inst(),
                     "1,1,0,20,0,0,0,0,0,0,0,0,0,0,0,0,0,0,0,0,0\n"
                     "2,2,0,50,0,0,0,0,0,0,0,0,0,0,0,0,0,0,0,0,0");
  UserBase& user = UserBase::Inst();
  user.lstPremiumServiceData.clear();
  user.SetPremiumServiceData(1, 100);
  user.SetPremiumServiceData(2, 100);
  EXPECT_EQ(user.GetPremiumServiceValue(1), 20);
  EXPECT_EQ(user.GetPremiumServiceValue(2), 0);
  user.SetPremiumServiceData(1, -1);
  EXPECT_EQ(user.GetPremiumServiceValue(2), 50);
  user.lstPremiumServiceData.clear();
}

TEST(UserRecord, PassesAreRenewedAndStayWithTheirAccount) {
  TableText passes(ChargeMonthTBL::Inst(), "1,1,0,0,icon");
  UserBase& user = UserBase::Inst();
  user.SetUserKey(501);
  user.SetMonthlyData(1, 10);
  user.SetMonthlyData(1, 1000);
  user.SetMonthlyData(99, 10);
  user.SetUserKey(501);
  ASSERT_EQ(Count(user.lstMonthlyData), 1);
  EXPECT_GT(user.lstMonthlyData[0].timer.totalSeconds(), 900);
  user.SetUserKey(0);
  EXPECT_TRUE(user.lstMonthlyData.empty());
}

TEST(Events, ANewValueReplacesTheOldOneOfItsKind) {
  using namespace Net::EVENT_INFO;
  Add_SkillEvent({SkillEventType::E_EVENT_SKILL_PER, 1});
  Add_SkillEvent({SkillEventType::E_EVENT_SKILL_PER, 2});
  EXPECT_EQ(Get_SkillEventValue(SkillEventType::E_EVENT_SKILL_PER), 2);
  AddAwakeningExpEvt(0, 10);
  AddAwakeningExpEvt(3, 50);
  AddAwakeningExpEvt(3, 5);
  EXPECT_EQ(GetAwakeningExpRate(3), 15);
  EXPECT_EQ(GetAwakeningExpRate(4), 10);
  skillEvents.clear();
  awakeningExpEvts.clear();
}

}  // namespace
