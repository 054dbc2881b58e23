/*
 * Checks when a collection theme counts as complete while cards arrive, change level and leave.
 * Each theme here has one place, which asks for a player and a least enchant level, and the notice
 * tells that a reward is waiting.
 */
#include "cards/collection/CollectionManager.h"
#include "tests/support/Cards.h"
#include "tests/support/Tables.h"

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
  // Optional, because these rows may only replace the tables after LoadTables has run in SetUp.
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
  // The place asks for level 3: the card starts at 2, reaches it, then drops back.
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
