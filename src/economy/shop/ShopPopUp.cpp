#include "economy/shop/ShopPopUp.h"

#include "app/frame/AppScene.h"
#include "app/frame/Config.h"
#include "app/frame/GameSetting.h"
#include "app/sound/AppSound.h"
#include "app/tables/constants/GameCommonTBL.h"
#include "economy/MoneyUtility.h"
#include "economy/events/BannerManager.h"
#include "economy/shop/GoodsListMessages.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/IClubPurse.h"
#include "economy/shop/ShopPopUpUI.h"
#include "economy/shop/chain/ChainGoodsBoxUI.h"
#include "economy/shop/special/SpecialItemBoxUI.h"
#include "economy/shop/today/TodayPlayerMessages.h"
#include "engine/scene/World.h"
#include "engine/ui/Panel.h"
#include "platform/ServiceModule.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"
#include "ui/screens/WaitingUI.h"

namespace {

constexpr StringId kStoreNotReady{999048}, kShop{936392};
constexpr const char* kShopRefresh = "Shop";

/// Asks the server for offers that have a box of their own; false for a category that the shop lists itself.
bool OpenOffers(GoodsCategory category) {
  switch (category) {
    case GoodsCategory::ComebackPakage:
      Net::GProtocol::OnSend_R_SHOP_COMEBACK_LIST();
      return true;
    case GoodsCategory::Monthly:
      Net::GProtocol::OnSend_R_SHOP_MONTHLY_LIST();
      return true;
    case GoodsCategory::Chain:
      ChainGoodsBoxUI::isCheckTodayDisable = false;
      Net::GProtocol::OnSend_N_SHOP_CHAIN_LIST();
      return true;
    case GoodsCategory::MissionPackage:
      if (GameCommonTBL::GetData(GameCommonData::SHOPDIRECT_ON_OFF) == 1)
        SpecialItemBoxUI::Open(SpecialItemBoxUI::Tab::MissionPackage);
      return true;
    case GoodsCategory::Special:
      Net::GProtocol::OnSend_R_SHOP_SPECIAL_LIST();
      return true;
    case GoodsCategory::PremiumService:
      SpecialItemBoxUI::Open(SpecialItemBoxUI::Tab::PremiumService);
      return true;
    default:
      return false;
  }
}

/// Shows the packages whose contents the user chooses and, in front of them, the special offers. Does nothing if the
/// user has already closed the special offers today. Despite its name, `loginDate` is the day of the month on which
/// they last did so.
void PresentDaysOffers() {
  if (GameSetting::loginDate == DateTime::Now().day()) return;
  Net::GProtocol::OnSend_R_SHOP_USER_PACKAGE_LIST();
  Net::GProtocol::OnSend_R_SHOP_SPECIAL_LIST();
}

/// A made-up product that leads to the publisher's page, where users earn diamonds.
Ptr<GoodsData> OfferWall() {
  constexpr StringId kOfferWall{936121};
  auto goods = MakePtr<GoodsData>();
  goods->goodsID = -1;
  goods->category = GoodsCategory::Charge;
  goods->itemUID = Manage::App::Utility::GetDefaultCPIShopItemID();
  goods->tagType = GoodsTagType::Green;
  goods->tagText = Text(kOfferWall).str();
  goods->isBackground = true;
  goods->backGroundType = 1;
  goods->eventType = GoodsEventType::FreeForce;
  goods->limitCount = 1;
  goods->slotData = {{.saleCount = 1}};
  return goods;
}

bool HasOfferWall() {
  return Config::isQSL() && GameCommonTBL::GetData(GameCommonData::CPI_ON_OFF) == 1 &&
         ServiceModule::GetOfferwallState();
}

}  // namespace

bool ShopPopUp::IsOpenShopBySceneType() {
  if (AppScene::sceneType() != SceneType::GamePlayScene) return true;
  CloseBox();
  return false;
}

void ShopPopUp::Open(GoodsCategory mainCategory, int subCategory) {
  if (!IsOpenShopBySceneType()) return;
  GoodsManager& shop = GoodsManager::Inst();
  if (Config::isQSL() && !shop.IsInitializedIAP()) {
    MessageBoxUI::Open({.msg = kStoreNotReady});
    shop.SetUpStore();
  } else {
    shop.ShopOpen([=] { OnOpen(mainCategory, subCategory); });
  }
  MainBottomUI::CheckScene(AppScene::sceneType(), AppScene::Inst().subSceneType);
}

void ShopPopUp::Offer(const Text& question, GoodsCategory mainCategory, int subCategory, const Text& title) {
  MessageBoxUI::Ask({.notiType = NotiType::Question, .title = title, .msg = question},
                    [=] { Open(mainCategory, subCategory); });
}

void ShopPopUp::OnOpen(GoodsCategory mainCategory, int subCategory) {
  if (!IsOpenShopBySceneType()) return;
  if (MainUI::IsActiveUI(UI::ShopPopup)) return OpenCategory(mainCategory, subCategory);
  auto ui = MainUI::ActiveUI<ShopPopUpUI>(UI::ShopPopup, "Shop/ShopPopUpUI");
  if (!ui) return;
  Inst = std::make_unique<ShopPopUp>(ui);
  GoodsManager::Inst().SetUpStore();
  bool hasOwnBox = Inst->ChangeCategory(mainCategory, subCategory);
  Net::GProtocol::OnSend_R_SHOP_EVENT();
  // The day's offers would cover the box that the user has asked for.
  if (!hasOwnBox) PresentDaysOffers();
}

ShopPopUp::ShopPopUp(const Ref<ShopPopUpUI>& ui) : sceneUI(ui) {
  ui->onClick_Toggle = {this, &ShopPopUp::OnClick_Toggle};
  ui->onClick_ChildToggle = {this, &ShopPopUp::OnClick_ChildToggle};
  ui->onClick_Offers = {this, [](GoodsCategory category) { OpenOffers(category); }};
  ui->onClick_Close = {this, &ShopPopUp::Close};
  BorrowBars();
  RegisterRefreshes();
}

void ShopPopUp::BorrowBars() {
  topBar_ = MainTopUI::GetState();
  bottomBar_ = MainBottomUI::GetState();
  int depth = sceneUI->object().Get<Panel>()->depth() + 2;
  MainTopUI::Active(true, {}, kShop, {this, &ShopPopUp::Close}, depth);
  MainBottomUI::Active(MainBottomUI::Type::Default, {this, &ShopPopUp::Close}, depth);
  MainTopUI::SetGuideButton(false);
}

void ShopPopUp::RegisterRefreshes() {
  auto on = [&](RefreshType type, Callback<> action) { RefreshUI::Register(kShopRefresh, type, std::move(action)); };
  on(RefreshType::Shop_ReqeustList, {this, &ShopPopUp::DisplayShopList});
  on(RefreshType::Shop_TodayPlayer, [] { Net::GProtocol::OnSend_R_SHOP_DAILY_CARD_LIST(); });
  on(RefreshType::Shop_TodayPlayerRefresh, {this, &ShopPopUp::ShowTodayPlayers});
  on(RefreshType::Shop_Buy, {this, [this] { Net::GProtocol::OnSend_R_SHOP_LIST(category_); }});
  on(RefreshType::Attendance, {this, &ShopPopUp::AskAgain});
  on(RefreshType::Club_Join, {this, &ShopPopUp::OnClubChanged});
  on(RefreshType::Shop_EventTag, {sceneUI.get(), &ShopPopUpUI::AdjustEventTag});
  on(RefreshType::SpacialBanner_Close, {this, [this] { sceneUI->SetSpacialShop(nullptr); }});
}

void ShopPopUp::AskAgain() {
  Net::GProtocol::OnSend_R_SHOP_LIST(category_);
  if (MainUI::IsActiveUI(UI::UserPackageBoxUI)) Net::GProtocol::OnSend_R_SHOP_USER_PACKAGE_LIST();
  if (MainUI::IsActiveUI(UI::SpecialItemBoxUI)) {
    Net::GProtocol::OnSend_R_SHOP_SPECIAL_LIST();
    Net::GProtocol::OnSend_R_SHOP_MISSION_LIST();
  }
  if (MainUI::IsActiveUI(UI::ChainGoodsBoxUI)) Net::GProtocol::OnSend_N_SHOP_CHAIN_LIST();
}

void ShopPopUp::OnClubChanged() {
  sceneUI->ShowClubTab();
  if (category_ == GoodsCategory::Club && !IClubPurse::main->isJoin()) OnClick_Toggle(GoodsCategory::Hot);
}

void ShopPopUp::OpenCategory(GoodsCategory mainCategory, int subCategory) {
  if (Inst && MainUI::IsActiveUI(UI::ShopPopup)) Inst->ChangeCategory(mainCategory, subCategory);
}

/// Opens the shop once the scene below has got the server's answers. Before that, the scene would still replace the
/// shop's bars by its own.
static void OpenOnceAnswered(SceneType below, GoodsCategory category, int subCategory) {
  if (AppScene::sceneType() != below) return;
  if (!WaitingUI::main->isActive()) return ShopPopUp::Open(category, subCategory);
  World::Inst().Post([=] { OpenOnceAnswered(below, category, subCategory); });
}

void ShopPopUp::ReopenOnBack() {
  if (!Inst) return;
  AppScene::ReopenOnBack([below = AppScene::sceneType(), category = Inst->category_, subCategory = Inst->subCategory_] {
    OpenOnceAnswered(below, category, subCategory);
  });
}

bool ShopPopUp::ChangeCategory(GoodsCategory mainCategory, int subCategory) {
  bool hasOwnBox = OpenOffers(mainCategory);
  subCategory_ = hasOwnBox ? 0 : subCategory;
  GoodsCategory tab = hasOwnBox ? GoodsCategory::Hot : mainCategory;
  tab == category_ ? DisplayShopList() : OnClick_Toggle(tab);
  return hasOwnBox;
}

void ShopPopUp::OnClick_Toggle(GoodsCategory category) {
  if (category == category_) return;
  category_ = category;
  sceneUI->SelectTab(category);
  sceneUI->ClearGoods();
  Net::GProtocol::OnSend_R_SHOP_LIST(category);
}

void ShopPopUp::OnClick_ChildToggle(int subCategory) {
  subCategory_ = subCategory;
  DisplayShopList();
}

void ShopPopUp::DisplayShopList() {
  std::vector<Ptr<GoodsData>> goods = GoodsManager::Inst().GetGoodsList(category_);
  std::erase_if(goods, [](const auto& one) { return one->isSaleOver(); });
  if (category_ == GoodsCategory::Charge && HasOfferWall()) goods.insert(goods.begin(), OfferWall());

  std::set<int> tabs;
  for (const auto& one : goods) {
    if (one->subCategory >= 0) tabs.insert(one->subCategory);
  }
  if (!tabs.empty() && !tabs.contains(subCategory_)) subCategory_ = *tabs.begin();
  sceneUI->ShowSubTabs(category_, tabs, subCategory_);
  std::erase_if(goods, [&](const auto& one) { return one->subCategory >= 0 && one->subCategory != subCategory_; });
  ShowTodayPlayers();
  sceneUI->ShowGoods(std::move(goods));
  sceneUI->ApplyAdvertisement(category_ == GoodsCategory::Hot);
  sceneUI->SetSpacialShop(BannerManager::Inst().GetSpacialBannerData(BannerSpacialData::E_BANNER_TYPE::E_ROSTER_PACK));
}

void ShopPopUp::ShowTodayPlayers() {
  sceneUI->SetTodayPlayerUI(category_ == GoodsCategory::Hot ? GoodsManager::Inst().todayplayerGoods() : nullptr);
}

void ShopPopUp::Check_EventGoods(int goodsID) {
  if (Inst && GoodsManager::Inst().GetGoodsData(goodsID)) Inst->sceneUI->RefreshGoods();
}

void ShopPopUp::Check_ChainGoods(int goodsID) {
  Ptr<GoodsData> goods = GoodsManager::Inst().GetGoodsData(goodsID);
  if (Inst && goods && goods->category == GoodsCategory::Chain) ChainGoodsBoxUI::Refresh();
}

void ShopPopUp::Forget() {
  Inst = nullptr;
  RefreshUI::Remove(kShopRefresh);
}

void ShopPopUp::CloseBox() {
  if (Inst) Inst->Close();
}

void ShopPopUp::Close() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  std::unique_ptr<ShopPopUp> closed = std::move(Inst);
  RefreshUI::Remove(kShopRefresh);
  MainUI::InactiveUI(UI::ShopPopup);
  MainTopUI::Restore(topBar_);
  MainBottomUI::Restore(bottomBar_);
  MainBottomUI::CheckScene(AppScene::sceneType(), AppScene::Inst().subSceneType);
  RefreshUI::Action(RefreshType::Shop_Close);
}
