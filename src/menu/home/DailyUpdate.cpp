#include "app/frame/AppScene.h"
#include "crafting/monster/MonsterManager.h"
#include "economy/events/BannerManager.h"
#include "economy/shop/offers/PresentOffers.h"
#include "menu/guide/GuideViewUI.h"
#include "menu/home/MainMenuScene.h"
#include "menu/home/NewComBackMissionUI.h"
#include "menu/tutorial/TutorialManager.h"
#include "net/SceneAnswer.h"
#include "social/attendance/AttendanceMessages.h"
#include "social/attendance/DailyCheckBox.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/notice/NoticeMarkManager.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"
#include "user/UserBase.h"

using namespace Net;

namespace {

/// True if the user has opened something in the main menu.
bool IsPopupOpen() {
  return MainUI::IsPopupAbove(0) || MainUI::IsActiveUI(UI::GuideView) || MainUI::IsActiveUI(UI::MessageBox);
}

// Opens the day's popups as soon as nothing else is open in the menu. Each opens the next when it closes; the offers
// come last.
Routine OpenDailyPopups(Ref<MainMenuScene> menu) {
  while (IsPopupOpen()) co_await NextFrame{};
  if (TutorialManager::Inst().IsTutorial()) co_return;
  const UserBase& user = UserBase::Inst();
  bool hasReadGuide = user.CheckGuideScene(ToInt(SceneType::MainMenuScene), AppScene::Inst().subSceneType);
  if (user.newDailyData.isNewUser() && !hasReadGuide) {
    GuideViewUI::endEff = &NewComBackMissionUI::OpenAfterGuide;
    NewComBackMissionUI::SetEndAction(&PresentMenuOffers);
    GuideViewUI::Open();
  } else if (user.isFirstLogin && user.newDailyData.CheckNewDailyPopupUI()) {
    NewComBackMissionUI::SetEndAction(&PresentMenuOffers);
    NewComBackMissionUI::OpenAfterGuide();
  } else {
    const MonsterManager& monsters = MonsterManager::Inst();
    bool isWaiting = monsters.isMonsterEvent() && !monsters.monsterEventPopUp.isActive;
    menu->Adjust_MonsterEventUI(false);
    if (!isWaiting) PresentMenuOffers();
  }
}

}  // namespace

ANSWER_ANYWHERE(E_DAILY_UPDATE) {
  bool isNewDay;
  GProtocol::OnRecv_E_DAILY_UPDATE(in, isNewDay);
  if (isNewDay) RefreshUI::Action(RefreshType::Attendance);
  if (AppScene::sceneType() != SceneType::MainMenuScene) return;
  // `Current()` is empty while the menu is still loading; the menu asks for the daily update itself when it opens.
  if (Ref<MainMenuScene> menu = MainMenuScene::Current()) {
    constexpr const char* kDailyPopups = "DailyPopups";
    menu->Adjest_DailyUpdate();
    DailyCheckBox::Renew();
    menu->Stop(kDailyPopups);
    menu->Start(OpenDailyPopups(menu), kDailyPopups);
  }
  MainBottomUI::ApplySpacialShop(
      BannerManager::Inst().GetSpacialBannerData(BannerSpacialData::E_BANNER_TYPE::E_BIG_SALE));
}
