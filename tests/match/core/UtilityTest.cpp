/*
 * Checks the rules that turn positions, stats, scores and timings into results: pitch courses,
 * strikes, throw times, the feelings after an inning and the strike zone on the screen. The
 * fixture loads the tables and then works out the strike zone, so both are ready before a test
 * body runs. Most expected values sit at or near a limit, where a small change to a rule would
 * show.
 */
#include "engine/draw/SceneCamera.h"
#include "engine/ui/Screen.h"
#include "league/GameGlobal.h"
#include "match/actors/AnimatorNames.h"
#include "match/core/GameUtil.h"
#include "tests/support/Tables.h"
#include "tests/support/engine/EngineTest.h"

using namespace Match;
using namespace Match::Utility;

namespace {

class FieldRules : public EngineTest {
 protected:
  FieldRules() {
    LoadTables();
    CalcStrikeZone();
  }
};

TEST_F(FieldRules, TheStrikeZoneHasNineCellsAndTwoKindsOfEdge) {
  auto [low, high] = strikeZoneSize;
  EXPECT_EQ(GetPitchCourse(strikeZoneCenter), PitchCourse::Center);
  // This point lies far outside the zone and still gets the nearest of the nine cells.
  EXPECT_EQ(GetPitchCourse({-5, 5}), PitchCourse::LeftUp);
  EXPECT_EQ(GetPitchCourse({high.x, low.y}), PitchCourse::RightDown);
  // The same low corner is out for CheckStrikeZone and in for IsStrike, which in turn leaves out
  // the high corner.
  EXPECT_FALSE(CheckStrikeZone(low));
  EXPECT_TRUE(GameUtil::IsStrike({low, 0}));
  EXPECT_FALSE(GameUtil::IsStrike({high, 0}));
}

TEST_F(FieldRules, AStatIsMappedOntoTheRangeFromWorstToBest) {
  float least = GameGlobal::minStatusLimit(), most = GameGlobal::maxStatusLimit();
  // The second argument is the result for the lowest stat and the first that for the highest. A
  // stat below the least is held at 20, and one halfway gives 15.
  EXPECT_FLOAT_EQ(CalcStatus(10, 20, least - 5), 20);
  EXPECT_FLOAT_EQ(CalcStatus(10, 20, (least + most) / 2), 15);
  EXPECT_FLOAT_EQ(CalcStatus(10, 20, 150, true), 10);
}

TEST_F(FieldRules, AThrowAcrossTheDiamondTakesAboutASecond) {
  Vec3 third = GetBasePos(3), first = GetBasePos(BaseType::Base_1);
  EXPECT_NEAR(GetExpectedThrowTime(third, first, 35, 0), 1.05f, 0.01f);
  EXPECT_NEAR(GetExpectedThrowTimeNew(third, first, 35, 0, true), 1.12f, 0.01f);
  // The last two arguments, -1 and false, lengthen the same throw by 0.45 + 0.34 = 0.79 seconds,
  // to 1.91.
  EXPECT_NEAR(GetExpectedThrowTimeNew(third, first, 35, -1, false), 1.12f + 0.45f + 0.34f, 0.01f);
  // Drag would stop a throw with a speed of 14, so its time is reckoned without drag. One with a speed of 5 is too weak
  // to get there at all, so it has no time.
  EXPECT_NEAR(GetExpectedThrowTimeNew(third, first, 14, 0, true), 3.0f, 0.01f);
  // NaN is unequal even to itself, so a comparison could not detect it. Callers have to ask for it
  // in the same way.
  EXPECT_TRUE(std::isnan(GetExpectedThrowTimeNew(third, first, 5, 0, true)));
}

TEST_F(FieldRules, FeelingsAtTheEndOfAnInningFollowTheScore) {
  struct Case {
    int own, other, allowed, inning, emotion;
  };
  // In the fourth inning, for example, 3 to 5 with none allowed gives 6, 1 to 5 gives 7, and 1 to
  // 5 with one allowed gives 8.
  for (auto [own, other, allowed, inning, emotion] : {Case{3, 5, 0, 4, 6},
                                                      {1, 5, 0, 4, 7},
                                                      {1, 5, 1, 4, 8},
                                                      {5, 3, 0, 9, 9},
                                                      {5, 3, 1, 9, 10},
                                                      {0, 0, 0, 1, 1},
                                                      {4, 3, 2, 5, 2},
                                                      {7, 3, 2, 5, 3},
                                                      {4, 5, 2, 5, 4},
                                                      {4, 5, 3, 5, 5}}) {
    EXPECT_EQ(ToInt(GetInningEndEmotionType(own, other, allowed, true, inning)), emotion);
    // The flag tells which of the two scores is one's own, so swapping both the scores and the
    // flag must give the same feeling.
    EXPECT_EQ(ToInt(GetInningEndEmotionType(other, own, allowed, false, inning)), emotion);
  }
  using enum INNING_END_EMOTION_TYPE;
  using testing::AnyOf;
  // Two motions fit each of these endings, and either one is accepted.
  PitcherEndMotion won = GetPSOEndMotionType(ON_FINAL_WIN_LOSE_POINT_ZERO),
                   beaten = GetPSOEndMotionType(ON_LOSE_LOSE_POINT);
  EXPECT_EQ(won.PitcherSituationTrigger, E_PARAMETER_DEFENDER::tSituationP);
  EXPECT_THAT(won.commonDetailType, AnyOf(6, 7));
  EXPECT_EQ(beaten.defTrigger, E_DEF_ANIMATOR_TRIGGER::SituationEnd);
  EXPECT_THAT(beaten.triggerType, AnyOf(12, 13));
  EXPECT_THAT(Get1BEndMotionType(ON_FINAL_WIN_LOSE_POINT_ZERO).type, AnyOf(3, 4));
}

TEST_F(FieldRules, ASwingBetweenTwoTimingsCountsAsTheLaterOne) {
  using enum SwingTiming;
  // 0.04 is still VeryFast and 0.05 is already Fast, so a timing right at the limit belongs to the
  // later kind.
  for (auto [timing, kind] :
       {std::pair(0.04f, VeryFast), {0.05f, Fast}, {0.5f, Normal}, {0.6f, Slow}, {0.95f, VerySlow}}) {
    EXPECT_EQ(GameUtil::ConvertTiming(timing), kind);
  }
}

TEST_F(FieldRules, TheZoneOnTheScreenCoversTheZoneInTheWorldFromEitherSide) {
  Screen::SetPixelSize({1920, 1080});
  Ref<Object> camera = Object::Create("Camera");
  camera->Add<SceneCamera>();
  for (float depth : {-5.f, 20.f}) {
    camera->SetPosition({0, 1, depth});
    camera->LookAt({0, 1, 0});
    Rect shown = GameUtil::GetStrikeZoneSize();
    EXPECT_FALSE(shown.isEmpty());
    // The upper right corner on the screen is taken back to the plane of the zone. Seen from the
    // other side, left and right trade places, so there it must meet the smallest x instead of the
    // largest.
    Vec3 corner = GameUtil::UIWorldToWorld({shown.max, 0});
    EXPECT_LT(Distance(corner, {depth < 0 ? strikeZoneSize.max.x : strikeZoneSize.min.x, strikeZoneSize.max.y, 0}),
              0.001f);
  }
}

}  // namespace
