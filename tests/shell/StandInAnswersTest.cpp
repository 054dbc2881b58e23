#include "cards/CardMessages.h"
#include "economy/carddetail/RegrantMessages.h"
#include "economy/events/EventMessages.h"
#include "economy/items/exchange/ItemExchangeMessages.h"
#include "economy/market/prices/PlayerPriceManager.h"
#include "economy/shop/GoodsListMessages.h"
#include "platform/ServiceModule.h"
#include "social/attendance/AttendanceMessages.h"
#include "social/club/ClubMessages.h"
#include "social/ticker/BroadCastMessages.h"
#include "standin/Peers.h"
#include "standin/club/Clubs.h"
#include "team/badges/TeamAbilityMessages.h"
#include "tests/shell/GlobalTest.h"

namespace {

using enum PROTOCOL_TYPE;
using namespace Net::GProtocol;

/// Sends the client's real requests to the stand-in, over loopback, and handles its answers.
class StandInAnswers : public GlobalTest {
 protected:
  // The server's cards repeat the ids of the client's, since requests name cards by id. The
  // receiver is in place before the connection is made, so no message can arrive unheard.
  void SetUp() override {
    for (const auto& card : cards.GetPlayers())
      server.cards[card->uniqueID] = {
          .uniqueID = card->uniqueID, .playerID = card->playerID(), .skillUID = 340061, .price = 5000};
    server.cash = 100;
    wire.net.CallBackRecv([this](PROTOCOL_TYPE id, PacketRead& in) {
      bool isLock = false;
      CardList changed;
      // These two handlers return the changed cards through extra parameters, so they are called
      // directly; the rest goes the usual way.
      if (id == A_TEAMCARD_LOCK) {
        OnRecv_A_TEAMCARD_LOCK(in, isLock, changed);
      } else if (id == A_TEAMCARD_RELEASE) {
        global.OnRecv_A_TEAMCARD_RELEASE(in, changed);
      } else {
        GlobalProtocol::OnRecvMessage(id, in);
      }
      // Bytes left over would mean that the server writes more than the client reads.
      EXPECT_EQ(in.remaining(), 0) << NameOf(id);
      ++heard;
    });
    bool isConnected = false;
    wire.net.ConnectedToServer(
        peers.kHost, peers.game.port(), [&](const NetworkResult& result) { isConnected = result.bResult; },
        SERVER_TYPE::GSERVER);
    ASSERT_TRUE(Until([&] { return isConnected; }));
    peers.game.session().SignIn(server);
  }

  bool Until(const std::function<bool()>& done) {
    auto poll = [&] {
      peers.Poll();
      return done();
    };
    return driver.WaitUntil(poll, 10, std::chrono::microseconds(500));
  }
  // The target is fixed once, when the call starts: with 0 heard and 12 packets queued, it waits
  // for 12. So send all requests first and poll only afterwards, and count on one answer per
  // request.
  bool AllAnswered() {
    int expected = heard + wire.net.SendQCount();
    return Until([&] { return heard == expected; });
  }

  StandIn::Peers peers;
  // Refers into `peers`, which therefore has to be declared before it.
  StandIn::User& server = peers.user;
  int heard = 0;
};

TEST_F(StandInAnswers, EveryRequestOfTheMainMenuIsAnswered) {
  OnSend_N_DAILY_UPDATE();
  Net::GProtocol::OnSend_R_SHOP_LIST(GoodsCategory::Hot);
  OnSend_R_NOTICE_BOARD();
  OnSend_R_ITEM_EXCHANGE_INFO();
  Net::GProtocol::OnSend_R_TEAM_ABILITY_ALL_REGIST({}, RosterManager::Inst().BuildRoster(2));
  Net::GProtocol::OnSend_R_SERVER_EVENT_INFO();
  OnSend_R_EVENT_POPUP_INFO(1, 0);
  OnSend_R_ATTENDANCE_INFO();
  OnSend_R_HOTTIME_INFO();
  Net::GProtocol::OnSend_R_SHOP_COMEBACK_LIST();
  Net::GProtocol::OnSend_R_SHOP_BIGSALE_LIST(14);
  OnSend_R_CLUB_BUFF_INFO();
  EXPECT_TRUE(AllAnswered());
  EXPECT_FALSE(Packet::IsDisorder(-1));
  EXPECT_TRUE(shop.IsExistGoodsList(GoodsCategory::Hot));
}

TEST_F(StandInAnswers, ClientAndServerEndWithTheSameCards) {
  OnSend_R_TEAMCARD_LOCK(1, true);
  OnSend_R_TEAMCARD_RECORD(1, true);
  OnSend_R_TEAMCARD_SKILL_REGRANT(1, 0);
  global.OnSend_R_CARD_PRICE(TestCards::kStarter, 1, 1, 0);
  global.OnSend_R_AUCTION_WEEKLY_GRAPH(TestCards::kStarter, 1, 0);
  std::vector<PriceKey> keys{{1007, 3, 0}};
  global.OnSend_R_AUCTION_BASEPRICE_EX(keys);
  // Card 1 is locked and has to survive, and card 2 is named again after its release. Of the three
  // cards only card 1 remains, on both sides.
  for (const std::vector<int>& ids : {std::vector{1, 2}, {2, 3}}) {
    global.OnSend_R_TEAMCARD_RELEASE(ids);
    MessageBoxUI::main->OnOk();
    // The second round may start only when the client knows the result of the first.
    ASSERT_TRUE(AllAnswered());
  }
  ASSERT_EQ(std::tuple(cards.cardCount(), Count(server.cards)), std::tuple(1, 1));
  Ptr<PlayerBase> card = cards.FindCard(1);
  // The skill is compared with the server's card and not with a constant, because the server picks
  // it in the regrant.
  EXPECT_EQ(std::tuple(card->isLock, card->skillUID, card->price),
            std::tuple(true, server.cards.at(1).skillUID, StandIn::MarketPrice(TestCards::kStarter, 1, 0)));
  EXPECT_EQ(std::tuple(gold(), cash()), std::tuple(server.gold, server.cash));
}

TEST_F(StandInAnswers, ANewMemberJoinsTheClubServer) {
  server.accountID = ServiceModule::GetPID();
  Join(peers.users, server, StandIn::kNightOwls);
  // The server's notice is enough: the client has to open the second connection by itself.
  peers.game.session().Send(E_CLUB_JOIN_FINISH, u8{0}, StandIn::kNightOwls);
  EXPECT_TRUE(Until([&] { return log.Has("CServer Connected"); }));
}

}  // namespace
