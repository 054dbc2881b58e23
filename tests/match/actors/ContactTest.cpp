#include "engine/Frame.h"
#include "engine/draw/OnePicture.h"
#include "engine/draw/SceneCamera.h"
#include "engine/draw/Screenshot.h"
#include "match/actors/BatInHand.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameInfo.h"
#include "match/core/Team.h"
#include "match/core/TeamManager.h"
#include "match/physics/BallManager.h"
#include "tests/support/GameTest.h"
#include "tests/support/match/LeagueGame.h"
#include "tests/support/match/PlayedGame.h"
#include "tests/support/match/ScriptedUser.h"

using namespace Match;

namespace {

/// Where the catcher holds his mitt, in metres from the plate. Places behind the plate are negative.
constexpr float kMitt = -0.59f;

/// A game shown at one frame rate. With `isByHand` a user bats, whose swings are some 30 ms early or late.
struct Film {
  const char* name;
  float pictureLength;
  bool isByHand = false;
};

class ContactTest : public GameTest {
 protected:
  struct Picture {
    Vec3 ball, barrel;
    /// True if the bat meets the ball in this picture, or passes it.
    bool isBlow;
  };

  /// Calls `look` for every picture in which a pitch is flying, until `hits` pitches have been hit.
  static void Watch(const Film& film, int hits, const std::function<void(const Picture&)>& look) {
    Ptr<DataManager> setUp = LeagueGame::Scheduled(1);
    if (film.isByHand) {
      setUp->moduleType = PlayModuleType::Single;
      setUp->teamMgr->gameTeams[0]->bPlay = true;
    }
    PlayedGame game(setUp, 3);
    game.frameLength = film.pictureLength;
    ScriptedUser user({.batting = 0.03f});
    PlayerManager& players = game.match().playerMgr;
    bool isBlow = false;
    game.match().SetOnAnimatorEventFunction(AnimatorEventType::Hit, [&](Player&) {
      players.HitBall();
      isBlow = true;
    });
    game.onFrame = [&] {
      if (film.isByHand) user.Play();
      const bool isInPicture = std::exchange(isBlow, false);
      if (!isInPicture && game.match().GetGameState() != StateType::Throw) return;
      hits -= isInPicture && info().isHit;
      ShowInMotion([&] {
        look({game.match().ballMgr.GetBallPos(), BatInHand(*players.batter()).BarrelNear(pitch()), isInPicture});
      });
    };
    EXPECT_TRUE(game.PlayUntil([&] { return hits <= 0; })) << game.trouble;
  }
  static const GameInfo& info() { return Instance::gameMgr->gameInfo; }
  static Vec2 pitch() { return Instance::gameMgr->ballMgr.splineZeroPos; }
};

TEST_F(ContactTest, AHitTouchesTheBallAndAMissPassesItNearThePlate) {
  for (const Film& film : {Film{"watched", 1 / 60.f}, {"by hand", 1 / 60.f, true}, {"on a slow phone", 1 / 12.f}}) {
    int swing = 0;
    float depthBefore = 0;
    Watch(film, 25, [&](const Picture& picture) {
      const auto& [ball, barrel, isBlow] = picture;
      SCOPED_TRACE(Format("{0}, swing {1}", film.name, swing += isBlow));
      EXPECT_TRUE(ball.z > 0 || !info().isHit) << "the ball is past him";
      const float before = std::exchange(depthBefore, ball.z);
      if (!isBlow) return;
      EXPECT_TRUE(barrel.z > 0.1f && barrel.z < 0.8f) << "the bat is not over the plate, but at " << barrel.z;
      if (info().isHit) {
        EXPECT_LT(Distance(ball, barrel), 0.05f);
        EXPECT_LT(Distance(Vec2(barrel), pitch()), 0.2f) << "he has swung at another pitch";
      } else {
        EXPECT_LT(std::abs(ball.z), 2.5f);
        EXPECT_TRUE(before > kMitt || film.isByHand) << "the ball was in the mitt when he had yet to swing";
        EXPECT_GT(Distance(ball, barrel), 0.09f) << "they touch";
      }
    });
  }
}

/// Saves pictures of each swing, seen from across the plate. Their names have the number of the swing, then that of the
/// picture.
TEST_F(ContactTest, PicturesOfSwings) {
  const char* folder = std::getenv("PICTURES");
  if (!folder) GTEST_SKIP() << "set PICTURES to a folder";
  std::filesystem::create_directories(folder);
  int swing = 0, picture = 0;
  Watch({"watched", 1 / 60.f}, 20, [&](const Picture& seen) {
    if (!info().swing.isSwing) return;
    Ref<Object> view = SceneCamera::Main()->object();
    OnePicture close;
    close.Keep(*view);
    close.KeepView(*view->Get<SceneCamera>());
    float side = Instance::gameMgr->playerMgr.batter()->isLeftHand ? -1 : 1;
    view->SetPosition({side * 4, 1.3f, 1.2f});
    view->LookAt({0, 0.9f, 0.2f});
    view->Get<SceneCamera>()->fieldOfView = 34;
    view->Get<SceneCamera>()->nearClip = 0.3f;
    Screenshot(Format("{0}/{1:00}-{2:00}.png", folder, swing, picture++));
    if (seen.isBlow) ++swing, picture = 0;
  });
}

}  // namespace
