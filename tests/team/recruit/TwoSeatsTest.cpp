#include "economy/market/AuctionAppUtility.h"
#include "economy/market/AuctionManager.h"
#include "engine/services/Preferences.h"
#include "team/recruit/widgets/AuctionListUI.h"
#include "tests/team/recruit/MarketFixture.h"
#include "ui/boxes/MessageUI.h"
#include "ui/notice/NoticeMarkManager.h"

namespace {

/// Two users who take turns at playing.
class TwoSeats : public MarketRoad {
 protected:
  static constexpr const char *kSeller = "Ann", *kBuyer = "Ben";

  TwoSeats() {
    peers.user.accountID = kSeller;
    StandIn::User& buyer = peers.users.EditAccount(kBuyer);
    buyer.CreateTeam("Bears", 2, 1);
    buyer.gold = peers.user.gold;
    buyer.guidesRead = peers.user.guidesRead;
  }

  void TakeTheSeatOf(const char* account) {
    Preferences::SetString("isAuthorized_17", "true");
    Preferences::SetString("vid_17", account);
    // Hides the last message to the other user.
    MessageUI::Break();
    SignIn();
  }
  StandIn::User& user(const char* account) { return peers.users.EditAccount(account); }
};

TEST_F(TwoSeats, OneUserSellsACardToTheOther) {
  TakeTheSeatOf(kSeller);
  Tap("Btn_Scout");
  Tap("Btn_Auction");
  Tap("toggle_Page.1");
  StandIn::Card card = peers.user.cards.at(AuctionManager::Inst().registUID);
  Tap("uiRegist/button_Regist");
  Tap("padHigh");
  int64_t sellersGold = gold();
  Tap("Btn_List");
  Tap("go_1stBtn");
  int64_t fee = sellersGold - gold();

  TakeTheSeatOf(kBuyer);
  Auction::App::Utility::OnAuctonMove(card.playerID);
  UntilScene(SceneType::PlayerRecruitScene);
  UntilAnswered();
  Frames(16);
  const StandIn::Listing listing = peers.users.CommonsOf<StandIn::Listing>().all().begin()->second;
  auto offers = StandIn::Market(peers, user(kBuyer).userKey).OffersOf(card.playerID);
  auto hers = std::ranges::find(offers, listing.price, &StandIn::MarketOffer::price);
  Tap(Row("uiPlayerPriceList", int(hers - offers.begin())));
  SavePictures("BuyFromAUser");
  Tap("button_Recruit");
  AnswerBox();
  UntilAnswered();
  EXPECT_EQ(driver.Get<AuctionListUI>("uiPlayerValueList")->selected()->price, 0) << "she had the only one";
  EXPECT_EQ(user(kBuyer).gold, sellersGold - listing.price);
  EXPECT_EQ(gold(), user(kBuyer).gold);
  ASSERT_EQ(user(kBuyer).Of<StandIn::Mails>().held.size(), 1u);
  EXPECT_EQ(user(kBuyer).Of<StandIn::Mails>().held[0].player.playerID, card.playerID);

  TakeTheSeatOf(kSeller);
  SavePictures("SoldWhileAway");
  EXPECT_EQ(NoticeMarkManager::Inst().GetNotiData(NoticeType::Auction), 1);
  Tap("Btn_Scout");
  SavePictures("SoldInTheLobby");
  EXPECT_EQ(driver.TextOf("uiAuction/label_Desc.1"), "1");
  Tap("Btn_Auction");
  Tap("toggle_Page.1");
  Tap("button_RegistRecord");
  Tap("button_Success");
  Tap("go_1stBtn");
  EXPECT_EQ(gold(), sellersGold - fee + listing.price - listing.price / 10);
  EXPECT_EQ(gold(), user(kSeller).gold);
  EXPECT_FALSE(user(kSeller).cards.contains(card.uniqueID));
}

}  // namespace
