/*
 * Checks the comparison functions used to sort cards and equipment. Each returns -1 when its first
 * argument comes first, 1 when it comes last and 0 for a tie. The card tests change a single
 * property of one of two otherwise equal cards, then look at what decides once that property is
 * equal too.
 */
#include "cards/utility/CompareUtility.h"
#include "tests/support/Cards.h"
#include "tests/support/Tables.h"
#include "user/items/ItemData.h"

using namespace Manage::Utility;
using testing::ElementsAre;

namespace {

Ptr<PlayerBase> Named(std::string name, int enchant = 1) {
  auto card = TestCards::Card(TestCards::kCatcher, enchant);
  card->EditPlayerData().nameData = PlayerName(std::move(name));
  return card;
}

TEST(CardOrder, EachSortKeyCountsBeforeTheNameAndHasItsOwnDirection) {
  // The change in raise must put the card before a plain one under highFirst, and behind it under
  // lowFirst.
  struct Case {
    void (*raise)(PlayerBase&);
    std::vector<CardComparer*> highFirst, lowFirst;
  };
  // 1LL << 32 has only zeros in its lower 32 bits, so a comparison that cut the value or the
  // difference to an int would see a tie. Some functions appear in several cases because they look
  // at more than one property.
  const Case cases[] = {
      {[](PlayerBase& c) { c.SetEnchant(10); },
       {CompareByOverRall, ComparePlayerHighOverall, GetMultiCompare, GetMultiCompareForEnchant, GetAuctionCompare,
        CompareBatterContact, CompareBatterPower},
       {CompareByOverRall_Down, CompareByEnchant}},
      {[](PlayerBase& c) { c.price = 1LL << 32; },
       {CompareByPrice, CompareByEnchantPoint, CompareAwakeningHighEXP},
       {CompareByPrice_Down, CompareAwakeningLowEXP}},
      {[](PlayerBase& c) { c.enchantCurExp = 1LL << 32; }, {CompareByEnchantPoint}, {CompareByEnchantPoint_Down}},
      {[](PlayerBase& c) { c.Set_AwakeningEXP(9); }, {CompareAwakeningHighEXP}, {CompareAwakeningLowEXP}},
      {[](PlayerBase& c) { c.training.SetGrade(TrainingPhase::Phase_2, TrainingGrade::Good, {}); },
       {CompareByTrainingPhase, CompareByTrainingCount},
       {CompareByTrainingPhase_Down, CompareByTrainingCount_Down}},
      {[](PlayerBase& c) { c.rosterFlag.Active(31); }, {CompareByRoster}, {}},
      {[](PlayerBase& c) { c.isLock = true; }, {}, {CompareByLocked}},
      {[](PlayerBase& c) { ++c.uniqueID; }, {ComparePlayerLatest}, {CompareByUniqueID}},
      {[](PlayerBase& c) { c.batterPosition = PlayerPosition::RF; }, {}, {CompareByPosition}},
  };
  for (const Case& test : cases) {
    // Abel sorts before Moss and Zed after it. A function that looked at the name first would fail
    // with one of them.
    for (const char* name : {"Abel", "Zed"}) {
      SCOPED_TRACE(Format("case {0}, {1}", &test - cases, name));
      auto plain = Named("Moss"), raised = Named(name);
      test.raise(*raised);
      for (auto* order : test.highFirst)
        EXPECT_EQ(std::pair(order(raised, plain), order(plain, raised)), std::pair(-1, 1));
      for (auto* order : test.lowFirst)
        EXPECT_EQ(std::pair(order(raised, plain), order(plain, raised)), std::pair(1, -1));
    }
  }
}

TEST(CardOrder, TiesAreSortedByNameIgnoringCaseAndAccentsThenNewestFirst) {
  CardList cards = {Named("Zed"), Named("Évora"), Named("de Leon"), Named("Zed")};
  // The id stands for age here: of the two cards named Zed, number 3 is newer than number 0 and
  // comes first.
  for (int i = 0; i < Count(cards); ++i) cards[i]->uniqueID = i;
  for (auto* order : {GetMultiCompare, GetAuctionCompare}) {
    CardList sorted = cards;
    Sort(sorted, order);
    // By plain bytes, the small d and the É would both land behind Z.
    EXPECT_THAT(sorted, ElementsAre(cards[2], cards[1], cards[3], cards[0]));
  }
  EXPECT_EQ(CompareByOverRall_Down(cards[1], cards[0]), -1);
  // This one has no second key, so cards of equal strength tie whatever their names.
  EXPECT_EQ(ComparePlayerHighOverall(cards[1], cards[0]), 0);
}

TEST(ItemOrder, EquipmentWithoutARowComesLast) {
  LoadTables();
  auto sorted = [](auto order) {
    std::vector<Ptr<ItemData>> items;
    // 77 is the number without a row and starts in front, so it has to be moved. The items are
    // made anew for each order, which keeps one sort from helping the next.
    for (int equip : {77, 1012, 4012, 1011}) {
      items.push_back(MakePtr<ItemData>());
      items.back()->nItemEffValue = equip;
    }
    Sort(items, order);
    std::vector<int> ids;
    for (const auto& item : items) ids.push_back(item->nItemEffValue);
    return ids;
  };
  EXPECT_THAT(sorted(CompareEquipmentHigh), ElementsAre(4012, 1011, 1012, 77));
  EXPECT_THAT(sorted(CompareEquipmentType), ElementsAre(1011, 4012, 1012, 77));
}

}  // namespace
