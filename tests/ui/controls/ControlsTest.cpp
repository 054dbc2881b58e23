#include "engine/ui/Button.h"
#include "shell/bars/QuickMenuItem.h"
#include "tests/support/FakeScenes.h"
#include "tests/support/GameTest.h"
#include "ui/controls/BandButtonUI.h"
#include "ui/controls/ComboSelectBoxUI.h"
#include "ui/controls/CommonPageUI.h"
#include "ui/controls/DropBoxListUI.h"
#include "ui/controls/FrameFilterSortItem.h"
#include "ui/controls/ToolTip.h"
#include "ui/controls/UIActionButton.h"
#include "ui/controls/UIEventTriggerEx.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"
#include "ui/screens/UtilityUI.h"

namespace {

using testing::ElementsAre;

class ControlsTest : public GameTest {
 protected:
  Callback<int> Note() {
    return [this](int value) { heard.push_back(value); };
  }
  UIColor ColorOf(const char* path) { return driver.Get<Widget>(path)->color; }

  std::vector<int> heard;
};

TEST_F(ControlsTest, AnActionButtonReportsItsLatestKeyOnce) {
  Ref<Object> button = Show(R"(<Button size="100 50"><Label name="Label"/></Button>)");
  UIActionButton::Active(button, 1, Note(), "Buy");
  UIActionButton::Active(button, 2, Note());
  driver.Tap(button);
  UIActionButton::Remove(button);
  driver.Tap(button);
  EXPECT_THAT(heard, ElementsAre(2));
  EXPECT_EQ(driver.TextOf(button), "Buy");
}

TEST_F(ControlsTest, AButtonIsDisabledWhileABandCoversIt) {
  auto band = Show(R"(<BandButtonUI><UIButtonEx name="buttonObject" textLabel="Text"><Label name="Text"/></UIButtonEx>
                      <Object name="bandObject"/></BandButtonUI>)")
                  ->Get<BandButtonUI>();
  band->SetActiveBand(true);
  band->SetButtonEnabled(true);
  EXPECT_FALSE(driver.Get<Button>("buttonObject")->enabled() || driver.IsShown("Text"));
  band->Init();
  EXPECT_TRUE(driver.Get<Button>("buttonObject")->enabled() && driver.IsShown("Text"));
}

TEST_F(ControlsTest, APressBecomesLongUnlessItIsDraggedAway) {
  auto trigger = Show(R"(<UIEventTriggerEx size="400 400"/>)")->Get<UIEventTriggerEx>();
  std::string events;
  trigger->onLongPress.Add([&] { events += "long "; });
  trigger->onLongPressRelease.Add([&] { events += "away "; });
  driver.Tap(trigger);
  driver.LongPress(trigger);
  driver.Drag(trigger, {120, 0});
  driver.Drag(trigger, {60, 0}, 2);
  EXPECT_EQ(events, "long away long ");
}

TEST_F(ControlsTest, AComboBoxNumbersItsEntriesFromOne) {
  std::string entry = R"(<ComboSelectListItem name="{0}" component="TouchArea Sprite" sprite_BG="." height="40"
                         onClick="OnClick_ComboItem"/>)";
  auto box = Show("<ComboSelectBoxUI><Grid name='uiGrid'>" + Format(entry, "A") + Format(entry, "B") +
                  "</Grid></ComboSelectBoxUI>")
                 ->Get<ComboSelectBoxUI>();
  box->onSelectCombo = [&](uint8_t index) { heard.push_back(index); };
  box->Apply(2);
  EXPECT_FALSE(box->isActive());
  box->SetActive(true);
  EXPECT_EQ(ColorOf("A"), CustomColor::Color_110);
  EXPECT_EQ(ColorOf("B"), CustomColor::Color_111);
  driver.Tap("A");
  EXPECT_THAT(heard, ElementsAre(1));
}

TEST_F(ControlsTest, ADropBoxEntryReportsItsPlaceAndText) {
  auto entry = Show(R"(<DropBoxListUI><Label name="label_Desc"/></DropBoxListUI>)")->Get<DropBoxListUI>();
  entry->onClick = [&](int index, int stringID) { heard = {index, stringID}; };
  entry->Apply(806003, 4, false);
  driver.Tap(entry);
  EXPECT_EQ(driver.TextOf(entry), "Options");
  EXPECT_THAT(heard, ElementsAre(4, 806003));
}

TEST_F(ControlsTest, APagerStopsAtBothEnds) {
  auto pager = Show(R"(<CommonPageUI flow="Row"><Button name="Prevbtn" size="50 50" onClick="OnBack"/>
                       <Button name="Nextbtn" size="50 50" onClick="OnNext"/></CommonPageUI>)")
                   ->Get<CommonPageUI>();
  pager->Init(1, 3, Note());
  pager->SetPage(99);
  pager->OnNext();
  EXPECT_THROW(driver.Tap("Nextbtn"), GameError);
  driver.Tap("Prevbtn");
  driver.Tap("Prevbtn");
  EXPECT_THROW(driver.Tap("Prevbtn"), GameError);
  driver.Tap("Nextbtn");
  EXPECT_THAT(heard, ElementsAre(2, 1, 2));
}

TEST_F(ControlsTest, AFilterItemLightsUpWhilePressedOrSelected) {
  auto item = Show(R"(<FrameFilterSortItem><Sprite name="sprite_BG" component="TouchArea"/></FrameFilterSortItem>)")
                  ->Get<FrameFilterSortItem>();
  item->Init();
  item->currSelType = FrameFilterSortItem::SelectType::Select;
  driver.Press("sprite_BG");
  EXPECT_EQ(ColorOf("sprite_BG"), CustomColor::Color_111);
  driver.Release();
  EXPECT_EQ(ColorOf("sprite_BG"), CustomColor::Color_110);
  item->Apply();
  EXPECT_EQ(ColorOf("sprite_BG"), CustomColor::Color_111);
}

TEST_F(ControlsTest, AMainMenuItemFoldsOutAndItsLeafReportsTheLink) {
  auto make = [&](int row) {
    auto item = Show(R"(<QuickMenuItem duration="0.1"><Table name="uiTable" component="TweenScale" from="1 0"
                        playOnEnable="false"/></QuickMenuItem>)")
                    ->Get<QuickMenuItem>();
    item->Apply(&At(CommonQuickMenuTBL::Rows(), row));
    item->onClickItem = [&](int link, int subLink) { heard = {link, subLink}; };
    return item;
  };
  Ref<QuickMenuItem> main = make(0), leaf = make(1);
  main->AddItem(leaf);
  main->onUpdate = [&](const CommonQuickMenuData* row) { main->SetSelect(row); };
  auto height = [&] { return driver.Wait(0.2f), leaf->object().parent()->localScale.y; };
  EXPECT_EQ(height(), 0);
  main->OnClickItem();
  EXPECT_EQ(height(), 1);
  leaf->OnClickItem();
  EXPECT_THAT(heard, ElementsAre(200, 1));
  main->OnClickItem();
  EXPECT_EQ(height(), 0);
}

TEST_F(ControlsTest, AToolTipShowsWhilePressedWithItsCornerAtTheWidget) {
  auto tip = Show(R"(<Sprite component="ToolTip" sprite="icon_help" size="44 44" at="100 0"/>)")->Get<ToolTip>();
  tip->SetString("Contact decides how often a swing meets the ball, and how well it does.");
  EXPECT_FALSE(driver.IsShown("group_Guide"));
  driver.Press("ToolTipRC(Clone)");
  Rect bubble = driver.RectOf("sprite_ToolTipBG"), text = driver.RectOf("label_ToolTip");
  EXPECT_TRUE(driver.IsShown("group_Guide"));
  EXPECT_NEAR(bubble.max.x, 100, 1);
  EXPECT_NEAR(bubble.min.y, 0, 1);
  EXPECT_EQ(bubble.size() - text.size(), Vec2(20));
  SavePictures("tooltip");
  driver.Release();
  EXPECT_FALSE(driver.IsShown("group_Guide"));
  EXPECT_EQ(Instantiate(tip)->object().childCount(), 1) << "a copy keeps the bubble that it has";
}

TEST_F(ControlsTest, AToolTipCanStayOutOfMatches) {
  FakeScenes scenes{SceneType::GamePlayScene};
  AppScene::Load(SceneType::GamePlayScene);
  driver.Frames(2);
  Show(R"(<ToolTip isInGameVisible="false"/>)")->GetInChildren<ToolTipRC>()->OnPress(true);
  EXPECT_FALSE(driver.IsShown("group_Guide"));
}

TEST_F(ControlsTest, EnchantLevelsFallIntoFiveGroups) {
  std::vector<int> types;
  for (int level = -1; level <= 11; ++level) types.push_back(ToInt(UtilityUI::GetEnchantStateType(level)));
  EXPECT_THAT(types, ElementsAre(1, 1, 1, 2, 2, 3, 3, 3, 4, 4, 4, 5, 0));
}

TEST_F(ControlsTest, TexturesComeFromTheFolderOfTheirType) {
  EXPECT_TRUE(UtilityUI::GetTextureByType(ASSET_TYPE::Texture_Icon, "gold"));
  EXPECT_TRUE(UtilityUI::GetTextureByType(ASSET_TYPE::Texture_Logo, "QSL"));
  EXPECT_FALSE(UtilityUI::GetTextureByType(ASSET_TYPE::Texture_ItemIcon, "gold"));
}

}  // namespace
