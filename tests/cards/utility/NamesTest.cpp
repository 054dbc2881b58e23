/*
 * Checks the texts that the game shows for stats, records, positions, clubs and items. The helpers
 * look their words up in the game's tables, so the tests go through whole ranges of keys for gaps,
 * try keys that do not exist, and compare finished lines where a count, a bonus or a line break is
 * added.
 */
#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/utility/StatUtility.h"
#include "league/TeamUtility.h"
#include "tests/support/Cards.h"
#include "tests/support/GameTest.h"

using namespace Manage::Utility;

namespace {

using Names = GameTest;

TEST_F(Names, EveryStatRecordPositionLeagueAndBallparkHasAName) {
  std::vector<std::string> texts;
  for (int i = 0; i < kStatCount; ++i) texts.push_back(GetAddStatName(PlayerAddStat{i}));
  // Stats must also differ from each other, which is tested before other texts join the list, as
  // those may repeat.
  EXPECT_EQ(std::set(texts.begin(), texts.end()).size(), texts.size());
  for (int i = 101; i <= 222; ++i) {
    // Numbers 121 to 200 and 206 are left out of the check.
    if (i <= 120 || (i > 200 && i != 206)) texts.push_back(GetRecordName(UnitEnum::PlayerRecord{i}));
  }
  for (int i = 0; i <= 10; ++i) {
    texts.insert(texts.end(), {GetLineupPositionPitcherName(i), GetAllStarPositionPitcherName(i)});
  }
  for (int i = 1; i <= 3; ++i) texts.insert(texts.end(), {GetDivisionString(i), GetLeagueString(i)});
  for (int id = 901; id <= 910; ++id) texts.push_back(GetStadiumName(GetStadiumIDFromTeamID(id)));
  // A lookup that fell back to the bare number of its key would not be empty, so numbers are
  // refused as well.
  for (const auto& text : texts) EXPECT_TRUE(!text.empty() && !TryParseInt(text)) << text;
}

TEST_F(Names, TheThreeEnumerationsOfStatsGiveTheSameNames) {
  for (int i = 0; i < kStatCount; ++i) {
    PlayerAddStat stat{i};
    // The enumerations are matched by the names of their values, so their numbers may differ, but
    // a stat missing from one of them breaks the test.
    EXPECT_EQ(GetStatName(*ParseEnum<UnitEnum::PlayerStat>(NameOf(stat))), GetAddStatName(stat));
    EXPECT_EQ(GetStatName(*ParseEnum<MyPlayerGrowPlayerStatUI::PlayerStat>(NameOf(stat))), GetAddStatName(stat));
    // One kind of bonus covers both contact stats, so the way back from B_RContact ends at
    // B_LContact.
    EXPECT_EQ(GetPlayerAddState(GetAddStatType(stat)),
              stat == PlayerAddStat::B_RContact ? PlayerAddStat::B_LContact : stat);
  }
  EXPECT_EQ(GetAddStatName(AddStatType::AllStats), "");
  EXPECT_EQ(GetAddStatName(AddStatType::AllStat), "All stats");
}

TEST_F(Names, UnknownKeysGiveHarmlessValues) {
  EXPECT_EQ(GetTeamColor(99), Color::White());
  EXPECT_EQ(GetTeamNameFromID(7, UnitEnum::Language::English, UnitEnum::Length::Full), "");
  EXPECT_TRUE(IsWithDHFromTeamID(7));
  EXPECT_EQ(GetPlayerYearNameText(7), "--");
  EXPECT_EQ(GetPositionName(7), "");
  // The named slots run from 0 to 10, so 11 is the first one outside.
  EXPECT_EQ(GetLineupPositionPitcherName(11), "--");
  EXPECT_EQ(GetPlayerSubYear(0), "");
  // The last two digits keep their leading zero.
  EXPECT_EQ(GetPlayerSubYear(1905), "'05");
  EXPECT_EQ(GetItemName(0, 1), "");
}

TEST_F(Names, BonusesFillTwoRowsWithTheLargerHalfFirst) {
  using enum AddStatType;
  using Stats = std::vector<AddStatData>;
  // Spaces are removed so that padding between the entries does not matter.
  auto rows = [](const Stats& stats, const Stats& extras = {}) {
    return Replace(GetStatDescByRow(stats, extras, 2), " ", "");
  };
  // Three bonuses split into two and one. In the next line the empty bonus is dropped before the
  // split, so each row gets one.
  EXPECT_EQ(rows({{B_Power, 1}, {C_Throw, 2}, {B_Contact, 3}}), "Power+1Arm+2\nContact+3");
  EXPECT_EQ(rows({{None, 0}, {B_Power, 1}, {C_Throw, 2}}), "Power+1\nArm+2");
  EXPECT_EQ(rows({{B_Power, 1}}, {{B_Power, 3}, {B_Power, 0}}), "Power+1");
  EXPECT_THAT(rows({{B_Power, 1}}, {{B_Power, 3}}), testing::HasSubstr("(+3)"));

  StatValues values{};
  // Contact is described from the left-handed value: the right one alone gives no text, and with
  // both at 4 it is written once.
  At(values, PlayerAddStat::B_RContact) = 4;
  EXPECT_EQ(GetStatDesc(values), "");
  At(values, PlayerAddStat::B_LContact) = 4, At(values, PlayerAddStat::P_Power) = 5;
  EXPECT_EQ(GetStatDesc(values), "Stuff+5   \nContact+4   ");
}

TEST_F(Names, AnItemShowsItsCountInTheWayOfItsKind) {
  constexpr int kGold = 1, kPiece = 11, kTicket = 203, kUniform = 301, kClubBuff = 401;
  std::string ticket = GetItemName(kTicket, 0);
  EXPECT_EQ(GetItemName(kGold, 1500), "1,500 Gold");
  EXPECT_EQ(GetItemName(kGold, 1500, {.isNameMark = false}), "1,500");
  EXPECT_EQ(GetItemName(kGold, 0), "Gold");
  // A count of 0 leaves just the name, but with the name switched off it is written as x0.
  EXPECT_EQ(GetItemName(kTicket, 3), ticket + " x3");
  EXPECT_EQ(GetItemName(kTicket, 3, {.isLF = true}), ticket + " \nx3");
  EXPECT_EQ(GetItemName(kTicket, 3, {.isLF = true, .isLineBreak = true}), ticket + "  x3");
  EXPECT_EQ(GetItemName(kTicket, 0, {.isNameMark = false}), "x0");
  EXPECT_EQ(GetItemName(kUniform, 7), GetItemName(kUniform, 0) + " 7d");
  // The count is 0 here, so the percentage comes from the item and not from the amount.
  EXPECT_EQ(GetItemName(kClubBuff, 0, {.isNameMark = false}), "10%");
  // A piece needs the player it belongs to in subValue; without him there is no name to show.
  EXPECT_EQ(GetItemName(kPiece, 5), "--");
  EXPECT_THAT(GetItemName(kPiece, 5, {.subValue = TestCards::kCloser}),
              testing::EndsWith(GetPlayerYearNameText(TestCards::kCloser) + " pieces x5"));
}

}  // namespace
