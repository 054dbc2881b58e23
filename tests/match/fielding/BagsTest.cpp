#include <gtest/gtest.h>

#include "cards/PlayerBase.h"
#include "engine/Frame.h"
#include "engine/scene/Object.h"
#include "match/actors/Gloves.h"
#include "match/core/Team.h"
#include "match/fielding/Shorthand.h"
#include "tests/support/match/ScriptedField.h"

using namespace Fielding;

namespace {

/// In metres: how far a runner gets at most from one picture to the next.
constexpr float kLongestStride = 1;

/// Points along both of a player's legs, from the knee to the ball of the foot.
std::vector<Vec3> LowerLegs(const Match::Player& man) {
  std::vector<Vec3> points;
  for (const char* side : {"L", "R"}) {
    auto place = [&](const char* bone) {
      return man.playerObject->Find(Format("Bip001 {0} {1}", side, bone))->position();
    };
    Vec3 knee = place("Calf"), ankle = place("Foot");
    for (float share : {0.f, 0.25f, 0.5f, 0.75f, 1.f}) points.push_back(Lerp(knee, ankle, share));
    points.push_back(place("Toe0"));
  }
  return points;
}

float Gap(const std::vector<Vec3>& some, const std::vector<Vec3>& others) {
  float gap = kNever;
  for (Vec3 one : some) {
    for (Vec3 other : others) gap = std::min(gap, Distance(one, other));
  }
  return gap;
}

/// The distance on the ground to the edge of the bag, whose sides run along the base lines.
float WayToBag(Vec3 place, Base base) {
  constexpr float kHalfBag = 0.2f;
  Vec3 off = place - BasePos(base);
  auto beyond = [](float way) { return std::max(std::abs(way) / std::sqrt(2.f) - kHalfBag, 0.f); };
  return std::hypot(beyond(off.x + off.z), beyond(off.x - off.z));
}

/// Measures what the pictures show of the plays at the bases, in metres and seconds.
class Bags : public testing::Test {
 protected:
  Bags() {
    field.onFrame = {[this] { ShowInMotion([this] { Look(); }); }};
  }

  void MakeFieldersLeftHanded() {
    for (const auto& team : {Game().homeTeam, Game().awayTeam}) {
      for (const auto& player : team->batters) {
        if (player) player->playerBase->EditPlayerData().hand = PlayerHand::LTLH;
      }
    }
  }

  void Hit(std::string_view bases, ScriptedField::Swing swing) {
    outs = caughtAt = 0;
    gap = kNever;
    slowest = kNever;
    field.Hit({bases}, swing);
  }

  void Look() {
    LookAtRunner();
    if (Game().ballMgr.ballType != BallType::CatchBall) return;
    float now = Game().defenseAIMgr.clock().CurTime;
    if (caughtAt == 0) caughtAt = now;
    if (std::exchange(outs, Info().outCount) >= Info().outCount || Info().hitResult == Match::HitResult::FlyOut) return;
    const DefenseAI& fielder = *Game().defenseAIMgr.holder();
    Base base = fielder.task().ActionBase;
    float way = kNever;
    for (Vec3 point : LowerLegs(*fielder.m_Player)) way = std::min(way, WayToBag(point, base));
    EXPECT_LT(way, 0.15f) << Format("{0} at {1}\n", fielder.role(), base) << field.diary;
    secondsToOut = now - caughtAt;
    ++outsSeen;
  }

  void LookAtRunner() {
    Ref<PlayerAIAttack> batter = runners().GetRunner(ePP_BATTER);
    if (!batter) return;
    const Match::Player& runner = *batter->m_Player;
    gap = std::min(gap, Gap(LowerLegs(*Game().playerMgr.GetPlayer(ePP_1B)), LowerLegs(runner)));
    Vec3 first = BasePos(Base::Base1), place = runner.GetFootStepPos();
    float now = Game().defenseAIMgr.clock().CurTime, seconds = now - std::exchange(lookedAt, now);
    float way = GroundDistance(place, std::exchange(runnerPlace, place));
    // A close-up of another player can move the runner out of the picture. That jump does not count as speed.
    bool isSeen = seconds > 0 && way < kLongestStride;
    if (batter->play().isOut && isSeen && glm::dot(place - first, first) < 0)
      slowest = std::min(slowest, way / seconds);
  }

  ScriptedField field;
  int outs = 0, outsSeen = 0;
  float caughtAt = 0, secondsToOut = 0;
  /// The least distance between the legs of the batter and those of the first baseman.
  float gap = 0;
  /// The lowest speed of a batter who is out and has yet to come to first.
  float slowest = 0;
  Vec3 runnerPlace{0};
  float lookedAt = 0;
};

TEST_F(Bags, AForceOutIsMadeWithAFootOnTheBagAndTheRunnerRunsPastIt) {
  constexpr std::array<std::string_view, 3> kBases{"---", "1--", "12-"};
  for (bool isLeftHanded : {false, true}) {
    if (isLeftHanded) MakeFieldersLeftHanded();
    for (int i = 0; i < 30; ++i) {
      // Each play has its own seed, so that a change to one play leaves the others as they are.
      Random::Seed(300 + i);
      std::string_view bases = kBases[i % 3];
      ScriptedField::Swing swing{Random::Float(28, 42), Random::Float(-6, 1), Random::Float(-38, 42)};
      SCOPED_TRACE(Format("{0}, left-handed {1}: {2} m/s, up {3}, right {4}", bases, isLeftHanded, swing.speed,
                          swing.up, swing.right));
      Hit(bases, swing);
      EXPECT_GT(gap, 0.1f) << field.diary;
      EXPECT_GT(slowest, 4) << field.diary;
    }
  }
  EXPECT_GT(outsSeen, 40);
}

TEST_F(Bags, AFirstBasemanWhoFieldsBesideHisBagStepsOnItAtOnce) {
  for (std::string_view bases : {"---", "1--"}) {
    outsSeen = 0;
    Hit(bases, {38, -3, 45});
    EXPECT_EQ(outsSeen, 1) << field.diary;
    EXPECT_LT(secondsToOut, 0.8f) << field.diary;
  }
}

TEST_F(Bags, ABaseStealerIsTaggedWithTheGlove) {
  for (int base : {1, 2}) {
    float gap = kNever;
    field.onFrame = [&] {
      ShowInMotion([&] {
        const auto& [tagger, runner] = Game().defenseAIMgr.play().tag;
        if (!tagger || !runner) return;
        Vec3 glove = tagger->m_Player->playerGlove->position();
        for (const char* bone : {"Bip001 Head", "Bip001 L Forearm", "Bip001 R Forearm"}) {
          gap = std::min(gap, Distance(glove, runner->m_Player->playerObject->Find(bone)->position()));
        }
      });
    };
    field.Steal({base == 1 ? "1--" : "-2-"}, base);
    EXPECT_LT(gap, 0.2f) << field.diary;
  }
}

TEST_F(Bags, AThrowBackToThePitcherFliesClearOfTheRunnersHead) {
  for (auto [bases, steal, pickOff] :
       {std::tuple("1--", 1, 0), {"-2-", 2, 0}, {"1--", 0, 1}, {"-2-", 0, 2}, {"--3", 0, 3}}) {
    bool isThrownBack = false;
    float gap = kNever;
    field.game.onFrame = [&] {
      ShowInMotion([&] {
        if (!IsThrownBack(Game()) || !Game().playerMgr.IsEnableTurnEnd()) return;
        isThrownBack = true;
        for (Role role : Match::kRunnerRoles) {
          if (Ref<Match::Player> runner = Game().playerMgr.GetPlayer(role))
            gap = std::min(
                gap, Distance(runner->playerObject->Find("Bip001 Head")->position(), Game().ballMgr.GetBallPos()));
        }
      });
    };
    steal > 0 ? field.Steal({bases}, steal) : field.PickOff({bases}, pickOff);
    EXPECT_TRUE(isThrownBack) << field.diary;
    EXPECT_GT(gap, 0.7f) << bases << field.diary;
  }
}

TEST_F(Bags, ARunnerWhoGetsBackOnAPickOffIsTaggedToo) {
  float gap = 0;
  field.onFrame = [&] {
    ShowInMotion([&] {
      Ref<PlayerAIAttack> runner = runners().GetRunner(ePP_RUNNER_1B);
      if (!runner || !Game().defenseAIMgr.play().BallCatchDone) return;
      Vec3 glove = Game().playerMgr.GetPlayer(ePP_1B)->playerGlove->position();
      for (const char* bone :
           {"Bip001 Spine1", "Bip001 R Forearm", "Bip001 L Forearm", "Bip001 L Calf", "Bip001 R Calf"})
        gap = std::min(gap, Distance(glove, runner->m_Player->playerObject->Find(bone)->position()));
    });
  };
  for (int i = 0; i < 6; ++i) {
    gap = kNever;
    field.PickOff({"1--"}, 1);
    EXPECT_LT(gap, 0.25f) << field.diary;
  }
}

}  // namespace
