#include "cards/records/TeamRecord.h"
#include "match/core/GameManager.h"
#include "match/core/GameResult.h"
#include "match/core/Instance.h"
#include "match/core/TeamManager.h"
#include "match/records/GameRecorder.h"
#include "match/records/xPlayerRecord.h"
#include "tests/support/Wire.h"
#include "tests/support/match/SimulatedMatch.h"

using namespace Match;
using BattingRecord = BatterRecord::Type;
using PitchingRecord = PitcherRecord::Type;

namespace {

Ptr<DataManager> UserAway() {
  Ptr<DataManager> data = LeagueGame::Scheduled(0);
  data->teamMgr->awayTeam()->bPlay = true;
  return data;
}

class Recorder : public testing::Test {
 protected:
  Recorder() { GameRecorder::OnGameStart(); }

  static Ref<Player> Relieve(Team& team) {
    team.ChangePlayer(team.pitcher()->matchId(), team.GetChangeableSubPitchers().front()->matchId());
    return team.pitcher();
  }

  /// Plays half-innings, which are separated by spaces: '.' is an out, '=' three, 'H' a home run and 'P' a new pitcher.
  void Play(std::string_view story) {
    GameInfo& info = game.EditInfo();
    for (char event : story) {
      bool isTop = info.inningType() == InningType::Top;
      Team &batting = *(isTop ? game.awayTeam : game.homeTeam), &fielding = *(isTop ? game.homeTeam : game.awayTeam);
      GameRecorder::OnEnterAtBat(batting.curBatter(), fielding.pitcher());
      if (event == ' ') info.ChangeInning();
      if (event == 'P') Relieve(fielding);
      for (int outs = event == '=' ? 3 : event == '.'; outs > 0; --outs) {
        GameRecorder::OnStrikeOut(batting.curBatter());
        info.IncOutCount();
      }
      if (event == 'H') {
        GameRecorder::OnHomeRun(batting.curBatter());
        GameRecorder::OnRunsSocred(batting.curBatter());
        info.AddScore(1);
      }
      game.gameRecorder.ChangeScore();
    }
    GameRecorder::OnGameEnd();
  }

  /// What each pitcher is credited with, such as 'W' for a win, in the order of their appearance.
  static std::string Credits(const TeamRecorder& team) {
    std::vector<std::string> all;
    for (int order = 1; order <= team.MaxPitcherOrder(); ++order) {
      std::string earned;
      for (auto [counter, letter] : {std::pair(PitchingRecord::Win, 'W'),
                                     {PitchingRecord::Lose, 'L'},
                                     {PitchingRecord::Save, 'S'},
                                     {PitchingRecord::Hold, 'H'},
                                     {PitchingRecord::QS, 'q'},
                                     {PitchingRecord::CG, 'c'},
                                     {PitchingRecord::SHO, 'o'}}) {
        earned.append(team.GetPitcherByOrder(order)->GetRecord(counter), letter);
      }
      all.push_back(earned.empty() ? "-" : earned);
    }
    return Join(all, " ");
  }

  SimulatedMatch match{UserAway()};
  GameManager& game = *Instance::gameMgr;
};

struct RecordedGame {
  const char *name, *story, *away, *home;
};

class PitchersOfRecord : public Recorder, public testing::WithParamInterface<RecordedGame> {};

TEST_P(PitchersOfRecord, AreThoseOfTheOfficialScorer) {
  Play(GetParam().story);
  EXPECT_EQ(Credits(game.gameRecorder.awayTeam), GetParam().away);
  EXPECT_EQ(Credits(game.gameRecorder.homeTeam), GetParam().home);
}

INSTANTIATE_TEST_SUITE_P(
    Games, PitchersOfRecord,
    testing::Values(RecordedGame{"Shutout", "= H= = = = = = = = = = = = = = = =", "Lqc", "Wqco"},
                    RecordedGame{"HoldAndSave", "= HH= = = = = = = = = P= = = = P= = P=", "Lqc", "W H H S"},
                    RecordedGame{"ShortStart", "= H= = = = = = = ..P. = = = = = = = =", "Lqc", "- W"},
                    RecordedGame{"BigLead", "= HHHH= = = = = = = = = = = = = P= = P=", "Lc", "Wq - -"},
                    RecordedGame{"LongRelief", "= HHHH= = = = = = = = = = = P= = = = =", "Lc", "Wq S"},
                    RecordedGame{"ThreeRunsTwoOuts", "= HHH= = = = = = = = = = = = = = = .P..", "Lqc", "Wq -"},
                    RecordedGame{"BlownSave", "= H= = = = = = = = = = = = = P= = PHH= P=", "Wq S", "q H L"},
                    RecordedGame{"WalkOff", "H= = = = = = = = = = = = = = P= = = P.HH", "q L", "q W"},
                    RecordedGame{"Tie", "= HH= = = = = = = = = = = = = PH= = PH= =", "qc", "q - -"},
                    RecordedGame{"ReliefShutout", "P= H= = = = = = = = = = = = = = = =", "Lqc", "- Wo"},
                    RecordedGame{"ReliefAfterARun", "HP= HH= = = = = = = = = = = = = = = =", "Lqc", "- W"}),
    [](const auto& info) { return info.param.name; });

TEST_F(Recorder, ARunIsChargedToThePitcherWhoLetTheRunnerOn) {
  Team &batting = *game.awayTeam, &fielding = *game.homeTeam;
  Ref<Player> starter = fielding.pitcher(), hitter = *batting.batters[0], lucky = *batting.batters[1];
  GameRecorder::OnEnterAtBat(hitter, starter);
  GameRecorder::OnSingleHit(hitter);
  GameRecorder::OnEnterAtBat(lucky, starter);
  GameRecorder::OnBaseByError(lucky);
  Ref<Player> reliever = Relieve(fielding), pinchRunner = batting.GetChangeableSubBatters().front();
  batting.ChangePlayer(hitter->matchId(), pinchRunner->matchId());
  GameRecorder::OnRunsSocred(pinchRunner);
  GameRecorder::OnRunsSocred(lucky);

  EXPECT_EQ(starter->recorder->GetRecord(PitchingRecord::PRuns), 1);
  EXPECT_EQ(reliever->recorder->GetRecord(PitchingRecord::PRuns), 0);
  EXPECT_EQ(pinchRunner->recorder->GetRecord(BattingRecord::Runs), 1);
  const PitcherRecord& inning = GameRecorder::InningPitcherRecord();
  EXPECT_EQ(std::tuple(inning.GetRecord(PitchingRecord::PHit), inning.GetRecord(PitchingRecord::PRuns)),
            std::tuple(0, 2));
}

TEST_F(Recorder, AWalkDoesNotEndAHittingStreak) {
  Ref<Player> batter = game.awayTeam->curBatter();
  auto streak = [&] { return batter->recorder->GetRecord(StreakRecord::Type::Bat_Hit).ToString(); };
  for (auto event : {GameRecorder::OnSingleHit, GameRecorder::OnBaseOnBalls, GameRecorder::OnHomeRun}) event(batter);
  EXPECT_EQ(streak(), "2, Max(2)");
  GameRecorder::OnHitOut(batter);
  EXPECT_EQ(streak(), "0, Max(2)");
  GameRecorder::OnError(batter, 1);

  const BaseRecord& line = game.gameInfo.gameScore->awayRecord;
  for (int pass = 0; pass < 2; ++pass, game.gameRecorder.awayTeam.RefreshRecords()) {
    EXPECT_EQ(std::tuple(line.hits, line.balls, line.errors), std::tuple(2, 1, 1));
  }
}

TEST_F(Recorder, AfterAMatchIsResumedThePitcherOnTheMoundHasNoHold) {
  game.homeTeam->pitcher()->recorder->SetRecord(PitchingRecord::Outs, 18);
  Ref<Player> reliever = Relieve(*game.homeTeam);
  reliever->recorder->SetRecord(PitchingRecord::Outs, 2);
  game.gameInfo.gameScore->homeScore = 1;
  game.gameRecorder.ApplyPitchers({}, {}, reliever->matchId(), 1, 0);
  EXPECT_EQ(game.gameRecorder.winPitcher->pitcherOrder(), 1);
  EXPECT_EQ(game.gameRecorder.savePitcherId(), reliever->matchId());
  EXPECT_EQ(reliever->recorder->GetRecord(PitchingRecord::Hold), 0);
}

TEST_F(Recorder, TheResultOutlivesTheMatch) {
  Play("H= =");
  GameResult result;
  result.GatherBy(game);
  int winner = game.awayTeam->pitcher()->playerID(), hero = game.awayTeam->curBatter()->playerID();
  game.EditInfo().AddScore(5);
  game.gameRecorder.Reset();
  EXPECT_EQ(std::tuple(result.awayDeltaScore(), result.awayPitcherUID(), result.savePitcherInfo.pitcherUID),
            std::tuple(1, winner, 0));
  EXPECT_TRUE(result.homeTeamRecord->streakRecords.empty());

  TeamRecord season(1, 101, true);
  for (int games = 0; games < 2; ++games) {
    for (const auto& record : result.awayTeamRecord->batterRecords) season.batterRecords.Add(*record);
  }
  EXPECT_EQ(season.batterRecords.size(), 9u);
  EXPECT_EQ(season.batterRecords.Find(0, hero)->GetRecord(BattingRecord::Homerun), 2);
  EXPECT_EQ(result.awayTeamRecord->GetTeamBatterRecord().GetRecord(BattingRecord::Homerun), 1);
  EXPECT_FALSE(season.batterRecords.Find(0, 0));
}

TEST(RecordEntries, TravelInTheirCompactForm) {
  std::vector<xPlayerRecord> counters{{7, 6, 300, false, true, 2}};
  std::vector<xStreakRecord> streaks{{7, 5, {2, 9}, true, false, 0}};
  PacketWriter out;
  WriteRecords(out, counters);
  WriteRecords(out, streaks);
  using u8 = uint8_t;
  EXPECT_EQ(out.body(), BodyBytes(u8{1}, 7, u8{6}, u8{44}, false, true, u8{2}, u8{1}, 7, u8{5}, uint16_t{2},
                                  uint16_t{9}, true, false, u8{0}));
  PacketRead in(out.body());
  EXPECT_EQ(ReadPlayerRecords(in), (std::vector<xPlayerRecord>{{7, 6, 44, false, true, 2}}));
  EXPECT_EQ(ReadStreakRecords(in), streaks);

  PacketWriter crowded;
  WriteRecords(crowded, std::vector<xPlayerRecord>(300), false);
  EXPECT_EQ(crowded.body().size(), 1u + 255 * 7);
}

TEST(RecordOrder, TiesGoToFewerAtBatsOrMoreInnings) {
  BatterRecord brief(1, 1, 1), steady = brief;
  brief.record = {0, 4, 0, 1, 0, 0, 1};
  steady.record = {0, 8, 0, 3, 0, 0, 1};
  EXPECT_LT(BatterRecord::CompareByAVG(brief, steady), 0);
  EXPECT_LT(BatterRecord::CompareByHomerun(brief, steady), 0);
  EXPECT_GT(BatterRecord::CompareByHIT(brief, steady), 0);

  PitcherRecord reliever(1, 1, 1), starter = reliever;
  reliever.SetRecord(PitchingRecord::Outs, 3);
  starter.SetRecord(PitchingRecord::Outs, 21);
  EXPECT_LT(PitcherRecord::CompareByERA(starter, reliever), 0);
  starter.SetRecord(PitchingRecord::PRuns, 1);
  EXPECT_GT(PitcherRecord::CompareByERA(starter, reliever), 0);
}

}  // namespace
