#include "modes/challenge/ChallengeManager.h"
#include "modes/challenge/messages/ChallengeMessages.h"
#include "modes/challenge/tables/ChallengeAITeamChoiceRewardTBL.h"
#include "tests/support/GameTest.h"
#include "tests/support/Tables.h"
#include "tests/support/Wire.h"

namespace {

using Challenge::ActionType;
using Challenge::ListInfo;
using u8 = uint8_t;

std::string StateOf(const ListInfo& it) {
  return Format("{0}{1}{2}{3}{4}", it.isPossiblePlay() ? "play " : "", it.isWin() ? "win " : "",
                it.isComplete() ? "complete " : "", it.isClose() ? "closed " : "",
                it.isPossibleReward() ? "claim" : "");
}

TEST(ChallengeEntry, AnEventCountsOnlyTheUsersWins) {
  const std::tuple<bool, int, int, bool, const char*> cases[] = {
      {true, 0, 2, false, "play "},
      {true, 1, 2, false, "win "},
      {true, 1, 3, false, "win complete claim"},
      {true, 1, 3, true, "win complete "},
      {true, 0, 3, false, "closed "},
      {false, 2, 3, false, "play "},
      {false, 3, 0, false, "win complete closed claim"},
  };
  for (auto [isUser, mine, total, isReward, state] : cases) {
    ListInfo entry{
        .isUser = isUser, .myWinCount = mine, .totalWinCount = total, .maxWinCount = 3, .isReward = isReward};
    EXPECT_EQ(StateOf(entry), state);
  }
}

TEST(ChallengeOrder, AChallengeWithAWaitingRewardIsListedFirstThenTheEarliestSeason) {
  ListInfo won, open;
  won.challengeSeason = 9, won.myWinCount = won.totalWinCount = won.maxWinCount = 1;
  open.challengeSeason = 8, open.maxWinCount = 1;
  EXPECT_EQ(Manage::Utility::CompareChallengeList(won, open), -1);
  won.isReward = true;
  EXPECT_EQ(Manage::Utility::CompareChallengeList(won, open), 1);
}

TEST(ChallengeRewards, AreGroupedByTeam) {
  using Table = ChallengeAITeamChoiceRewardTBL;
  TableText rows(Table::Inst(), "1,12,3,0,1,5\n1,3,1,0,1,6\n1,10,1,0,1,7\n1,12,3,1,2,8\n2,12,3,0,1,9");
  auto action = Table::GetDataByActionType(1, ActionType::Action);
  ASSERT_EQ(Count(action), 1);
  EXPECT_EQ(std::tuple(action[0].key.key, Count(action[0].steps), action[0].steps.back()->defence_Value),
            std::tuple(12 * 65536 + 3, 2, 8));
  auto simulation = Table::GetDataByActionType(1, ActionType::Simulation);
  EXPECT_EQ(std::pair(Count(simulation), At(simulation, 0).key.first()), std::pair(1, 3));
}

struct ChallengeList : GameTest {
  ~ChallengeList() override { challengeMgr.Initialize(); }

  /// Writes a weekly challenge whose opponent is number 1 of the class `rankType`. It closed when 5 users had
  /// won, but it has 7 wins: matches that were in progress at that moment still counted.
  static auto Weekly(u8 rankType, int teamUID) {
    return [=](PacketWriter& out) { out.Write(rankType, u8{0}, u8{1}, teamUID, 4, "Foxes", 20, 7, 5, 0, 0); };
  }
  static auto Won(int season, u8 rankType, int teamUID) {
    return [=](PacketWriter& out) { out.Write(season, teamUID, 4, rankType, u8{0}, 1, false, 0); };
  }
  static std::vector<u8> Answer() {
    return BodyBytes(u8{0}, 9, 1, 1, u8{2}, Weekly(0, 3), Weekly(7, 4),
                     /*event*/ u8{1}, 55, u8{2}, 903, 6, 9, 2, u8{1}, u8{7}, u8{0}, 101, 3, 0, 0, 0, 0,
                     /*progress*/ u8{2}, Won(9, 0, 3), Won(8, 7, 4), u8{1}, 99, 903, 1, false, 0,
                     /*last season*/ u8{1}, Weekly(1, 6), u8{1}, Won(8, 1, 6));
  }

  Wire wire;
  ChallengeManager& challengeMgr = ChallengeManager::Inst();
};

TEST_F(ChallengeList, ShowsTheProgressOfEachChallenge) {
  PacketRead in(Answer());
  ASSERT_TRUE(Net::GProtocol::OnRecv_A_CHALLENGE_LIST(in).isOK());
  std::vector<std::tuple<int, int, int, std::string>> shown;
  for (const Ptr<ListInfo>& it : challengeMgr.GetListInfos())
    shown.emplace_back(it->teamUID, it->myWinCount, it->totalWinCount, it->GetRankString());
  EXPECT_EQ(shown, (decltype(shown){{6, 1, 7, "Legend class No. 1"},
                                    {3, 1, 5, "Pro class No. 1"},
                                    {903, 1, 2, "The iron mound"},
                                    {4, 0, 5, "Team of the week"}}));
  EXPECT_EQ(challengeMgr.lstListInfo[1]->_playType(), Challenge::PlayChoice::ActionOnly) << "the table lacks its row";

  Net::GProtocol::OnSend_R_CHALLENGE_REWARD(*challengeMgr.lstEventListInfo[0]);
  EXPECT_EQ(wire.TakeBytes(PROTOCOL_TYPE::R_CHALLENGE_REWARD), BodyBytes(true, 0, 903, 0, u8{0}, u8{1}));
}

TEST_F(ChallengeList, BringsTheNewWeekToAUserWhoStayedPastMidnight) {
  challengeMgr.SetPlayerPrefs(8);
  challengeMgr.isActivePopup = false;
  PacketRead in(Answer());
  Net::GProtocol::OnRecv_A_CHALLENGE_LIST(in);
  EXPECT_EQ(challengeMgr.lstListInfo[0]->myWinCount, 1);
  EXPECT_TRUE(challengeMgr.isActivePopup);
}

TEST_F(ChallengeList, StaysAsItWasAfterARefusalOrHalfAnAnswer) {
  std::vector<u8> bytes = Answer();
  bytes[0] = 1;  // The first byte is an error code only if nothing follows it, and here a list follows.
  PacketRead whole(bytes), refusal = Body(u8{3}), cut({bytes.begin(), bytes.end() - 3});
  Net::GProtocol::OnRecv_A_CHALLENGE_LIST(whole);
  auto before = challengeMgr.GetListInfos();
  EXPECT_FALSE(Net::GProtocol::OnRecv_A_CHALLENGE_LIST(refusal).isOK());
  EXPECT_ANY_THROW(Net::GProtocol::OnRecv_A_CHALLENGE_LIST(cut));
  EXPECT_EQ(challengeMgr.GetListInfos(), before);
}

}  // namespace
