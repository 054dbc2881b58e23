#include "match/records/RecordUtility.h"

#include "match/actors/Player.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"

namespace Manage::Utility {

Ptr<IRecord> GetRecord(const Match::Player& player) {
  using Match::GameMode;
  GameMode mode = Match::Instance::gameMode();
  if (mode == GameMode::Challenge || mode == GameMode::HomerunMode) return MakePtr<RealRecord>(*player.playerBase);
  bool countsForSeason = mode == GameMode::Season || mode == GameMode::Versus;
  if (countsForSeason && !Match::Instance::gameMgr->isAllStar()) return player.totalRec();
  Ptr<IRecord> season = player.isPitcher() ? player.sPitcherRec() : player.sBatterRec();
  return season ? season : player.totalRec();
}

Ptr<IRecord> GetRecord(bool isBatter) {
  const Match::GameManager& match = *Match::Instance::gameMgr;
  return GetRecord(*(isBatter ? match.attackTeam->curBatter() : match.defenseTeam->pitcher()));
}

}  // namespace Manage::Utility
