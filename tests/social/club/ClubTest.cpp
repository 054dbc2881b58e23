#include "social/club/ClubManager.h"
#include "social/club/ClubUtility.h"
#include "social/club/members/MemberMessages.h"
#include "social/club/occupy/OccupyMessages.h"
#include "social/club/occupy/OccupyTables.h"
#include "tests/support/Tables.h"
#include "tests/support/Wire.h"
#include "user/items/ClubBuffTBL.h"

TEST(Club, BuffsGoOnlyIntoTheSlotsThatTheLevelOpens) {
  LoadTables();
  Club::Buffs buffs;
  buffs.Initialize(3);
  buffs.Add({2, 4});
  buffs.Add({9999, 1});
  EXPECT_TRUE(buffs.Equip(1, 1, 60));
  for (int closed : {-1, 2, 99}) EXPECT_FALSE(buffs.Equip(closed, 2, 60));
  buffs.SetBuffEmptyList();
  ASSERT_EQ(buffs.lstBuff.size(), 2u);
  EXPECT_EQ(buffs.lstBuff[0].type, Club::BuffType::Wait);
  EXPECT_EQ(buffs.lstBuff[1].type, Club::BuffType::Use);
}

TEST(Club, ABuffAddsAPercentageOrAFixedAmountForMembersOnly) {
  using Club::Utility::CalcBuff_Discount;
  LoadTables();
  TableText buffs(ClubBuffTBL::Inst(), "1,0,40,1,15,1,1,0,1,0,0\n2,0,61,1,10,1,1,0,1,0,0\n3,0,10,2,500,1,1,0,1,0,0");
  Club::ClubUnit& club = ClubManager::Inst().userClub;
  club = {};
  club.buffs.Initialize(9);
  for (int id : {1, 2, 3}) ASSERT_TRUE(club.buffs.Equip(id, id, 60));
  EXPECT_EQ(CalcBuff_Discount(250, ClubBuffType::Homerun_RewardGold), 0) << "the user has left the club";
  club.clubBase.clubKey = 7;
  EXPECT_EQ(CalcBuff_Discount(250, ClubBuffType::Homerun_RewardGold), 37);
  EXPECT_EQ(CalcBuff_Discount(5, ClubBuffType::Homerun_RewardGold), 0);
  EXPECT_EQ(CalcBuff_Discount(5, ClubBuffType::Enchant_Satfy), 1);
  EXPECT_EQ(CalcBuff_Discount(5, ClubBuffType::Season_WinGold), 500);
  EXPECT_EQ(CalcBuff_Discount(5, ClubBuffType::Versus_WinGold), 0);
  club = {};
}

TEST(Club, ANewSearchReplacesTheListEvenIfTheUserScrollsOn) {
  Wire wire;
  Club::SearchInfo search;
  Club::SearchInfo::Page page;
  while (Count(page.clubs) < 10) page.clubs.push_back(MakePtr<Club::ClubSearch>());
  for (int key = 1; const auto& club : page.clubs) club->clubBase.clubKey = key++;
  search.Take(page);
  search.pageNO = 1;
  search.OnSearch();
  search.OnNextPage();
  EXPECT_EQ(std::tuple(search.isRefresh, search.pageNO), std::tuple(true, 0));
}

TEST(Club, AMembersNameCannotColourTheNewsFeed) {
  LoadTables();
  NewsFeeds::Feed feed{.feedType = NewsFeeds::FeedType::Member, .who = "[FF0000]Sam"};
  EXPECT_THAT(feed.GetColorString(), testing::HasSubstr(AsTyped(feed.who)));
  feed.value_1 = -1;
  EXPECT_EQ(feed.GetColorString(), "");
}

TEST(Club, MembersAreRankedByContributionAndAmongEqualsTheFirstToJoinLeads) {
  LoadTables();
  Wire wire;
  constexpr int kClub = 10003;
  auto member = [](int key, int64_t earned, int daysAgo) {
    return [=](PacketWriter& out) {
      out.Write(key, uint8_t{0}, Format("Member {0}", key), uint8_t{1}, uint8_t{30}, uint8_t{1}, earned, int64_t{0},
                daysAgo * 86400, false, 60, 100);
    };
  };
  auto in =
      Body(uint8_t{0}, kClub, uint8_t{4}, member(1, 900, 1), member(2, 0, 9), member(3, 900, 5), member(4, 500, 2));
  Net::GProtocol::MemberListInfo list;
  ASSERT_TRUE(Net::GProtocol::OnRecv_A_CLUB_MEMBER_LIST(in, list).isOK());
  std::vector<std::pair<int, int>> places;
  for (const auto& user : list.users) places.emplace_back(user->userKey, user->rank);
  EXPECT_EQ(places, (std::vector<std::pair<int, int>>{{2, 0}, {4, 3}, {1, 1}, {3, 1}}));
  EXPECT_EQ(ClubManager::Inst().members().length(), 0) << "another club's";
}

TEST(Club, ReadsTheContestForStadiumsAndItsRewardsForPlaces) {
  auto club = [](PacketWriter& out) {
    out.Write(10003, "Bunt Society", 0x04030201, uint8_t{9}, uint8_t{4}, int64_t{500});
  };
  auto event = [&](int secondsToStart) {
    return Body(/*last week*/ 11, 2, int64_t{900}, 3, uint8_t{1}, 1, club, /*this week*/ 12, 5, secondsToStart, 600, 8,
                uint8_t{4}, 6, int64_t{70}, uint8_t{2}, club);
  };
  const Club::MainInfo& info = ClubManager::Inst().mainInfo;
  for (int secondsToStart : {60, 0}) {
    auto in = event(secondsToStart);
    ASSERT_TRUE(Net::GProtocol::OnRecv_E_CLUB_MYCLUB_INFO_OCCUPY(in).isOK());
    EXPECT_EQ(in.remaining(), 0);
    EXPECT_EQ(info.isPlaying, secondsToStart == 0);
  }
  EXPECT_EQ(Count(info.prevOccupy.lstRanking), 1);
  EXPECT_EQ(info.currOccupy.ownerClub()->clubBase.clubName, "Bunt Society");
  EXPECT_EQ(std::tuple(info.currOccupy.fieldID, info.regFieldCount, info.currOccupy.myFieldRank), std::tuple(4, 6, 2));

  TableText rewards(ClubOccupyRankRewardTBL::Inst(), "1,1,1,500,-1,0,-1,0\n3,5,1,100,-1,0,-1,0");
  EXPECT_EQ(ClubOccupyRankRewardTBL::GetData(4)->rewards[0].itemCount, 100);
  EXPECT_FALSE(ClubOccupyRankRewardTBL::GetData(2));
  EXPECT_EQ(ClubVersusActionPointData{.uID = 11}.recordType(), UnitEnum::PlayerRecord::None);
}
