/*
 * Lays out objects built from markup and compares their rectangles with numbers worked out by
 * hand. Coordinates have their origin in the middle of the screen with y upwards, and at the usual
 * size the screen is 800 by 480 units, so it reaches from -400, -240 to 400, 240. Further tests
 * cover text that wraps or shrinks and screens of other shapes.
 */
#include "engine/ui/Arrange.h"
#include "engine/ui/Grid.h"
#include "engine/ui/Label.h"
#include "tests/support/engine/EngineTest.h"

using ArrangeTest = EngineTest;

TEST_F(ArrangeTest, PlacesTheObjectNamedX) {
  // The expected rectangle is given by its lower left and upper right corners, and the rule names
  // the case when it fails.
  struct Case {
    const char *rule, *xml;
    Rect expected;
  };
  // Shares: 800 less 160 and two gaps of 20 leaves 600, so two of three shares are 400. Auto
  // parent: the heights 10 and 30 and the padding make 48, so x begins 10 below 20. Grid: the
  // hidden object takes no cell, so x opens the second row, (800 - 10) / 2 = 395 wide. Table:
  // columns of 30 and 40 with a gap of 2 make 72, so the second begins at -36 + 32 = -4. Bar: a
  // quarter of 204 - 4 is 50, measured from the right end at 100.
  const Case cases[] = {
      {"fills the screen", R"(<Object><Object name="x"/></Object>)", {{-400, -240}, {400, 240}}},
      {"anchor, margin and padding",
       R"(<Object padding="10"><Object name="x" size="100 50" anchor="TopRight" margin="5" pivot="Left"/></Object>)",
       {{285, 175}, {385, 225}}},
      {"shares, without the hidden",
       R"(<Row gap="20"><Object width="160"/><Object active="false" width="99"/><Object share="1"/><Object name="x" share="2"/></Row>)",
       {{0, -240}, {400, 240}}},
      {"a star takes the rest",
       R"(<Column><Object height="80"/><Object name="x" height="*"/></Column>)",
       {{-400, -240}, {400, 160}}},
      {"halves leave room for the gap",
       R"(<Row gap="20"><Object width="50%"/><Object name="x" width="50%"/></Row>)",
       {{10, -240}, {400, 240}}},
      {"pack",
       R"(<Column pack="Bottom"><Object name="x" height="40"/><Object height="20"/></Column>)",
       {{-400, -220}, {400, -180}}},
      {"fills what the widest gives an auto parent",
       R"(<Column size="auto" padding="4"><Object size="200 10"/><Object name="x"><Object size="20 30"/></Object><Object floating="true" size="999"/></Column>)",
       {{-100, -20}, {100, 10}}},
      {"grid lanes share the room",
       R"(<Grid columns="2" cellHeight="40" gap="10" pack="Top"><Object/><Object active="false"/><Object/><Object name="x"/></Grid>)",
       {{-400, 150}, {-5, 190}}},
      {"as many lanes as fit",
       R"(<Grid size="250 auto" columns="0" cellWidth="100" cellHeight="50"><Object/><Object/><Object name="x"/></Grid>)",
       {{-100, -50}, {0, 0}}},
      {"sorted by name",
       R"(<Grid arrangement="Horizontal" size="auto" sorting="Alphabetic"><Object name="x" size="10"/><Object name="a" size="30"/></Grid>)",
       {{10, -5}, {20, 5}}},
      {"table lines",
       R"(<Table columns="2" gap="2"><Object size="10 20"/><Object size="40 10"/><Object size="30 8"/><Object name="x"/></Table>)",
       {{-4, -15}, {36, -7}}},
      {"bar",
       R"(<ProgressBar size="204 10" padding="2" value="0.25" growsFrom="Right" foreground="x"><Sprite name="x"/></ProgressBar>)",
       {{50, -3}, {100, 3}}},
  };
  for (const Case& one : cases) {
    Ref<Object> root = Show(one.xml);
    Rect got = driver.RectOf("x");
    EXPECT_EQ(got, one.expected) << one.rule << ": " << got.min.x << " " << got.min.y << " " << got.max.x << " "
                                 << got.max.y;
    // The next case also looks for "x", so this one must be gone by then.
    Destroy(root);
  }
}

TEST_F(ArrangeTest, OneCallFitsAHiddenBoxToItsWrappedText) {
  auto box = Show(R"(<Column active="false" size="120 auto" padding="10"><Label wrap="true" text="one"/></Column>)");
  // A hidden box is arranged by this direct call, with no frame run for it.
  Arrange(*box);
  // The 20 are the padding of 10 above and below the text.
  float oneLine = box->box.size.y - 20;
  box->GetInChildren<Label>()->SetText("one two three four five six seven eight nine");
  Arrange(*box);
  EXPECT_GT(oneLine, 10);
  // The text has 100 units of width and needs at least three lines. One call must settle the width
  // first and then the height that follows from it.
  EXPECT_GT(box->box.size.y - 20, 2.5f * oneLine);
}

TEST_F(ArrangeTest, OnlyTextsShrinkInANarrowRow) {
  Show(
      R"(<Row width="100"><Object name="icon" width="30"/><Row><Label name="text" text="A name that is far too long"/></Row></Row>)");
  // The row reaches from -50 to 50. The icon keeps its 30, so the text is cut down to the other
  // 70.
  EXPECT_NEAR(driver.RectOf("icon").min.x, -50, 0.01f);
  EXPECT_NEAR(driver.RectOf("text").size().x, 70, 0.01f);
}

TEST_F(ArrangeTest, AWiderOrTallerScreenShowsMore) {
  Show(R"(<Object name="all"/>)");
  driver.Resize(2340, 1080);
  // The smaller of the two scales counts: 1080 / 480 = 2.25 gives a width of 2340 / 2.25 = 1040.
  // Below, 1600 / 800 = 2 gives a height of 600.
  EXPECT_EQ(driver.RectOf("all").size(), Vec2(1040, 480));
  driver.Resize(1600, 1200);
  EXPECT_EQ(driver.RectOf("all").size(), Vec2(800, 600));
}
