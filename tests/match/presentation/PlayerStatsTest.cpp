#include "cards/widgets/BackCardItem.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "league/GameGlobal.h"
#include "match/actors/Player.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/presentation/substitution/PlayerStatCompareUI.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "tests/support/Cards.h"
#include "tests/support/GameTest.h"

namespace {

using namespace TestCards;
using Unit::PlayerStatCompareUI;

/// What the screens of a match show of its players' strength.
class PlayerStats : public GameTest {
 protected:
  ~PlayerStats() override { Match::Instance::gameMgr = nullptr; }

  template <class T>
  static Ref<T> New() {
    return Object::Create("Part")->Add<T>();
  }
};

TEST_F(PlayerStats, ACardShowsTheValuesOfTheMatchRoundedToEven) {
  Match::Instance::gameMgr = MakePtr<Match::GameManager>();
  auto back = Show(R"(<Panel><Use template="PlayerCard/BackCard"/></Panel>)")->GetInChildren<BackCardItem>();
  auto shown = [&](int row) { return back->uiPlayerStat->stats[row].label_StatValue->text(); };
  Match::Player batter, pitcher;
  batter.playerBase = TestCards::Card(kCatcher);
  batter.playerStatus = MakePtr<Match::PlayerStatus>();
  batter.playerStatus->overall = 41;
  batter.playerStatus->SetStatus(Match::PlayerStatusType::B_ContactL, 62.5f);
  batter.playerStatus->SetStatus(Match::PlayerStatusType::C_Speed, 63.5f);
  Match::TeamDisplay::ShowCard(back, batter);
  EXPECT_EQ(back->unit_PlayerBase()->cardData.label_Overall->text(), "41");
  EXPECT_EQ(shown(0) + " " + shown(1), "62 64");

  pitcher.playerBase = TestCards::Card(kStarter);
  pitcher.playerRole = E_PLAYER_POSITION::ePP_P;
  pitcher.playerStatus = MakePtr<Match::PlayerStatus>();
  pitcher.playerStatus->pitchAverageValue.pitchStat = {71, 72, 73, 74};
  Match::TeamDisplay::ShowCard(back, pitcher);
  EXPECT_EQ(Format("{0} {1} {2} {3}", shown(0), shown(2), shown(4), shown(6)), "71 72 73 74");
}

TEST_F(PlayerStats, AComparisonMarksTheBetterSideUnlessOneIsMissing) {
  PlayerStatCompareUI::CompareItem item;
  for (auto* side : {&item.item_LStat, &item.item_RStat}) {
    *side = {New<Label>(), {0, 0, 0, 1}, {1, 1, 1, 1}, {0, 1, 0, 1}, {1, 0, 0, 1}, New<Sprite>(), New<Sprite>()};
  }
  auto read = [](const PlayerStatCompareUI::StatItem& side) {
    return Format("{0}{1}{2} {3}", side.label_StatValue->text(), side.sprite_Higher->object().activeSelf() ? "^" : "",
                  side.sprite_Lower->object().activeSelf() ? "v" : "", UIColor(side.label_StatValue->color).ToString());
  };
  auto weak = TestCards::Card(kCatcher), strong = TestCards::Card(kCatcher, 10, 3);
  int low = weak->GetStat(PlayerAddStat::B_Power), high = strong->GetStat(PlayerAddStat::B_Power);
  item.Apply(UnitEnum::PlayerStat::B_Power, weak, strong);
  EXPECT_EQ(read(item.item_LStat) + read(item.item_RStat), Format("{0}v FF0000{1}^ 00FF00", low, high));
  item.Apply(Ptr<PlayerBase>(), strong);
  EXPECT_EQ(read(item.item_LStat) + read(item.item_RStat), Format("- 000000{0} FFFFFF", high));
  item.Apply(weak, weak);
  EXPECT_EQ(read(item.item_LStat), Format("{0} FFFFFF", low));
}

TEST_F(PlayerStats, EveryRowOfAComparisonShowsItsOwnStat) {
  auto box = Show(R"(<Use template="GamePlay/Panel/PlayerChangeUI"/>)")->Find("changeUI");
  box->SetActive(true);
  auto view = box->Find<PlayerStatCompareUI>("item_Compare");
  auto left = TestCards::Card(kStarter), right = TestCards::Card(kCloser);
  view->Apply(left, right, true);
  EXPECT_EQ(driver.TextOf("item_Compare.4/item_LStat"), std::to_string(left->GetStat(PlayerAddStat::P_Stamina)));
  EXPECT_TRUE(driver.IsShown("item_Compare.4/item_RStat/sprite_Lower"));
}

TEST_F(PlayerStats, AWrongPositionOrFatigueLowersMatchValues) {
  using Item = PlayerStatCompareUI::CompareItem;
  using enum PlayerAddStat;
  Match::Player batter, pitcher;
  batter.playerBase = TestCards::Card(kShortstop);
  batter.playerBase->SetPositionStat(ToInt(PlayerPosition::C), 0);
  batter.lineupData.batter_pos = PlayerPosition::SS;
  int arm = batter.playerBase->GetStat(B_Throw);
  EXPECT_EQ(Item::GetStatus(batter, B_Throw, PlayerPosition::P), arm);
  EXPECT_NEAR(Item::GetStatus(batter, B_Throw, PlayerPosition::C), arm * 0.8, 0.5);
  EXPECT_EQ(Item::GetStatus(batter, B_Defense, PlayerPosition::C), GameGlobal::minStatusLimit());

  pitcher.playerBase = TestCards::Card(kStarter);
  pitcher.lineupData.pitcher_pos = PlayerPosition::SP;
  int fresh = Item::GetStatus(pitcher, P_Control, PlayerPosition::P);
  pitcher.playerBase->SetStaminaRate(0.1f);
  EXPECT_LT(Item::GetStatus(pitcher, P_Control, PlayerPosition::P), fresh);
}

}  // namespace
