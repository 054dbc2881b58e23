#include "app/frame/ConfigJson.h"
#include "app/frame/GameSetting.h"
#include "economy/shop/GoodsManager.h"
#include "economy/store/IAP.h"
#include "economy/store/PurchaseManager.h"
#include "net/GlobalProtocol.h"
#include "tests/platform/PlatformTest.h"
#include "ui/boxes/MessageBoxUI.h"
#include "user/UserBase.h"

using Fakes::Fault;
using testing::ElementsAre;
using testing::IsEmpty;
using VaspManager::iap;

namespace {

struct StoreTest : PlatformTest {
  StoreTest() {
    user.Initialize();
    user.lstMonthlyData.clear();
    user.lstPremiumServiceData.clear();
    SetUpStore();
  }
  int SetUpStore() {
    int code = 1;
    VaspManager::Initialize([&](const Brackwood::Result& result) { code = result.errorCode; });
    driver.Frames(2);
    return code;
  }
  static std::vector<uint8_t> Check(uint8_t result, std::string_view itemID, int pass = 0, int service = 0) {
    return BodyBytes(result, 77, 111, 0, 0, uint8_t{0}, 0, 0, 0, pass, service, 3600, int64_t{500}, uint8_t{0},
                     Ascii{itemID}, Ascii{""}, 0);
  }
  void Receive(std::vector<uint8_t> body) {
    PacketRead in(std::move(body));
    GlobalProtocol::OnRecvMessage(PROTOCOL_TYPE::A_IAP_VERIFY, in);
  }
  int64_t cash() const { return user.GetMoney(E_GAME_MONEY::eGM_CASH); }

  UserBase& user = UserBase::Inst();
};

TEST_F(StoreTest, SetUpReportsWhyItFailed) {
  Log::Capture quiet;
  EXPECT_EQ(SetUpStore(), 0);
  Fakes::Fail(Fault::ManyMarkets);
  EXPECT_EQ(SetUpStore(), -9999);
  Fakes::Fail(Fault::StoreInit);
  EXPECT_EQ(SetUpStore(), ToInt(Sdk::ErrorCode::Network));
}

TEST_F(StoreTest, PricesInWonMayCarryTheSurtax) {
  GameSetting::Language = GameSetting::LANGUAGE::KOR;
  EXPECT_FALSE(iap->ProductInfo("diamonds_100.2"));
  iap->GetProducts({});
  driver.Frames(2);
  ASSERT_TRUE(iap->ProductInfo("diamonds_100.2"));
  auto product = *iap->ProductInfo("diamonds_100.2");
  EXPECT_EQ(product.GetUseMoney(true), "KRW1,200");
  Brackwood::Service::Patch::appConfig.emplace().KRWTax = true;
  EXPECT_EQ(product.GetUseMoney(true), "KRW1,320");
  EXPECT_EQ(product.GetUseMoney(false), product.dispAmount);
  product.price = "free";
  EXPECT_EQ(product.GetUseMoney(true), product.dispAmount);
  Brackwood::Service::Patch::appConfig.reset();
}

TEST_F(StoreTest, EveryScreenThatWaitsForThePricesIsNotified) {
  std::string heard;
  auto open = [&](char name) {
    GoodsManager::Inst().ShopOpen([&heard, name] { heard += name; },
                                  [&heard, name] { heard += char(name + 'A' - 'a'); });
  };
  open('a');
  open('b');
  EXPECT_TRUE(MainUI::IsActiveUI(UI::Waiting));
  driver.Frames(3);
  Fakes::Fail(Fault::Shop);
  open('c');
  driver.Frames(3);
  EXPECT_EQ(heard, "abC");
  EXPECT_FALSE(MainUI::IsActiveUI(UI::Waiting));
}

TEST_F(StoreTest, GameMoneyMustCoverThePrice) {
  auto goods = MakePtr<GoodsData>();
  goods->buyMethod = GoodsBuyMethod::Gold;
  goods->slotData = {{.salePrice = 100}};
  user.Point_Change(99);
  EXPECT_FALSE(PurchaseManager::Purchase(goods));
  EXPECT_TRUE(Says(936352));
  user.Point_Change(100);
  goods->selSlotIndex = 1;
  EXPECT_FALSE(PurchaseManager::Purchase(goods));
  EXPECT_THAT(wire.Sent(), IsEmpty());
  goods->selSlotIndex = 0;
  EXPECT_TRUE(PurchaseManager::Purchase(goods));
  EXPECT_THAT(wire.Sent(), ElementsAre("R_SHOP_BUY"));
}

TEST_F(StoreTest, APaymentThatFailsIsExplainedAndNeverChecked) {
  for (auto [button, fault, text] : {std::tuple{0, Fault::Shop, 936396},
                                     {1, Fault::Shop, 936397},
                                     {2, Fault::Purchase, 936397},
                                     {2, Fault::BadReceipt, 936397}}) {
    Fakes::Fail(fault);
    GoodsManager::Inst().Purchase("qsl.diamonds_100");
    EXPECT_EQ(wire.TakeBytes(PROTOCOL_TYPE::R_IAP_INIT),
              BodyBytes(Ascii{"4711"}, Ascii{"qsl.diamonds_100"}, Ascii{"diamonds_100.2"}, Ascii{""}));
    auto in = Body(uint8_t{0}, 0, Ascii{""}, Ascii{"qsl.diamonds_100"});
    GlobalProtocol::OnRecvMessage(PROTOCOL_TYPE::A_IAP_INIT, in);
    Choose(button);
    EXPECT_TRUE(Says(text)) << NameOf(fault);
    EXPECT_FALSE(MainUI::IsActiveUI(UI::Waiting));
    EXPECT_THAT(wire.Sent(), IsEmpty());
    MessageBoxUI::Close();
  }
}

TEST_F(StoreTest, OnlyACompleteAnswerGrantsAPurchase) {
  Receive(Check(2, ""));
  EXPECT_FALSE(HasBox());
  Receive(Check(1, "diamonds_100.2"));
  EXPECT_TRUE(Says(936487));
  std::vector<uint8_t> cut = Check(0, "diamonds_100.2");
  cut.pop_back();
  EXPECT_THROW(Receive(cut), GameError);
  EXPECT_EQ(cash(), 0);

  Receive(Check(0, "monthly_pass.2", 1, 1));
  EXPECT_EQ(cash(), 500);
  EXPECT_EQ(Count(user.lstMonthlyData), 1);
  EXPECT_THAT(user.lstPremiumServiceData, IsEmpty());
  EXPECT_TRUE(Says(936383));
}

TEST_F(StoreTest, APurchaseAdvancesItsChainOfOffers) {
  auto goods = MakePtr<GoodsData>();
  goods->goodsID = 77;
  goods->category = GoodsCategory::Chain;
  GoodsManager::Inst().AddGoods(goods);
  GoodsManager::Inst().InitChainGoods(1, 60);
  Receive(Check(0, "rookie_bundle.2"));
  EXPECT_EQ(GoodsManager::Inst().chainGoods.purchaseCount, 2);
  EXPECT_TRUE(Says(936384));
  GoodsManager::Inst().Destroy();
}

}  // namespace
