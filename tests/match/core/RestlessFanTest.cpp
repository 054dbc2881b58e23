/*
 * Plays one match with random back keys, pauses, taps and button presses, all drawn from a seeded
 * generator. After each deed it lets a random number of frames pass and checks that the log holds
 * no error, that the score book found no fault and that play still moves on. A pitch is thrown now
 * and then to keep the game going. The latest deeds are kept, so that a failed check can tell what
 * led up to it.
 */
#include <random>

#include "engine/ui/Button.h"
#include "match/core/GameSituation.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "shell/AppMaster.h"
#include "tests/support/match/MatchScene.h"
#include "tests/support/match/PlayedGame.h"
#include "tests/support/match/ScoreBook.h"
#include "ui/boxes/MessageBoxUI.h"

using Match::PlayModuleType;

namespace {

/// Presses the back key, the home button and whatever the screens of a match show, but never leaves the match.
class RestlessFanTest : public MatchScene {
 protected:
  // An open message box uses up the deed and is closed without a press on its buttons. Otherwise 1
  // draw in 24 goes back, 1 pauses and resumes, 3 tap a random point and the other 19 press a
  // button.
  void Fidget() {
    if (MessageBoxUI::main && MessageBoxUI::main->isActive()) return Note("cancel"), MessageBoxUI::Close();
    switch (dice() % 24) {
      case 0:
        return Note("back"), void(AppMaster::OnBack());
      case 1:
        return Note("away"), World::Inst().Pause(true), World::Inst().Pause(false);
      case 2:
      case 3:
      case 4:
        // The generator returns unsigned numbers, so without the casts a draw below 400 would wrap
        // round instead of going negative.
        return Note("tap"), driver.TapAt({int(dice() % 800) - 400, int(dice() % 480) - 240});
      default:
        return PressAButton();
    }
  }

  void PressAButton() {
    auto buttons = World::Inst().top().GetAllInChildren<Button>();
    std::erase_if(buttons, [](const auto& button) { return !button->isActiveAndEnabled(); });
    // This has to come before the draw, since a remainder by zero is undefined.
    if (buttons.empty()) return;
    Ref<Button> button = buttons[dice() % buttons.size()];
    Note(button->object().name);
    driver.TapAt(driver.RectOf(button).center());
  }

  /// Throws the pitches, which random taps would never do, so that the game goes on.
  void DoTheNeedful() {
    Match::GameManager& game = match();
    if (game.isGameStop() || !game.defenseTeam->isControl()) return;
    if (game.GetGameState() == StateType::PitchAndSteal && game.GetNextGameState() == StateType::None) {
      Note("pitch");
      game.gameInterface.OnPitch(Match::Utility::strikeZoneCenter, PitchType::Pitch1, Match::PitchRelease::Normal, 1,
                                 1);
    }
  }

  // Callers note a deed before they do it, so the state recorded is the one in which it was done.
  void Note(std::string deed) {
    deeds.push_back(Format("{0} in {1} of {2}", deed, match().GetGameState(), match().curModuleType()));
    if (deeds.size() > 30) deeds.pop_front();
  }
  std::string Story() const {
    std::string story;
    for (const std::string& deed : deeds) story += deed + "\n";
    return story + PlayedGame::Describe();
  }

  std::mt19937 dice;
  std::deque<std::string> deeds;
};

TEST_F(RestlessFanTest, CannotBreakAMatch) {
  constexpr int kMostDeedsForOneBatter = 1000;
  const char *first = std::getenv("FIRST_GAME"), *most = std::getenv("DEEDS");
  int seed = first ? ParseInt(first) : 0;
  dice.seed(seed);
  // The one seed picks the kind of match and feeds both the dice and the match: 0 gives Single, 1
  // SingleView, 2 SingleAI, and 3 is Single again.
  Start(std::array{PlayModuleType::Single, PlayModuleType::SingleView, PlayModuleType::SingleAI}[seed % 3], seed);
  ScoreBook book;
  book.FollowReports();
  int lastNews = 0, plays = 0;
  for (int deed = 0; deed < (most ? ParseInt(most) : 1500) && !match().gameInfo.IsGameEnd(); ++deed) {
    Fidget();
    driver.Frames(dice() % 40);
    if (deed % 25 == 0) DoTheNeedful();
    // Only a rise in the count is news. After 1000 deeds without one, the match counts as stuck.
    if (match().gameSituation.count() > plays) plays = match().gameSituation.count(), lastNews = deed;
    ASSERT_THAT(log.errors, testing::IsEmpty()) << Story();
    ASSERT_THAT(book.faults, testing::IsEmpty()) << Story();
    ASSERT_LT(deed - lastNews, kMostDeedsForOneBatter) << Story();
  }
  EXPECT_GT(plays, 0) << Story();
}

}  // namespace
