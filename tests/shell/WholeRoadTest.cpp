#include "app/frame/AppScene.h"
#include "cards/CardManager.h"
#include "cards/CardMessages.h"
#include "net/NetworkManager.h"
#include "shell/DataGlobalProtocol.h"
#include "team/inventory/ManagePlayerReleaseTBL.h"
#include "tests/support/Road.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/WaitingUI.h"
#include "user/UserBase.h"

namespace {

using enum PROTOCOL_TYPE;

class WholeRoad : public Road {
 protected:
  WholeRoad() { SignIn(); }

  void OpenInventory() {
    driver.Tap("Btn_TeamManagement");
    UntilScene(SceneType::TeamManageScene);
  }

  void ExpectQuestionToReconnect() {
    UntilMessageBox();
    EXPECT_TRUE(driver.Sees(Text(StringId{999002}).str()));
    EXPECT_FALSE(WaitingUI::main->isActive());
  }

  /// Stops the server, lets the first try to reconnect fail, and then starts the server again.
  void KillAndRestartTheServer() {
    IScene* before = AppScene::scene();
    peers.game.Stop();
    ExpectQuestionToReconnect();
    AnswerBox();
    ExpectQuestionToReconnect();
    peers.game.Start();
    AnswerBox();
    Until([] { return !NetworkManager::Inst().IsReconnect(SERVER_TYPE::GSERVER); }, "the reconnection");

    // Long enough for `PacketChecker` to find a request that has got no answer.
    driver.Wait(40);
    EXPECT_FALSE(HasMessageBox());
    EXPECT_EQ(AppScene::scene(), before);
    EXPECT_EQ(peers.game.ReceivedCount(R_GAMEACCOUNT_LOGIN), 1);
  }

  static int64_t gold() { return UserBase::Inst().GetMoney(E_GAME_MONEY::eGM_POINT); }

  Log::Capture log;
};

TEST_F(WholeRoad, AfterAServerCrashTheClientGoesOnWhereItWas) {
  KillAndRestartTheServer();
  EXPECT_EQ(AppScene::sceneType(), SceneType::MainMenuScene);

  // This time the server stops before it has answered a request, and only a new login can tell what became of the
  // request.
  OpenInventory();
  peers.game.faults.mute = true;
  Net::GProtocol::OnSend_R_TEAMCARD_LOCK(1, true);
  Until([&] { return peers.game.ReceivedCount(R_TEAMCARD_LOCK) == 1; });
  peers.game.faults = {};
  ASSERT_TRUE(peers.Command("stop"));
  UntilMessageBox();
  ASSERT_TRUE(peers.Command("start"));
  AnswerBox();
  TouchToStart();
  UntilScene(SceneType::MainMenuScene);

  OpenInventory();
  EXPECT_TRUE(Net::GProtocol::OnSend_R_TEAMCARD_LOCK(1, true).isOK());
  UntilAnswered();
  EXPECT_TRUE(CardManager::Inst().FindCard(1)->isLock && peers.user.cards[1].isLock);
}

TEST_F(WholeRoad, ReleasingCardsPaysTheGoldThatTheQuestionNamed) {
  OpenInventory();
  std::vector<int> spare;
  int64_t promised = 0, before = gold();
  for (const auto& card : CardManager::Inst().GetPlayers()) {
    if (card->isLock || card->IsIncludeToRoster(1)) continue;
    spare.push_back(card->uniqueID);
    promised += ManagePlayerReleaseTBL::GetData(card->overall())->releaseReturn;
  }
  DataGlobalProtocol::Inst().OnSend_R_TEAMCARD_RELEASE(spare);
  UntilMessageBox();
  EXPECT_TRUE(driver.Sees(Format("{0:n0}", promised)));
  AnswerBox();
  UntilAnswered();
  EXPECT_EQ(gold() - before, promised);
}

}  // namespace
