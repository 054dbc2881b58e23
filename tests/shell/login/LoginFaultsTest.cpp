#include "app/frame/AppScene.h"
#include "cards/CardManager.h"
#include "net/Packet.h"
#include "standin/club/Clubs.h"
#include "tests/support/Road.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/WaitingUI.h"

namespace {

using Mishap = StandIn::Faults::Mishap;

constexpr auto kNameField = "TeamCreateSceneUI(Clone)/input";

class LoginFaults : public Road {
 protected:
  /// Goes to the main menu like a patient user, who agrees to every box and taps what leads on. Returns the number of
  /// messages shown.
  int PersevereToTheMenu() {
    int messages = 0;
    bool hasTyped = false;
    Launch();
    Until([&] {
      SceneType scene = AppScene::sceneType();
      if (scene == SceneType::MainMenuScene) return true;
      if (HasMessageBox()) return ++messages, AnswerBox(), false;
      if (WaitingUI::main && WaitingUI::main->isActive()) return false;
      if (Packet::IsLock(PROTOCOL_TYPE::E_LOAD_GAMEINFO)) return false;
      if (driver.IsShown("uiEnterGame")) driver.Tap("uiEnterGame");
      if (driver.IsShown("TeamSelectSceneUI_QSL")) PickClub(1);
      if (!driver.IsShown(kNameField)) {
        hasTyped = false;
      } else if (!HasMessageBox() && !std::exchange(hasTyped, true)) {
        driver.Type(kNameField, "Sluggers");
      }
      if (driver.IsShown("btn_next")) driver.Tap("btn_next");
      return false;
    });
    return messages + MessageUI::main->isActive();
  }

  Log::Capture log;
};

class AtEveryMessage : public LoginFaults, public testing::WithParamInterface<std::tuple<bool, Mishap::Kind>> {};

TEST_P(AtEveryMessage, TheUserStillReachesTheMenu) {
  auto [isClubMember, kind] = GetParam();
  for (int before = 0;; ++before) {
    SCOPED_TRACE(before);
    peers.user.Load({});
    if (isClubMember) peers.user.FieldTeam("Sluggers", 1, 1);
    if (isClubMember) Join(peers.users, peers.user, StandIn::kNightOwls);
    peers.game.faults.mishap = Mishap{kind, before};
    int messages = PersevereToTheMenu();
    EXPECT_EQ(CardManager::Inst().GetPlayers().size(), peers.user.cards.size());
    if (std::exchange(peers.game.faults.mishap, std::nullopt)) break;
    // If the user has seen no message yet, the fault came after the last step of the login, and the main menu reports
    // it. Only an answer that was cut in half may go unreported, as the login may not need the rest of it.
    if (kind != Mishap::Kind::HalfBody && messages == 0) AnswerBox(false), PersevereToTheMenu();
    UntilScene(SceneType::MainMenuScene);
    Frames(30);
  }
}

INSTANTIATE_TEST_SUITE_P(LoginFaults, AtEveryMessage,
                         testing::Combine(testing::Bool(), testing::Values(Mishap::Kind::Cut, Mishap::Kind::HalfBody,
                                                                           Mishap::Kind::Silence)));

TEST_F(LoginFaults, ALostAnswerIsNoticedThoughLaterOnesHaveCome) {
  peers.user.FieldTeam("Sluggers", 1, 1);
  peers.game.faults.mishap = {Mishap::Kind::Loss, 1};
  EXPECT_EQ(PersevereToTheMenu(), 1);
}

TEST_F(LoginFaults, AClubServerThatRefusesOrHangsUpCostsOnlyTheClub) {
  peers.user.FieldTeam("Sluggers", 1, 1);
  Join(peers.users, peers.user, StandIn::kNightOwls);
  peers.club.On(PROTOCOL_TYPE_CX::R_CLUB_USERJOIN, [](StandIn::Session& session, PacketRead&) { session.Close(); });
  for (bool refuses : {true, false}) {
    peers.club.faults.refuse = refuses;
    int logins = peers.game.ReceivedCount(PROTOCOL_TYPE::R_GAMEACCOUNT_LOGIN);
    PersevereToTheMenu();
    EXPECT_TRUE(driver.Sees("Could not connect to the server."));
    Frames(300);
    EXPECT_EQ(AppScene::sceneType(), SceneType::MainMenuScene);
    EXPECT_EQ(peers.game.ReceivedCount(PROTOCOL_TYPE::R_GAMEACCOUNT_LOGIN), logins + 1);
  }
}

}  // namespace
