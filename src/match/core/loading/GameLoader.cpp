/*
 * Brings a freshly built match to the state that the server has stored. `ApplyMatchGame` checks
 * that state first, then restores players and season records; unless the match is between two
 * phones, it goes on with the game's records, the inning, the runners, the situation and the
 * pitchers' results. The order matters: the inning decides which team bats and clears the field
 * before runners are placed, and the state to resume in is chosen from what has been restored by
 * then.
 */
#include "match/core/loading/GameLoader.h"

#include "match/actors/PlayerManager.h"
#include "match/core/GameKeeper.h"
#include "match/core/GameManager.h"
#include "match/core/GameSituation.h"
#include "match/core/Team.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/records/GameRecorder.h"

namespace Match {
namespace {

void ApplyTeamPlayer(Team& team, const xTeamLoadInfo& info) {
  for (const xPlayerData& data : info.players) {
    if (Ref<Player> player = team.FindPlayer(data.matchId())) player->SetStaminaRate(data.staminaRate);
  }
  // Changes are applied in the order of the list, so it must already be sorted by `seqNO`: a
  // substitute has to come in before he can be replaced himself.
  for (const xChangeData& change : info.changeDatas) team.ChangePlayer(change.out, change.in);
  // The count belongs to the pitcher now in the game, so it is set after the changes.
  team.pitcher()->playerBase->pitchCount = info.pitchCount;
  // Restored changes are old news, so they are not left in the list as if they had just happened.
  team.changeList.clear();
  team.SetBattingOrder(info.batterIndex);
}

void ApplySeasonRecord(const Team& team, const xTeamLoadInfo& info) {
  for (const Ptr<IRecord>& record : info.seasonRecords) {
    // A player of the user's own is found by `uID`, any other by `subID`; the flag is part of the
    // key.
    Ref<Player> player = team.FindPlayer({record->isMyPlayer ? record->uID : record->subID, record->isMyPlayer});
    if (player) player->recorder->SetSeasonRecord(record);
  }
}

// `Type` is the enum that gives the record numbers their meaning. Entries for unknown players, or
// with a number outside 0 to `RecordMax` - 1, are skipped, so the cast only sees numbers in range.
template <class Type, class Record>
void ApplyRecords(const Team& team, const std::vector<Record>& records) {
  for (const Record& record : records) {
    Ref<Player> player = team.FindPlayer({record.playerID, record.isMyPlayer});
    if (!player || record.recordType < 0 || record.recordType >= ToInt(Type::RecordMax)) continue;
    player->recorder->SetRecord(Type(record.recordType), record.recordValue);
  }
}

void ApplyTeamRecord(const Team& team, const xTeamLoadInfo& info) {
  ApplyRecords<BatterRecord::Type>(team, info.batterRecords);
  ApplyRecords<PitcherRecord::Type>(team, info.pitcherRecords);
  if (info.streakRecords) ApplyRecords<StreakRecord::Type>(team, *info.streakRecords);
}

void ApplyGameRunner(GameManager& gameMgr, const xRunnerData& data, E_PLAYER_POSITION role) {
  // An id of 0 or less marks an empty base.
  if (data.runner.id <= 0) return;
  gameMgr.playerMgr.CreateRunner(role, data.runner);
  // If the runner scores, the run is charged to the pitcher who put him on base.
  Ref<Player> pitcher = gameMgr.defenseTeam->FindPitcher(data.pitcher);
  GameRecorder::OnEnterAtBat(gameMgr.attackTeam->FindBatter(data.runner),
                             pitcher ? pitcher : gameMgr.defenseTeam->pitcher());
}

}  // namespace

int xTeamLoadInfo::score() const {
  int runs = 0;
  for (xInningScore entry : inningScore) runs += entry.score;
  return runs;
}

const xPlayerData* xTeamLoadInfo::FindPlayer(MatchId id) const {
  return FindIf(players, [&](const xPlayerData& player) { return player.matchId() == id; });
}

void xTeamLoadInfo::PutStarterFirst(int pitcherIndex) {
  // The partition is stable, so the other players keep their order; if no index matches, nothing
  // moves.
  std::ranges::stable_partition(players, [&](const xPlayerData& each) { return each.pitcher_idx == pitcherIndex; });
}

bool GameLoader::ApplyMatchGame(GameManager& gameMgr, bool isSimul) const {
  // The check comes before the first change, so a refused state leaves the match as it was.
  if (std::string fault = FindFault(gameMgr); !fault.empty()) {
    Log::Error("[LOADER] the match cannot be resumed: {0}", fault);
    return false;
  }
  GameRecorder::OnGameStart();
  ApplyTeamPlayer(*gameMgr.awayTeam, awayTeamInfo);
  ApplyTeamPlayer(*gameMgr.homeTeam, homeTeamInfo);
  ApplySeasonRecord(*gameMgr.awayTeam, awayTeamInfo);
  ApplySeasonRecord(*gameMgr.homeTeam, homeTeamInfo);
  if (isNetMode) return true;

  ApplyTeamRecord(*gameMgr.awayTeam, awayTeamInfo);
  ApplyTeamRecord(*gameMgr.homeTeam, homeTeamInfo);
  ApplyGameInning(gameMgr, isSimul);
  // `runners[0]` is the runner on first. This must follow `ApplyGameInning`, which clears the
  // runners.
  for (int base = 0; base < Count(runners); ++base) ApplyGameRunner(gameMgr, runners[base], kRunnerRoles[base]);
  ApplyGameSituation(gameMgr);
  ApplyGameRecord(gameMgr);
  gameMgr.SetGameState(StateToResumeIn(gameMgr));
  return true;
}

// Inning 0 passes the check, and `ApplyScore` then keeps the inning that the score already has.
std::string GameLoader::FindFault(const GameManager& gameMgr) const {
  auto isWithin = [](int value, int most) { return value >= 0 && value <= most; };
  if (!isWithin(playInning, gameMgr.gameInfo.inningLimit()) || !isWithin(ToInt(playInningType), 1))
    return "no such inning";
  // Three outs are allowed, because a half may be stored right after its last out;
  // `StateToResumeIn` then changes the inning. A fourth ball or a third strike would have ended
  // the turn at bat.
  if (!isWithin(outCount, kOutsPerHalf) || !isWithin(ballCount, 3) || !isWithin(strikeCount, 2)) return "no such count";
  const Team& batting = playInningType == InningType::Top ? *gameMgr.awayTeam : *gameMgr.homeTeam;
  for (const xRunnerData& base : runners) {
    if (base.runner.id <= 0) continue;
    if (!batting.FindBatter(base.runner)) return "a runner does not play for the batting side";
    // Empty bases have been skipped above, so they are not taken for duplicates of each other.
    if (std::ranges::count(runners, base.runner, &xRunnerData::runner) > 1) return "a runner stands on two bases";
  }
  return {};
}

// Runs are added to whichever inning and half are current, so both are moved along with the
// entries. Two runs in the first, none in the second and one in the third mean `SetInning(1)`, add
// 2, `SetInning(3)`, add 1. The position has to be set again at the end, since the loop leaves it
// at the home team's last scoring inning.
void GameLoader::ApplyScore(GameScore& score) const {
  int firstInning = score.inning;
  for (InningType half : {InningType::Top, InningType::Bottom}) {
    score.SetInningType(half);
    for (xInningScore entry : (half == InningType::Top ? awayTeamInfo : homeTeamInfo).inningScore) {
      if (entry.score == 0) continue;
      score.SetInning(entry.inning);
      score.AddScore(entry.score);
    }
  }
  score.SetInning(playInning > 0 ? playInning : firstInning);
  score.SetInningType(playInningType);
}

void GameLoader::ApplyCount(GameInfo& info) const {
  info.SetOutCount(outCount);
  info.SetBallCount(ballCount);
  info.SetStrikeCount(strikeCount);
}

void GameLoader::ApplyGameInning(GameManager& gameMgr, bool isSimul) const {
  ApplyScore(*gameMgr.gameInfo.gameScore);
  ApplyCount(gameMgr.EditInfo());
  gameMgr.ChangeInning(playInningType, false);
  // A simulation needs only the score, the count and the half; nobody is put on the field for it.
  if (isSimul) return;
  // The old line-up on the field is cleared before the new one is created, and the defence AI gets
  // its players last, once the defenders exist.
  gameMgr.attackTeam->ClearPlayer();
  gameMgr.defenseTeam->ClearPlayer();
  gameMgr.playerMgr.ClearRunner();
  gameMgr.playerMgr.CreatePitcher();
  gameMgr.playerMgr.CreateBatter();
  gameMgr.playerMgr.CreateDefender();
  gameMgr.defenseAIMgr.SetDefensePlayer();
}

void GameLoader::ApplyGameSituation(GameManager& gameMgr) const {
  if (!gameSituation) return;
  // The entries are replayed in the order in which they were stored.
  for (const GameSituationInfo& entry : gameSituation->lstInfo) gameMgr.gameSituation.Happend(entry);
}

void GameLoader::ApplyGameRecord(GameManager& gameMgr) const {
  auto idOf = [](const GameResultPitcherInfo& info) { return MatchId{info.pitcherUID, info.IsMyPlayerPitcher}; };
  GameRecorder& recorder = gameMgr.gameRecorder;
  recorder.awayTeam.RefreshRecords();
  recorder.homeTeam.RefreshRecords();
  // The home team's hold condition goes first here, although the teams are handled away first
  // elsewhere.
  recorder.ApplyPitchers(idOf(winPitcherInfo), idOf(losePitcherInfo), idOf(savePitcherInfo), homeTeamInfo.holdCondition,
                         awayTeamInfo.holdCondition);
  // All this comes from the server, so nothing of it is reported back.
  if (gameMgr.gameKeeper) gameMgr.gameKeeper->Reset();
}

StateType GameLoader::StateToResumeIn(const GameManager& gameMgr) const {
  // The end of the game is tested before the outs, because a game can end on a third out and must
  // not go on to another half.
  if (gameMgr.gameInfo.IsGameEnd()) return StateType::GameEnd;
  if (gameMgr.gameInfo.isThreeOuts()) return StateType::ChangeInning;
  // In a turn-based match, the user first sees what the opponent has done in the meantime.
  if (isContinue && !gameMgr.isTurnVersus()) return StateType::BatterAdmission;
  return gameMgr.isTutorial() ? StateType::PitcherAdmission : StateType::MatchInfo;
}

}  // namespace Match
