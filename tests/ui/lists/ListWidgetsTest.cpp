#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Slider.h"
#include "modes/results/SortTagUI.h"
#include "tests/support/GameTest.h"
#include "ui/lists/MenuListUI.h"
#include "ui/lists/ScrollFilterUI.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/lists/SliderSelectUI.h"
#include "ui/screens/UIUtil.h"

using namespace Unit;

namespace {

class ListWidgets : public GameTest {
 protected:
  ListWidgets() {
    Show(R"(<Sprite sprite="fill" color="surface" flow="Column" padding="16" gap="8">
      <Row gap="8" pack="Left">
        <Use template="Unit/ScrollFilterUI" count="6"/> <Use template="Unit/MenuListUI" count="3"/>
        <Use template="Unit/SortTagUI" name="Average"/> <Use template="Unit/SortTagUI" name="Homers"/>
      </Row>
      <Row share="1" gap="16">
        <Use template="Unit/ScrollViewUI" share="1" listItemPrefab="Pattern"/>
        <Use template="Item/ItemUnitUI_42R" name="Pattern" active="false" size="* 52" pack="Left" item_Viewer.isActiveBG="true"/>
        <Use template="Unit/SliderSelectUI"/>
      </Row>
    </Sprite>)");
    list = driver.Get<ScrollViewUI>("ScrollViewUI");
    menu = driver.Get<MenuListUI>("MenuListUI");
    list->onWrapUpdate = [](Object& row, int, int index) { Fill(row, index); };
  }
  static void Fill(Object& row, int index) {
    row.Get<ItemUnitUI>()->Apply({201 + index % 9, 1}, true);
    UIUtil::SetLabel(row, "label_ItemName", Format("Row {0}", index));
  }
  size_t RowObjects() const { return list->object().GetAllInChildren<ItemUnitUI>().size(); }

  Ref<ScrollViewUI> list;
  Ref<MenuListUI> menu;
};

TEST_F(ListWidgets, TwoThousandRowsScrollWithAConstantNumberOfObjects) {
  int finishes = 0;
  list->onWrapFinish = [&] { ++finishes; };
  list->SetWrapContents(2000);
  size_t objects = RowObjects();
  EXPECT_LE(objects, 15u);

  for (int step = 0; step <= 400; ++step) {
    EXPECT_EQ(finishes, 0);
    list->SetDragAmount(0, static_cast<float>(step) / 400);
    driver.Frames();
    ASSERT_EQ(RowObjects(), objects);
  }
  EXPECT_TRUE(driver.Sees("Row 1999"));
  EXPECT_EQ(finishes, 1);

  list->RemoveAll();
  driver.Frames();
  EXPECT_EQ(list->Count(), 0);
  list->SetWrapContents(1);
  EXPECT_TRUE(driver.Sees("Row 0"));
  EXPECT_EQ(finishes, 1) << "one entry is no page";
  list->SetWrapContents(2000);
  EXPECT_EQ(RowObjects(), objects);
}

TEST_F(ListWidgets, ALongListCanBecomeAShortOne) {
  list->SetWrapContents(50);
  list->RemoveAll();
  Fill(*list->AddItem(), 77);
  driver.Frames(2);
  EXPECT_TRUE(driver.Sees("Row 77"));
}

TEST_F(ListWidgets, RowsLeaveByIndexByComponentOrAllAtOnce) {
  Instantiate(list->prefab(), list->transRoot());
  list->RemoveAll();
  EXPECT_EQ(list->transRoot()->childCount(), 0) << "also before there is a pool";

  Ref<UIBase> first = list->AddItem<UIBase>(), second = list->AddItem<UIBase>(), third = list->AddItem<UIBase>();
  ASSERT_TRUE(first && second && third);
  list->RemoveItem(-1);
  list->RemoveItem(3);
  list->RemoveItem(menu);
  list->RemoveItem(second);
  EXPECT_EQ(list->FindItem<UIBase>(1), third);
  EXPECT_EQ(list->Count(), 2);
  EXPECT_FALSE(list->FindItem(-1));
}

TEST_F(ListWidgets, AShortRowIsCentredAndStill) {
  Show(R"(<ScrollViewUI name="Strip" size="400 60" listItemPrefab="@Item/ItemIconUI_42">
    <ScrollView name="uiScrollView" movement="Horizontal"><Grid name="uiGrid" arrangement="Horizontal" cellWidth="100.7"/></ScrollView>
  </ScrollViewUI>)");
  auto strip = driver.Get<ScrollViewUI>("Strip");
  for (int count = 1; count <= 4; ++count) {
    strip->AddItem();
    strip->SortCenterPivot(Pivot::Left);
    EXPECT_EQ(strip->scrollView()->contentPivot, count < 4 ? Pivot::Center : Pivot::Left);
    EXPECT_EQ(strip->scrollView()->shouldMove(), count == 4);
  }
}

TEST_F(ListWidgets, FilterOpensOverTheListAndTagsShowTheOrder) {
  list->SetWrapContents(50);
  auto filter = driver.Get<ScrollFilterUI>("ScrollFilterUI");
  for (int i = 0; i < 6; ++i) UIUtil::SetLabel(filter->Get<Button>(i)->object(), "Label_Name", Format("Kind {0}", i));
  EXPECT_FALSE(filter->Get<Button>(6));
  filter->Get<Button>(1)->onClick.Add([&] { filter->OnCloseFilter(); });

  auto average = driver.Get<SortRecordTagUI>("Average"), homers = driver.Get<SortRecordTagUI>("Homers");
  average->Apply(UnitEnum::PlayerRecord::B_AVG, "AVG", true, false);
  homers->Apply(UnitEnum::PlayerRecord::B_Homerun, "HR", false, true);
  EXPECT_TRUE(driver.IsShown("Average/Sprite_ArrowDown"));
  EXPECT_FALSE(driver.IsShown("Homers/Sprite_ArrowUp"));
  UnitEnum::PlayerRecord clicked{};
  homers->onClickSortTag = [&](UnitEnum::PlayerRecord record, SortRecordTagUI&) { clicked = record; };
  driver.Tap(homers);
  EXPECT_EQ(clicked, UnitEnum::PlayerRecord::B_Homerun);

  driver.Tap("notice");
  driver.Get<SliderSelectUI>("SliderSelectUI")->Setting(40, 1, 25);
  for (int i = 0; i < 3; ++i) UIUtil::SetLabel(menu->Get(i), "Label_Name", Format("Order {0}", i));
  menu->OnOpenMenu();
  SavePictures("list");
  driver.Tap(filter->Get<Button>(1));
  EXPECT_FALSE(driver.IsShown("filterBox"));
}

TEST_F(ListWidgets, MenuSlidesOutAndClosesOnATouchElsewhereOrTheBackKey) {
  driver.Tap(menu->goList());
  menu->OnCloseMenu();
  driver.Wait(0.2f);
  ASSERT_TRUE(menu->isOpened()) << "a request during the slide is ignored";
  EXPECT_EQ(menu->Get(2)->localPosition, Vec3(0, -138, 0));
  EXPECT_FALSE(menu->Get(3));

  driver.Tap(menu->Get(1));
  driver.Wait(0.2f);
  EXPECT_TRUE(menu->isOpened());
  for (Ref<Object> elsewhere : {driver.Find("Average"), menu->goList()}) {
    driver.Tap(elsewhere);
    driver.Wait(0.2f);
    EXPECT_FALSE(menu->isOpened() || driver.IsShown(menu->Get(0)));
    menu->OnOpenMenu();
    driver.Wait(0.2f);
  }
  driver.Back();
  driver.Wait(0.2f);
  EXPECT_FALSE(menu->isOpened());
}

TEST_F(ListWidgets, MenuOpensInFrontOfTheBoxThatItIsIn) {
  Show(R"(<Panel depth="400"><TouchArea component="Sprite" sprite="fill" color="surface"/>
    <Use template="TeamManage/Upgrade/Widgets/ListMenu" name="InBox" count="2"/></Panel>)");
  auto inBox = driver.Get<MenuListUI>("InBox");
  int chosen = 0;
  inBox->Get<Button>(1)->onClick.Add([&] { ++chosen; });
  driver.Tap(inBox->goList());
  driver.Wait(0.2f);
  driver.Tap(inBox->Get(1));
  EXPECT_EQ(chosen, 1);
}

TEST_F(ListWidgets, MenuStillOpensAfterItWasHiddenOrEmpty) {
  menu->OnOpenMenu();
  menu->SetActive(false);
  menu->OnOpenMenu();
  menu->SetActive(true);
  EXPECT_FALSE(menu->isPlaying());

  menu->count = 0;
  menu->Apply();
  driver.Tap(menu->goList());
  driver.Wait(0.2f);
  EXPECT_FALSE(menu->isPlaying());
}

TEST_F(ListWidgets, SliderGivesBackEveryQuantityItWasSetTo) {
  auto slider = driver.Get<SliderSelectUI>("SliderSelectUI");
  for (int max : {1, 2, 8, 9, 10, 22, 99, 999}) {
    for (int value = 1; value <= max; ++value) {
      ASSERT_EQ(slider->Setting(max, 1, value), max > 1);
      ASSERT_EQ(slider->CurrValue(), value) << max;
    }
  }
  slider->Setting(1, 9, 3);
  EXPECT_EQ(slider->CurrValue(), 3) << "reversed bounds";
  slider->Setting(1, 0, 0);
  EXPECT_EQ(slider->CurrValue(0.5f), 1);
  EXPECT_FALSE(driver.Get<Button>("button_Middle")->enabled());

  int chosen = 0;
  slider->onFinish = [&](int value) { chosen = value; };
  slider->Setting(20, 1, 1);
  driver.Drag("slider_Value", {300, 0});
  EXPECT_EQ(chosen, 20);
  EXPECT_EQ(driver.TextOf("label_Value"), "20");
  driver.Tap("button_Middle");
  EXPECT_EQ(driver.TextOf("label_Value"), "10");
}

}  // namespace
