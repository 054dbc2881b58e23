/*
 * Checks the parsers of the login's load messages, plus the messages on cash and on released
 * cards, by giving them complete, cut and odd bodies. `CardInfo` and `GameInfo` write sample
 * bodies field by field, and `Parse` runs a parser on one and requires that nothing is left
 * unread. The parsed values land in singletons such as `CardManager` and `UserBase`, while
 * `GServer` counts the finished steps until the login is complete. The fixture rebuilds the app's
 * data first, so cards and steps are counted from zero.
 */
#include "cards/CardManager.h"
#include "cards/CardMessages.h"
#include "cards/staff/StaffManager.h"
#include "crafting/myplayer/MyPlayerManager.h"
#include "economy/events/BannerManager.h"
#include "economy/shop/ConditionalManager.h"
#include "menu/options/OptionMessages.h"
#include "net/GServer.h"
#include "shell/AppData.h"
#include "shell/login/AccountMessages.h"
#include "shell/login/LoadMessages.h"
#include "tests/support/Cards.h"
#include "tests/support/GameTest.h"
#include "tests/support/Wire.h"
#include "ui/notice/NoticeMarkManager.h"
#include "user/UserBase.h"

using namespace Net;
using namespace Net::GProtocol;
using u8 = uint8_t;
using i16 = int16_t;
using i64 = int64_t;

namespace {

// Stands for a run of equal bytes whose single values do not matter to a test, and keeps the
// fields behind it in place.
auto Many(int count, u8 value = 0) {
  return [=](PacketWriter& out) { out.WriteBytes(std::vector(count, value)); };
}

/// The growth of two cards. Card 5 is awakened: in each stat, two steps of its potential have grown, one that came with
/// the potential's grade and one that the user has bought. The user does not have card 99.
std::vector<u8> CardInfo(u8 growthKind, u8 closing) {
  // Growth kinds 0 and 1 are accepted and 2 makes the parser fail. A `closing` of 1 marks the last
  // piece of the list, 0 says that more will follow.
  return BodyBytes(u8{0}, u8{1}, 5, TestCards::kLegendBatter, u8{10}, true, 340011, i64{900}, u8{0}, u8{2}, u8{3},
                   false, i16{1}, 5, u8(PlayerAddStat::B_Power), u8{4}, Many(6), u8{1}, 5, growthKind, i64{700},
                   i64{300}, 0, true, u8{2}, 99, u8{1}, Many(14, 1), 5, u8{3}, Many(14, 1), i16{1}, 5, Many(14, 2),
                   closing);
}

std::vector<u8> GameInfo() {
  // Neighbouring numbers differ on purpose, as in 31 to 38 and 41 to 47: a reader that is off by
  // one field then shows a wrong value and not an equal one.
  return BodyBytes(u8{4}, "Hammers", u8{2}, i64{10}, i64{20}, i64{30}, u8{0}, 250, 40, 777, Many(82), u8{0}, u8{6},
                   u8{28}, u8{9}, u8{1}, u8{1}, u8{2}, u8{3}, 4, u8{5}, 3600, u8{7}, 55, u8{1}, 1, "banner", i16{5},
                   i16{0}, i16{20}, i16{1}, 60, u8{1}, 8, 60.0, 0, u8{1}, 11, 2, u8{1}, 2, i16{5}, i16{0}, 31, 32, 33,
                   34, 35, 36, 37, 38, u8{0}, 3, 2, 60, u8{1}, 1, 41, 42, 60, 43, 44, 45, 46, 47);
}

}  // namespace

class LoadMessagesTest : public GameTest {
 protected:
  LoadMessagesTest() {
    AppData::Destroy();
    AppData::Initialize();
  }
  // The check for unread bytes also applies to a parser that returns a failure, but is not reached
  // when the parser throws.
  static Result Parse(Result (*parser)(PacketRead&), std::vector<u8> body) {
    PacketRead in(std::move(body));
    Result result = parser(in);
    EXPECT_EQ(in.remaining(), 0);
    return result;
  }

  Wire wire;
  Log::Capture log;
};

TEST_F(LoadMessagesTest, GameInfoFillsTheUserAndNoClubInfoIsAwaitedForAUserWithoutAClub) {
  // The lock stands for the client still waiting for the club's data; a user without a club has to
  // be released from it.
  Packet::Lock(PROTOCOL_TYPE::E_LOAD_CLUBINFO);
  Parse(OnRecv_E_LOAD_GAMEINFO, GameInfo());
  const UserBase& user = UserBase::Inst();
  EXPECT_EQ(std::tuple(user.TeamNo(), user.nUserKey(), user.trainingPoint.Get()), std::tuple(4, 777, 55));
  EXPECT_EQ(std::tuple(user.dailyData.btLoginCount, user.dailyData.btLoginMaxCount), std::tuple(9, 28));
  EXPECT_EQ(std::tuple(user.newDailyData.mission_Current, user.newDailyData.mission_ClearCount), std::tuple(3, 4));
  EXPECT_TRUE(user.CheckGuideScene(11, 2));
  EXPECT_EQ(At(BannerManager::Inst().directBannerList, 0).chargeID, 34);
  EXPECT_EQ(At(ConditionalManager::Inst().goodsList, 0).itemID, 43);
  // One message counts for two steps, because the club's step is ticked off along with this one.
  EXPECT_EQ(GServer::loadDataCount, 2);
  EXPECT_FALSE(Packet::IsLock(PROTOCOL_TYPE::E_LOAD_CLUBINFO));
}

TEST_F(LoadMessagesTest, CardsGetTheirGrowthAndAMissingCardIsSkipped) {
  // Starts as if the other steps were done, so that the closing piece of the cards completes the
  // login.
  GServer::OnLoadDataCount(5);
  EXPECT_TRUE(Parse(OnRecv_E_LOAD_CARDINFO, CardInfo(1, 1)).isOK());
  EXPECT_TRUE(GServer::isLogin);
  // The growth of the missing card is logged and skipped, and the parser still succeeds.
  EXPECT_TRUE(log.Has("UID[99]"));
  Ptr<PlayerBase> card = CardManager::Inst().FindCard(5);
  // The card arrived with a price of 900; the growth entry read after it replaces this with 700.
  EXPECT_EQ(std::tuple(card->price, card->Get_AwakeningEXP(), card->potentialGrade()),
            std::tuple(700, 300, PotentialGrade::A));
  EXPECT_EQ(card->trainingStatus().Get(PlayerAddStat::B_Power), 4);

  u8 power = u8(PlayerAddStat::B_Power);
  // Three lists of one entry each for card 5: training grades, bought potential steps and
  // transferred stats.
  Parse(OnRecv_E_LOAD_CARDINFO_EX,
        BodyBytes(i16{1}, 5, u8{1}, u8{4}, Many(14, 1), i16{1}, 5, power, u8{1}, i16{1}, 5, power, u8{3}));
  EXPECT_EQ(card->training.GetGrade(TrainingPhase::Phase_1), TrainingGrade::Perfect);
  // Two steps have grown in all. The bought one is now counted in `growExSlot`, which leaves 2 - 1
  // = 1 here.
  EXPECT_EQ(card->Get_PotentialAddStat(PlayerAddStat::B_Power)->grownStep, 1);
  EXPECT_EQ(card->Get_PotentialAddStat(PlayerAddStat::B_Power)->growExSlot, 1);
  EXPECT_EQ(card->Get_StatsTransfer_Int(PlayerAddStat::B_Power), 3);
}

TEST_F(LoadMessagesTest, ALoginStepIsCompleteOnlyWithTheLastPieceOfItsList) {
  Parse(OnRecv_E_LOAD_CARDINFO, CardInfo(0, 0));
  Parse(OnRecv_E_LOAD_ITEMINFO, BodyBytes(Many(8), u8{1}));
  EXPECT_EQ(GServer::loadDataCount, 0);
  // The card is stored at once, although its list is not finished and no step has been counted.
  EXPECT_EQ(CardManager::Inst().cardCount(), 1);
}

TEST_F(LoadMessagesTest, ABadBodyChangesNothing) {
  EXPECT_EQ(Parse(OnRecv_E_LOAD_CARDINFO, CardInfo(2, 1)), Result::Failed);
  UserBase::Inst().TeamName = "before";
  for (auto [parser, body] :
       {std::pair{&OnRecv_E_LOAD_CARDINFO, CardInfo(1, 1)}, {&OnRecv_E_LOAD_GAMEINFO, GameInfo()}}) {
    // Tries each length from one byte short down to a single byte. A parser may change the game
    // only after it has read the whole body, or a cut one would leave half of its data behind.
    for (body.pop_back(); !body.empty(); body.pop_back()) EXPECT_THROW(Parse(parser, body), GameError);
  }
  EXPECT_EQ(UserBase::Inst().TeamName, "before");
  EXPECT_EQ(CardManager::Inst().cardCount(), 0);
  EXPECT_EQ(GServer::loadDataCount, 0);
}

TEST_F(LoadMessagesTest, AUserCreatedPlayerIsFilledFromItsSlot) {
  auto slot = [](u8 no, int uniqueID) {
    return [=](PacketWriter& out) {
      // The tail is 13 * 2 + 10 * 4 + 8 * 9 = 138 zero bytes per slot.
      out.Write(no, false, uniqueID, "Ace", u8{2}, u8{17}, u8{1}, u8{22}, 0, 0, u8{1}, u8{5}, u8(PlayerPosition::SP),
                i64{40}, Many(13 * 2 + 10 * 4 + 8 * 9));
    };
  };
  // Only slot 2 holds a card, number 8; slots 1 and 3 have the id 0 and count as empty. The 6 near
  // the end is the growth of that card.
  Parse(OnRecv_E_LOAD_MYPLAYERINFO, BodyBytes(u8{1}, 8, u8{1}, false, 0, i64{0}, u8{0}, u8{1}, u8{0}, true, slot(1, 0),
                                              slot(2, 8), slot(3, 0), Many(3), u8{1}, 8, u8{0}, u8{6}, u8{1}, 301));
  Ptr<MyPlayerBase> player = CardManager::Inst().FindCard_MyPlayer(8);
  EXPECT_EQ(std::tuple(player->slotNo, player->playerBase->name(), player->isLeft), std::tuple(2, "Ace", true));
  EXPECT_EQ(player->playerBase->pitcherHand(), PlayerPitcherHand::L_Side);
  EXPECT_EQ(player->playerBase->growStatus().Get(PlayerAddStat::P_Stamina), 6);
  // Index 2 is slot 3, as the list starts at 0 and the slots at 1.
  EXPECT_TRUE(At(MyPlayerManager::Inst().myplayerSlotData, 2).isEmpty);
  EXPECT_THAT(MyPlayerManager::Inst().myplayerSpecialData, testing::Contains(301));
}

TEST_F(LoadMessagesTest, FreeDiamondsAreReadBeforePaidOnes) {
  i64 paid = 0, free = 0;
  auto in = Body(i64{5}, i64{70});
  // The message has the free amount first, but the parameters take the paid one first. Both have
  // the same type, so only the different values 5 and 70 would reveal a swap.
  OnRecv_A_USER_CASH_INFO(in, paid, free);
  EXPECT_EQ(std::tuple(paid, free, UserBase::Inst().userCashInfo.GetRealCash()), std::tuple(70, 5, 70));
}

TEST_F(LoadMessagesTest, AStaffStatOfAnUnknownTypeChangesNothing) {
  // The stat type 14 is the unknown one; its entry is passed over, and staff card 8 itself is
  // kept.
  auto staff = BodyBytes(Many(6), u8{1}, 8, 1, false, u8{0}, u8{1}, i16{1}, 8, u8{14}, u8{3}, Many(6));
  EXPECT_TRUE(Parse(OnRecv_E_LOAD_CARDINFO, staff).isOK());
  EXPECT_TRUE(StaffManager::Inst().FindCard(8));
}

TEST_F(LoadMessagesTest, ACardThatTheAnswerNamesTwiceIsReleasedOnce) {
  Parse(OnRecv_E_LOAD_CARDINFO, CardInfo(1, 0));
  // The answer says two cards and names card 5 both times. The second mention must neither fail
  // nor put the card on the list again.
  PacketRead in(BodyBytes(u8{0}, u8{2}, 5, 5, i64{100}));
  CardList released;
  EXPECT_TRUE(OnRecv_A_TEAMCARD_RELEASE(in, released).isOK());
  EXPECT_EQ(released.size(), 1u);
}
