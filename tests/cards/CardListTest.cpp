/*
 * Drives the card lists and small card widgets through taps, drags and long presses, then compares
 * what is shown with the data behind it. The fixture builds the large list from its template and
 * hands it the cards. A row's name holds its index in the sorted list, while the selection holds
 * unique ids, and most checks rest on these two staying in step when rows are sorted, scrolled or
 * reused. The last test fills a pooled list directly, without the fixture's list.
 */
#include "cards/lists/ListTypePlayerCardUI.h"
#include "cards/lists/PlayerInvenListUI.h"
#include "cards/lists/PlayerListGroupUI.h"
#include "cards/lists/PlayerListItem.h"
#include "cards/lists/PlayerSelectPlayerInfoItemUI.h"
#include "cards/resources/CardUtility.h"
#include "cards/resources/QSLCardUtility.h"
#include "cards/rosters/RosterManager.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "cards/widgets/PlayerInfoBoxUI.h"
#include "cards/widgets/PlayerPositionPadKeyUI.h"
#include "engine/layout/Template.h"
#include "engine/ui/Button.h"
#include "engine/ui/Grid.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Toggle.h"
#include "tests/support/Cards.h"
#include "tests/support/GameTest.h"

namespace {

using testing::ElementsAre;
using Key = PlayerListGroupUI::Type;

class CardLists : public GameTest {
 protected:
  // The edition is set before any widget is built. The rosters are cleared because the manager
  // outlives a single test.
  CardLists() {
    Card::Utility::SetAdjustClass(std::make_unique<QSLCardUtility>());
    RosterManager::Inst().Destroy();
  }

  // Init comes before Apply, and the frames after it let the rows be laid out before a test taps
  // them.
  void ShowList(CardList cards, PlayerListOptions options = {.useMultiSelect = true, .useAllSelect = true}) {
    Show(R"(<Use template="TeamManage/PlayerListGroupUI" name="Group" size="776 300"/>)");
    list = driver.Get<PlayerListGroupUI>("Group");
    list->Init();
    list->Apply(std::move(cards), options);
    driver.Frames();
  }
  // D3 is a minimum width: index 7 gives CARD.(007) and index 1999 gives CARD.(1999).
  static std::string RowAt(int index) { return Format("CARD.({0:D3})", index); }
  // The index counts in the current sort order, so the same index can mean another card after a
  // heading is tapped.
  int IdAt(int index) { return At(list->playerList(), index)->uniqueID; }
  void ExpectRowsMatchTheList() {
    for (const auto& row : list->playerCards()) {
      // The six characters skipped are "CARD.(", and stoi stops at the closing bracket. The number
      // read is the list index that the row claims to show.
      EXPECT_EQ(row->uniqueID(), IdAt(std::stoi(row->object().name.substr(6))));
      // A checked row needs its id in the selection exactly once, so an id that was added twice
      // fails here as well.
      EXPECT_EQ(row->isChecked, std::ranges::count(list->lstSelectIdx, row->uniqueID()) == 1);
    }
  }

  Ref<PlayerListGroupUI> list;
};

TEST_F(CardLists, EachHeadingSortsByItsKeyAndASecondTapTurnsTheOrderRound) {
  using Value = int64_t (*)(const PlayerBase&);
  // Each function gives the number that must fall from row to row after the first tap. Rank
  // outweighs enchant: rank 2 with enchant 5 gives 205, above rank 1 with enchant 10 at 110. The
  // play style is negated because its first tap sorts upwards.
  const std::pair<Key, Value> keys[] = {
      {Key::Team, [](auto& c) -> int64_t { return c.teamNo(); }},
      {Key::Year, [](auto& c) -> int64_t { return c.year(); }},
      {Key::OverRall, [](auto& c) -> int64_t { return c.overall(); }},
      {Key::Enchant, [](auto& c) -> int64_t { return c.rank * 100 + c.playerEnchant; }},
      {Key::Position, [](auto& c) -> int64_t { return ToInt(c.mainPosition()); }},
      {Key::Training, [](auto& c) -> int64_t { return c.GetCount_Training(); }},
      {Key::Price, [](auto& c) -> int64_t { return c.price; }},
      {Key::Lock, [](auto& c) -> int64_t { return c.isLock; }},
      {Key::PlayStyle, [](auto& c) -> int64_t { return -ToInt(c.playStyle); }},
      {Key::SkillCount, [](auto& c) -> int64_t { return c.skillUID; }},
      {Key::Equip, [](auto& c) -> int64_t { return c.equipCount(); }},
  };
  CardList cards = TestCards::FillCardManager(300);
  cards[5]->OnEquip(EquipType::Bat, 1011);
  ShowList(cards);
  for (auto [key, value] : keys) {
    SCOPED_TRACE(NameOf(key));
    // The button switches the rows to their second group of columns. It is tapped once, so the
    // keys listed after PlayStyle rely on that group still being shown, and the order of the table
    // matters.
    if (key == Key::PlayStyle) driver.Tap("Btn_InfoGroup");
    std::string heading = Format("uiSortList.{0}", ToInt(key));
    driver.Tap(heading);
    CardList sorted = list->playerList();
    // Cards with equal values are ordered by overall, then rank, then enchant, also downwards.
    // Cards equal in all four may stand either way.
    EXPECT_TRUE(std::ranges::is_sorted(sorted, std::greater(), [value = value](const auto& card) {
      return std::tuple(value(*card), card->overall(), card->rank, card->playerEnchant);
    }));
    EXPECT_TRUE(driver.IsShown(heading + "/Sprite_ArrowDown"));
    driver.Tap(heading);
    // The second tap must give the exact mirror image, so cards with equal values swap places too.
    EXPECT_TRUE(list->playerList() == CardList(sorted.rbegin(), sorted.rend()));
    EXPECT_TRUE(driver.IsShown(heading + "/Sprite_ArrowUp"));
    ExpectRowsMatchTheList();
  }

  // Two taps leave a reversed heading active. Applying the cards again must drop it and return to
  // the order by name.
  driver.Tap("uiSortList.2");
  driver.Tap("uiSortList.2");
  list->Apply(cards, {});
  EXPECT_TRUE(std::ranges::is_sorted(
      list->playerList(), [](const auto& a, const auto& b) { return CompareNames(a->name(), b->name()) < 0; }));
}

TEST_F(CardLists, ALongListReusesItsFewRows) {
  ShowList(TestCards::FillCardManager(2000));
  driver.Tap(RowAt(1));
  Ref<Object> rows = driver.Find("Rows");
  // These are the row objects themselves. The comparison further down shows that scrolling through
  // 2000 cards neither creates, removes nor reorders one.
  std::vector<Object*> before = rows->children();
  EXPECT_LE(Count(before), 10);

  driver.Drag("List", {0, 200});
  ExpectRowsMatchTheList();
  // The amounts are fractions of the whole scroll range. The last one must be 1, because the tap
  // below needs the final row on screen.
  for (float amount : {0.3f, 0.77f, 1.f}) {
    driver.Get<ScrollView>("List")->SetDragAmount(0, amount);
    driver.Frames(2);
    ExpectRowsMatchTheList();
  }
  driver.Tap(RowAt(1999));
  // Row 1 has long been scrolled away, yet its id is still selected, and the ids stand in the
  // order of the taps.
  EXPECT_THAT(list->lstSelectIdx, ElementsAre(IdAt(1), IdAt(1999)));
  EXPECT_EQ(rows->children(), before);

  driver.Tap("uiSortList.3");
  // Rows 1 and 1999 were tapped, but after sorting a selected card stands in row 0. The mark has
  // to follow the card's id and not the row index.
  EXPECT_TRUE(driver.Get<ListTypePlayerCardUI>(RowAt(0))->isChecked);
  ExpectRowsMatchTheList();
}

TEST_F(CardLists, SelectsSeveralOrOne) {
  CardList cards = TestCards::FillCardManager(3);
  ShowList(cards);
  std::vector<bool> told;
  list->onClickPlayerCard = [&](int, bool check) { told.push_back(check); };
  auto all = driver.Get<Toggle>("toggle_AllCheck");
  // Row 1 is tapped three times, so it is selected, cleared and selected again. Two of the three
  // cards are then selected, which is not enough for the toggle for all.
  for (int row : {0, 1, 1, 1}) driver.Tap(RowAt(row));
  EXPECT_FALSE(all->value());
  // This tap lands on the check box inside the row and must be reported once, like a tap on the
  // row itself.
  driver.TapAt(driver.RectOf(RowAt(2) + "/toggle_Check").center());
  EXPECT_THAT(told, ElementsAre(true, true, false, true, true));
  EXPECT_TRUE(all->value());
  driver.Tap(all);
  EXPECT_EQ(list->GetSelPlayerCount(), 0);

  list->Apply(cards, {});
  driver.Frames();
  // Without multi-select a new choice replaces the old one, and tapping the selected row again
  // keeps it selected.
  for (int row : {0, 2, 2}) driver.Tap(RowAt(row));
  EXPECT_THAT(list->lstSelectIdx, ElementsAre(IdAt(2)));
  ExpectRowsMatchTheList();
}

TEST_F(CardLists, ARowShowsPriceSkillAndEquipment) {
  Ptr<PlayerBase> card = TestCards::Card(TestCards::kCatcher);
  // The row shows "-" for this skill although the uid is not 0.
  card->skillUID = 999;
  ShowList({card});
  EXPECT_EQ(driver.TextOf("label_Price"), "-");
  card->price = 1234567;
  card->OnEquip(EquipType::Bat, 1011);
  // Adjust refreshes the row of one card. The changes to price and equipment above are made on the
  // card alone.
  list->Adjust(card);
  EXPECT_EQ(driver.TextOf("label_Price"), "1,234,567");
  driver.Tap("Btn_InfoGroup");
  EXPECT_EQ(driver.TextOf("label_Skill"), "-");
  EXPECT_EQ(driver.TextOf("label_Equip"), "1/6");
}

TEST_F(CardLists, TheSmallWidgetsShowACardAndReportTouches) {
  Show(R"(<Column width="560" gap="8">
            <Use template="TeamManage/PlayerListItem" name="Item"/>
            <Use template="TeamManage/PlayerSelectPlayerInfoItemUI" name="Slots"/>
            <Use template="TeamManage/PlayerInfoBoxUI" name="Info"/>
            <Use template="TeamManage/PlayerPositionPadKeyUI" name="Key"/>
          </Column>)");
  Ptr<PlayerBase> batter = TestCards::Card(TestCards::kCatcher);
  auto item = driver.Get<PlayerListItem>("Item");
  item->Apply(batter);
  EXPECT_TRUE(driver.IsShown("label_noEquip"));
  for (auto [type, id] : {std::pair(11, 4011), {12, 1012}, {15, 1015}, {17, 4017}}) {
    // This runs before each piece goes on, so it covers 0 to 3 worn pieces. After the fourth, the
    // item with index 3 is shown and index 4 is not.
    EXPECT_FALSE(driver.IsShown("equipmentGroup.1"));
    ASSERT_TRUE(batter->OnEquip(EquipType{type}, id));
    item->Apply(batter);
  }
  EXPECT_TRUE(driver.IsShown("equipmentItem.3"));
  EXPECT_FALSE(driver.IsShown("equipmentItem.4"));

  auto slots = driver.Get<PlayerSelectPlayerInfoItemUI>("Slots");
  slots->Apply(batter);
  EXPECT_EQ(driver.TextOf("uiEquipIcons.1"), "S");
  int clicks = 0;
  slots->onClickUID = [&](int) { ++clicks; };
  driver.Tap(slots);
  // The long press between the two taps must not count as a click, which is why two are expected.
  driver.LongPress(slots);
  driver.Tap(slots);
  EXPECT_EQ(clicks, 2);

  auto info = driver.Get<PlayerInfoBoxUI>("Info");
  // The same box shows a pitcher and then a batter, so it has to turn off the pitch ranks again
  // and bring back the position ranks.
  for (const auto& card : {TestCards::Card(TestCards::kStarter), batter}) {
    info->Apply(card);
    EXPECT_EQ(driver.Get<Unit::PlayerPitchRankUI>("Info")->isActive(), card->isPitcher());
    EXPECT_NE(driver.Get<Unit::PlayerPositionRankUI>("Info")->isActive(), card->isPitcher());
  }

  using PadKey = PlayerPositionPadKeyUI;
  // Starting from None makes the check below fail if the callback is never called.
  PlayerPosition pressed = PlayerPosition::None;
  driver.Get<PadKey>("Key")->Setting(PadKey::KeyType::SS, [&](auto key, bool) { pressed = PadKey::ConvertBy(key); });
  driver.Tap("Key");
  EXPECT_EQ(pressed, PlayerPosition::SS);
  EXPECT_EQ(driver.TextOf("Key"), "SS");
  EXPECT_EQ(PadKey::ConvertBy(PadKey::KeyType::Max), PlayerPosition::None);
  SavePictures("small-widgets");
}

TEST_F(CardLists, ThePooledListHoldsEachCardOnce) {
  Show(R"(<Object name="Root"><Grid name="Cells" cellHeight="44"/></Object>)");
  PlayerInvenListUI pooled;
  // The pooled list gets its grid and row template from outside, and both are set before Init.
  pooled.grid = driver.Get<Grid>("Cells");
  pooled.cardPrefab = LoadTemplate("TeamManage/ListTypePlayerCardUI");
  pooled.Init(driver.Find("Root"));
  CardList cards = TestCards::FillCardManager(3);
  auto group = PlayerInvenListUI::CardInfoGroup::TypeA;
  pooled.Apply({cards[0], cards[1]}, {}, group);
  // The first two cards are already in the list and must not get a second row. Only the third is
  // new.
  for (const auto& card : cards) pooled.Add(card, group, {});
  // Removing uid 1 a second time, or the unknown uid 77, does nothing, so the cards 2 and 3
  // remain.
  for (int uid : {1, 1, 77}) pooled.Remove(uid);
  pooled.SetSelected(3, true);
  EXPECT_EQ(pooled.grid->object().childCount(), 2);
  EXPECT_FALSE(pooled.FindListItem(2)->isChecked);
  EXPECT_TRUE(pooled.FindListItem(3)->isChecked);
}

}  // namespace
