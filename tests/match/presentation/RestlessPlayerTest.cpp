#include <random>

#include "engine/scene/World.h"
#include "engine/ui/Input.h"
#include "engine/ui/Keyboard.h"
#include "engine/ui/Screen.h"
#include "engine/ui/TouchArea.h"
#include "match/core/Team.h"
#include "match/physics/BallManager.h"
#include "tests/support/match/HandPlay.h"
#include "tests/support/match/PlayedGame.h"
#include "tests/support/match/ScoreBook.h"

namespace {

int Setting(const char* name, int usual) { return std::getenv(name) ? ParseInt(std::getenv(name)) : usual; }

/// A user with two thumbs and a keyboard who does anything at any moment, except leave the match or have it simulated.
/// RESTLESS_SEED makes them do other things; RESTLESS_INNINGS lets them play longer, up to a whole game.
class RestlessPlayer : public HandPlay {
 protected:
  bool Chance(double perFrame) { return std::bernoulli_distribution(perFrame)(dice); }
  float Within(float reach) { return std::uniform_real_distribution(-reach, reach)(dice); }

  static bool IsTaboo(const Ref<Object>& touched) {
    return touched && (HasText(touched->path(), "Exit") || HasText(touched->path(), "ReserveSimul"));
  }

  /// Returns a place on the screen: half of the time any place, otherwise that of a button or another control.
  Vec2 Somewhere() {
    auto controls = driver.Find("GamePlaySceneUI")->GetAllInChildren<TouchArea>();
    std::erase_if(controls, [](const Ref<TouchArea>& one) { return !one->isListening(); });
    // By chance alone, it would take minutes to find the way out of a pause, its options and a substitution.
    auto leadsOn = [](const Object& control) {
      return Contains(std::array{"Btn_Close", "Btn_Continue"}, control.name);
    };
    if ((match().isGameStop() || state() == StateType::Pause) && Chance(0.3))
      std::erase_if(controls, [&](const Ref<TouchArea>& one) { return !leadsOn(one->object()); });
    if (controls.empty() || Chance(0.5)) return {Within(Screen::size().x / 2), Within(Screen::size().y / 2)};
    Object& control = controls[dice() % controls.size()]->object();
    // Mostly avoids the menus, where the user would otherwise spend the game.
    bool isMenu = HasText(control.path(), "GameMenuUI") && !HasText(control.name, "Manual") && !leadsOn(control);
    return isMenu && Chance(0.9) ? kThumb : Vec2(control.position());
  }

  void MoveThumb(int id) {
    std::optional<Vec2>& thumb = thumbs[id];
    if (!thumb && Chance(0.06)) {
      Vec2 place = Somewhere();
      if (!IsTaboo(Input::ObjectAt(place))) Input::PointerDown(id, *(thumb = place));
    } else if (thumb && Chance(id == 0 ? 0.15 : 0.015)) {
      Input::PointerUp(id, *std::exchange(thumb, {}));
    } else if (thumb && Chance(0.2)) {
      Input::PointerMove(id, *thumb += Vec2(Within(20), Within(20)));
    }
  }

  void Fidget() {
    static constexpr std::array kKeys{"Space", "Left", "Right", "Up", "Down", "1", "2", "3", "4",
                                      "5",     "Q",    "W",     "E",  "A",    "S", "Z", "X", "C"};
    for (int id = 0; id < Count(thumbs); ++id) MoveThumb(id);
    for (const char* key : kKeys) {
      if (Chance(0.004)) Keyboard::KeyDown(key);
      if (Chance(0.03)) Keyboard::KeyUp(key);
    }
    // Now and then the user swings in time to meet the ball, so that there are runners to misdirect.
    if (state() == StateType::Throw && match().ballMgr.pitchRatio > 0.7f && Chance(0.3)) driver.TapKey("Space");
    if (Chance(0.0003)) driver.LoseFocus();
    driver.Frames();
  }

  const int seed = Setting("RESTLESS_SEED", 1);
  std::mt19937 dice = std::mt19937(seed);
  std::array<std::optional<Vec2>, 2> thumbs;
};

TEST_F(RestlessPlayer, NeitherStopsTheMatchNorBreaksTheRulesOfBaseball) {
  constexpr double kPatience = 120;
  int innings = Setting("RESTLESS_INNINGS", 1);
  Start(Match::PlayModuleType::Single, seed);
  ScoreBook book;
  EveryFrame([&] { book.Watch(); });
  double since = Time::real;
  for (StateType last = state(); info().inning() <= innings && state() < StateType::GameEnd; Fidget()) {
    if (std::exchange(last, state()) != state()) since = Time::real;
    ASSERT_LT(Time::real - since, kPatience) << PlayedGame::Describe();
    ASSERT_THAT(log.errors, testing::IsEmpty()) << PlayedGame::Describe();
    ASSERT_THAT(book.faults, testing::IsEmpty()) << PlayedGame::Describe();
  }
}

}  // namespace
