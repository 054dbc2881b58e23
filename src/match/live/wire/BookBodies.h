#pragma once

#include "cards/records/BatterRecord.h"
#include "cards/records/PitcherRecord.h"
#include "match/core/loading/MatchSections.h"
#include "match/live/wire/WireForm.h"

// Messages of the live-match server about the score and the records, and the reports of a simulated match.
namespace Match::Msg {

/// Reads or writes the ids of all three players, then whether each is a user-created player.
void Keys(auto& io, std::array<MatchId, 3>& players) {
  for (MatchId& player : players) io(player.id);
  for (MatchId& player : players) io(player.isMyPlayer);
}

void Half(auto& io, InningType& half) {
  io(half);
  io.Check(half != InningType::Max, "no such half");
}

struct Count {
  void Fields(auto& io) {
    io.Bytes(outCount, strikeCount, ballCount);
    io.Check(outCount <= kOutsPerHalf && strikeCount <= 3 && ballCount <= 4, "no such count");
  }

  int outCount = 0, strikeCount = 0, ballCount = 0;
};

struct Records {
  void Fields(auto& io) {
    for (auto* list : {&homePitchers, &homeBatters, &awayPitchers, &awayBatters}) {
      io.Section(*list, ReadPlayerRecords, [](PacketWriter& out, const auto& all) { WriteRecords(out, all); });
    }
  }

  std::vector<xPlayerRecord> homePitchers, homeBatters, awayPitchers, awayBatters;
};

struct LineScore {
  void Fields(auto& io) {
    auto read = [](PacketRead& in) {
      LineScore line;
      ReadInningScores(in, line.away, line.home);
      return line;
    };
    io.Section(*this, read, [](PacketWriter& out, auto& line) { WriteInningScores(out, line.away, line.home); });
  }

  std::vector<xInningScore> away, home;
};

struct PlayerStatuses {
  void Fields(auto& io) { io(homeKey, home, awayKey, away); }

  int homeKey = 0;
  MatchPlayerStatus home = MatchPlayerStatus::Init;
  int awayKey = 0;
  MatchPlayerStatus away = MatchPlayerStatus::Init;
};

/// The whole state of a match, for a user who joins or rejoins it.
struct MatchInfo {
  static constexpr uint8_t kSimulated = 1;

  void Fields(auto& io) {
    io(kind, matchStatus, homePitchCount, awayPitchCount);
    io.Bytes(homeOrder, awayOrder);
    Half(io, inningType);
    io.Bytes(inning);
    count.Fields(io);
    score.Fields(io);
    records.Fields(io);
    io.Section(awayChanges, ReadNumberedChanges, WriteNumberedChanges);
    io.Section(homeChanges, ReadNumberedChanges, WriteNumberedChanges);
    io.Section(runners, ReadRunners, WriteRunners);
    Keys(io, pitchersOfRecord);
    io(homePauses, awayPauses);
  }

  uint8_t kind = 0;
  MatchStatus matchStatus = MatchStatus::Init;
  int homePitchCount = 0, awayPitchCount = 0, homeOrder = 0, awayOrder = 0;
  InningType inningType = InningType::Top;
  int inning = 0;
  Count count;
  LineScore score;
  Records records;
  std::vector<xChangeData> awayChanges, homeChanges;
  RunnerData runners;
  /// The winning, the losing and the saving pitcher.
  std::array<MatchId, 3> pitchersOfRecord;
  int homePauses = 0, awayPauses = 0;
};

struct RunnerInfo {
  void Fields(auto& io) {
    Keys(io, runners);
    io.Bytes(inning);
    Half(io, inningType);
  }

  std::array<MatchId, 3> runners;
  int inning = 0;
  InningType inningType = InningType::Top;
};

struct BatterAdmission {
  static constexpr std::array kCounters{BatterRecord::Type::Bat, BatterRecord::Type::Hit1, BatterRecord::Type::Hit2,
                                        BatterRecord::Type::Hit3, BatterRecord::Type::Homerun};

  void Fields(auto& io) {
    io.Bytes(order);
    for (int& value : counters) io.Words(value);
    field.Fields(io);
  }

  int order = 0;
  std::array<int, kCounters.size()> counters{};
  RunnerInfo field;
};

/// The count, and the stamina and records of the current pitcher.
struct BallCount {
  static constexpr std::array kCounters{PitcherRecord::Type::Outs,  PitcherRecord::Type::PRuns,
                                        PitcherRecord::Type::PHit,  PitcherRecord::Type::PHomerun,
                                        PitcherRecord::Type::Balls, PitcherRecord::Type::BallD};

  void Fields(auto& io) {
    count.Fields(io);
    io.Bytes(staminaValue);
    io.Words(pitchCount);
    for (int& value : counters) io.Bytes(value);
  }

  Count count;
  int staminaValue = 0, pitchCount = 0;
  std::array<int, kCounters.size()> counters{};
};

struct Totals {
  void Fields(auto& io) { io.Bytes(away, home); }

  int away = 0, home = 0;
};

struct InningChange {
  void Fields(auto& io) {
    uint8_t unused = 0;
    io.Bytes(order);
    io(isHomeOrder, unused);
    for (BaseRecord* line : {&awayRecord, &homeRecord}) io.Words(line->hits, line->errors, line->balls);
    score.Fields(io);
  }

  int order = 0;
  bool isHomeOrder = false;
  BaseRecord awayRecord, homeRecord;
  Totals score;
};

struct Pauses {
  void Fields(auto& io) { io(isHomePaused, isAwayPaused, homePauses, awayPauses); }

  bool isHomePaused = false, isAwayPaused = false;
  /// The time-outs that each side has left.
  int homePauses = 0, awayPauses = 0;
};

/// What `E_MATCH_PLAYER_CHANGE` reports: substitutions, the end of a time-out, or nothing.
GAME_ENUM(ChangeKind, uint8_t, Made, PauseOver, Nothing)

/// The report on one step of a simulated match, such as a plate appearance or a steal.
struct TurnReport {
  void Fields(auto& io) {
    io.Bytes(playInningScore, pitcherStamina);
    io(pitchCount);
    io.Bytes(batterIndex);
    io(matchID, hitResult);
    count.Fields(io);
    records.Fields(io);
    io.Section(
        situations, [](PacketRead& in) { return ReadSituations(in, SituationForm::Brief); },
        [](PacketWriter& out, const auto& entries) { WriteSituations(out, entries, SituationForm::Brief); });
    io.Section(runners, ReadRunners, WriteRunners);
    Keys(io, pitchersOfRecord);
    io.Section(staminas, ReadStamina, WriteStamina);
  }

  int playInningScore = 0, pitcherStamina = 0, pitchCount = 0, batterIndex = 0;
  uint32_t matchID = 0;
  HitResult hitResult = HitResult::None;
  Count count;
  /// Only the records that have changed.
  Records records;
  GameSituation::Entries situations;
  RunnerData runners;
  std::array<MatchId, 3> pitchersOfRecord;
  /// The stamina of the pitchers of the user's team.
  std::vector<xPlayerValue> staminas;
};

}  // namespace Match::Msg
