#include "cards/collection/CollectionManager.h"
#include "cards/equipment/EquipListTBL.h"
#include "cards/equipment/EquipManager.h"
#include "cards/equipment/EquipSetTBL.h"
#include "tests/support/Cards.h"
#include "tests/support/Tables.h"
#include "user/items/ItemManager.h"
#include "user/items/ItemTBL.h"

TEST(Items, AStackGrowsAndIsRemovedWhenUsedUp) {
  LoadTables();
  ItemManager& items = ItemManager::Inst();
  items.Initialize();
  items.AddItem(0, 101, 9, false, 0, 0);
  items.AddItem(1, 101, 2, false, 0, 0);
  items.AddItem(1, 101, 3, false, 0, 0);
  items.AddItem(2, 301, 0, true, 60, 0b100);
  items.UseItem(1, 4);
  EXPECT_EQ(items.GetItemCountByEffCategory(ITEM_EFFECT_CATEGORY::PlayerPack), 1);
  items.UseItem(1, 1);
  EXPECT_FALSE(items.GetItemByItemID(101));
  EXPECT_EQ(items.GetUnifomItemIDByRosterNo(2), 301);
  EXPECT_EQ(items.GetUnifomItemIDByRosterNo(1), 0);
}

TEST(Items, AUniformThatHasRunOutIsTakenOffLikeAnyOther) {
  LoadTables();
  ItemManager& items = ItemManager::Inst();
  items.Initialize();
  items.AddItem(2, 301, 0, true, /*seconds*/ 60, 0b100);
  DateTime::MoveNow(TimeSpan::FromMinutes(2));
  EXPECT_EQ(items.GetUnifomItemIDByRosterNo(2), 0);
  items.UnEquipUniform(2, 0);
  DateTime::SetNow(std::nullopt);
  EXPECT_EQ(items.GetItemByUniqueID(2)->nEquipSlot, 0);
}

TEST(Equipment, ASetAddsTheBonusOfEachStepThatIsReached) {
  TableText sets(EquipSetTBL::Inst(), "1,1,4,0,2,12,1,0,4,101,3,1,0,-");
  EXPECT_FALSE(EquipSetTBL::GetSetUnit(1, 1));
  EXPECT_EQ(EquipSetTBL::GetSetUnit(1, 3)->accAddStats.size(), 1u);
  EXPECT_THAT(EquipSetTBL::GetSetUnit(1, 6)->accAddStats,
              testing::ElementsAre(AddStatData{AddStatType::B_Power, 1}, AddStatData{AddStatType::B_AllStat, 3}));
}

TEST(Equipment, EveryPieceInTheCatalogueCanBeOwnedOnce) {
  LoadTables();
  EquipManager& equips = EquipManager::Inst();
  for (const auto* item :
       ItemTBL::FindRows(&ItemTBLData::itemEffectCategory, ToInt(ITEM_EFFECT_CATEGORY::PlayerEquip))) {
    EXPECT_TRUE(equips.AddEquip(item->uID, item->uID, 0, 0)) << item->uID;
    EXPECT_FALSE(equips.AddEquip(item->uID, item->uID, 0, 0));
  }
  EXPECT_FALSE(equips.AddEquip(1, 101, 0, 0));
  EXPECT_EQ(equips.lstEquips.size(), EquipListTBL::Rows().size());
}

class CollectionBook : public testing::Test {
 protected:
  void SetUp() override {
    LoadTables();
    cards.Initialize(100);
    themes.emplace(CollectionTBL::Inst(), "1,1,0,0,1,1,1,0,0,0\n2,1,0,0,2,1,1,0,0,0");
    places.emplace(CollectionListTBL::Inst(), "1,1001,3,0\n2,1005,1,0");
    book.SettingInitCollection({});
  }
  CollectionSeriesData::State StateOf(int theme) { return book.CollectionList.at(theme).State; }

  CardManager& cards = CardManager::Inst();
  CollectionManager& book = CollectionManager::Inst();
  std::optional<TableText> themes, places;
};

TEST_F(CollectionBook, TheLoginCompletesEveryThemeWhoseCardsTheUserHas) {
  EXPECT_FALSE(book.GetNotice());
  book.CheckingCardLogin({cards.BuildCard(1, 1001, 3, 0), cards.BuildCard(2, 1005, 1, 0)});
  for (int theme : {1, 2}) EXPECT_EQ(StateOf(theme), CollectionSeriesData::State::NeedReward);
}

TEST_F(CollectionBook, ACardThatHasGrownFillsItsPlaceUntilItLosesTheLevel) {
  Ptr<PlayerBase> card = cards.BuildCard(1, 1001, 2, 0);
  book.CheckingCard(card);
  for (int enchant : {3, 2}) {
    card->playerEnchant = enchant;
    book.CheckingCardLineup();
    EXPECT_EQ(book.GetNotice(), enchant == 3);
  }
}

TEST_F(CollectionBook, AGoodEnoughCopyTakesThePlaceOfACardThatLeaves) {
  book.CheckingCardLogin(
      {cards.BuildCard(1, 1001, 1, 0), cards.BuildCard(2, 1001, 3, 0), cards.BuildCard(3, 1001, 4, 0)});
  book.CheckingDeleteCard(cards.RemoveCard(2));
  EXPECT_TRUE(book.GetNotice());
  book.CheckingDeleteCard(cards.RemoveCard(3));
  EXPECT_FALSE(book.GetNotice());
}
