/*
 * Drives scroll views as a user would, by drags, flings, taps and the wheel, and checks where the
 * content comes to rest. Two helpers that work inside a scroll view are covered as well: one fills
 * a long list from a few recycled rows, the other stops on whole pages. The tests let frames pass
 * before they read a position that is reached by movement.
 */
#include "engine/Frame.h"
#include "engine/ui/Button.h"
#include "engine/ui/CenterOnChild.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "tests/support/engine/EngineTest.h"

namespace {

using ScrollViewTest = EngineTest;

// The content is 2000 high in a view of 200, so there are 1800 units to scroll, and "rest" begins
// just below the visible part.
constexpr auto kList = R"(<ScrollView size="200 200" showsBar="true"><Column>
  <Button name="first" height="200"/><Button name="rest" height="1800"/></Column></ScrollView>)";

TEST_F(ScrollViewTest, ADragOnARowScrollsInPlaceOfClickingAndTheViewClips) {
  auto view = Show(kList)->Get<ScrollView>();
  int clicks = 0;
  driver.Get<Button>("first")->onClick.Add([&] { ++clicks; });
  EXPECT_THROW(driver.Tap("rest"), GameError);
  driver.Drag("first", {0, 60}, 0.05f);
  driver.Wait(1);
  EXPECT_NEAR(view->offset().y, 60, 0.5f);
  EXPECT_EQ(clicks, 0);
  driver.Tap("first");
  EXPECT_EQ(clicks, 1);
  // Two notches move the list from 60 to 180, which is 60 units each.
  driver.Wheel(view, -2);
  driver.Wait(1);
  EXPECT_NEAR(view->offset().y, 180, 0.5f);
}

TEST_F(ScrollViewTest, ItResistsAndSpringsBackPastAnEdge) {
  auto view = Show(kList)->Get<ScrollView>();
  driver.Drag(view, {0, -200});
  // Past the edge the content follows the finger at about half its way: 200 becomes roughly 100.
  EXPECT_NEAR(view->offset().y, -100, 12);
  driver.Wait(1);
  EXPECT_EQ(view->offset().y, 0);
  EXPECT_FALSE(view->isMoving());
}

TEST_F(ScrollViewTest, AFlingEndsInTheSamePlaceAtAnyFrameRate) {
  auto view = Show(kList)->Get<ScrollView>();
  std::vector<float> ends;
  for (float rate : {20.f, 144.f}) {
    // Both flings have to start from the top, or their ends could not be compared.
    view->ResetPosition();
    driver.Fling(view, {0, 100});
    while (view->isMoving()) RunFrame(1 / rate);
    ends.push_back(view->offset().y);
  }
  EXPECT_GT(ends[0], 300);
  EXPECT_NEAR(ends[0], ends[1], 1);

  driver.Get<Button>("rest")->onClick.Add([] { ADD_FAILURE() << "a touch that stops the list is no click"; });
  driver.Fling(view, {0, 100});
  // The list stands more than 300 units down, so the middle of the view lies on "rest" and the tap
  // would click it if the list were at rest.
  driver.TapAt({0, 0});
  EXPECT_FALSE(view->isMoving());
}

TEST_F(ScrollViewTest, ADragScrollsOnlyTheNestedViewOfItsDirection) {
  auto outer = Show(R"(<ScrollView movement="Horizontal"><Row>
    <ScrollView name="inner" width="600"><Object name="page" height="900"/></ScrollView><Object width="900"/></Row></ScrollView>)")
                   ->Get<ScrollView>();
  auto inner = driver.Get<ScrollView>("inner");
  // The larger part of a drag decides which view takes it. Here 87 sideways beats 50 upwards, and
  // the inner view must not move at all.
  driver.Drag("inner", {-87, 50}, 0.05f);
  EXPECT_NEAR(outer->offset().x, 87, 1);
  EXPECT_EQ(inner->offset().y, 0);
  driver.Drag("inner", {-20, 90}, 0.05f);
  EXPECT_NEAR(outer->offset().x, 87, 1);
  EXPECT_NEAR(inner->offset().y, 90, 1);

  driver.Find("page")->box.wish[1] = Extent::Units(100);
  // A page of 100 is shorter than the view and has nowhere to scroll. The position is read without
  // waiting, so the drag may not even stretch it.
  driver.Drag("inner", {0, 90});
  EXPECT_EQ(driver.RectOf("page").max.y, 240);
}

TEST_F(ScrollViewTest, AFewRecycledRowsShowAnyPartOfALongList) {
  auto view = Show(R"(<ScrollView size="300 200"><Column><Object height="130"/>
    <WrapContent columns="3" gap="10" rowTemplate="row"><Object name="row" height="40"/></WrapContent></Column></ScrollView>)")
                  ->Get<ScrollView>();
  auto list = driver.Get<WrapContent>(view);
  int fills = 0;
  list->onFill = [&](Object& row, int, int index) {
    row.name = Format("entry{0}", index);
    ++fills;
  };
  list->SetCount(1000);
  // Rows are 40 high with a gap of 10, so four fill the view of 200. A fifth covers the part rows
  // at both edges, and 5 rows of 3 make 15.
  EXPECT_EQ(fills, 15);
  for (float offset : {25.f, 1337.f, 1300.f, 99999.f}) {
    view->SetOffset({0, offset});
    driver.Frames();
    for (int index = 0; index < 1000; ++index) {
      // The view's top edge is at 100 and the spacer takes 130. Entry 4 is in row 4 / 3 = 1, so at
      // offset 25 its top is 100 - 130 - 50 + 25 = -55.
      float top = 100 - 130 - index / 3 * 50 + view->offset().y;
      if (top - 40 >= 100 || top <= -100) continue;
      EXPECT_NEAR(driver.RectOf(Format("entry{0}", index)).max.y, top, 0.01f) << index;
    }
  }
  // One more than the 15 rows filled at first, so scrolling has created no others.
  EXPECT_EQ(list->object().childCount(), 16);
  list->JumpTo(301);
  EXPECT_NEAR(driver.RectOf(list->RowOf(301)).max.y, 100, 0.01f);

  list->SetCount(2);
  EXPECT_EQ(Count(list->GetChildList()), 2);
  // Two entries make one row, and 130 + 40 fits into 200. The view is thus back at offset 0, with
  // the row's top at 100 - 130.
  EXPECT_NEAR(driver.RectOf("entry1").max.y, -30, 0.01f);
  list->SetCount(0);
  EXPECT_EQ(Count(list->GetChildList()), 0);
}

TEST_F(ScrollViewTest, PagesTurnOnAShortDragAndComeBackFromAShorterOne) {
  auto view = Show(R"(<ScrollView movement="Horizontal" size="300 100"><Grid component="CenterOnChild"
    arrangement="Horizontal" cellWidth="300"><Object name="a"/><Object name="b"/><Object name="c"/></Grid></ScrollView>)");
  auto pager = driver.Get<CenterOnChild>(view);
  // Each drag starts from the page where the one before ended. A page is 300 wide: 25 units are
  // too few to turn it, 70 are enough, and after the last page there is nothing to turn to.
  for (auto [by, page] : {std::pair{-25, "a"}, {-70, "b"}, {-200, "c"}, {-150, "c"}, {70, "b"}}) {
    driver.Drag(view, {by, 0});
    driver.Wait(1);
    EXPECT_EQ(pager->centeredObject()->name, page) << by;
    EXPECT_NEAR(driver.RectOf(page).center().x, 0, 0.01f);
  }
}

TEST_F(ScrollViewTest, APageThatWasHiddenOnItsWayStillArrives) {
  auto view = Show(R"(<ScrollView movement="Horizontal" size="300 100"><Grid component="CenterOnChild"
    arrangement="Horizontal" cellWidth="300"><Object name="a"/><Object name="b"/></Grid></ScrollView>)");
  auto pager = driver.Get<CenterOnChild>(view);
  pager->CenterOn(view->Find("b"));
  int arrivals = 0;
  // Added after the call that starts the movement, so an arrival within that call would not be
  // counted.
  pager->onFinished.Add([&] { ++arrivals; });
  for (bool shown : {true, false, true}) {
    view->SetActive(shown);
    driver.Frames(2);
  }
  EXPECT_EQ(arrivals, 1);
  EXPECT_NEAR(driver.RectOf("b").center().x, 0, 0.01f);
}

}  // namespace
