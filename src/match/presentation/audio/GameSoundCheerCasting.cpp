#include "match/presentation/audio/GameSoundCheerCasting.h"

#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/core/GameScore.h"
#include "match/core/Instance.h"
#include "match/presentation/audio/tables/CheerSoundTypeTBL.h"

namespace Match {
namespace {

const GameScore& Score() { return *Instance::gameMgr->gameInfo.gameScore; }
bool IsHomeAttack() { return Score().inningType == InningType::Bottom; }
bool IsEarlyInning() { return Score().inning >= 2 && Score().inning <= 4; }
int RunnerCount() { return Instance::gameMgr->playerMgr.GetRunnerCount(); }

bool HasRunnerInScoringPosition() {
  const PlayerManager& players = Instance::gameMgr->playerMgr;
  return players.GetPlayer(E_PLAYER_POSITION::ePP_RUNNER_2B) || players.GetPlayer(E_PLAYER_POSITION::ePP_RUNNER_3B);
}

/// True if nobody has batted in this half-inning yet: then nobody is out, on base or home.
bool IsLeadOff() { return Instance::gameMgr->gameInfo.outCount + RunnerCount() + Score().inningScore() == 0; }

bool IsTyingRunOnBase() {
  int deficit = Score().awayScore - Score().homeScore;
  return deficit >= 1 && deficit <= RunnerCount();
}

/// True if the home team takes the field after it has just cut the visitors' big lead to a small one.
bool IsBuildUp() {
  constexpr int kSmallLead = 2, kBigLead = 4;
  const GameScore& score = Score();
  if (IsHomeAttack() || !IsLeadOff() || score.inning < 2 || score.awayScore < score.homeScore) return false;
  int lead = 0;
  for (int inning = 1; inning < score.inning; ++inning) {
    lead += score.awayInningScore.GetScore(inning) - score.homeInningScore.GetScore(inning);
  }
  return lead <= kSmallLead && lead + score.homeInningScore.GetScore(score.inning - 1) >= kBigLead;
}

}  // namespace

std::vector<CheerSoundType> GameSoundCheerCasting::GetSoundListBySituation() const {
  std::vector<CheerSoundType> cheers;
  for (const CheerSoundTypeData& data : CheerSoundTypeTBL::Rows()) {
    if (IsSatisfySituation(data)) cheers.push_back(data.playIndex);
  }
  return cheers;
}

bool GameSoundCheerCasting::IsSatisfySituation(const CheerSoundTypeData& data) const {
  using enum CheerSituationType;
  switch (data.situationType) {
    case isAwayTeamInRunner:
      return !IsHomeAttack() && IsEarlyInning() && RunnerCount() > 0;
    case buildUp:
      return IsBuildUp();
    case awayTeamIsAtBat:
      return !IsHomeAttack();
    case scoringRunner:
      return IsHomeAttack() && HasRunnerInScoringPosition();
    case takeTheLead:
    case scoringRunnerAndTakeTheLead:
      return IsHomeAttack() && HasRunnerInScoringPosition() && IsTyingRunOnBase();
    case awaySoringRunner:
      return !IsHomeAttack() && HasRunnerInScoringPosition();
    case homeTeamIsAtBat:
      return IsHomeAttack() && IsEarlyInning();
    default:
      return false;
  }
}

}  // namespace Match
