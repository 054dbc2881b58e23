#include "team/growth/enchant/EnchantTables.h"
#include "team/growth/materials/MaterialChoice.h"
#include "team/growth/materials/UseEnchantExpBoxUI.h"
#include "tests/support/Cards.h"
#include "tests/support/GameTest.h"
#include "user/items/ItemManager.h"

namespace {

using Refusal = MaterialChoice::Refusal;
constexpr int kGuide = 208, kGuideExp = 3000;

class Materials : public GameTest {
 protected:
  Materials() {
    CardManager::Inst().Initialize(100);
    ItemManager::Inst().Initialize();
    ItemManager::Inst().AddItem(1, kGuide, 8, false, 0, 0);
    choice.rules.maxCount = 5;
    choice.target = Card(1000);
    choice.required = 100'000;
  }
  ~Materials() override { ItemManager::Inst().Initialize(); }

  Ptr<PlayerBase> Card(int64_t price, int playerID = TestCards::kCatcher) {
    Ptr<PlayerBase> card = CardManager::Inst().BuildCard(++lastID, playerID, 1, 0);
    card->price = price;
    return card;
  }

  MaterialChoice choice;
  int lastID = 0;
};

TEST_F(Materials, AnEventsBonusAndDiscountAreWholeNumbers) {
  for (auto [price, rate, up, down] : {std::array{100, 10, 110, 110}, {1234, 10, 1358, 1357}, {1, 1, 2, 1}}) {
    choice.lstMatPlayers = {Card(price)};
    choice.rules.eventRate = rate;
    choice.rules.roundsUp = true;
    EXPECT_EQ(choice.totalPlayerExp(), up);
    choice.rules.roundsUp = false;
    EXPECT_EQ(choice.totalPlayerExp(), down);
  }
  for (auto [cost, rate, paid] : {std::array{100, 41, 59}, {10, 33, 6}, {50, 99, 1}, {100, 100, 1}})
    EXPECT_EQ(EnchantRestoreData::GetCost(cost, rate), paid);
  EXPECT_EQ(TeamManage::Upgrade::Utility::PercentOf(99'999, 100'000), 99.99);
  EXPECT_EQ(TeamManage::Upgrade::Utility::PercentOf(5, 0), 0);
}

TEST_F(Materials, AProtectedCardCannotBecomeAMaterial) {
  auto rented = Card(10), locked = Card(10), fielded = Card(10), otherClub = Card(10, 2001), spare = Card(10);
  rented->SetRentalState(1);
  locked->isLock = true;
  fielded->OnActiveRoster(2);
  EXPECT_EQ(choice.Toggle(rented), Refusal::Rental);
  EXPECT_EQ(choice.Toggle(locked), Refusal::Locked);
  EXPECT_EQ(choice.Toggle(fielded), Refusal::InRoster);
  MaterialFilter filter{{1}, {spare->cardKind(), otherClub->cardKind()}};
  EXPECT_EQ(choice.AutoPick({choice.target, rented, locked, fielded, otherClub, spare}, filter),
            MaterialChoice::Pick::Some);
  EXPECT_EQ(choice.lstMatPlayers, CardList{spare});

  spare->isLock = true;
  choice.DropUnusable();
  EXPECT_TRUE(choice.isEmpty());
}

TEST_F(Materials, TheAutomaticPickWastesNoCard) {
  using TestCards::kShortstop;
  auto small = Card(1000, kShortstop), middle = Card(3000, kShortstop), dear = Card(9000, kShortstop);
  auto byHand = Card(500, kShortstop), sameMan = Card(100);
  MaterialFilter filter{{1}, {small->cardKind(), sameMan->cardKind()}};
  struct Case {
    int required;
    CardList picked;
  };
  for (const Case& c : {Case{9000, {dear}}, Case{12'000, {middle, dear}}, Case{50'000, {small, middle, dear}}}) {
    choice.Clear();
    choice.required = c.required;
    choice.AutoPick({small, middle, dear}, filter);
    EXPECT_EQ(choice.lstMatPlayers, c.picked) << c.required;
  }

  choice.Clear();
  choice.required = 9000;
  choice.rules.hasEqualPlayerBonus = true;
  choice.Toggle(byHand);
  choice.AutoPick({sameMan, small, dear}, filter);
  EXPECT_EQ(choice.lstMatPlayers, (CardList{byHand, sameMan, dear})) << "his own choice and a higher chance stay";
}

TEST_F(Materials, NoItemIsAddedOnceTheExperienceSuffices) {
  struct Case {
    int required, cards, asked, taken;
    Refusal refusal;
  };
  for (Case c : {Case{3 * kGuideExp + 1, 0, 5, 4, Refusal::Enough}, Case{3 * kGuideExp, 0, 4, 3, Refusal::Enough},
                 Case{100'000, 4, 3, 1, Refusal::NoPlace}, Case{100'000, 5, 1, 0, Refusal::NoPlace},
                 Case{100'000, 0, -2, 0, Refusal::None}}) {
    choice.Clear();
    choice.required = c.required;
    while (choice.realTotalCount() < c.cards) choice.Toggle(Card(1));
    EXPECT_EQ(choice.SetItemCount(kGuide, c.asked), c.refusal);
    EXPECT_EQ(choice.GetSelectItemCount(kGuide), c.taken);
    EXPECT_EQ(choice.lstSelectItems.empty(), c.taken == 0);
  }
}

TEST_F(Materials, AHeldButtonKeepsAddingItems) {
  int handedBack = 0;
  auto open = [&] {
    UseEnchantExpBoxUI::Open(choice, ItemManager::Inst().itemList,
                             [&](const MaterialChoice::Items& items) { handedBack = items.at(0).itemCount; });
    driver.Wait(0.3f);
  };
  open();
  driver.Tap("btn_Right");
  driver.Back();
  EXPECT_EQ(handedBack, 0);

  open();
  driver.Press("btn_Right");
  driver.Wait(1.7f);
  driver.Release();
  driver.Wait(1);
  driver.Tap("Btn_Ok");
  EXPECT_EQ(handedBack, 2);
}

}  // namespace
