#include <random>

#include "app/frame/AppScene.h"
#include "cards/CardManager.h"
#include "engine/base/Date.h"
#include "engine/services/Platform.h"
#include "engine/ui/Arrange.h"
#include "engine/ui/DrawOrder.h"
#include "engine/ui/TouchArea.h"
#include "net/Packet.h"
#include "platform/bench/Bench.h"
#include "tests/support/Road.h"
#include "ui/boxes/MessageUI.h"
#include "user/UserBase.h"

namespace {

constexpr int kRounds = 8, kActsInRound = 250;
constexpr std::array<std::string_view, 4> kWaysOut{"btn_Home", "Btn_Back", "Btn_Close", "Btn_Cancel"};
/// Left alone: with another account he would be somebody else to the server.
constexpr std::array<std::string_view, 2> kWaysToSignOut{"Btn_SignInOut", "Btn_Vasp"};
constexpr std::array kWords{"a", "Sluggers", "12", "한글 이름", "[FF0000]x[-]", "{0}\\n", " ", "99999999999999999999"};

/// Somebody who touches everything, without waiting for anything, on a bad connection.
class RestlessUser : public Road {
 protected:
  /// RESTLESS_SEED makes it somebody else; RESTLESS_TRACE prints what is touched.
  RestlessUser() {
    const char* chosen = std::getenv("RESTLESS_SEED");
    int seed = chosen ? ParseInt(chosen) : 1;
    dice_.seed(seed);
    Random::Seed(seed);
    DateTime::SetNow(DateTime(2024, 5, 1, 12, 0, 0));
    Bench::Install();
  }

  void Act() {
    TroubleTheServer();
    // Toasts and the main menu's closed doors would take most of the touches.
    if (Roll(2)) MessageUI::Break();
    if (Roll(20) == 0 && CanTap("Btn_TeamManagement")) driver.Tap("Btn_TeamManagement");
    Vec2 point = ChoosePoint();
    int act = Roll(100);
    if (Input::wantsText() && act < 60) {
      Input::Type(At(kWords, Roll(Count(kWords))));
      driver.PressKey(static_cast<Key>(Roll(ToInt(Key::Paste))));
    } else if (act < 72) {
      driver.TapAt(point);
    } else if (act < 84) {
      Fumble(point);
    } else if (act < 92) {
      Hold(point, 6, Vec2{Roll(121) - 60, Roll(121) - 60});
    } else if (act < 96) {
      Hold(point, 35, Vec2(0));
    } else if (act < 98) {
      Input::Wheel(point, Vec2(0, Roll(21) - 10));
    } else {
      driver.Back();
    }
    Frames(Roll(4) == 0 ? Roll(30) : Roll(4));
  }

  /// From wherever the user is, saying yes to the connection and back to the rest must lead to the main menu.
  void FindTheWayHome() {
    peers.game.faults = {};
    for (int step = 0; step < 60; ++step) {
      Frames(30);
      UntilAnswered();
      if (loginState() != LoginSceneSeq::None && CanTap("uiEnterGame")) {
        driver.Tap("uiEnterGame");
      } else if (CanTap("uiBtn_Guest")) {
        driver.Tap("uiBtn_Guest");
      } else if (HasMessageBox() && driver.Sees(Text(StringId{999002}).str())) {
        AnswerBox();
      } else if (CanTap("Btn_Clubs") || CanTap("toggle_league.0")) {
        CreateTeam(1, "Sluggers");
      } else if (CanTap("button_Next")) {
        driver.Tap("button_Next");
      } else if (CanTap("Btn_TeamManagement")) {
        return;
      } else if (AppScene::sceneType() == SceneType::GamePlayScene && HasMessageBox()) {
        AnswerBox();
      } else if (CanTap("Btn_Exit")) {
        driver.Tap("Btn_Exit");
      } else {
        driver.Back();
      }
    }
    SavePictures("dead-end");
    throw GameError(Format("A dead end in {0} ({1})", AppScene::sceneType(), loginState()));
  }

  void ExpectTheSameOnBothSides() {
    using Facts = std::map<int, std::tuple<int, bool, int, int>>;
    Facts mine, theirs;
    for (const auto& card : CardManager::Inst().GetPlayers()) {
      mine[card->uniqueID] = {card->playerID(), card->isLock, card->skillUID, ToInt(card->playStyle)};
    }
    for (const auto& [id, card] : peers.user.cards) {
      theirs[id] = {card.playerID, card.isLock, card.skillUID, card.playStyle};
    }
    Facts unlike;
    std::ranges::set_symmetric_difference(mine, theirs, std::inserter(unlike, unlike.end()));
    EXPECT_THAT(unlike, testing::IsEmpty());
    Trace(Format("({0} cards)", mine.size()));
    EXPECT_EQ(CardManager::Inst().invenCount, peers.user.cardRoom);
    EXPECT_EQ(UserBase::Inst().GetMoney(E_GAME_MONEY::eGM_POINT), peers.user.gold);
  }

  void ExpectNoErrors() {
    // A cut lists the requests that it took with it (the watchdog adds a line of its own), and before the account
    // login it leaves no session to go on with.
    using namespace testing;
    EXPECT_THAT(log_.errors, Each(AnyOf(StartsWith(" >> ["), HasSubstr("Reconnect Fail"))));
    EXPECT_FALSE(log_.Has("has no answer to"));
  }

 private:
  int Roll(int sides) { return static_cast<int>(dice_() % sides); }

  /// Never cuts off an answer that is held back: the protocol has no way to learn what that one said.
  void TroubleTheServer() {
    double& delay = peers.game.faults.delay;
    if (delay > 0) {
      if (Time::real < delayEnd_) return;
      delay = 0;
      Frames();
    } else if (Roll(40) == 0) {
      delay = 1e9;
      delayEnd_ = Time::real + Roll(15) / 10.0;
    } else if (Roll(150) == 0) {
      Trace("(cut)");
      (Roll(4) == 0 ? peers.club : peers.game).Cut();
    }
  }

  /// The touch areas whose middle nothing covers; asking `Input::ObjectAt` for each would take most of the time.
  static std::vector<std::pair<Object*, Vec2>> OpenAreas() {
    ArrangeAll();
    std::vector<std::pair<Object*, Vec2>> open;
    for (const Placed& placed : DrawOrder()) {
      if (auto area = placed.object->Get<TouchArea>(); !area || !area->enabled()) continue;
      Rect box = Bounds(placed.toScreen, placed.object->box.rect());
      std::erase_if(open, [&](auto& one) { return box.Contains(one.second) && placed.clip.Contains(one.second); });
      if (placed.clip.Contains(box.center())) open.emplace_back(placed.object, box.center());
    }
    return open;
  }

  static bool CanTap(std::string_view name) {
    return std::ranges::any_of(OpenAreas(), [&](auto& one) { return one.first->name == name; });
  }

  /// Prefers the names that were touched least, and stays on a screen for long enough to get something done.
  Vec2 ChoosePoint() {
    std::map<int, std::pair<Object*, Vec2>> wishes;
    for (auto& area : OpenAreas()) {
      if (!Contains(kWaysToSignOut, area.first->name)) wishes[Roll(1000) * (2 + touches_[area.first->name])] = area;
    }
    if (wishes.empty()) return Vec2(0);
    auto [object, point] = wishes.begin()->second;
    touches_[object->name] += Contains(kWaysOut, object->name) ? 5 : 1;
    Trace(object->path());
    return point;
  }

  /// Two fingers and the back key within a frame or two, all aimed at the screen as it was before.
  void Fumble(Vec2 point) {
    std::array<Vec2, 2> points{point, Roll(2) ? point : ChoosePoint()};
    std::array<bool, 2> isDown{};
    for (int left = 4 + Roll(6); left > 0 || isDown[0] || isDown[1]; --left) {
      int finger = Roll(2);
      if (std::exchange(isDown[finger], !isDown[finger] && left > 0)) {
        Input::PointerUp(finger, points[finger]);
      } else if (isDown[finger]) {
        Input::PointerDown(finger, points[finger]);
      }
      if (Roll(16) == 0) Input::PressKey(Key::Back);
      if (Roll(4) == 0) Frames();
    }
    Frames();
  }

  void Hold(Vec2 point, int frames, Vec2 step) {
    Input::PointerDown(0, point);
    for (int frame = 0; frame < frames; ++frame) {
      Frames();
      Input::PointerMove(0, point += step);
      if (Roll(100) == 0) Input::PressKey(Key::Back);
    }
    Input::PointerUp(0, point);
    Frames();
  }

  void Trace(const std::string& what) const {
    if (std::getenv("RESTLESS_TRACE"))
      std::puts(Format("{0:F2} {1} {2}", Time::real, log_.errors.size(), what).c_str());
  }

  Log::Capture log_;
  std::mt19937 dice_;
  std::map<std::string, int> touches_;
  double delayEnd_ = 0;
};

TEST_F(RestlessUser, BreaksNothingAndEndsWithTheServersCards) {
  peers.user.clubKey = 1;
  SignIn();
  for (int round = 0; round < kRounds && !HasFailure(); ++round) {
    SCOPED_TRACE(round);
    for (int act = 0; act < kActsInRound; ++act) Act();
    FindTheWayHome();
    Frames(60);
    EXPECT_FALSE(Packet::IsDisorder(0.5f)) << "a request is left to the watchdog";
    ExpectTheSameOnBothSides();
    ExpectNoErrors();
  }
}

TEST_F(RestlessUser, StumblesFromTheLogoToATeam) {
  Launch();
  for (int act = 0; act < 500 && AppScene::sceneType() != SceneType::MainMenuScene; ++act) {
    Act();
    if (std::exchange(Platform::Inst().quitRequested, false)) Launch();
  }
  FindTheWayHome();
  ExpectTheSameOnBothSides();
  ExpectNoErrors();
}

}  // namespace
