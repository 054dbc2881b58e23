/*
 * Checks where a planned move puts a fielder at a given time, and how the controller hands out
 * queued moves. The paths start at one point and lead straight ahead, so that most expected
 * positions are simply metres along that line.
 */
#include <gtest/gtest.h>

#include "match/fielding/DefenseMove.h"

namespace {

constexpr Vec3 kStart{0, 0, 30};
Vec3 Ahead(float metres) { return kStart + kAxisForward * metres; }

TEST(DefenseMove, AcceleratesAndNeverOverrunsItsEnd) {
  struct Case {
    const char* what;
    float duration, length, time, covered;
  };
  // The fielder reaches 8 m/s after half a second and two metres.
  for (const Case& run : {Case{"speeding up", 1.5f, 10, 0.25f, 0.5f}, Case{"at full speed", 1.5f, 10, 1, 6},
                          Case{"before the start", 1.5f, 10, -1, 0}, Case{"after the end", 1.5f, 10, 9, 10},
                          Case{"too little time", 0.25f, 10, 9, 0.5f}, Case{"time to spare", 2, 1, 0.5f, 1}}) {
    // The move starts at 1, so the times of the cases count from there. Speeding up takes 16 m/s²,
    // which gives 0.5 m after 0.25 s and 2 + 8 * 0.5 = 6 m after a second.
    auto move = DefenseMove::Accelerated(8, 1, 1 + run.duration, kStart, Ahead(run.length), 0.5f);
    EXPECT_NEAR(Distance(move.PositionAt(1 + run.time), Ahead(run.covered)), 0, 1e-4) << run.what;
  }
}

TEST(DefenseMove, ACurveBowsToTheSideThatTheFielderFaces) {
  for (float side : {-1.f, 1.f}) {
    auto move = DefenseMove::Curved(0, 2, kStart, Ahead(10), kAxisRight * side);
    EXPECT_GT(move.PositionAt(1).x * side, 0.5f);
    EXPECT_EQ(move.PositionAt(2), Ahead(10));
  }
}

TEST(DefenseMove, AMoveWaitsForItsTimeUnlessItIsCalledOff) {
  DefenseMoveController moves;
  moves.SetMove(DefenseMove::Straight(0, 1, kStart, Ahead(4)), 0);
  moves.SetMove(DefenseMove::Straight(2, 3, Ahead(4), Ahead(6)), 0);
  // This move ends before it starts and must be ignored.
  moves.SetMove(DefenseMove::Straight(0, -1, kStart, Ahead(99)), 0);
  EXPECT_EQ(moves.Update(0.5f)->position, Ahead(2));
  // The first update past the end still returns the end point, so the fielder does not stop short
  // of it.
  EXPECT_EQ(moves.Update(1.2f)->position, Ahead(4));
  EXPECT_FALSE(moves.Update(1.5f)) << "his motions may move him now";
  EXPECT_EQ(moves.Update(2.5f)->position, Ahead(5));

  moves.SetMove(DefenseMove::Straight(4, 5, kStart, Ahead(9)), 2.5f);
  moves.Reset();
  EXPECT_FALSE(moves.Update(4.5f));
}

}  // namespace
