/*
 * Tracks what has happened in a match and which part of it is already reported. The play-by-play
 * itself stays in the `GameManager`; the keeper stores only an index into it, which `ResetSimul`
 * moves to the end and from which `situations` reads. The hooks and the inning pause are static,
 * so they are shared by every keeper until `Clear` empties them.
 */
#include "match/core/GameKeeper.h"

#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/core/GameSituation.h"
#include "match/core/Team.h"

namespace Match {

GameKeeper::Hooks& GameKeeper::hooks() {
  static Hooks hooks;
  return hooks;
}

GameKeeper::GameKeeper(GameManager& gameMgr)
    : gameMgr(gameMgr), awayTeamData{gameMgr.awayTeam->userCode}, homeTeamData{gameMgr.homeTeam->userCode} {}

void GameKeeper::Reset() {
  awayTeamData.Reset();
  homeTeamData.Reset();
  ResetSimul();
}

void GameKeeper::ResetSimul() { situationIndex = gameMgr.gameSituation.count(); }

void GameKeeper::Clear() {
  Reset();
  hooks() = {};
  isPauseInningChange = false;
}

TeamKeepData* GameKeeper::GetTeam(int userID) {
  // The away team is tested first, so it wins if both teams carry the same user ID.
  return awayTeamData.userID == userID ? &awayTeamData : homeTeamData.userID == userID ? &homeTeamData : nullptr;
}

TeamKeepData& GameKeeper::userTeamData() { return gameMgr.homeTeam->isMyTeam() ? homeTeamData : awayTeamData; }

void GameKeeper::AddPitcherStamina(int userID, MatchId pitcher, int value) {
  if (TeamKeepData* team = GetTeam(userID)) team->AddPitcherStamina(pitcher, value);
}

std::span<const GameSituationInfo> GameKeeper::situations() const {
  const GameSituation& all = gameMgr.gameSituation;
  // With index 5 and 8 entries this views the last three. The limit gives an empty span when the
  // list has become shorter than the index, where `subspan` would be undefined.
  return std::span(all.lstInfo).subspan(std::min(situationIndex, all.count()));
}

xRunnerData GameKeeper::GetRunnerData(E_PLAYER_POSITION role) const {
  Ref<Player> runner = gameMgr.playerMgr.GetPlayer(role);
  if (!runner) return {};
  // An empty base is normal and returned silently above; a runner without a recorded opposing
  // pitcher is an error and is logged.
  if (runner->recorder && runner->recorder->opponentPitcher) {
    return {runner->matchId(), runner->recorder->opponentPitcher->matchId()};
  }
  Log::Warning("[MATCH] runner({0}:{1}) data error!", role, runner->playerID());
  return {};
}

}  // namespace Match
