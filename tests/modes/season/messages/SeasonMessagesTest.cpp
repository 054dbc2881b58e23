// Single messages: their bytes, and what becomes of those that are refused, cut short or sent twice.

#include <gtest/gtest.h>

#include "cards/PlayerBase.h"
#include "cards/rosters/TeamInfo.h"
#include "cards/utility/SearchUtility.h"
#include "economy/items/ItemResults.h"
#include "match/core/DataManager.h"
#include "match/modules/results/GameReward.h"
#include "menu/lobby/LobbyMessages.h"
#include "modes/results/MatchResults.h"
#include "modes/season/messages/MatchStartMessages.h"
#include "modes/season/messages/RecoveryMessages.h"
#include "modes/season/messages/RoundMessages.h"
#include "modes/season/messages/SeasonInfoMessages.h"
#include "modes/season/tables/SeasonMissionTables.h"
#include "modes/season/tables/SeasonSpecTBL.h"
#include "net/Packet.h"
#include "tests/support/Wire.h"
#include "tests/support/season/SeasonClient.h"
#include "user/UserBase.h"
#include "user/items/ItemManager.h"

using namespace Net::GProtocol;
using enum PROTOCOL_TYPE;
using Net::Result;
using u8 = uint8_t;
using u16 = uint16_t;

namespace {

class SeasonMessages : public SeasonClient {
 protected:
  /// Returns the result byte of the answer.
  int Ask(Result sent, PROTOCOL_TYPE answer) {
    EXPECT_TRUE(sent.isOK());
    PacketRead in = Await(answer);
    return Net::Answer(MessageId(ToInt(answer) - 1), in).server();
  }

  int StackOf(int itemID) { return ItemManager::Inst().GetUniqueID(itemID); }
  int CountOf(int itemID) { return ItemManager::Inst().GetItemCount(itemID); }
  static int64_t gold() { return UserBase::Inst().GetMoney(E_GAME_MONEY::eGM_POINT); }
};

TEST_F(SeasonMessages, AnInfoAnswerSaysWhatComesNext) {
  SignIn();
  auto info = [](u8 series, u8 level) {
    return BodyBytes(u8{0}, 901, u16{2026}, series, level, u8{4}, u8{1}, u8{1}, u8{0}, u8{0}, u8{0}, false,
                     /*mission*/ 3, u8{1}, 0, 2, 1007, false, u8{2}, /*action points*/ 55,
                     /*clubs*/ u8{1}, 902, u8{3}, u8{1}, u8{0}, int16_t{-1}, u8{1}, u8{0}, u8{0}, /*cards*/ u8{0},
                     /*resume*/ u8{6}, u8{1}, 2, 5);
  };
  const std::tuple<std::vector<u8>, Result, SeasonStatus> cases[] = {
      {{1}, {1, kNoSeason}, SeasonStatus::Create},
      {{9}, Result(9), SeasonStatus::Load_Info},
      {info(7, 1), {0, kSeasonIsOver}, SeasonStatus::Ending},
      {info(8, 1), {0, kNoSeason}, SeasonStatus::Create},
      {info(0, 99), Result::Failed, SeasonStatus::Load_Info},
      {info(0, 1), Result::OK, SeasonStatus::Load_MyRecord},
      {info(0, 1), Result::OK, SeasonStatus::Load_MyRecord}};
  for (const auto& [bytes, result, status] : cases) {
    season().OnStatus(SeasonStatus::Load_Info);
    PacketRead in(bytes);
    EXPECT_EQ(OnRecv_A_SEASON_INFO(in), result);
    EXPECT_EQ(season().status, status);
    EXPECT_EQ(season().teamMgr.teamCount(), result.isOK() ? 10 : 0);
  }
  EXPECT_EQ(season().roundNumber(), 5);
  EXPECT_EQ(season().teamMgr.FindTeam(902)->starter(), 4);
  EXPECT_EQ(season().teamMgr.FindTeam(902)->rankInfo->winContinue, -1);
  EXPECT_EQ(season().matchMission.comboCount, 2);
  EXPECT_EQ(season().resumeInfo.inningType, Match::InningType::Bottom);
  EXPECT_EQ(season().resumeInfo.homeScore, 5);
}

TEST_F(SeasonMessages, AMatchEndAnswerIsAppliedWhollyOrNotAtAll) {
  Create(1);
  int card = peers.user.lineup.front().uniqueID, mission = SeasonMissionTBL::Rows().front().uID;
  std::vector<u8> bytes =
      BodyBytes(u8{0}, u8{1}, /*next*/ u8{1}, u8{0}, u8{0}, u8{0}, false, /*points*/ 150, 0, 10, 20, 30, 40, 50, 60, 0,
                0, int64_t{777}, 90, u8{3}, /*cards*/ u8{2}, 987654, u8{0}, u8{0}, u16{0}, card, u8{9}, u8{1}, u16{250},
                /*a clear by a card that is gone*/ u8{1}, mission, 987654, 2016, u8{7}, u8{0}, u8{0}, u8{0}, true,
                /*items*/ u8{3}, u8{1}, 202, 2, u8{2}, 1, 1, u8{0}, 101, 1, /*mission*/ 4, u8{1}, 0, 3, 0, false,
                46000.5, 46000.75,
                /*decoys*/ u8{1}, 201, 1, int64_t{0}, u8{0}, u8{0}, u8{0}, u8{1}, u8{1});
  Net::SeasonMatchResult info;
  int64_t before = gold();
  PacketRead cut({bytes.begin(), bytes.end() - 1});
  EXPECT_THROW(OnRecv_A_SEASON_MATCHEND(cut, info), GameError);
  EXPECT_EQ(gold(), before);
  EXPECT_EQ(Manage::Utility::FindPlayerCard(card)->staminaRate(), 1);
  EXPECT_EQ(season().status, SeasonStatus::Playing);

  PacketRead whole(bytes);
  ASSERT_TRUE(OnRecv_A_SEASON_MATCHEND(whole, info).isOK());
  const Match::GameReward& reward = *season().GetUserMatchPlay()->matchReward;
  EXPECT_EQ((std::array{reward.matchPoint, reward.activePoint, reward.mvpPoint, reward.missionPoint, reward.actionPoint,
                        reward.trainingPoint}),
            (std::array{10, 20, 30, 40, 50, 60}));
  EXPECT_EQ(reward.pickItem, (ItemUnit{101, 1}));
  EXPECT_EQ(reward.comboItem, (ItemUnit{202, 2}));
  EXPECT_EQ(gold(), 777);
  EXPECT_EQ(info.playTime.totalSeconds(), 6 * 3600);
  EXPECT_EQ(Manage::Utility::FindPlayerCard(card)->staminaRate(), 0.25f);
  EXPECT_EQ(Manage::Utility::FindPlayerCard(card)->condition, ConditionState::Bad);
  EXPECT_EQ(season().missionMgr.lstClear.at(0).player->playerEnchant, 7);
  EXPECT_EQ(season().matchMission.playMission.comboCount, 3);
  EXPECT_EQ(season().seasonInfo.nextRoundIndex, 1);
  EXPECT_EQ(season().status, SeasonStatus::MatchResult);
}

TEST_F(SeasonMessages, ARoundIsReportedOnlyWhenItIsOverAndBookedOnlyOnce) {
  Create(1);
  EXPECT_EQ(OnSend_R_SEASON_MATCHEND(), Result::Missing);
  EXPECT_EQ(OnSend_R_SEASON_BREAKTIME(), Result::Missing);
  StartGame(Match::PlayType::Relay, true);
  EXPECT_EQ(OnSend_R_SEASON_MATCHSTART({}), Result::Missing);
  PlayQuickly();
  SendRound(/*withLines*/ false);
  OnSend_N_SEASON_MATCHEND(1);
  OnSend_N_SEASON_MATCHEND(1);
  Frames(10);
  EXPECT_TRUE(kept().games.empty()) << "one league's lines are still missing";
  EXPECT_EQ(Ask(OnSend_N_SEASON_MATCHEND(2), A_SEASON_MATCHEND), 0);

  StandIn::RunningSeason booked = kept();
  int64_t paid = peers.user.gold;
  EXPECT_NE(Ask(OnSend_R_SEASON_MATCHEND(), A_SEASON_MATCHEND), 0);
  OnSend_N_SEASON_MATCHEND(0);
  EXPECT_NE(Ask(OnSend_R_SEASON_BREAKTIME(), A_SEASON_BREAKTIME), 0);
  EXPECT_NE(Ask(OnSend_R_SEASON_REWARD(), A_SEASON_REWARD), 0);
  EXPECT_EQ(Count(kept().games), 5);
  EXPECT_EQ(kept().others.batting, booked.others.batting);
  for (const auto& [id, line] : kept().others.batting) EXPECT_EQ(At(line, BatterRecord::Type::Game), 1);
  EXPECT_EQ(peers.user.gold, paid);
}

TEST_F(SeasonMessages, ItemsBringBackStaminaAndConditionForTheNextGame) {
  constexpr int kConditionItem = 201, kStaminaItem = 202;
  // The starter's endurance must not depend on earlier tests.
  Random::Seed(1);
  Create(1);
  Step();
  ASSERT_TRUE(season().ApplyMatchStart());
  Ptr<PlayerBase> starter = season().matchDataMgr->userTeamInfo()->GetLineupPitcher(0);
  ASSERT_LT(starter->staminaRate(), 1);
  starter->condition = ConditionState::Worst;

  int drinks = CountOf(kStaminaItem);
  Net::UsedItemInfo used;
  EXPECT_EQ(Ask(OnSend_R_SEASON_STAMINA(StackOf(kConditionItem), {starter->uniqueID}), A_SEASON_STAMINA), 1);
  EXPECT_EQ(Ask(OnSend_R_SEASON_STAMINA(StackOf(kStaminaItem), {987654}), A_SEASON_STAMINA), 2);
  OnSend_R_SEASON_STAMINA(StackOf(kStaminaItem), {starter->uniqueID});
  PacketRead stamina = Await(A_SEASON_STAMINA);
  ASSERT_TRUE(OnRecv_A_SEASON_STAMINA(stamina, used).isOK());
  EXPECT_EQ(CountOf(kStaminaItem), drinks - 1);
  EXPECT_EQ(used.remainCount, drinks - 1);
  OnSend_R_SEASON_CONDITION(StackOf(kConditionItem), {starter->uniqueID});
  PacketRead condition = Await(A_SEASON_CONDITION);
  ASSERT_TRUE(OnRecv_A_SEASON_CONDITION(condition, used).isOK());
  EXPECT_EQ(starter->staminaRate(), 1);
  EXPECT_EQ(starter->condition, ConditionState::Best);
}

TEST_F(SeasonMessages, ANewSeasonBeginsWithEverybodyInFullForm) {
  Create(1);
  int uniqueID = peers.user.lineup.front().uniqueID;
  Ptr<PlayerBase> card = Manage::Utility::FindPlayerCard(uniqueID);
  card->condition = ConditionState::Worst;
  EXPECT_EQ(Ask(OnSend_R_SEASON_EXIT(), A_SEASON_EXIT), 0);
  peers.user.Of<StandIn::Seasons>().opensAt = {};
  season().Cleanup();
  Begin(1);
  EXPECT_EQ(ToInt(card->condition), kept().FormOf(uniqueID).condition);
}

TEST_F(SeasonMessages, AfterGivingUpTheNextSeasonWaitsUntilAnItemIsSpent) {
  Create(2);
  auto start = [&](int level) {
    return Ask(OnSend_R_SEASON_START({SeasonSpecTBL::GetData(level)->year, level}), A_SEASON_START);
  };
  EXPECT_EQ(start(1), 1);
  OnSend_R_SEASON_EXIT();
  PacketRead exit = Await(A_SEASON_EXIT);
  ASSERT_TRUE(OnRecv_A_SEASON_EXIT(exit).isOK());
  EXPECT_FALSE(season().isValid());

  EXPECT_EQ(start(1), 2);
  EXPECT_EQ(Ask(OnSend_R_SEASON_REMOVE_LIMIT(), A_SEASON_REMOVE_LIMIT), 0);
  EXPECT_EQ(Ask(OnSend_R_SEASON_REMOVE_LIMIT(), A_SEASON_REMOVE_LIMIT), 1);
  EXPECT_EQ(start(3), 1) << "it is not open yet";
  EXPECT_EQ(start(1), 0);
}

}  // namespace
