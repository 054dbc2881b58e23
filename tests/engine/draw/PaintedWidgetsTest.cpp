/*
 * Makes random changes to a small interface and checks that the rectangle reported by
 * PaintedWidgets covers every pixel that changed. Each turn changes one widget, builds the draw
 * list, takes the reported part and compares a new screenshot with the one before.
 */
#include <random>

#include "engine/draw/PaintedWidgets.h"
#include "engine/ui/Arrange.h"
#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "tests/engine/draw/DrawTest.h"

namespace {

using PaintedWidgetsTest = DrawTest;

TEST_F(PaintedWidgetsTest, NoPixelChangesOutsideThePartThatIsPaintedAgain) {
  Ref<Object> root = Show(R"(<Sprite sprite="round" at="-200 100" size="90 60" color="FF0000"/>
                             <Label text="Ready" at="-60 40"/><Label text="Steady" at="-40 52" fontSize="30"/>
                             <Panel at="150 0" size="120 100" clip="true"><Sprite sprite="icon_star" size="80 80"/></Panel>
                             <Sprite sprite="fill" at="0 -150" size="300 6" color="00FF0080"/>)");
  // The fixed seed gives the same sequence of changes in each run, so a failing turn can be
  // repeated.
  std::minstd_rand dice(1);
  auto roll = [&](int sides) { return static_cast<int>(dice() / 7 % sides); };
  auto change = [&] {
    auto widgets = root->GetAllInChildren<Widget>();
    Object& object = widgets[roll(Count(widgets))]->object();
    if (roll(5) == 0) return object.SetActive(!object.activeSelf());
    if (roll(3) == 0) return object.SetAngles({0, 0, static_cast<float>(roll(90))});
    if (Ref<Label> label = object.Get<Label>(); label && roll(2)) return label->SetText(Format("{0} runs", roll(1000)));
    object.localPosition += Vec3(roll(60) - 30, roll(60) - 30, 0);
  };

  DrawList list;
  PaintedWidgets painted;
  // The order matters: widgets are arranged before the list is built, and Replace compares that
  // list with the one from the previous call. The first call therefore only sets the starting
  // point, and a second one without a change must report nothing.
  auto changed = [&] {
    ArrangeAll();
    list.Build();
    return painted.Replace(list.batches());
  };
  changed();
  EXPECT_TRUE(changed().isEmpty());
  Pixels before = Screenshot();
  int pixelsChanged = 0;
  for (int turn = 0; turn < 40; ++turn) {
    change();
    Rect part = changed();
    Pixels now = Screenshot();
    int inside = 0, outside = 0;
    for (size_t i = 0; i < now.bytes.size(); i += 4) {
      if (std::memcmp(&now.bytes[i], &before.bytes[i], 4) == 0) continue;
      // Four bytes make a pixel and rows count from the top, while the part counts y upwards. On a
      // screen of 800 by 480, byte 3200 is x = 0, y = 479 - 1 = 478.
      int row = i / 4 / now.size.x, x = i / 4 % now.size.x, y = now.size.y - 1 - row;
      ++(part.Contains({x + 0.5f, y + 0.5f}) ? inside : outside);
    }
    EXPECT_EQ(outside, 0) << turn;
    pixelsChanged += inside;
    before = std::move(now);
  }
  // Guards against a run in which hardly anything changed and the check above proved nothing.
  EXPECT_GT(pixelsChanged, 10000);
}

}  // namespace
