#include "match/core/GameInfo.h"

#include "match/core/GameScore.h"
#include "match/core/tables/GameRuleTBL.h"

namespace Match {

using enum E_PLAYER_POSITION;

bool StealBaseInfo::IsStealing(E_PLAYER_POSITION runner) const {
  return (runner == ePP_RUNNER_1B && steal1Bto2B) || (runner == ePP_RUNNER_2B && steal2Bto3B) ||
         (runner == ePP_RUNNER_3B && steal3BtoHome);
}

void StealBaseInfo::Set(E_PLAYER_POSITION runner, bool steal, float delay) {
  if (runner == ePP_RUNNER_1B) steal1Bto2B = steal, stealDelayTime1Bto2B = delay;
  if (runner == ePP_RUNNER_2B) steal2Bto3B = steal, stealDelayTime2Bto3B = delay;
  if (runner == ePP_RUNNER_3B) steal3BtoHome = steal, stealDelayTime3BtoHome = delay;
}

void GameInfo::Reset(const SetInfo& setInfo) {
  rules = setInfo;
  gameScore = MakePtr<GameScore>();
  gameScore->Reset(rules.startInning(), rules.gameMaxInning);
  outCount = 0;
  SetStrikeCount(0);
  SetBallCount(0);

  ResetResult();
  isOtherPause = mainClient = false;
  matchStatus = MatchStatus::Max;
  uiDatas.Init();
}

void GameInfo::ResetResult() {
  pitch = {};
  swing = {};
  stealInfo.Reset();
  isHit = isFoul = isHitByPitch = isAttackThrowEnd = false;
  impactDistance = 0;
  hitResult = HitResult::None;
  turnResult = TurnResult::Max;
  nextDirectionType = IngameDirectionType::Max;
}

int GameInfo::inning() const { return gameScore->inning; }
InningType GameInfo::inningType() const { return gameScore->inningType; }
int GameInfo::inningLimit() const { return gameScore->inningLimit; }
int GameInfo::inningScore() const { return gameScore->inningScore(); }
int GameInfo::awayScore() const { return gameScore->awayScore; }
int GameInfo::homeScore() const { return gameScore->homeScore; }
void GameInfo::SetInning(int value) { gameScore->SetInning(value); }
void GameInfo::SetInningType(InningType value) { gameScore->SetInningType(value); }
void GameInfo::AddScore(int runs) { gameScore->AddScore(runs); }
bool GameInfo::IsGameEnd() const { return gameScore->IsGameEnd(outCount); }

void GameInfo::ChangeInning() {
  outCount = 0;
  SetStrikeCount(0);
  SetBallCount(0);
  gameScore->ChangeInning();
}

void GameInfo::ProcessTurnEnd() {
  if (!IsNextBatter()) return;
  SetStrikeCount(0);
  SetBallCount(0);
}

bool GameInfo::IsHit(SwingType type) {
  using enum SwingType;
  // `None` is in this list, because a batter who has not swung has not missed, either.
  constexpr std::array kHits{None,       Normal,   Power,   Foul,      Homerun,  HitMode,
                             HitMode_HR, UnUsed_1, BuntOut, BuntSwing, BuntFoul, Homerun2};
  return Contains(kHits, type);
}

void GameInfo::ResetHoldCount() { holdCount = TruncToInt(GameRuleTBL::GetData(GameRuleData::PickOffLimitCount)); }

}  // namespace Match
