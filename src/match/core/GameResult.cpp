#include "match/core/GameResult.h"

#include "match/core/GameManager.h"
#include "match/core/GameSituation.h"
#include "match/records/GameRecorder.h"

namespace Match {

static GameResultPitcherInfo InfoOf(const Ref<PlayerRecorder>& pitcher) {
  if (!pitcher) return {};
  return {pitcher->matchId().id, pitcher->isAwakening, pitcher->isMyPlayer,
          pitcher->isMyPlayer ? pitcher->playerName : ""};
}

void GameResult::GatherBy(const GameManager& gameMgr) {
  const GameRecorder& recorder = gameMgr.gameRecorder;
  gameScore = gameMgr.gameInfo.gameScore->Clone();
  gameSituation = gameMgr.gameSituation.Clone();
  awayTeamRecord = recorder.awayTeam.GetTeamRecord();
  homeTeamRecord = recorder.homeTeam.GetTeamRecord();
  winPitcherInfo = InfoOf(recorder.winPitcher);
  losePitcherInfo = InfoOf(recorder.losePitcher);
  savePitcherInfo = InfoOf(recorder.savePitcher);
}

}  // namespace Match
