/*
 * Provides the user, the cards and the connection that the tests of global messages share. All the
 * managers are singletons, so the fixture clears them both before filling them and after the test.
 * Messages received on the wire are dispatched to GlobalProtocol, and the helpers read the
 * resulting money and screen texts.
 */
#pragma once

#include "app/frame/AppScene.h"
#include "app/text/TextUtility.h"
#include "cards/CardManager.h"
#include "cards/rosters/RosterManager.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/StaffManager.h"
#include "economy/shop/ConditionalManager.h"
#include "economy/shop/GoodsManager.h"
#include "modes/versus/VersusManager.h"
#include "net/GlobalProtocol.h"
#include "shell/DataGlobalProtocol.h"
#include "social/club/ClubManager.h"
#include "tests/support/Cards.h"
#include "tests/support/FakeScenes.h"
#include "tests/support/GameTest.h"
#include "tests/support/Wire.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/notice/NoticeMarkManager.h"
#include "user/UserBase.h"
#include "user/items/ItemManager.h"

using u8 = uint8_t;
using i16 = int16_t;
using i64 = int64_t;

/// Writes `count` zero bytes.
inline auto Zeros(int count) {
  // The count is copied into the returned writer, which can therefore be stored or nested in other
  // bodies and run later.
  return [count](PacketWriter& out) { out.WriteBytes(std::vector<uint8_t>(count)); };
}

/// A user with 1000 of each money, the cards 1 (a pitcher), 2 and 3, and the staff cards 11 and 12.
class GlobalTest : public GameTest {
 protected:
  GlobalTest() { ResetUser(); }
  ~GlobalTest() override { Forget(); }

  // Clears everything first, so a test can also call it halfway to start again with a fresh user.
  void ResetUser() {
    Forget();
    user.Point_Change(1000);
    user.Cash_Change(1000);
    user.Mileage_Change(1000);
    cards.BuildCard(1, TestCards::kStarter, 1, 0);
    cards.BuildCard(2, TestCards::kCatcher, 1, 0);
    cards.BuildCard(3, TestCards::kLegendBatter, 1, 0);
    StaffManager::Inst().BuildCard(11, 1);
    StaffManager::Inst().BuildCard(12, 2);
    // Forget destroyed the marks, so they have to be set up again.
    marks.InitNoticeMarkManager();
    // Without these callbacks, received messages would not reach the handlers.
    wire.net.CallBackRecv(&GlobalProtocol::OnRecvMessage);
    wire.net.CallBackRecvCx(&GlobalProtocol::OnRecvMessageCX);
  }

  void Enter(SceneType scene, int subScene = 0) {
    AppScene::ForceLoad(scene, subScene);
    driver.Frames(3);
  }

  /// Whether this text is on the screen.
  template <class... Args>
  bool Says(int stringID, const Args&... args) {
    // Runs a frame first, so that a message opened just before is on the screen when it is looked
    // for.
    driver.Frames();
    return driver.Sees(Manage::Utility::GetStringFormat(stringID, args...));
  }

  i64 gold() const { return user.GetMoney(E_GAME_MONEY::eGM_POINT); }
  i64 cash() const { return user.GetMoney(E_GAME_MONEY::eGM_CASH); }
  i64 mileage() const { return user.GetMoney(E_GAME_MONEY::eGM_MILEAGE); }

  FakeScenes scenes{SceneType::MainMenuScene, SceneType::VersusScene, SceneType::GamePlayScene,
                    SceneType::TeamManageScene, SceneType::BreakScene};
  Log::Capture log;
  Wire wire;
  DataGlobalProtocol& global = DataGlobalProtocol::Inst();
  UserBase& user = UserBase::Inst();
  CardManager& cards = CardManager::Inst();
  GoodsManager& shop = GoodsManager::Inst();
  NoticeMarkManager& marks = NoticeMarkManager::Inst();

 private:
  // Runs from the destructor's body while the members still exist. State that a test changes in
  // any other singleton has to be reset here too, or it leaks into the next test.
  void Forget() {
    user.Initialize();
    user.dailyData = {};
    user.newDailyData = {};
    user.eventDailyData = {};
    cards.Initialize(500);
    shop.Initialize();
    marks.Destroy();
    StaffManager::Inst().Destroy();
    ItemManager::Inst().Initialize();
    RosterManager::Inst().Destroy();
    ConditionalManager::Inst().Clear();
    VersusManager::Inst().Initialize();
    ClubManager::Inst().OnLeaveClub();
  }
};
