#include "engine/Frame.h"
#include "match/fielding/DefenseTypes.h"
#include "tests/support/match/MatchScene.h"

namespace {

/// The plays of a watched game in three pictures a second, to be looked at like a film: number of the play, then of the
/// picture. FIRST_GAME chooses the game, and PLAYS how many. With INNINGS, all that is seen between the plays, too.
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

TEST_F(PlayPicturesTest, PicturesOfInnings) {
  const int innings = Wanted("INNINGS", 0);
  if (!std::getenv("PICTURES") || innings == 0) GTEST_SKIP() << "set PICTURES to a folder, and INNINGS to how many";
  Start(Match::PlayModuleType::SingleView, Wanted("FIRST_GAME", 1));
  float since = 0;
  for (int picture = 0; match().gameInfo.inning() <= innings && match().GetGameState() < StateType::GameExit;) {
    driver.Frames();
    since += Time::fixedDelta;
    bool isDue = since > kApart;
    if (isDue) since = 0;
    ShowInMotion([&] {
      if (isDue) SaveFrame(Format("{0:00000}-{1}", picture++, match().GetGameState()));
    });
  }
}

}  // namespace
