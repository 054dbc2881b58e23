#include <random>

#include "tests/shell/Bodies.h"
#include "user/EVENT_INFO.h"

namespace {

using enum PROTOCOL_TYPE;
using Bytes = std::vector<uint8_t>;

// For each message that changes something, a complete body that reports success.
std::vector<std::pair<MessageId, Bytes>> Samples() {
  auto money = [](PacketWriter& out) { out.Write(i64{1}, i64{2}, i64{3}); };
  auto dailyCard = [](PacketWriter& out) { out.Write(i16{3}, i16{1}, u8{1}, 1001, u8{2}, u8{0}, i64{900}, 4, false); };
  auto agentCard = [](PacketWriter& out) { out.Write(60, u8{1}, u8{4}, 1001, u8{3}, u8{0}, u8{1}, 0, i64{900}); };
  return {
      {A_USER_LINEUP, BodyBytes(OtherLineup())},
      {A_TEAMCARD_SKILL_REGRANT, BodyBytes(u8{0}, 2, 340011, i64{990}, u8{1}, 2, 5, 60)},
      {A_TEAMCARD_PLAYSTYLE_REGRANT, BodyBytes(u8{0}, 2, u8{3}, 50, 1, 0)},
      {A_TEAMCARD_RECORD, BodyBytes(2, Zeros(36), u8{1}, Zeros(37))},
      {A_CARD_PRICE, BodyBytes(TestCards::kCatcher, 2, u8{1}, i64{70}, u8{0})},
      {A_AUCTION_WEEKLY_PRICE,
       BodyBytes(0, TestCards::kCatcher, u8{1}, i64{80}, 20260101, u8{1}, 20251231, i64{5}, u8{0})},
      {A_AUCTION_BASEPRICE_EX, BodyBytes(i16{1}, 1001, u8{2}, i64{500}, 60, u8{0})},
      {E_AUCTION_ITEM_SOLD, BodyBytes(u8{2}, i64{1}, u8{1})},
      {A_SHOP_BUY, BodyBytes(u8{0}, Purchase(201, 50))},
      {A_ROSTER_PURCHASE, BodyBytes(u8{0}, u8{2}, i64{5}, u8{1}, u8{0}, u8{2}, u8{0}, 2, true)},
      {A_SHOP_LIST, BodyBytes(60, u8{2}, MainGoods(1, GoodsCategory::Hot, 101), MainGoods(2, GoodsCategory::Hot, 102))},
      {A_SHOP_MONTHLY_LIST, BodyBytes(u8{1}, PassGoods(3, GoodsCategory::Monthly, 101))},
      {A_SHOP_PREMIUM_BUFF_LIST, BodyBytes(u8{1}, PassGoods(4, GoodsCategory::PremiumService, 101))},
      {A_SHOP_BIGSALE_LIST, BodyBytes(u8{1}, SaleGoods(5))},
      {A_SHOP_SPECIAL_LIST, BodyBytes(0, u8{1}, SpecialGoods(6))},
      {A_SHOP_COMEBACK_LIST, BodyBytes(u8{0}, 7, u8{7}, PackageGoods())},
      {E_SHOP_CHAIN_LIST, BodyBytes(u8{0}, u8{0}, 60, u8{1}, 8, u8{9}, PackageGoods())},
      {A_SHOP_MISSION_LIST, BodyBytes(u8{1}, 9, PackageGoods(), u8{1}, 1, 2, u8{1}, 60)},
      {A_MISSION_PRODUCT_RECV, BodyBytes(u8{0}, 1, u8{1})},
      {A_SHOP_EVENT, BodyBytes(u8{0}, u8{1}, Zeros(4))},
      {E_SHOP_MISSION_CONDITION, BodyBytes(u8{0}, u8{1}, Zeros(36))},
      {A_SHOP_USER_PACKAGE_LIST, BodyBytes(u8{1}, Zeros(30 + 160 + 24))},
      {A_SHOP_DAILY_CARD_LIST, BodyBytes(true, u8{10}, dailyCard)},
      {A_SHOP_DAILY_CARD_UPDATE_BUY, BodyBytes(u8{0}, u8{1}, 30, dailyCard)},
      {E_CARD_OPEN, BodyBytes(101, u8{2}, DrawnCard(20, 1002), DrawnCard(21, 1003))},
      {E_CARD_SELECT, BodyBytes(u8{1}, 106, u8{1}, u8{2}, u8{1}, u8{1}, u8{0}, 1004, u8{1}, 0, i64{9}, false, u8{1},
                                u8{0}, u8{1}, DrawnCard(22, 1004))},
      {E_STAFF_OPEN, BodyBytes(105, u8{1}, 1, 30, u8{0}, u8{1}, u8{1}, 30, u8{9}, u8{2})},
      {E_PACKAGE_OPEN, BodyBytes(Package(101))},
      {E_MONEYPACK_OPEN, BodyBytes(500, i64{1500}, 107)},
      {A_AGENT_START, BodyBytes(u8{0}, 7, agentCard)},
      {A_AGENT_UPDATE, BodyBytes(u8{0}, 7, u8{1}, agentCard, true, money)},
      {E_DAILY_UPDATE, BodyBytes(DailyUpdate(true))},
      {E_COMBACKMISSION_CHECK, BodyBytes(1)},
      {E_ACHIEVEMENT_CHECK, BodyBytes(1, 2, u8{3})},
      {E_EXERCISE_INVITE, BodyBytes(9u, "Rivals", 2)},
      {E_EXERCISE_INFO, BodyBytes(FriendRoom())},
      {A_FRIEND_REQUEST, BodyBytes(u8{0}, u8{1}, 500, u8{1}, "Rivals")},
      {E_CLUB_JOIN_FINISH, BodyBytes(u8{0}, 7)},
      {PROTOCOL_TYPE_CX::E_CLUB_LEVEL_UP, BodyBytes(7, u8{5}, money, u8{4}, u8{20})},
      {A_CLUB_BUFF_INFO, BodyBytes(u8{0}, u8{1}, 401, 2, u8{1}, u8{0}, 402, 60)},
      {PROTOCOL_TYPE_CX::E_CLUB_BUFF_CHANGE, BodyBytes(u8{200}, 401, 60)},
      {PROTOCOL_TYPE_CX::E_CLUB_NEWSFEED, BodyBytes(1, u8{0}, "Rivals", 2, 0, 60)},
      {PROTOCOL_TYPE_CX::E_CLUB_REDBEAN_UPDATE, BodyBytes(u8{0}, i16{2})},
      {E_CLUB_EXPELLED, BodyBytes(0)},
      {E_CONTENTS_NOTIFY_EX, BodyBytes(u8{2}, u8{4}, i16{3}, u8{200}, i16{1})},
      {A_TUTORIAL_USER_INFO, BodyBytes(u8{2}, u8{1}, u8{2})},
      {A_EVENT_POPUP_INFO, BodyBytes(u8{0}, u8{1}, u8{2}, 60, "Title", "Text", i16{1}, i16{2}, Ascii{"url"})},
      {A_NOTICE_BOARD, BodyBytes(u8{1}, 1, 60.0, 5, "a", "b", "c", "d", "e")},
      {A_ITEM_EXCHANGE_INFO, BodyBytes(u8{1}, 1, i16{1}, u8{1}, 9, 60, 101, i16{2}, 0, i16{0}, Zeros(32))},
      {A_TEAM_ABILITY_ALL_REGIST, BodyBytes(u8{0}, u8{1}, u8{2}, Zeros(20))},
      {A_SERVER_EVENT_INFO, BodyBytes(ServerEvents())},
      {A_SERVER_EVENT_INFO, BodyBytes(Zeros(126))},
      {A_DAILY_UPDATE_ATTENDANCE, BodyBytes(u8{0}, u8{6}, 0, 0, 101, 1, money, u8{9})},
      {A_DAILY_UPDATE_ACCUMULATE_ATTENDANCE, BodyBytes(u8{0}, 9, 8, u8{1}, 101, 1, money)},
      {A_DAILY_UPDATE_ATTENDANCE_EVENT_7DAY, BodyBytes(u8{0}, u8{2}, u8{1}, 101, 1, money)},
      {A_COMEBACKMISSION_REWARD, BodyBytes(u8{0}, 1001, 1, money, u8{3}, 0, u8{2}, u8{1})},
      {A_ATTENDANCE_INFO, BodyBytes(u8{1}, Zeros(12))},
  };
}

class BadBodies : public GlobalTest {
 protected:
  /// Lets the game read a message. Returns the number of unread bytes, or nothing if a `GameError` rejected the
  /// message.
  std::optional<int> Feed(MessageId id, Bytes body) {
    PacketRead in(std::move(body));
    try {
      if (id.value < ToInt(PROTOCOL_TYPE_CX::PROTOCOL_BEGIN)) {
        GlobalProtocol::OnRecvMessage(PROTOCOL_TYPE(id.value), in);
      } else {
        GlobalProtocol::OnRecvMessageCX(PROTOCOL_TYPE_CX(id.value), in);
      }
    } catch (const GameError&) {
      return {};
    }
    return in.remaining();
  }

  auto State() {
    Ptr<PlayerBase> card = cards.FindCard(2);
    ClubManager& club = ClubManager::Inst();
    VersusManager& versus = VersusManager::Inst();
    return std::vector<i64>{gold(),
                            cash(),
                            mileage(),
                            cards.cardCount(),
                            card->skillUID,
                            card->price,
                            ToInt(card->playStyle),
                            StaffManager::Inst().staffCount(),
                            Count(ItemManager::Inst().itemList),
                            RosterManager::Inst().rosterCount(),
                            Count(shop.goodsList),
                            Count(shop.todayPlayerList),
                            shop.maxADCount,
                            Count(ConditionalManager::Inst().goodsList),
                            user.dailyData.btRemainCnt,
                            user.dailyData.btAccumLogin,
                            user.newDailyData.userCase,
                            user.newDailyData.mission_Current,
                            Count(user.eventDailyData.weeklyData.lstReward),
                            club.clubBase().clubKey,
                            club.clubBase().level,
                            Count(club.buffs().lstBuff),
                            club.clubWarInfo.warBaseInfo.seasonNo,
                            versus.vsInvitation.exerciseID,
                            versus.vsFriendly().vsMatchInfo.awayTeam.userKey,
                            Net::EVENT_INFO::trainingPointEvtRate,
                            Count(marks.dataList),
                            wire.net.SendQCount()};
  }
};

TEST_F(BadBodies, ABodyThatIsCutShortChangesNothing) {
  for (const auto& [id, body] : Samples()) {
    SCOPED_TRACE(id.name());
    auto before = State();
    for (auto end = body.begin(); end != body.end(); ++end) {
      ASSERT_FALSE(Feed(id, {body.begin(), end})) << end - body.begin();
      ASSERT_EQ(State(), before) << end - body.begin();
    }
    EXPECT_EQ(Feed(id, body), 0);
  }
}

TEST_F(BadBodies, RandomBodiesDoNotCrashTheGame) {
  std::minstd_rand random(1);
  // Mostly small numbers, which pass as counts and enumerations, so that more of the body is read.
  auto someByte = [&] { return uint8_t(random() % 8 == 0 ? random() : random() % 3 * (random() % 2)); };
  for (int value = 7000; value < ToInt(PROTOCOL_TYPE_CX::PROTOCOL_END); ++value) {
    MessageId id{uint16_t(value)};
    log.lines.clear();
    Feed(id, {});
    // Reading `A_CLUB_CONNECT` would look up the address of the club server.
    if (log.Has("nothing handles") || id == A_CLUB_CONNECT) continue;
    // If a handler uses its scene before it notices the empty body, "after its scene was left" is logged. Only the
    // handler of `A_MANAGE_LOBBY_INFO` may do so, because that message has no body.
    EXPECT_EQ(log.Has("after its scene was left"), id == A_MANAGE_LOBBY_INFO)
        << id.name() << " has to be read before its scene is used";
    for (int round = 0; round < 40; ++round) {
      Bytes body(random() % 2 ? random() % 16 : random() % 600);
      std::ranges::generate(body, someByte);
      Feed(id, body);
    }
  }
  for (const auto& [id, whole] : Samples()) {
    for (int round = 0; round < 20; ++round) {
      Bytes body = whole;
      for (int changes = 0; changes < 2; ++changes) body[random() % body.size()] = uint8_t(random());
      Feed(id, body);
    }
  }
}

TEST_F(BadBodies, AnUnknownMessageIsLoggedAndLeftUnread) {
  EXPECT_EQ(Feed(R_SHOP_BUY, {1, 2}), 2);
  EXPECT_EQ(Feed(PROTOCOL_TYPE_CX::E_CLUB_CHAT, {1}), 1);
  EXPECT_TRUE(log.Has("R_SHOP_BUY") && log.Has("E_CLUB_CHAT"));
}

}  // namespace
