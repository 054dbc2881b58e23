#include "cards/equipment/ManageUniformSpecTBL.h"
#include "cards/equipment/UniformUtility.h"
#include "cards/rosters/RosterManager.h"
#include "cards/rosters/RosterValue.h"
#include "cards/rosters/TeamInfo.h"
#include "economy/MoneyUtility.h"
#include "match/actors/Player.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/records/RecordUtility.h"
#include "team/roster/RosterUtility.h"
#include "tests/support/Cards.h"
#include "tests/support/GameTest.h"
#include "tests/support/Tables.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "user/UserBase.h"
#include "user/items/ItemManager.h"

using namespace Manage::Utility;

namespace {

class UserTeam : public GameTest {
 protected:
  UserTeam() { Reset(); }
  ~UserTeam() override { Reset(); }

  static void Reset() {
    RosterManager::Inst().Destroy();
    ItemManager::Inst().Initialize();
    UserBase::Inst().Initialize();
    Match::Instance::gameMgr = nullptr, Match::Instance::dataMgr = nullptr;
  }
};

TEST_F(UserTeam, PowerLeavesOutTheBenchAndCountsABattingPitcher) {
  auto catcher = TestCards::Card(TestCards::kCatcher), bench = TestCards::Card(1010);
  auto starter = TestCards::Card(TestCards::kStarter);
  auto roster = RosterManager::Inst().BuildRoster(1);
  roster->ApplyLineup(0, PlayerPosition::SP, starter, true);
  for (bool isWithDH : {true, false}) {
    roster->ApplyLineup(0, PlayerPosition::C, catcher, isWithDH);
    roster->ApplyLineup(9, PlayerPosition::Max, bench, isWithDH);
  }
  roster->ApplyLineup(8, PlayerPosition::DH, nullptr, false);

  int power = catcher->GetPower(false) + starter->GetPower(true);
  EXPECT_EQ(GetTeamPower(1, true), power);
  Match::TeamInfo team;
  team.players = roster->GetLineupPlayers();
  EXPECT_EQ(GetTeamPower(&team), power);
  EXPECT_EQ(GetTeamPower(1, false), power + starter->GetPower(false));
  EXPECT_EQ(GetLineupTotalOverall(1, false), (catcher->overall() + bench->overall()) / 2.f);
  EXPECT_EQ(GetTeamPower(2, true) + GetLineupTotalOverall(2), 0);
  EXPECT_EQ(GetString_PowerGrade(PowerRankingType::All, 7700), "D+");
  EXPECT_EQ(GetString_PowerGrade(PowerRankingType::All, 20000), "SSS");
}

TEST_F(UserTeam, TheSelectorSwitchesOnlyOnceThereIsASecondRoster) {
  RosterManager::Inst().BuildRoster(1);
  EXPECT_EQ(GetChangeRoster(1), 1);
  RosterManager::Inst().BuildRoster(2);
  EXPECT_EQ(std::tuple(GetChangeRoster(1), GetChangeRoster(2), GetChangeRoster(7)), std::tuple(2, 1, 7));
}

TEST_F(UserTeam, WornUniformsAreListedFirstAndDressTheirRosters) {
  struct Owned {
    int id, item, count, expires, slots;
  };
  for (Owned u :
       {Owned{1, 301, 1, 0, 0}, {2, 301, 5, 0, 0}, {3, 301, 1, 900, 0}, {4, 301, 1, 600, 0}, {5, 302, 0, 999, 4}}) {
    ItemManager::Inst().AddItem(u.id, u.item, u.count, u.slots != 0, u.expires, u.slots);
  }
  std::vector<int> ids;
  for (const auto& item : Manage::App::Uniform::GatherUniformItems()) ids.push_back(item->nUniqueID);
  EXPECT_THAT(ids, testing::ElementsAre(5, 4, 3, 2, 1));

  auto a = RosterManager::Inst().BuildRoster(1), b = RosterManager::Inst().BuildRoster(2);
  a->ApplyTeamUniform(301);
  RefreshUniformToRosterAll();
  EXPECT_EQ(std::pair(a->uniformItemID, b->uniformItemID), std::pair(0, 302));

  TableText specs(ManageUniformSpecTBL::Inst(), "1,301,0,55,1,1");
  EXPECT_EQ(GetGameUniformID(Match::FieldType::Away, 1, 901), 55);
  EXPECT_EQ(GetGameUniformID(Match::FieldType::Home, 1, 901), 12);
}

TEST_F(UserTeam, TheShopIsOfferedOnlyForMissingGoldOrDiamonds) {
  using namespace Manage::App::Utility;
  using enum E_GAME_MONEY;
  UserBase::Inst().SetMoney(eGM_CASH, 100);
  EXPECT_TRUE(OpenMoveShopMessageBox(eGM_CASH, 100));
  EXPECT_FALSE(MessageBoxUI::main->isActive() || MessageUI::main->isActive());

  EXPECT_FALSE(OpenMoveShopMessageBox(eGM_MILEAGE, 1));
  EXPECT_TRUE(MessageUI::main->isActive() && !MessageBoxUI::main->isActive());
  EXPECT_FALSE(OpenMoveShopMessageBox(eGM_CASH, 101));
  EXPECT_TRUE(MessageBoxUI::main->isActive());
}

TEST_F(UserTeam, TheRecordShownInAMatchDependsOnTheGameMode) {
  using namespace Match;
  Player player;
  player.playerBase = TestCards::Card(TestCards::kCatcher);
  player.recorder = MakePtr<PlayerRecorder>();
  player.recorder->seasonRecord.batter = MakePtr<RealRecord>(*player.playerBase);
  player.recorder->totalRecord = MakePtr<TotalRecord>(1, 1, 101, false, false);
  Instance::gameMgr = MakePtr<GameManager>();
  auto shown = [&](GameMode mode, bool isAllStar) {
    Instance::dataMgr = MakePtr<DataManager>(mode);
    Instance::gameMgr->EditInfo().rules.isAllStar = isAllStar;
    return GetRecord(player);
  };
  EXPECT_EQ(shown(GameMode::Versus, false)->recordType(), RecordType::Total);
  EXPECT_EQ(shown(GameMode::Versus, true), player.sBatterRec());
  EXPECT_EQ(shown(GameMode::Tutorial, false), player.sBatterRec());
  EXPECT_NE(shown(GameMode::Challenge, false), player.sBatterRec());
}

}  // namespace
