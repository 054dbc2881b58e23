#include "menu/home/MainMenuScene.h"

#include "app/frame/AppScene.h"
#include "app/frame/GameSetting.h"
#include "app/sound/AppSound.h"
#include "app/tables/common/CommonMainBannerTBL.h"
#include "cards/collection/CollectionManager.h"
#include "cards/rosters/RosterManager.h"
#include "economy/ads/ADRewardBoxUI.h"
#include "economy/ads/AdManager.h"
#include "economy/ads/AdMessages.h"
#include "economy/ads/RewardedVideoPlugin.h"
#include "economy/events/BannerManager.h"
#include "economy/events/EventMessages.h"
#include "economy/items/exchange/ItemExchangeMessages.h"
#include "economy/items/roulette/RouletteManager.h"
#include "economy/shop/GoodsListMessages.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/LocalPush.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/services/Platform.h"
#include "menu/home/NewComBackMissionUI.h"
#include "menu/tutorial/TutorialManager.h"
#include "platform/ServiceModule.h"
#include "platform/publisher/VaspManager.h"
#include "platform/sdk/Publisher.h"
#include "platform/social/Social.h"
#include "social/attendance/AttendanceMessages.h"
#include "social/club/ClubManager.h"
#include "social/ticker/BroadCastManager.h"
#include "social/ticker/BroadCastMessages.h"
#include "team/badges/TeamAbilityMessages.h"
#include "team/badges/TeamAbilityUtility.h"
#include "team/roster/RosterUtility.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/links/AppMove.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"
#include "user/UserBase.h"

SCENE("MainMenuScene", MainMenuScene)

namespace {

using BTN = MainMenuSceneUI::BTN;

constexpr StringId kTryAgain{933110};

struct SceneRoute {
  BTN button;
  SceneType scene;
  int subType = 0;
  bool force = false;
};

constexpr SceneRoute kSceneRoutes[] = {
    {BTN::Monster, SceneType::MonsterScene},
    {BTN::Exchange, SceneType::MailBoxScene, 2, true},
    {BTN::Inventory, SceneType::MailBoxScene, 1, true},
    {BTN::Mail, SceneType::MailBoxScene, 0, true},
    {BTN::PlayMode, SceneType::GameModeScene},
    {BTN::Legend, SceneType::LegendScene},
    {BTN::Scout, SceneType::PlayerRecruitScene},
    {BTN::TeamManagement, SceneType::TeamManageScene},
    {BTN::Friend, SceneType::FriendScene},
    {BTN::Capsule, SceneType::CapsuleScene},
    {BTN::Mission, SceneType::MissionScene},
    {BTN::Roulette, SceneType::RouletteScene},
};

constexpr std::pair<BTN, GoodsCategory> kShopRoutes[] = {
    {BTN::SpecialShop, GoodsCategory::Special}, {BTN::Shop, GoodsCategory::Hot},
    {BTN::StarShop, GoodsCategory::Charge},     {BTN::MileageShop, GoodsCategory::Mileage},
    {BTN::Montyly, GoodsCategory::Monthly},     {BTN::PremiumService, GoodsCategory::PremiumService},
    {BTN::ChainShop, GoodsCategory::Chain},     {BTN::MissionPackage, GoodsCategory::MissionPackage},
};

constexpr const char* kMainMenuRefresh = "MainMenu";
constexpr int kWebEventView = 992028;

}  // namespace

Ref<MainMenuScene> MainMenuScene::Current() { return dynamic_cast<MainMenuScene*>(AppScene::scene()); }

void MainMenuScene::OnStart() {
  AppScene::Push(this);
  AppSound::PlayRandomBGM();
  RefreshUI::Clear();
  Initialize();
}

void MainMenuScene::OnDestroy() {
  RefreshUI::Remove(kMainMenuRefresh);
  sceneProtocol.Destroy();
  MainUI::CleanUIs();
}

void MainMenuScene::Initialize() {
  sceneUI = MainUI::ActiveUI<MainMenuSceneUI>(UI::MainMenuScene, "MainMenu/MainMenuSceneUI");
  sceneUI->SetMyTeamInfo(UserBase::Inst());
  ShowClub();
  sceneUI->onClickAction = {this, &MainMenuScene::OnClickAction};
  MainBottomUI::Active(MainBottomUI::Type::Main, {this, &MainMenuScene::OnOption});
  MainTopUI::Active(false);

  sceneProtocol.Initialize(*this);

  if (GameSetting::loginDate != DateTime::Now().day() && !VaspManager::isEmergency) {
    Brackwood::Wrapper::LocalPush::DeleteTrainingPush();
    VaspManager::InitRomotePush();
  }
  CollectionManager::Inst().CheckingCardLineup();
  Manage::Utility::CheckNoticeMark_Collection();
  Manage::Utility::CheckNoticeMark_Roulette();
  TutorialManager::Inst().bForceTutorialTry = false;
  RegisterRefreshes();
  if (Sdk::publisher) Sdk::publisher->isEngagementReady = true;
  SendPacket();
}

void MainMenuScene::ShowClub() {
  const ClubManager& club = ClubManager::Inst();
  sceneUI->SetMyClubInfo(club.isJoin() ? club.myMemberInfo.get() : nullptr);
}

void MainMenuScene::RegisterRefreshes() {
  MainTopUI::onMoneyRefreshed = {this, &MainMenuScene::Adjust_MoneyInfo};
  RefreshUI::Register(kMainMenuRefresh, RefreshType::Shop_Close, {this, &MainMenuScene::Adjust_UserProperty});
  RefreshUI::Register(kMainMenuRefresh, RefreshType::SpacialBanner_Close, {this, &MainMenuScene::RefreshLimitShop});
  RefreshUI::Register(kMainMenuRefresh, RefreshType::Main_HotGoodsNotice,
                      {sceneUI.get(), &MainMenuSceneUI::RefreshNotice});
  RefreshUI::Register(kMainMenuRefresh, RefreshType::Club_Join, {this, &MainMenuScene::ShowClub});
  RefreshUI::Register(kMainMenuRefresh, RefreshType::Club_WarEvent, {sceneUI.get(), &MainMenuSceneUI::RefreshClubWar});
  RefreshUI::Register(kMainMenuRefresh, RefreshType::Main_WebEvent, {sceneUI.get(), &MainMenuSceneUI::OnServerEvents});
}

void MainMenuScene::SendPacket() {
  Net::GProtocol::OnSend_N_DAILY_UPDATE();
  if (!GoodsManager::Inst().IsExistGoodsList(GoodsCategory::Hot))
    Net::GProtocol::OnSend_R_SHOP_LIST(GoodsCategory::Hot);
  if (BroadCastManager::Inst().m_RefreshTimer.isExpire()) Net::GProtocol::OnSend_R_NOTICE_BOARD();
  Net::GProtocol::OnSend_R_ITEM_EXCHANGE_INFO();
  Ptr<Roster> rosterA = RosterManager::Inst().FindRoster(1), rosterB = RosterManager::Inst().FindRoster(2);
  if (TeamAbility::Utility::SyncTeamAbilityDeck(rosterA, rosterB)) {
    Net::GProtocol::OnSend_R_TEAM_ABILITY_ALL_REGIST(rosterA, rosterB);
  }
  Net::GProtocol::OnSend_R_SERVER_EVENT_INFO();
}

bool MainMenuScene::OnBack() {
  VaspManager::ShowExitView();
  return true;
}

void MainMenuScene::OnOption() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  AppScene::Load(SceneType::OptionScene);
}

void MainMenuScene::OnClickAction(BTN btn, const CommonMainBannerData* banner) {
  if (auto* route = FindIf(kSceneRoutes, [&](const SceneRoute& one) { return one.button == btn; })) {
    route->force ? AppScene::ForceLoad(route->scene, route->subType) : AppScene::Load(route->scene, route->subType);
  }
  if (auto* route = FindIf(kShopRoutes, [&](const auto& one) { return one.first == btn; })) {
    ShopPopUp::Open(route->second);
  }
  switch (btn) {
    case BTN::Notice:
      ServiceModule::ShowNotice();
      break;
    case BTN::EventPopup:
      Net::GProtocol::OnSend_R_EVENT_POPUP_INFO(ToInt(GameSetting::Language), 0);
      break;
    case BTN::AttendanceCheck:
      Net::GProtocol::OnSend_R_ATTENDANCE_INFO();
      break;
    case BTN::NewComeBackUser:
      NewComBackMissionUI::Open();
      break;
    case BTN::Advertisement:
      if (!OfferAdvert()) return;
      break;
    case BTN::Google:
      OnClickGames();
      break;
    case BTN::Achievement:
      Brackwood::Social::Social::Inst().ShowAchievementsUI();
      break;
    case BTN::Club:
      AppScene::Load(SceneType::ClubScene, ClubManager::Inst().isJoin() ? 0 : 1);
      break;
    case BTN::WebEvent:
      ServiceModule::ShowCustomView(kWebEventView);
      break;
    case BTN::Banner:
      OnClickBanner(banner);
      break;
    case BTN::NewUser:
      Net::GProtocol::OnSend_R_SHOP_COMEBACK_LIST();
      break;
    default:
      break;
  }
  AppSound::PlayUISound(UIEffectSound::Ok);
}

void MainMenuScene::OnClickBanner(const CommonMainBannerData* data) {
  if (!data) return;
  if (data->linkCode >= 1) {
    AppMove::Action(data->linkCode, data->linkSubCode);
  } else {
    Platform::Inst().OpenUrl(data->linkURL);
  }
}

bool MainMenuScene::OfferAdvert() {
  constexpr StringId kNextGiftIn{965019};
  Ptr<const ADTimeLimitData> limit = AdManager::Inst().GetTimeLimitData(ADTIMELIMIT::Main);
  if (limit && !limit->remainTimer.isExpire()) {
    MessageBoxUI::Open({.msg = kNextGiftIn}, {.timer = limit->remainTimer});
    return false;
  }
  if (limit) ADRewardBoxUI::Open(limit->itemUID, {this, &MainMenuScene::OnClickFreeAD});
  return true;
}

void MainMenuScene::OnClickFreeAD() {
  RewardedVideoPlugin::ShowRV({this, &MainMenuScene::RewardAD}, {}, ADCategory::Main);
}

void MainMenuScene::RewardAD() { Net::GProtocol::OnSend_R_COMMERCIAL_BOX_REWARD(ToInt(AdvertisingData::Type::Main)); }

void MainMenuScene::OnClickGames() {
  auto& social = Brackwood::Social::Social::Inst();
  if (social.IsAuthenticated()) return sceneUI->OpenAchievementBtn();
  social.Authenticate({this, [this](bool succeeded) {
                         Log::Info("[SOCIAL] Social Authenticate is {0}!!!", succeeded);
                         succeeded ? sceneUI->OpenAchievementBtn() : void(MessageUI::Active(kTryAgain));
                       }});
}

void MainMenuScene::OnClick_HotTime() { Net::GProtocol::OnSend_R_HOTTIME_INFO(); }

void MainMenuScene::Adjust_MoneyInfo() {
  if (sceneUI) sceneUI->RefreshMoneyInfo();
}

void MainMenuScene::Adjest_DailyUpdate() {
  Adjust_MonsterEventBtn();
  Adjust_NewUserUI();
  Adjust_SpacialShopUI();
  Adjust_AdvertisementBtn();
}

void MainMenuScene::Adjust_MonsterEventBtn() {
  if (sceneUI) sceneUI->SetActiveMonsterBtn();
}

void MainMenuScene::Adjust_NewUserUI() {
  if (sceneUI) sceneUI->SetNewUserInfo();
}

void MainMenuScene::Adjust_SpacialShopUI() {
  auto banner = BannerManager::Inst().GetSpacialBannerData(BannerSpacialData::E_BANNER_TYPE::E_ROSTER_PACK);
  if (sceneUI) sceneUI->SetLimitShopInfo(banner);
}

void MainMenuScene::Adjust_AdvertisementBtn() {
  if (AdManager::Inst().IsActiveTimeAD(ADTIMELIMIT::Main)) {
    Net::GProtocol::OnSend_N_COMMERCIAL_INFO(ADAction::Offer, ADCategory::Main);
  }
  if (sceneUI) sceneUI->SetAdvertisementBtn();
}

void MainMenuScene::Adjust_MonsterEventUI(bool isAfter) {
  if (sceneUI) sceneUI->SetActiveMonsterUI(isAfter);
}

void MainMenuScene::RefreshLimitShop() {
  if (sceneUI) sceneUI->SetLimitShopInfo({});
}
