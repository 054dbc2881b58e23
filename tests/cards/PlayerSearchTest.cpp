/*
 * Checks which player ids a search returns, and in which order, against four hand-written player
 * rows. Each test passes PlayerSearch::Action a Filter or a player id and compares the ids. The
 * search object and the name language are shared by the whole program, so the fixture clears the
 * one and restores the other around each test.
 */
#include "app/frame/GameSetting.h"
#include "app/tables/strings/StringTBL.h"
#include "cards/PlayerSearch.h"
#include "tests/cards/CardTest.h"

namespace {

using testing::ElementsAre;
using Filter = PlayerSearch::Filter;

class PlayerSearchTest : public testing::Test {
 protected:
  TableText names{StringPlayerTBL::Inst(), "1,오토,Otto Alby,-,-,-\n2,핀,Finn,-,-,-"};
  // The rows set the kind, sub kind, year and club, then the ids of the four names, then the position.
  TableText players{PlayerTBL::Inst(),
                    PlayerLine(1, {{2, "1,1,1995,1"}, {7, "2,1,2,2"}, {12, "2"}, {18, "60"}}) +
                        PlayerLine(2, {{2, "28,28,2012,2"}, {7, "1,1,1,1"}, {12, "3"}, {18, "90"}}) +
                        PlayerLine(3, {{2, "1,1,2008,2"}, {7, "1,1,1,1"}, {12, "10"}, {25, "1,0,50,0,0,4,0,55,0,0"}}) +
                        PlayerLine(4, {{2, "1,1,2016,3"}, {7, "1,1,1,1"}, {12, "2"}, {18, "40"}, {103, "0"}})};
  PlayerSearch& search = PlayerSearch::Inst();
  GameSetting::LANGUAGE languageBefore = std::exchange(GameSetting::Name_Language, GameSetting::LANGUAGE::ENG);

  void SetUp() override { search.Cleanup(); }
  void TearDown() override {
    search.Cleanup();
    GameSetting::Name_Language = languageBefore;
  }
};

TEST_F(PlayerSearchTest, FiltersGiveTheStrongestFirst) {
  using enum PlayerSearch::StatType;
  // By default older players pass too, so 1995 is found for 2010 to 2015, though 2008 is not. Both
  // ends of a stat range count: 40 to 60 keeps the rows with 60 and 40. The range 0 to 1 filters
  // nothing. Pitches count by their average: (50 + 55) / 2 is cut to 52, which finds player 3.
  const std::pair<Auction::SearchInfo, std::vector<int>> cases[] = {
      {{}, {2, 1, 3, 4}},
      {{.name = "OTTO alby"}, {2, 1, 3}},
      {{.name = "Otto"}, {}},
      {{.minYear = 2010, .maxYear = 2015}, {2, 1}},
      {{.minYear = 2010, .maxYear = 2015, .oldPlayer = false}, {2}},
      {{.statType = Batter, .minStat = 40, .maxStat = 60}, {1, 4}},
      {{.statType = Batter, .minStat = 0, .maxStat = 1}, {2, 1, 3, 4}},
      {{.statType = Batter, .statIndex = 99, .minStat = 1, .maxStat = 200}, {}},
      {{.statType = PitchType, .statIndex = 1, .minStat = 52, .maxStat = 52}, {3}},
      {{.kind = 28}, {2}},
      {{.lstPosition = {PlayerPosition::C}}, {1, 4}},
      {{.lstTeam = {3}}, {2, 4}},
  };
  for (int index = 0; index < Count(cases); ++index)
    EXPECT_EQ(search.Action(Filter(cases[index].first)), cases[index].second) << index;
}

TEST_F(PlayerSearchTest, ASearchForAPlayerFindsAllWithHisNameAndRoleUnlessTheTableHidesThem) {
  // Row 3 shares the name but has position 10, and row 4 has a 0 in column 103, so both stay out.
  EXPECT_THAT(search.Action(1), ElementsAre(2, 1));
  EXPECT_THAT(search.Action(3), ElementsAre(3));
  EXPECT_THAT(search.Action(99), ElementsAre());
}

TEST_F(PlayerSearchTest, NamesFollowTheLanguage) {
  EXPECT_THAT(search.Action(Filter("finn", 0, 0, 0, {}, {})), ElementsAre(1));
  GameSetting::Name_Language = GameSetting::LANGUAGE::KOR;
  search.Refresh();
  EXPECT_THAT(search.Action(Filter("핀", 0, 0, 0, {}, {})), ElementsAre(1));
  // A name id without a row is shown as the number itself.
  EXPECT_EQ(PlayerName(77).GetString(), "77");
}

}  // namespace
