/*
 * Checks the arithmetic of stat layers and of the bonuses put on them. A StatUnit keeps pitch
 * stats per pitch and answers with their average, while AddStatData adds a value to the stats its
 * kind covers and can take it off again.
 */
#include "cards/AddStatData.h"
#include "cards/StatUnit.h"

namespace {

using enum PlayerAddStat;

// The middle slot is empty on purpose: averages must divide by two here, not by three.
StatUnit TwoPitches() { return StatUnit::Build(StatUnit::PitchIDs{1, 0, 6}); }

/// One digit for each stat.
std::string Digits(const StatUnit& layer) {
  std::string digits;
  for (int stat = 0; stat < kStatCount; ++stat) digits += std::to_string(layer.Get(PlayerAddStat{stat}));
  return digits;
}

TEST(StatUnit, PitchAveragesDropTheRemainderAndSkipEmptySlots) {
  StatUnit layer = TwoPitches();
  layer.Set(P_Control, 50);
  layer.Set(PitchType::Pitch2, P_Control, 999);
  // The two pitches now hold 50 and 51, whose average of 50.5 is cut to 50. The 999 for the empty
  // second slot must not count.
  layer.Add(PitchType::Pitch3, P_Control, 1);
  EXPECT_EQ(layer.Get(P_Control), 50);
  EXPECT_EQ(layer.Get(PlayerAddStat::Max), -1);
  EXPECT_EQ(layer.Get(PitchType::Max), -1);
  EXPECT_THROW(layer.Set(PlayerAddStat::Max, 1), GameError);

  StatUnit withoutPitches;
  withoutPitches.Add(5);
  EXPECT_EQ(Digits(withoutPitches), "55500005555555");
  EXPECT_EQ((PlayerPitchStat{1, {1, 1, 1, 0}}).Average(), 0);
  // A total of 3 over four stats gives 0, but -2 stays -2, where plain integer division would also
  // give 0.
  EXPECT_EQ((PlayerPitchStat{1, {-2, 0, 0, 0}}).Average(), -2);
}

TEST(AddStatData, EachKindChangesItsStatsAndNoOthers) {
  // Kind 11 fills both contact stats, at places 7 and 8. Kind 201 leaves out place 0, which only
  // kind 25 reaches.
  const std::pair<int, const char*> cases[] = {
      {11, "00000002200000"}, {12, "00000000020000"},  {13, "00000000000002"}, {14, "00000000000200"},
      {15, "00000000000020"}, {16, "00000000002000"},  {21, "00020000000000"}, {22, "00000200000000"},
      {23, "00000020000000"}, {24, "00002000000000"},  {25, "20000000000000"}, {26, "00200000000000"},
      {27, "02000000000000"}, {101, "00000002222222"}, {201, "02222220000000"}};
  for (auto [kind, digits] : cases) {
    AddStatData bonus{AddStatType{kind}, 2};
    StatUnit layer = TwoPitches();
    EXPECT_TRUE(bonus.Apply(layer));
    EXPECT_EQ(Digits(layer), digits) << bonus.ToString();
    EXPECT_TRUE(bonus.MinusApply(layer));
    EXPECT_EQ(Digits(layer), "00000000000000");
  }
}

TEST(AddStatData, ABonusForAllStatsNeedsThePlayersRoleAndAnInvalidOneChangesNothing) {
  StatUnit layer = TwoPitches();
  AddStatData all{AddStatType::AllStats, 4};
  EXPECT_FALSE(all.Apply(layer));
  EXPECT_TRUE(all.MinusApply(layer));
  for (AddStatData bad :
       {AddStatData{AddStatType::AllStat, 1}, {AddStatType::B_Power, 0}, {AddStatType::B_Power, -1}, {}}) {
    EXPECT_FALSE(bad.Apply(layer) || bad.Apply(layer, true) || bad.MinusApply(layer) || bad.MinusApply(layer, false));
  }
  // With a role given, a bonus for a single stat is refused, even for a batter. False stands for
  // the batter, as the last seven digits below show.
  EXPECT_FALSE((AddStatData{AddStatType::B_Power, 1}).Apply(layer, false));
  EXPECT_TRUE(all.Apply(layer, false));
  EXPECT_EQ(Digits(layer), "00000004444444");
  // Only bonuses of the same kind can be merged, so the 4 grows to 5 with the second call alone.
  EXPECT_FALSE(all.Add({AddStatType::B_Power, 1}));
  EXPECT_TRUE(all.Add({AddStatType::AllStats, 1}));
  EXPECT_EQ(all.ToString(), "[AllStats] +5");
}

}  // namespace
