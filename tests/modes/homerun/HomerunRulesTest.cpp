#include <gmock/gmock.h>

#include "app/frame/GameSetting.h"
#include "modes/homerun/HomerunManager.h"
#include "modes/homerun/HomerunMessages.h"
#include "modes/homerun/result/HomerunResultRewardInfoUI.h"
#include "modes/homerun/tables/HomerunSpecialBallTBL.h"
#include "tests/support/GameTest.h"
#include "tests/support/Tables.h"
#include "tests/support/Wire.h"
#include "user/UserBase.h"

using namespace Net::GProtocol;

namespace {

using HomerunRules = GameTest;

TEST_F(HomerunRules, TheFirstSpecialBallWhoseConditionsHoldIsPitched) {
  TableText balls(
      HomerunSpecialBallTBL::Inst(),
      "2,1,9,a,0,0,0,0,0,0,0,100\n1,3,1,a,0,0,0,5,0,0,0,100\n1,3,2,a,0,0,0,0,0,0,7,100\n1,1,3,a,0,0,0,0,200,20,0,30");
  constexpr struct {
    int homeruns, combo, points, time, roll, ball;
  } kCases[] = {{7, 5, 0, 0, 99, 1},     {7, 6, 0, 0, 99, 2},     {8, 6, 200, 20, 30, 3},
                {8, 6, 200, 20, 31, -1}, {0, -1, 199, 20, 0, -1}, {0, -1, 200, 19, 0, -1}};
  for (auto [homeruns, combo, points, time, roll, ball] : kCases)
    EXPECT_EQ(HomerunSpecialBallTBL::GetBallType(1, homeruns, combo, points, time, roll), ball);
}

TEST_F(HomerunRules, ASpecialBallIsAnnouncedInTheCurrentLanguage) {
  TableText balls(HomerunSpecialBallTBL::Inst(), "1,3,1,825224,3,0,0,0,0,0,0,100");
  for (auto [language, name] :
       {std::pair{GameSetting::LANGUAGE::SPA, "PUNTOS TRIPLES"}, {GameSetting::LANGUAGE::ENG, "TRIPLE POINTS"}}) {
    GameSetting::Language = language;
    EXPECT_EQ(HomerunSpecialBallTBL::GetData(1)->GetName().str(), name);
  }
}

TEST_F(HomerunRules, TheBonusIsWhatWasPaidBeyondTheBaseReward) {
  using Units = std::vector<ItemUnit>;
  auto bonusOf = &HomerunResultRewardInfoUI::BonusOf;
  EXPECT_EQ(bonusOf({1, 500}, {{1, 500}}), Units());
  EXPECT_EQ(bonusOf({1, 500}, {{101, 1}, {1, 600}, {1, 500}}), (Units{{101, 1}, {1, 100}, {1, 500}}));
  EXPECT_EQ(bonusOf({}, {{1, 600}}), (Units{{1, 600}}));
}

TEST_F(HomerunRules, AnswersAreReadWholeBeforeTheyChangeAnything) {
  Wire wire;
  HomerunManager& mode = HomerunManager::Inst();
  auto week = Body(12, 0, 0, 0, uint8_t{0}, /*gold; if there were any, the user's balance would follow*/ 0, uint8_t{2},
                   101, 3, 101, 0);
  OnRecv_E_HOMERUNMODE_REWARD(week);
  EXPECT_THAT(mode.weeklyRewardInfo.rewardItemInfo.lstRewardItem, testing::ElementsAre(ItemUnit{101, 3}));

  auto info = Body(7, 60, 900, 4, 0, uint8_t{0}, /*an unknown group*/ 77, "", 0, uint8_t{0});
  OnRecv_A_HOMERUNMODE_INFO(info);
  EXPECT_EQ(mode.specialBallInfo.specialBallGroupID, 1);
  auto cutShort = Body(8, 60, 100, 9, 0, uint8_t{0}, 2, "", 0, uint8_t{1}, 5);
  EXPECT_ANY_THROW(OnRecv_A_HOMERUNMODE_INFO(cutShort));
  EXPECT_EQ(mode.rankInfo.myRankInfo.rank, 4);

  UserBase::Inst().Cash_Change(50);
  auto start = Body(uint8_t{0}, uint8_t{1}, uint8_t{0}, uint8_t{2}, uint8_t{0}, int64_t{10}, int64_t{0});
  OnRecv_A_HOMERUNMODE_START(start);
  EXPECT_THAT(mode.gameSetInfo.selectBuffItemInfo, testing::ElementsAre(true, false, false, false));
  EXPECT_EQ(UserBase::Inst().GetMoney(E_GAME_MONEY::eGM_CASH), 50) << "no diamonds were charged";
  mode.Cleanup();
}

}  // namespace
