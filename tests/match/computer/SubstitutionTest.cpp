/*
 * Checks whom the computer brings in from the bench. Each substitution test stages a simulated
 * match, fills the rule tables from text, adjusts stamina, statuses or records, and then asks
 * AIPlayerFunction for a slot, where -1 means that nobody is replaced. Match state and tables both
 * feed the answer, so both must be in place before the question. The last test asks the situation
 * table directly, without a match.
 */
#include "cards/PlayerBase.h"
#include "match/computer/AIChangeTables.h"
#include "match/computer/AIPlayerFunction.h"
#include "match/computer/AISituationTBL.h"
#include "tests/support/Tables.h"
#include "tests/support/match/SimulatedMatch.h"

using namespace Running;

namespace {

// The last two cells bound the lead, so this row fits any lead from -99 to 99.
constexpr const char* kAlways = "1,-1,-1,-1,-1,-1,-1,-99,99";

TEST(Substitutions, TheFirstRuleThatFitsPicksTheReliever) {
  // In the match below the home team leads by two in the seventh; its starter has 40 % of his stamina left.
  auto rule = [](std::map<int, std::string> conditions, std::string relievers) {
    // Sixteen condition cells, -1 where the case sets none, then two reliever cells and four
    // zeros: 22 in a row.
    std::string row;
    for (int cell = 0; cell < 16; ++cell) row += (conditions.contains(cell) ? conditions[cell] : "-1") + ",";
    return row + relievers + ",0,0,0,0\n";
  };
  // Stamina 0.4 passes the limit 0.45 in cell 12 but not 0.3, so the table of three rows falls
  // through to its last and gives 10. Once a row fits, later ones are not tried: "0,3" answers -1
  // although the next row would give 7.
  const std::pair<std::string, int> cases[] = {
      {rule({{1, "10"}, {2, "7"}, {6, "4"}, {7, "1"}, {8, "2"}, {12, "0.45"}}, "3,0"), 7},
      {rule({{1, "11"}}, "3,0"), -1},
      {rule({{6, "7"}}, "3,0"), -1},
      {rule({{7, "2"}}, "3,0"), -1},
      {rule({{8, "1"}}, "3,0"), -1},
      {rule({{12, "0.3"}}, "3,0") + rule({{14, "1"}}, "4,0") + rule({}, "6,0"), 10},
      {rule({}, "0,3") + rule({}, "3,0"), -1},
      {rule({}, "1,2"), 6},  // The first of the two relievers is too tired.
  };
  SimulatedMatch match;
  match.Stage("123", 0);
  EditInfo().SetInning(7);
  Info().gameScore->homeScore = 2;
  Game().homeTeam->pitcher()->SetStaminaRate(0.4f);
  Game().homeTeam->pitchers[5]->SetStaminaRate(0.1f);
  {
    // The same row picks slot 7 in the loop below; here only the missing first pitch holds it
    // back.
    TableText rules(AIPlayerChangeConstTBL::Inst(), cases[0].first);
    EXPECT_EQ(AIPlayerFunction::CheckPitcherChange(), -1) << "before his first pitch";
  }
  Game().homeTeam->pitcher()->IncPitchCount(1);
  for (auto& [text, slot] : cases) {
    TableText rules(AIPlayerChangeConstTBL::Inst(), text);
    EXPECT_EQ(AIPlayerFunction::CheckPitcherChange(), slot) << text;
  }
}

TEST(Substitutions, AllStarsPitchAnInningEachAndTheCloserHasTheNinth) {
  SimulatedMatch match;
  match.Stage("---", 0);
  auto pitcher = Game().homeTeam->pitcher();
  pitcher->IncPitchCount(1);
  EXPECT_EQ(AIPlayerFunction::CheckPitcherChange_AllStar(), -1);
  pitcher->recorder->AddRecord(PitcherRecord::Type::Outs, 3);
  EXPECT_EQ(AIPlayerFunction::CheckPitcherChange_AllStar(), 1);
  EditInfo().SetInning(9);
  EXPECT_EQ(AIPlayerFunction::CheckPitcherChange_AllStar(), 10);
}

TEST(Substitutions, OnlyABetterManComesOffTheBench) {
  using enum Match::PlayerStatusType;
  SimulatedMatch match;
  match.Stage("-2-", 0);
  TableText situations(AISituationTBL::Inst(), kAlways);
  TableText hitters(AIBatterChangeConstTBL::Inst(), "1,1,1,0,1,1");
  TableText runners(AIRunnerChangeConstTBL::Inst(), "1,-1,0,1,1\n2,1,0,1,1");
  TableText fielders(AIDefenseChangeConstTBL::Inst(), "7,1,0,1,1");
  // Equal values make the few raised below decisive. Slots may be empty, hence the null test.
  for (auto& team : {Game().awayTeam, Game().homeTeam}) {
    for (auto& player : team->batters) {
      if (player) player->playerStatus->statusValue.fill(50);
    }
  }
  auto bat = [](const Ref<Match::Player>& player) { player->recorder->AddRecord(BatterRecord::Type::Bat, 3); };
  Ref<Match::Player> runner;
  PlayerPosition position;
  EXPECT_EQ(AIPlayerFunction::CheckRunnerChange(runner), -1);

  // Slots 10 and 12 both beat the batter's 50, and the stronger one must win; for speed and
  // defence a single point more is enough.
  Game().awayTeam->batters[10]->playerStatus->SetStatus(B_Power, 60);
  Game().awayTeam->batters[12]->playerStatus->SetStatus(B_Power, 70);
  Game().awayTeam->batters[11]->playerStatus->SetStatus(C_Speed, 51);
  Game().homeTeam->batters[13]->playerStatus->SetStatus(C_Defense, 51);
  EXPECT_EQ(AIPlayerFunction::CheckRunnerChange(runner), 11);
  EXPECT_EQ(runner, Game().playerMgr.GetPlayer(ePP_RUNNER_2B));
  EXPECT_EQ(AIPlayerFunction::CheckBatterChange(), -1) << "before his first turn";
  EXPECT_EQ(AIPlayerFunction::CheckDefenderChange(position), -1) << "before his first turn";

  bat(Game().awayTeam->curBatter());
  bat(Game().homeTeam->GetDefender(PlayerPosition::LF));
  EXPECT_EQ(AIPlayerFunction::CheckBatterChange(), 12);
  EXPECT_EQ(AIPlayerFunction::CheckDefenderChange(position), 13);
  EXPECT_EQ(position, PlayerPosition::LF);
  // Slot 12 is still the stronger hitter, but one hit keeps the batter in.
  Game().awayTeam->curBatter()->recorder->AddRecord(BatterRecord::Type::Hit1);
  EXPECT_EQ(AIPlayerFunction::CheckBatterChange(), -1) << "he has a hit";
}

TEST(Situations, ARowOfTheTableFitsAnyLeadIfBothItsBoundsAreMinusOne) {
  // A lone -1 is an ordinary bound: a lead of 5 misses row 1 with its 3 and -1, and row 2 with its
  // 1 to 2, so row 3 answers. At a lead of 2 rows 2 and 3 both fit, and the earlier one wins.
  TableText rows(AISituationTBL::Inst(), "1,0,1,-1,-1,-1,-1,3,-1\n2,0,1,2,-1,-1,1,1,2\n3,0,1,-1,-1,-1,-1,-1,-1");
  auto find = [](BaseRunnerState bases, int outs, int lead) {
    auto* row = AISituationTBL::GetData(bases, outs, 0, 0, AISituationTBL::ScoreTypeOf(lead), lead);
    return row ? row->id : 0;
  };
  EXPECT_EQ(find(BaseRunnerState::Base1B, 2, 2), 2);
  EXPECT_EQ(find(BaseRunnerState::Base1B, 2, 5), 3);
  EXPECT_EQ(find(BaseRunnerState::Base2B, 2, 2), 0);
}

}  // namespace
