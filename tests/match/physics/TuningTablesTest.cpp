/*
 * Checks how the tuning tables are looked up: which line and column a stat selects, what happens
 * to a stat or key outside the table, and whether the lines of a file stand in the order of the
 * enum that indexes them. Some tests put their own text into a table, others read the real data.
 */
#include "app/tables/TableManager.h"
#include "league/tables/GameConfigTBL.h"
#include "match/core/tables/GameRuleTBL.h"
#include "match/core/tables/GlobalConstTBL.h"
#include "match/fielding/tables/DefenseFormationTBL.h"
#include "match/physics/tables/BallMovementTBL.h"
#include "match/physics/tables/BallSpeedTBL.h"
#include "match/physics/tables/StatCurves.h"
#include "match/simulation/AISimulationDataTBL.h"
#include "tests/support/Tables.h"

namespace {

// The name must be one in the manager's list, because the search result is dereferenced without a
// check.
ITable& TableNamed(std::string_view name) {
  LoadTables();
  return **FindIf(TableManager::Inst().lstTable, [&](ITable* table) { return table->name() == name; });
}

TEST(StatCurves, ReadTheLineOfTheStatAndTheColumnOfTheLevel) {
  TableText single(TableNamed("ThrowSpeedCorrectionTBL"), "x,1.5\nx,2.5\n\nx,9");
  EXPECT_EQ(ThrowSpeedCorrectionTBL::GetData(-4), 1.5f);
  EXPECT_EQ(ThrowSpeedCorrectionTBL::GetData(2.9f), 2.5f);
  EXPECT_EQ(ThrowSpeedCorrectionTBL::GetData(3), 0);

  TableText levels(TableNamed("MissSwingSPDTBL"), "1,0,0,0,0,0,0\n2,10,11,12,13,14,15");
  // The level is shared state that picks the column at each read, so it is set before each one:
  // the same line gives 13 on Hard and 12 on Normal.
  GlobalConstTBL::SetLevel(GlobalConstLevel::Hard);
  EXPECT_EQ(MissSwingSPDTBL::GetData(2), 13);
  GlobalConstTBL::SetLevel(GlobalConstLevel::Normal);
  EXPECT_EQ(MissSwingSPDTBL::GetData(2), 12);
}

TEST(PitchTables, TakeAStatBeyondTheLimitsAsTheLimit) {
  LoadTables();
  EXPECT_EQ(BallSpeedTBL::GetAddBallSpeed(1, -5), BallSpeedTBL::GetAddBallSpeed(1, 1));
  EXPECT_EQ(BallMovementTBL::GetData(4, 200), BallMovementTBL::GetData(4, 150));
  // Only the stat is limited to the range; an unknown first key gives null.
  EXPECT_EQ(BallMovementTBL::GetData(99, 70), nullptr);
}

TEST(TuningTables, NameEachLineAsTheCodeDoes) {
  const std::pair<const char*, const EnumNames&> tables[] = {
      {"GlobalConst", EnumNames::Of<GlobalConstType>()},
      {"GameConfig", EnumNames::Of<GameConfigType>()},
      {"GameRule", EnumNames::Of<GameRuleData>()},
      {"AutoPlayManager", EnumNames::Of<AISimulationDataType>()}};
  for (auto& [file, keys] : tables) {
    int line = 0;
    EXPECT_TRUE(ReadTable("TBL", file, [&](const Row& row) {
      // The last column holds the enum member's name. A line inserted or moved in the middle of a
      // file shifts the lines after it, and each of those then fails here.
      EXPECT_EQ(row.View(row.size() - 1), At(keys.members, line++).name) << file;
    }));
    EXPECT_EQ(line, Count(keys.members) - 1) << file << ", and `Max`";
  }
}

TEST(Formations, AnUnknownGroupGivesTheStadiumsSecondFormation) {
  LoadTables();
  EXPECT_EQ(DefenseFormationTBL::GetFormationData_ByGroupID(3, 4)->uID, 304);
  // Group 77 falls back to 302, but an unknown stadium has no fallback and gives null.
  EXPECT_EQ(DefenseFormationTBL::GetFormationData_ByGroupID(3, 77)->uID, 302);
  EXPECT_EQ(DefenseFormationTBL::GetFormationData_ByGroupID(99, 1), nullptr);
}

}  // namespace
