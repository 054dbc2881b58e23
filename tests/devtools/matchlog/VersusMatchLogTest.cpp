#include <gtest/gtest.h>

#include "cards/records/TeamRecord.h"
#include "devtools/matchlog/VersusMatchLogData.h"
#include "match/core/DataManager.h"
#include "match/core/GameResult.h"
#include "match/core/TeamManager.h"
#include "modes/versus/VersusInfo.h"
#include "tests/support/match/Teams.h"

TEST(VersusMatchLog, EveryColumnHasItsCellEvenForASideWithoutRecords) {
  Match::DataManager match(Match::GameMode::Versus);
  match.teamMgr->gameTeams = {TestTeams::Club(1, Match::FieldType::Away), TestTeams::Club(2, Match::FieldType::Home)};
  match.gameResult->gameScore = MakePtr<Match::GameScore>();
  match.gameResult->gameScore->homeScore = 4;
  match.gameResult->homeTeamRecord = MakePtr<TeamRecord>(0, 0, false);

  VersusMatchLogData log({Versus::eModeType::Simulation, Versus::eInningType::Inning9}, match);
  std::string names = log.GetFieldNameString(), values = log.GetMatchDataString();
  auto header = Split(names, ','), line = Split(values, ',');
  ASSERT_EQ(std::tuple(Count(header), Count(line)), std::tuple(42, 42));
  EXPECT_EQ(std::tuple(header[10], line[1], line[9], line[10], line[11]),
            std::tuple("안타수(A)", "Relay", "4", "-", "0"));
}
