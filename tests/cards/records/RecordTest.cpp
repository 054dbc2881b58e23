/*
 * Checks the rates worked out from batting and pitching counts, including records that are still
 * empty.
 */
#include "cards/records/RecordCalc.h"
#include "cards/records/TotalRecord.h"

TEST(Record, BattingRatesLeaveOutWalksAndSacrifices) {
  using enum BatterRecord::Type;
  BatterRecord record(1, 1, 1);
  EXPECT_EQ(record.OPS(), 0);
  for (auto [type, value] : {std::pair(Bat, 6), {Balls, 1}, {SacrificeHit, 1}, {Hit1, 1}, {Homerun, 1}})
    record.SetRecord(type, value);
  // Six trips less a walk and a sacrifice leave 4 at-bats. Two hits give 2 / 4, and the bases give
  // (1 + 4) / 4 = 1.25.
  EXPECT_FLOAT_EQ(record.AVG(), 0.5f);
  EXPECT_FLOAT_EQ(record.OBP(), 0.5f);
  EXPECT_FLOAT_EQ(record.SLG(), 1.25f);
}

TEST(Record, InningsAreWrittenInThirds) {
  for (auto [outs, text] : {std::pair(0, "0"), {2, "2/3"}, {3, "1"}, {20, "6 2/3"}})
    EXPECT_EQ(RecordCalc::InningString(outs), text);
}

TEST(Record, TheTotalFollowsTheRunningGame) {
  using enum PitcherRecord::Type;
  auto game = MakePtr<PitcherRecord>(1, 1, 1);
  auto season = MakePtr<PitcherRecord>(*game);
  TotalRecord total(1, 1, 1, false, false);
  // The total gets both records while they are still empty, so it must read them afresh later: 10
  // + 1 runs over 90 + 6 outs.
  total.SetRecord(game, season);
  season->SetRecord(PRuns, 10);
  season->SetRecord(Outs, 90);
  game->SetRecord(PRuns, 1);
  game->SetRecord(Outs, 6);
  EXPECT_FLOAT_EQ(total.ERA(), 27.f * 11 / 96);
  EXPECT_EQ(total.AVG(), 0);
}
