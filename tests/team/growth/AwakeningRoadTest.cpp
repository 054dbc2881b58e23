#include "app/frame/AppScene.h"
#include "app/text/TextUtility.h"
#include "cards/staff/StaffManager.h"
#include "standin/match/MatchTeam.h"
#include "team/growth/awakening/PlayerAwakeningUI.h"
#include "team/growth/widgets/GrowthCardList.h"
#include "tests/support/Cards.h"
#include "tests/support/GrowthRoad.h"
#include "user/EVENT_INFO.h"
#include "user/UserBase.h"

namespace {

class Awakening : public GrowthRoad {
 protected:
  ~Awakening() override {
    using namespace Net::EVENT_INFO;
    awakeningManagerDisRate = awakeningCoachDisRate = 0;
    awakeningExpEvts.clear();
  }

  Ref<PlayerAwakeningUI> tab() { return hub()->uiPlayerAwakening; }

  int GiveChargedCard(int playerID) {
    StandIn::Card& card = peers.user.cards[GiveCard(playerID, 10, 3)];
    card.awakeningExp = {card.price, card.price};
    return card.uniqueID;
  }
  void OpenOn(int uniqueID) {
    OpenHub();
    Tap("toggle_Awakening");
    EXPECT_EQ(driver.Get<GrowthCardList>("uiPlayerList")->category(), GrowthCardList::Category::NonRoster)
        << "the rosters have none";
    TapCard(uniqueID);
  }
  void Charge() {
    Tap("btnChargeExp");
    Tap("EnchantIntoExpBoxUI/Btn_Ok");
  }
};

TEST_F(Awakening, TheTabOpensWithTheCardsToAwaken) {
  int target = GiveCard(TestCards::kShortstop, 10, 3);
  GiveCard(TestCards::kCatcher, 10, 1);
  OpenOn(target);
  Tap("btn_ChargeExp");
  Tap("toggle_Enchant");
  Tap("toggle_Awakening");
  EXPECT_TRUE(Contains(driver.Get<GrowthCardList>("uiPlayerList")->cards(), Card(target)));
}

TEST_F(Awakening, WithoutMaterialsTheListSaysHowToGetOne) {
  int target = GiveCard(TestCards::kShortstop, 10, 3);
  KeepReserves({target, GiveCard(TestCards::kCatcher, 10)});
  OpenOn(target);
  Tap("btn_ChargeExp");
  SavePictures("AwakeningWithoutMaterials");
  EXPECT_TRUE(driver.Sees(Manage::Utility::GetString(821105)));
}

TEST_F(Awakening, GathersExperienceAndAwakensWithOwnStaff) {
  peers.Command("event AwakeningExp 7");
  int target = GiveCard(TestCards::kShortstop, 10, 3), material = GiveCard(TestCards::kCatcher, 10, 1);
  int locked = GiveCard(TestCards::kCatcher, 10, 2), unranked = GiveCard(TestCards::kCatcher, 10);
  peers.user.cards[locked].isLock = true;
  OpenOn(target);
  SavePictures("AwakeningTarget");
  EXPECT_ANY_THROW(Tap("btn_Awakening")) << "it is disabled until the experience is full";
  Tap("btn_ChargeExp");
  SavePictures("AwakeningNoMaterials");
  EXPECT_FALSE(Contains(driver.Get<GrowthCardList>("uiPlayerList")->cards(), Card(unranked)));
  TapCard(locked);
  EXPECT_TRUE(Toasted(925626));
  Tap("goEvt");
  SavePictures("AwakeningEvents");
  EXPECT_EQ(driver.TextOf("label_AddExpRate"), "7%");
  driver.Back();

  TapCard(material);
  Tap("btnUseExpItem");
  Tap("ExpItem/btn_Right");
  Tap("UseEnchantExpBoxUI/Btn_Ok");
  SavePictures("AwakeningMaterials");
  int64_t gain = (Card(material)->price + 20'000) * 107 / 100;
  EXPECT_EQ(driver.TextOf("uiChargeExp/label_Count"), "2 / 20");
  Charge();
  EXPECT_TRUE(Toasted(926356));
  EXPECT_EQ(Card(target)->Get_AwakeningEXP(), gain);
  EXPECT_FALSE(Card(material));

  Tap("go_AutoSelect");
  Tap("AutoMaterialPopupUI/Btn_Ok");
  EXPECT_TRUE(Toasted(925614));
  SavePictures("AwakeningAuto");
  Charge();
  EXPECT_TRUE(Toasted(926356));
  SavePictures("AwakeningFull");

  int overall = Card(target)->overall(), staffCount = StaffManager::Inst().staffCount();
  Tap("btnOpenSelectStaff");
  SavePictures("AwakeningManager");
  Tap("StaffCell");
  Tap("btnNext");
  Tap("StaffCell");
  Tap("slotManager/staffCard");
  SavePictures("AwakeningCoach");
  Tap("btnNext");
  driver.Wait(1.7f);
  SavePictures("AwakeningSpirit");
  driver.Back();
  EXPECT_FALSE(driver.IsShown("destPlayerCard"));
  driver.Wait(3.2f);
  SavePictures("AwakeningDone");
  EXPECT_EQ(driver.TextOf("Label_New"), std::to_string(overall + 3));
  EXPECT_EQ(StaffManager::Inst().staffCount(), staffCount - 2);
  auto inMatch = StandIn::MatchPlayer::OfCard(peers.user, peers.user.cards[target]);
  EXPECT_EQ(At(inMatch.addedStats, PlayerAddStat::B_Power), 3);
  Tap("Btn_Move");
  EXPECT_FALSE(driver.IsShown("EffectPlayerAwakening"));
  EXPECT_EQ(AppScene::Inst().subSceneType, ToInt(TeamManageSubSceneType::PlayerPotential));
  ExpectSameAfterRestart();
}

TEST_F(Awakening, HiredStaffCostWhatIsShownAndMustBePaidTogether) {
  peers.Command("event AwakeningManager 29");
  int target = GiveChargedCard(TestCards::kStarter);
  peers.user.cash = 71 + 60;
  OpenOn(target);
  Tap("btn_Awakening");
  EXPECT_EQ(driver.TextOf("fillCost/label_Cost"), "71");
  Tap("btnFillStaff");
  SavePictures("AwakeningHired");
  Tap("btnNext");
  UserBase::Inst().Cash_Change(71 + 59);
  Tap("btnFillStaff");
  AnswerBox(false);
  UserBase::Inst().Cash_Change(71 + 60);
  Tap("btnFillStaff");
  Tap("btnNext");
  driver.Wait(5);
  Tap("EffectPlayerAwakening/Btn_Ok");
  EXPECT_TRUE(Card(target)->IsAwakening());
  EXPECT_EQ(cash(), 0);
  EXPECT_FALSE(tab()->targetPlayer());
  ExpectSameAfterRestart();
}

TEST_F(Awakening, WithoutFittingStaffTheTabSaysWhichGradeIsNeeded) {
  std::erase_if(peers.user.staff,
                [&](const auto& entry) { return !Contains(peers.user.staffLineups.front(), entry.first); });
  OpenOn(GiveChargedCard(TestCards::kStarter));
  Tap("btn_Awakening");
  SavePictures("AwakeningNoStaff");
  EXPECT_TRUE(driver.Sees(Manage::Utility::GetStringFormat(926341, 3)));
}

TEST_F(Awakening, EveryClubHasStaffToHire) {
  SignIn();
  for (int club = 1; club <= 10; ++club) {
    auto rows =
        StaffTBL::FindRows([&](const StaffData& row) { return row.teamNo == club && row.grade == 3 && row.usable; });
    std::set<Staff::Position> positions;
    for (const StaffData* row : rows) positions.insert(row->position);
    EXPECT_EQ(Count(positions), 3) << club;
  }
}

TEST_F(Awakening, ARefusedChargeKeepsTheChoiceAndSpendsNothing) {
  int target = GiveCard(TestCards::kLegendBatter, 10, 3), material = GiveCard(TestCards::kCatcher, 10, 1);
  OpenOn(target);
  Tap("btn_ChargeExp");
  TapCard(material);
  peers.user.cards[material].isLock = true;
  Charge();
  EXPECT_TRUE(Toasted(926361));
  EXPECT_TRUE(tab()->materials().Has(material));
  peers.user.cards[material].isLock = false;
  Charge();
  EXPECT_TRUE(Toasted(926356));
  ExpectSameAfterRestart();
}

TEST_F(Awakening, TheBackKeyKeepsTheChosenCard) {
  int target = GiveChargedCard(TestCards::kShortstop);
  OpenOn(target);
  Tap("btn_Awakening");
  Tap("StaffCell");
  driver.Back();
  UntilAnswered();
  EXPECT_EQ(tab()->targetPlayer(), Card(target));
  Tap("btn_Awakening");
  EXPECT_FALSE(driver.IsShown("slotManager/staffCard"));
  Tap("btnPrev");
  Tap("targetCard");
  EXPECT_FALSE(tab()->targetPlayer());
}

}  // namespace
