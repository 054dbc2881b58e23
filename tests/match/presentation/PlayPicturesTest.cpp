#include "engine/Frame.h"
#include "match/fielding/DefenseTypes.h"
#include "tests/support/match/MatchScene.h"

namespace {

/// The plays of a watched game in three pictures a second, to be looked at like a film: number of the play, then of the
/// picture. FIRST_GAME chooses the game, and PLAYS how many.
class PlayPicturesTest : public MatchScene {
 protected:
  static constexpr float kApart = 0.34f;
  static constexpr int kMost = 36;

  static int Wanted(const char* variable, int otherwise) {
    const char* value = std::getenv(variable);
    return value ? std::atoi(value) : otherwise;
  }

  static bool IsUnderWay() {
    using enum Match::StateType;
    return IsAnyOf(match().GetGameState(), Hit, Control, TurnEnd, Score, HomeRun);
  }

  void Picture(int play) {
    float since = 0;
    for (int picture = 0; picture < kMost && IsUnderWay(); since += Time::fixedDelta) {
      driver.Frames();
      bool isDue = since > kApart;
      if (isDue) since = 0;
      ShowInMotion([&] {
        if (isDue) SaveFrame(Format("play-{0:000}-{1:00}", play, picture++));
      });
    }
  }
};

TEST_F(PlayPicturesTest, PicturesOfEveryPlay) {
  if (!std::getenv("PICTURES")) GTEST_SKIP() << "set PICTURES to a folder";
  Start(Match::PlayModuleType::SingleView, Wanted("FIRST_GAME", 1));
  for (int play = 1; play <= Wanted("PLAYS", 20); ++play) {
    PlayUntil(StateType::Hit);
    Picture(play);
  }
}

}  // namespace
