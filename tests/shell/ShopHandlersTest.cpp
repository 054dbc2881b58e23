/*
 * Feeds server messages about the shop, packs, packages, staff, the roulette and agents to the
 * client's handlers and compares what the managers and the message boxes then hold. Most tests go
 * through `wire.Receive`, which takes a message id and then the fields of the body in order; a few
 * build a body themselves and call one handler directly. What the client sends is compared byte by
 * byte with `wire.TakeBytes`, or by name with `wire.Sent`. The width of a literal (`u8`, `i16`,
 * `i64` or a plain int) is part of the format, so changing one shifts all fields after it.
 */
#include "cards/utility/ItemUtility.h"
#include "economy/items/roulette/RouletteManager.h"
#include "economy/items/roulette/RouletteMessages.h"
#include "economy/packs/agent/AgentMessages.h"
#include "economy/shop/GoodsListMessages.h"
#include "economy/shop/chain/ChainGoodsBoxUI.h"
#include "economy/shop/today/TodayPlayerMessages.h"
#include "social/club/ClubManager.h"
#include "social/club/community/CommunityMessages.h"
#include "tests/shell/Bodies.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/WaitingUI.h"
#include "user/items/ItemTBL.h"

namespace {

using enum PROTOCOL_TYPE;
using ShopHandlers = GlobalTest;

TEST_F(ShopHandlers, EveryListOfGoodsIsReadInItsOwnFormat) {
  // Entry 90 differs from entry 1 only in its id and in the 99999, and has to be left out. The
  // premium goods below carry the same 99999 but have to be kept, so this rule belongs to the
  // reader of the main list and not to goods in general.
  wire.Receive(A_SHOP_LIST, 60, u8{2}, MainGoods(1, GoodsCategory::Hot, 101), MainGoods(90, GoodsCategory::Hot, 99999));
  wire.Receive(A_SHOP_MONTHLY_LIST, u8{1}, PassGoods(2, GoodsCategory::Monthly, 101));
  wire.Receive(A_SHOP_PREMIUM_BUFF_LIST, u8{1}, PassGoods(3, GoodsCategory::PremiumService, 99999));
  wire.Receive(A_SHOP_BIGSALE_LIST, u8{1}, SaleGoods(4));
  wire.Receive(A_SHOP_SPECIAL_LIST, 0, u8{1}, SpecialGoods(5));
  wire.Receive(A_SHOP_COMEBACK_LIST, u8{0}, 6, u8{7}, PackageGoods());
  wire.Receive(E_SHOP_CHAIN_LIST, u8{0}, u8{0}, 60, u8{1}, 7, u8{9}, PackageGoods());
  EXPECT_FALSE(shop.GetGoodsData(90));
  // Ids 1 to 7 came through seven different messages, so this one loop shows that all seven
  // readers arrive at the same price, order and limits.
  for (int id = 1; id <= 7; ++id) {
    SCOPED_TRACE(id);
    Ptr<GoodsData> goods = shop.GetGoodsData(id);
    ASSERT_TRUE(goods);
    ASSERT_EQ(goods->slotData.size(), 1);
    EXPECT_EQ(std::tuple(goods->slotData[0].salePrice, goods->order, goods->limitCount, goods->limitNowCount),
              std::tuple(300, 9, 5, 2));
    // The margin of 20 seconds covers the time that passes between the receipt and this check.
    EXPECT_NEAR(goods->expireTimer.totalSeconds(), 600, 20);
  }
}

TEST_F(ShopHandlers, AnUnknownKindInAListSpoilsNoOtherEntry) {
  constexpr u8 kUnknown = 99;
  // The unknown kind comes first on purpose: a reader that stopped there, or lost its place in the
  // body, would miss or garble the entry behind it.
  wire.Receive(A_SHOP_LIST, 60, u8{2}, MainGoods(1, GoodsCategory::Hot, 101, kUnknown),
               MainGoods(2, GoodsCategory::Hot, 101));
  EXPECT_TRUE(shop.GetGoodsData(1) && shop.GetGoodsData(2));

  auto prize = [](u8 wheel, u8 slot) { return [=](PacketWriter& out) { out.Write(wheel, slot, 101, 1); }; };
  PacketRead wheels =
      Body(u8{0}, 1, u8{0}, 0.f, 0.f, u8{0}, 0, u8{2}, prize(kUnknown, 1), prize(u8(Roulette::eType::GOLD), 1));
  Net::GProtocol::OnRecv_A_ROULETTE_INFO(wheels);
  // The prize was sent with slot 1 and is expected at index 0.
  EXPECT_EQ(RouletteManager::Inst().GetRouletteData(Roulette::eType::GOLD)->items[0].itemID, 101);

  auto news = [](int id, u8 kind) { return [=](PacketWriter& out) { out.Write(id, kind, "Rivals", 2, 0, 60); }; };
  PacketRead talk = Body(u8{0}, u8{0}, u8{0}, u8{2}, news(1, kUnknown), news(2, u8{0}));
  Net::GProtocol::OnRecv_A_CLUB_COMMUNITY_INFO(talk);
  const auto& feeds = ClubManager::Inst().community.newsfeed.lstFeed;
  ASSERT_EQ(feeds.size(), 2u);
  // Both entries stay in the feed, but only one of them, at index 0, yields a text.
  EXPECT_TRUE(!feeds[0].GetString().empty() && feeds[1].GetString().empty());
}

TEST_F(ShopHandlers, GoodsStayIfTheRequestForTheirListIsNotSent) {
  wire.Receive(A_SHOP_LIST, 60, u8{2}, MainGoods(1, GoodsCategory::TodayPlayer, 101),
               MainGoods(2, GoodsCategory::Item, 101));
  // Asking for the hot goods also removes goods 1, which came under another category. Asking for
  // the items leaves goods 2 in place: with no request sent, no answer would come to refill an
  // emptied list.
  Net::GProtocol::OnSend_R_SHOP_LIST(GoodsCategory::Hot);
  Net::GProtocol::OnSend_R_SHOP_LIST(GoodsCategory::Item);
  EXPECT_FALSE(shop.GetGoodsData(1));
  EXPECT_TRUE(shop.GetGoodsData(2));
}

TEST_F(ShopHandlers, TheResultDecidesWhatAPurchaseCostsAndDelivers) {
  // `costs` tells whether the 300 gold are taken, and `delivers` whether item 50 reaches the user.
  // The two are separate because codes 3, 14 and 15 charge the user without handing over the item
  // at once.
  struct Case {
    u8 code;
    int text;
    bool costs, delivers;
  };
  for (Case c : {Case{1, 936344, false, false},
                 {3, 936349, true, false},
                 {4, 936346, true, true},
                 {14, 936552, true, false},
                 {15, 936488, true, false},
                 {16, 936591, false, false},
                 {0, 936332, true, true}}) {
    SCOPED_TRACE(int{c.code});
    // Without a fresh user, the 700 gold and the item 50 of an earlier case would leak into the
    // next one.
    ResetUser();
    wire.Receive(A_SHOP_BUY, c.code, Purchase(201, 50));
    // These two codes show their text late: it must be absent at first and present after 2.1
    // seconds.
    if (c.code == 3 || c.code == 15) {
      EXPECT_FALSE(Says(c.text));
      driver.Wait(2.1f);
    }
    EXPECT_TRUE(Says(c.text, Manage::Utility::GetItemData(201)->GetItemName()));
    // Only the gold may move, from 1000 to 700; cash and mileage stay at 1000 whatever the code.
    EXPECT_EQ(std::tuple(gold(), cash(), mileage()), std::tuple(c.costs ? 700 : 1000, 1000, 1000));
    EXPECT_EQ(bool(ItemManager::Inst().GetItemByUniqueID(50)), c.delivers);
  }
}

TEST_F(ShopHandlers, ABoughtPackWaitsForItsCards) {
  global.OnSend_R_SHOP_BUY(7, 1);
  EXPECT_EQ(wire.TakeBytes(R_SHOP_BUY), BodyBytes(7, u8{1}, Zeros(6)));
  // The answer to the purchase alone must not end the waiting. The screen goes away only with
  // `E_CARD_OPEN`, which brings the cards.
  wire.Receive(A_SHOP_BUY, u8{0}, Purchase(101, 0, true));
  EXPECT_TRUE(WaitingUI::main->isActive());
  // Card 20 names the player 99999 and is skipped, while card 21 behind it is still read in full.
  wire.Receive(E_CARD_OPEN, 101, u8{2}, DrawnCard(20, 99999), DrawnCard(21, TestCards::kCloser));
  EXPECT_FALSE(WaitingUI::main->isActive());
  EXPECT_FALSE(cards.FindCard(20));
  Ptr<PlayerBase> card = cards.FindCard(21);
  EXPECT_EQ(std::tuple(card->playerEnchant, card->skillUID, card->price, card->playStyle),
            std::tuple(4, 340011, 800, PlayStyle::BLUE));
  EXPECT_TRUE(MainUI::IsActiveUI(UI::CardDraft));
}

TEST_F(ShopHandlers, TheInventoryIsMarkedAsNewOnlyForItemsThatItShows) {
  wire.Receive(E_PACKAGE_OPEN, Package(301));
  EXPECT_FALSE(marks.GetActiveNoticeState(NoticeType::Inventory));
  // The changed balance proves that the message was handled, so the mark is not missing merely
  // because nothing happened. This package has to come first, as the mark would stay on after the
  // second one.
  EXPECT_EQ(std::tuple(gold(), cash()), std::tuple(4000, 1000));
  wire.Receive(E_PACKAGE_OPEN, Package(101));
  EXPECT_TRUE(marks.GetActiveNoticeState(NoticeType::Inventory));
}

TEST_F(ShopHandlers, DrawnStaffGetsEachOfItsStatsThatTheGameKnows) {
  // Two staff cards that differ only in their ids, 30 and 31, are followed by four stat entries of
  // card id, stat and value. Card 31 gets 2 and 3 for stat 9; the entry for card 99 and the one
  // for stat 200 are passed over.
  wire.Receive(E_STAFF_OPEN, 105, u8{2}, 1, 30, u8{0}, u8{1}, 1, 31, u8{0}, u8{1}, u8{4}, 31, u8{9}, u8{2}, 99, u8{9},
               u8{1}, 31, /*unknown*/ u8{200}, u8{1}, 31, u8{9}, u8{3});
  ASSERT_TRUE(StaffManager::Inst().FindCard(31));
  auto power = [](int id) { return StaffManager::Inst().FindCard(id)->GetStatValue(PlayerAddStat::B_Power); };
  // Card 30 got no extra stats, so the subtraction removes the value both share and leaves 2 + 3 =
  // 5.
  EXPECT_EQ(power(31) - power(30), 5);
}

TEST_F(ShopHandlers, AFinishedChainOfOffersGoesAwayWhenTheUserHasDismissedIt) {
  wire.Receive(E_SHOP_CHAIN_LIST, u8{0}, u8{0}, 60, u8{0});
  EXPECT_TRUE(Says(936359));
  for (bool isDismissed : {true, false}) {
    // The flag is static and outlives the test. The loop ends with false, so it is not left
    // switched on for later tests.
    ChainGoodsBoxUI::isCheckTodayDisable = isDismissed;
    wire.Receive(E_SHOP_CHAIN_LIST, u8{0}, u8{1}, 60, u8{1}, 7, u8{9}, PackageGoods());
    EXPECT_EQ(shop.IsExistGoodsList(GoodsCategory::Chain), !isDismissed);
  }
}

TEST_F(ShopHandlers, OutdatedOffersAreAskedForAgain) {
  wire.Receive(A_SHOP_DAILY_CARD_CHECK, u8{1});
  wire.Receive(A_SHOP_USER_PACKAGE_CHOICE_UPDATE, u8{4});
  wire.Receive(A_SHOP_USER_PACKAGE_CHOICE_UPDATE, u8{2});
  // Three messages lead to two requests, so just one of the two package messages, 4 or 2, asks for
  // the list again.
  EXPECT_THAT(wire.Sent(), testing::ElementsAre("R_SHOP_DAILY_CARD_LIST", "R_SHOP_USER_PACKAGE_LIST"));
}

TEST_F(ShopHandlers, APackageGrantedAtTheLoginIsAnnouncedWithoutAskingForTheList) {
  wire.Receive(A_IAP_VERIFY, u8{0}, 1701, 113, 0, 0, Zeros(1 + 3 * 4), 0, 0, 0, i64{1000}, u8{0}, Ascii{"own_growth.2"},
               Ascii{""}, 0);
  EXPECT_TRUE(Says(902024));
  // Other requests may go out here; only this one is ruled out.
  EXPECT_THAT(wire.Sent(), testing::Not(testing::Contains("R_SHOP_USER_PACKAGE_LIST")));
}

TEST_F(ShopHandlers, NewDailyCardsArePaidFromTheCurrentBalance) {
  wire.Receive(A_SHOP_DAILY_CARD_UPDATE_BUY, u8{0}, u8{0}, 300, i16{3}, i16{1}, u8{1}, 1001, u8{2}, u8{0}, i64{900}, 4,
               false);
  EXPECT_EQ(std::tuple(gold(), cash()), std::tuple(700, 1000));
  ASSERT_EQ(shop.todayPlayerList.size(), 1);
  Net::GProtocol::OnSend_R_SHOP_DAILY_CARD_CHECK(shop.todayPlayerList);
  // The request repeats the card as it was received, but without the 900 that came as an `i64`.
  EXPECT_EQ(wire.TakeBytes(R_SHOP_DAILY_CARD_CHECK), BodyBytes(u8{1}, 1001, u8{2}, u8{0}, 4, false));
}

TEST_F(ShopHandlers, CardsOfferedByAnAgentHaveTheirSlotAsIdAndAreNotOwned) {
  Net::DraftAgentInfo info;
  Ptr<GoodsData> goods;
  PacketRead in = Body(u8{0}, 7, u8{2}, 60, u8{1}, u8{4}, 1001, u8{3}, u8{0}, u8{1}, 0, i64{900}, true);
  ASSERT_TRUE(Net::GProtocol::OnRecv_A_AGENT_INFO(in, info, goods).isOK());
  Net::GProtocol::OnSend_R_AGENT_UPDATE(7, info.protectCards);
  // Slot 4 goes back as the card's id. The price of 900 is left out, and the flag that came as
  // true goes out as false.
  EXPECT_EQ(wire.TakeBytes(R_AGENT_UPDATE), BodyBytes(7, u8{1}, u8{4}, 1001, u8{3}, u8{0}, u8{1}, 0, false, u8{30}));
  // The offered card must not join the user's own cards, where its slot number could be taken for
  // the id of a real card.
  EXPECT_EQ(cards.cardCount(), 3);
}

}  // namespace
