#include "cards/PlayerFactory.h"
#include "engine/ui/Label.h"
#include "engine/ui/WrapContent.h"
#include "team/synergy/PlayerSynergyUI.h"
#include "tests/support/GrowthRoad.h"
#include "tests/support/Tables.h"

namespace {

class Synergies : public GrowthRoad {
 protected:
  Ref<Object> RowAt(int index) { return driver.Get<WrapContent>("uiWrapContent")->RowOf(index); }
};

TEST_F(Synergies, EachMemberCountsOnceAndOnlyWithinTheEnchantRange) {
  LoadTables();
  auto card = [](int playerID, int enchant) { return PlayerFactory::BuildNewCard(playerID, enchant, 0); };
  struct Case {
    std::vector<int> members;
    CardList cards;
    int count;
    bool isComplete;
  };
  for (const Case& test : std::vector<Case>{{{1001, 1002}, {card(1001, 3), card(1002, 5)}, 2, true},
                                            {{1001, 1002}, {card(1001, 3), card(1001, 4)}, 1, false},
                                            {{1001, 1002}, {card(1001, 2), card(1002, 6)}, 0, false},
                                            {{}, {card(1001, 3)}, 0, false}}) {
    SynergyData synergy{.enchant_min = 3, .enchant_max = 5, .lstPlayers = test.members};
    Synergy::Progress progress = Synergy::Utility::ApplySynergy(synergy, test.cards);
    EXPECT_EQ(std::pair(progress.playerCount, progress.usableSynergy), std::pair(test.count, test.isComplete));
  }
}

TEST_F(Synergies, TheCompleteSynergyComesFirstAndMissingPlayersAreMarked) {
  std::erase_if(peers.user.lineup, [&](const auto& place) {
    return place.uniqueID != 0 && peers.user.cards[place.uniqueID].playerID == 1020;
  });
  SignIn();
  PlayerSynergyUI::Open(1);
  Frames(20);
  EXPECT_EQ(driver.TextOf(RowAt(0)->Find<Label>("label_CurInfo")), "5 / 5");
  Tap(RowAt(1));
  SavePictures("Synergy");
  EXPECT_FALSE(driver.IsShown("members.0/sprite_Absent"));
  EXPECT_TRUE(driver.IsShown("members.4/sprite_Absent"));
  Tap(RowAt(1));
  EXPECT_TRUE(driver.IsShown("goNullGroup"));

  Tap(RowAt(0));
  Choose("uiFilterBox", 1);
  EXPECT_TRUE(driver.IsShown("goNullGroup"));
  EXPECT_EQ(driver.Get<WrapContent>("uiWrapContent")->count(), 10);

  PlayerSynergyUI::Open(2);
  EXPECT_EQ(driver.TextOf(RowAt(0)->Find<Label>("label_CurInfo")), "0 / 5") << "he has no such roster";
}

}  // namespace
