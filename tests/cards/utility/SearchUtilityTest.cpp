#include "app/frame/GameSetting.h"
#include "cards/recipes/LegendPlayerListTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/utility/SearchUtility.h"
#include "economy/packs/players/PackPlayers.h"
#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "tests/support/Cards.h"
#include "tests/support/GameTest.h"
#include "tests/support/Tables.h"

using namespace Manage::Utility;

namespace {

class Search : public GameTest {
 protected:
  ~Search() override { CardManager::Inst().Destroy(); }
};

TEST_F(Search, SuggestsEachNameOnceAndFirstNamesBeforeLastNames) {
  auto language = std::exchange(GameSetting::Name_Language, GameSetting::LANGUAGE::ENG);
  std::set<std::string> first, last;
  for (const PlayerData& player : PlayerTBL::Rows()) {
    if (HasText(ToLower(player.firstName()), "an")) {
      first.insert(player.fullName());
    } else if (HasText(ToLower(player.lastName()), "an")) {
      last.insert(player.fullName());
    }
  }
  ASSERT_TRUE(first.size() > 1 && last.size() > 1);
  std::vector<std::string> expected(first.begin(), first.end()), rest(last.begin(), last.end());
  Sort(expected, CompareNames), Sort(rest, CompareNames);
  expected.insert(expected.end(), rest.begin(), rest.end());
  EXPECT_EQ(GetPlayerListByInputString("AN"), expected);

  std::string whole = PlayerTBL::GetData(TestCards::kCloser)->fullName();
  EXPECT_THAT(GetPlayerListByInputString(ToUpper(whole)), testing::ElementsAre(whole));
  EXPECT_EQ(Count(GetPlayerListByFullName("")), PlayerTBL::GetCount());
  GameSetting::Name_Language = language;
}

TEST_F(Search, ANewPriceReachesEqualCardsButNoRentedOne) {
  auto& cards = CardManager::Inst();
  cards.Initialize(10);
  auto own = cards.BuildCard(1, 1001, 2, 0), rented = cards.BuildCard(2, 1001, 2, 0),
       other = cards.BuildCard(3, 1001, 3, 0);
  rented->SetRentalState(1);
  EXPECT_TRUE(RefreshPlayerPrice(rented, 500));
  EXPECT_EQ(std::tuple(own->price, rented->price, other->price), std::tuple(500, 0, 0));
  RemovePlayerCard(own);
  EXPECT_FALSE(RefreshPlayerPrice(rented, 600));
}

TEST_F(Search, ADraftedCardNamesTheLegendThatNeedsIt) {
  // Both a legend and a top card, which are made of other cards, have the id 3. The drafted player is a material of the
  // top card.
  TableText list(LegendPlayerListTBL::Inst(), "0,3,1106,0,0,0,0,0,0,0,0,0,0,1,0\n1,3,1105,0,0,0,0,0,0,0,0,0,0,1,0");
  auto view = Show(R"(<Row name="MaterialGroup">
      <Row name="LegendGroup"><Sprite name="Sprite_Legend"/><Label name="Label_Legend"/></Row>
      <Row name="TeamAbilityGroup"/></Row>)");
  ApplyMaterialLabel(view, TestCards::kShortstop);
  EXPECT_EQ(view->Find<Label>("Label_Legend")->text(), GetPlayerYearNameText(1105));
  EXPECT_EQ(view->Find<Sprite>("Sprite_Legend")->spriteName, "EMBLEM_1818");
  ApplyMaterialLabel(view, 1012);
  EXPECT_FALSE(view->Find("LegendGroup")->activeSelf());
}

}  // namespace
