#include "cards/utility/ItemUtility.h"
#include "economy/items/ItemToolTip.h"
#include "economy/items/widgets/ItemIconUI.h"
#include "economy/items/widgets/ItemSlotUI.h"
#include "economy/items/widgets/SingleInfoUI.h"
#include "economy/items/widgets/SingleRewardItem.h"
#include "economy/shop/ShopOffers.h"
#include "engine/ui/Label.h"
#include "engine/ui/Screen.h"
#include "tests/economy/Items.h"
#include "tests/support/Cards.h"
#include "tests/support/GameTest.h"

using namespace Unit;
using Manage::Utility::GetItemName;

namespace {

constexpr int kPiece = 11;

using ItemWidgets = GameTest;

TEST_F(ItemWidgets, EveryCellShowsItsItemAndExplainsItWhilePressed) {
  Ref<Object> screen = Show(R"(<Sprite sprite="fill" color="surface" flow="Column" gap="16">
    <Row gap="16"><Use template="Item/ItemUnitUI_36RS"/><Use template="Item/ItemUnitUI_42R"/><Use template="Item/ItemUnitUI_64R"/></Row>
    <Row gap="16"><Use template="Item/ItemUnitUI_64EQ"/><Use template="Item/ItemUnitUI_128EQ"/><Use template="Item/ItemUnitUI_128E"/>
      <Use template="Item/ItemUnitUI_128P"/><Use template="Item/SingleRewardItem"/></Row>
  </Sprite>)");
  for (int i = 0; const Ref<ItemUnitUI>& cell : screen->GetAllInChildren<ItemUnitUI>()) {
    cell->Apply({i++ % 2 ? kNecklace : kLargePack, 2}, true);
  }
  driver.Get<SingleRewardItem>("SingleRewardItem")
      ->Apply({.isBingoReward = true,
               .type = ADRewardItemData::Type::Bingo,
               .category = ADRewardItemData::ItemCategory::Player,
               .itemUID = TestCards::kCatcher,
               .itemCount = 3});
  EXPECT_EQ(driver.TextOf("SingleRewardItem/label_Count"), "3");
  driver.Press("SingleRewardItem");
  EXPECT_THAT(driver.TextOf("label_tooltip"), testing::EndsWith(" x3"));
  driver.Release();

  auto cell = driver.Get<ItemUnitUI>("ItemUnitUI_64EQ");
  EXPECT_THROW(driver.Tap("ItemUnitUI_64EQ/texture_Icon"), GameError) << "deaf without a tool tip";
  int clicks = 0;
  cell->onClick = [&] { ++clicks; };
  cell->SetToolTip(&ItemToolTip::Inst());
  driver.Press(cell->object().GetInChildren<ItemIconUI>());
  SavePictures("item-cells");
  EXPECT_THAT(driver.TextOf("label_tooltip"), testing::StartsWith(GetItemName(kNecklace, 2) + "\n"));
  EXPECT_GT(driver.RectOf("go_Box").min.y, driver.RectOf(cell).max.y);
  driver.Release();
  EXPECT_FALSE(driver.IsShown("label_tooltip"));
  EXPECT_EQ(clicks, 1);
}

TEST_F(ItemWidgets, ToolTipStaysOnScreenAndGoesWithItsIcon) {
  Ref<Object> icon = Show(R"(<Use template="Item/ItemIconUI_42" anchor="TopRight"/>)");
  ItemToolTip::Inst().Show(StringId{-1}, icon);
  EXPECT_FALSE(driver.IsShown("go_Box"));
  ItemToolTip::Inst().Show(ItemUnit{kNecklace, 1}, icon);
  driver.Frames();
  EXPECT_LE(driver.RectOf("go_Box").max.x, Screen::size().x / 2);
  EXPECT_LE(driver.RectOf("go_Box").max.y, driver.RectOf(icon).min.y);
  Destroy(icon);
  driver.Frames();
  EXPECT_FALSE(driver.IsShown("go_Box"));
}

TEST_F(ItemWidgets, AToolTipNamesTheItemAndItsAmount) {
  const std::pair<ItemUnit, const char*> cases[] = {
      {{999999, 1}, "--NONE--"}, {{kGold, 0}, "Gold"}, {{kGold, 1500}, "1,500 Gold"}, {{kPiece, 5}, "-"}};
  for (auto [item, text] : cases) EXPECT_EQ(ItemToolTip::GetItemToolTip(item), text);
  EXPECT_THAT(ItemToolTip::GetItemToolTip({kPiece, TestCards::kCatcher}), testing::EndsWith(" piece"));
  EXPECT_EQ(std::ranges::count(ItemToolTip::GetItemToolTip({kNecklace, 1}), '\n'), 2);
}

TEST_F(ItemWidgets, IconShowsOnlyTheBadgesOfItsCurrentItem) {
  auto icon = Show(R"(<Use template="Item/ItemIconUI_64"/>)")->Get<ItemIconUI>();
  const std::tuple<int, bool, bool, bool> cases[] = {{kNecklace, true, false, true},
                                                     {kLargePack, true, true, false},
                                                     {kNecklace, false, false, false},
                                                     {kNecklace, true, false, true},
                                                     {0, true, false, false}};
  for (auto [item, withBadges, showsBottom, showsGrade] : cases) {
    icon->Apply(item, withBadges);
    EXPECT_EQ(driver.IsShown("option.1"), showsBottom) << item;
    EXPECT_EQ(driver.IsShown("option.2"), showsGrade) << item;
  }
  icon->Apply(kLargePack, true);
  EXPECT_EQ(driver.TextOf("option.1/label_Type"), "");
  EXPECT_EQ(driver.TextOf("option.1/label_Value"), "72+");
}

TEST_F(ItemWidgets, APlainObjectCanShowAnItemAndGetsOnlyOneIcon) {
  Ref<Object> root = Show(R"(<Object><Label name="Other"/><Label name="Label_ItemName"/></Object>)");
  for (int count : {1, 2})
    ItemUnitUI::Apply(root, {kLargePack, count}, {.isOnlyValue = true}, "Item/ItemIconUI_64", nullptr);
  EXPECT_EQ(driver.TextOf("Label_ItemName"), "x2");
  EXPECT_EQ(root->GetAllInChildren<ItemIconUI>().size(), 1u);

  EXPECT_TRUE(ItemSlotUI::ApplyItem(root, kLargePack, 7, true, false));
  EXPECT_EQ(driver.TextOf("Label_ItemName"), GetItemName(kLargePack, 7));
  EXPECT_FALSE(ItemSlotUI::ApplyItem(Ref<Object>(), kLargePack, 7, true, false));
}

TEST_F(ItemWidgets, OfferShowsItsBonusOnlyWhenItHasOne) {
  Ref<Object> root =
      Show(R"(<Row><Label name="Alone"/><Row name="Pair"><Label name="Main"/><Label name="Bonus"/></Row></Row>)");
  SingleInfoUI info;
  info.go_NoBonus = root->Find("Alone");
  info.go_Bonus = root->Find("Pair");
  info.label_BMainName = root->Find<Label>("Main");
  info.label_BName = root->Find<Label>("Bonus");
  DirectBannerData offer;
  offer.itemID = kLargePack;
  info.Apply(true, offer);
  EXPECT_FALSE(driver.IsShown("Alone"));
  EXPECT_EQ(driver.TextOf("Main"), "");

  offer.bonusItemUID = kGold;
  info.Apply(true, offer);
  EXPECT_EQ(driver.TextOf("Bonus"), "Gold");
  info.Apply(true, kLargePack, 1, StringId{911253}, kGold, 1, StringId{900081});
  EXPECT_THAT(driver.TextOf("Main"), testing::HasSubstr(". Go")) << "two lines become one";
}

}  // namespace
