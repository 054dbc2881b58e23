#include "economy/events/BannerManager.h"
#include "tests/support/GameTest.h"

namespace {

struct BannerTest : GameTest {
  BannerTest() {
    DateTime::SetNow(DateTime(2027, 3, 1, 12));
    banners.Initialize();
  }
  ~BannerTest() override {
    banners.Initialize();
    DateTime::SetNow({});
  }

  static ExpireTimer In(int seconds) {
    ExpireTimer timer;
    timer.Active(seconds);
    return timer;
  }
  std::vector<int> Offers() {
    std::vector<int> ids;
    auto isHere = [](const DirectBannerData& offer) { return offer.openSceneCode == 100; };
    for (const DirectBannerData& offer : banners.GetGoodsList(isHere)) ids.push_back(offer.uIDx);
    return ids;
  }
  void Offer(int id, GoodsEventType kind, int bought, int seconds, int16_t place = 100) {
    DirectBannerData offer;
    offer.uIDx = id;
    offer.openSceneCode = place;
    offer.eventType = kind;
    offer.remainCount = bought;
    offer.remainMaxCount = 2;
    offer.expireTimer = In(seconds);
    banners.Add(offer);
  }

  BannerManager& banners = BannerManager::Inst();
};

TEST_F(BannerTest, OnlyWhatCanStillBeBoughtHereIsOffered) {
  using enum GoodsEventType;
  Offer(1, Period, 0, 60);
  Offer(2, Period, 0, 0);
  Offer(3, PersonalCount, 1, 0);
  Offer(4, TotalCount, 2, 60);
  Offer(5, Free_Item, 2, 0);
  Offer(6, Period, 0, 60, 300);
  EXPECT_EQ(Offers(), (std::vector{1, 3, 5}));
  DateTime::MoveNow(TimeSpan::FromMinutes(2));
  EXPECT_EQ(Offers(), (std::vector{3, 5}));
}

TEST_F(BannerTest, AHiddenOfferIsBackTheNextDay) {
  Offer(1, GoodsEventType::Free_Item, 0, 0);
  BannerManager::OnTodayDisiable(1);
  EXPECT_TRUE(Offers().empty());
  DateTime::SetNow(DateTime(2027, 3, 2));
  EXPECT_EQ(Offers(), std::vector{1});
}

TEST_F(BannerTest, APictureBannerIsShownInTheUsersLanguageUntilItEnds) {
  BannerData banner{.uIDx = 7, .bannername = "banner_growth", .expireTimer = In(60)};
  banners.Add(banner);
  banners.Add(BannerData{.uIDx = 8});
  auto list = banners.GetGoodsList(BannerManager::OpenCheck<BannerData>());
  ASSERT_EQ(list.size(), 1);
  EXPECT_EQ(list[0].textureName(), "banner_growth_ENG");
  EXPECT_TRUE(list[0].GetTexture());
  EXPECT_FALSE(BannerData().GetTexture());
}

TEST_F(BannerTest, AnEndedSaleGivesWayToTheNext) {
  using enum BannerSpacialData::E_BANNER_TYPE;
  banners.Add(BannerSpacialData{.type = E_ROSTER_PACK, .itemID = 1});
  banners.Add(BannerSpacialData{.type = E_BIG_SALE, .expireTimer = In(60), .itemID = 2});
  banners.Add(BannerSpacialData{.type = E_ROSTER_PACK, .expireTimer = In(60), .itemID = 3});
  EXPECT_EQ(banners.GetSpacialBannerData(E_ROSTER_PACK)->itemID, 3);
  banners.ClearSpacialBanner(E_ROSTER_PACK);
  banners.ClearSpacialBanner(E_ROSTER_PACK);
  EXPECT_FALSE(banners.GetSpacialBannerData(E_ROSTER_PACK));
}

}  // namespace
