// Makes the result of a match that the server reports as over.

#include "app/frame/Config.h"
#include "cards/records/TeamRecord.h"
#include "cards/rosters/LineupData.h"
#include "match/core/DataManager.h"
#include "match/core/loading/GameLoader.h"

namespace Match {
namespace {

/// Replays the substitutions, so that each player has his place in the lineup and his turn in it: 1 for the starter, 2
/// for the player who replaced him, and so on.
std::vector<xPlayerData> InOrderOfAppearance(const xTeamLoadInfo& info) {
  // Works on a copy, because the replay below writes turns and slots into the players while `info`
  // stays as it was loaded.
  std::vector<xPlayerData> players = info.players;
  for (xPlayerData& player : players) {
    // The comparison is stored as a number: 1 for a player whose slot lies in the batting order, 0
    // for one who has not appeared yet. The replay relies on 0 meaning "not yet in the game".
    player.batter_order = player.batter_idx >= 0 && player.batter_idx < kBattingOrderLength;
    player.pitcher_order = player.pitcher_idx >= 0 && player.pitcher_idx < kRotationLength;
  }
  // Returns a pointer into `players`. The pointers stay valid because the list does not grow or
  // shrink during the replay.
  auto find = [&](MatchId id) {
    return FindIf(players, [&](const xPlayerData& each) { return each.matchId() == id; });
  };
  // The changes have to be in the order in which they happened. If A starts, B replaces A and C
  // replaces B, the turns become 1, 2 and 3. With the second change first, B would still have turn
  // 0 and C would get no turn.
  for (const xChangeData& change : info.changeDatas) {
    xPlayerData *in = find(change.in), *out = find(change.out);
    if (!in || !out) continue;
    // The player who leaves must have a turn to pass on, and the one who comes in must not have
    // one yet, so an earlier turn is not overwritten. The player who leaves keeps his own turn,
    // because he still needs a record.
    if (out->batter_order > 0 && in->batter_order == 0) {
      in->batter_idx = out->batter_idx, in->batter_pos = out->batter_pos, in->batter_order = out->batter_order + 1;
    }
    // Pitching is followed separately from batting, so one change can pass on a batting slot, a
    // place as pitcher, both or neither.
    if (out->pitcher_order > 0 && in->pitcher_order == 0) {
      in->pitcher_idx = out->pitcher_idx, in->pitcher_pos = out->pitcher_pos,
      in->pitcher_order = out->pitcher_order + 1;
    }
  }
  return players;
}

// Creates the player's record in the list and sets what batters and pitchers have in common. It
// returns the record so that the caller can add the turn, which takes different arguments for the
// two kinds.
template <class Record>
Record& Enter(RecordList<Record>& list, const xPlayerData& player, int teamID, int position) {
  Record& record = *list.Make(player.uniqueID, player.playerID, teamID, player.isMyPlayer, player.isAwakening,
                              ToInt(player.potentialGrade), player.isStatTransfer);
  record.SetBaseInfo(player.enchant, player.rank, ToInt(player.playStyle), position, player.playerName);
  return record;
}

// Copies the server's values into records that already exist, so the players have to be entered
// first. The id of a user-created player is passed to the search as the first key, that of another
// player as the second.
template <class Record, class Value>
void Fill(RecordList<Record>& list, const std::vector<xRecord<Value>>& values, std::string_view kind) {
  for (const auto& value : values) {
    Ptr<Record> record = value.isMyPlayer ? list.Find(value.playerID, 0) : list.Find(0, value.playerID);
    if (!record) Log::Warning("[RECORD] {0}.({1}) find is failed!", kind, value.playerID);
    // A value without a record, or with a type beyond the record's range, is skipped, and the
    // values after it are still copied.
    if (!record || !HasIndex(record->record, value.recordType)) continue;
    record->SetRecord(typename Record::Type(value.recordType), value.recordValue);
  }
}

// Enters the players first and fills in their values afterwards, because `Fill` finds records but
// does not make them.
Ptr<TeamRecord> BuildTeamRecord(const xTeamLoadInfo& info) {
  auto team = MakePtr<TeamRecord>(info.userID, info.teamID, info.streakRecords.has_value());
  std::vector<xPlayerData> players = InOrderOfAppearance(info);
  for (int slot = 0; slot < kBattingOrderLength; ++slot) {
    int order = 1;
    // `order` is captured by reference, so each step of the loop below looks for the next turn in
    // the same slot. With turns 1 and 2 in a slot, the search for 3 finds nobody and the next slot
    // begins.
    auto isNext = [&](const xPlayerData& each) { return each.batter_idx == slot && each.batter_order == order; };
    for (; const xPlayerData* batter = FindIf(players, isNext); ++order) {
      Enter(team->batterRecords, *batter, info.teamID, batter->batter_pos).SetGamePlay(slot, order);
    }
  }
  int order = 1;
  // Pitchers are searched by turn alone, without a slot, so the records follow the order in which
  // they came in.
  auto isNext = [&](const xPlayerData& each) { return each.pitcher_order == order; };
  for (; const xPlayerData* pitcher = FindIf(players, isNext); ++order) {
    // The role in the record comes from the turn, not from the player's card: the first pitcher is
    // the starter and the later ones are relievers.
    PlayerPosition role = order == 1 ? PlayerPosition::SP : PlayerPosition::RP;
    Enter(team->pitcherRecords, *pitcher, info.teamID, ToInt(role)).SetGamePlay(order);
  }

  Fill(team->batterRecords, info.batterRecords, "batter");
  Fill(team->pitcherRecords, info.pitcherRecords, "pitcher");
  if (!info.streakRecords) return team;
  // Streak records are made for the whole list of players, including those who did not appear in
  // this match.
  for (const xPlayerData& player : players) team->MakeStreakRecord(player.uniqueID, player.playerID, info.teamID);
  Fill(team->streakRecords, *info.streakRecords, "streak");
  return team;
}

/// A team's hits, walks and errors: the sums of its players' records, or if there are none, the server's own count.
BaseRecord LineOf(const TeamRecord& team, const xTeamLoadInfo& info) {
  // Both lists are needed, because the errors are summed over batters and pitchers. If either is
  // empty, the sum would be incomplete.
  if (team.batterRecords.empty() || team.pitcherRecords.empty()) return info.baseRecord();
  BatterRecord batting = team.GetTeamBatterRecord();
  int pitchersErrors = team.GetTeamPitcherRecord().GetRecord(PitcherRecord::Type::PError);
  return {batting.HIT(), batting.BSD(), batting.GetRecord(BatterRecord::Type::BError) + pitchersErrors};
}

// Builds a new score on each call, so asking whether the game is over does not touch the score in
// the result.
Ptr<GameScore> ScoreOf(const GameLoader& loader) {
  auto score = MakePtr<GameScore>();
  score->Reset(1, Config::gameMaxInning);
  loader.ApplyScore(*score);
  return score;
}

}  // namespace

bool GameLoader::IsGameEnd() const { return ScoreOf(*this)->IsGameEnd(outCount); }

// Replaces the whole result, so nothing of an earlier match remains in it.
bool GameLoader::ApplyMatchResult(DataManager& dataMgr) const {
  GameResult& result = *dataMgr.gameResult;
  result = {.gameScore = ScoreOf(*this),
            .gameSituation = gameSituation,
            .awayTeamRecord = BuildTeamRecord(awayTeamInfo),
            .homeTeamRecord = BuildTeamRecord(homeTeamInfo),
            .winPitcherInfo = winPitcherInfo,
            .losePitcherInfo = losePitcherInfo,
            .savePitcherInfo = savePitcherInfo};
  // The lines come last, because they are summed from the team records that the assignment above
  // has just built.
  result.gameScore->awayRecord = LineOf(*result.awayTeamRecord, awayTeamInfo);
  result.gameScore->homeRecord = LineOf(*result.homeTeamRecord, homeTeamInfo);
  return true;
}

}  // namespace Match
