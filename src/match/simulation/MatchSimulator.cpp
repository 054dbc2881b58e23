#include "match/simulation/MatchSimulator.h"

#include "cards/PlayerBase.h"
#include "match/actors/PlayerManager.h"
#include "match/computer/AIPlayerFunction.h"
#include "match/core/DataManager.h"
#include "match/core/GameKeeper.h"
#include "match/core/GameResult.h"
#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "match/core/skills/SkillCasting.h"
#include "match/core/skills/TeamAbilityCasting.h"
#include "match/core/tables/GameRuleTBL.h"
#include "match/records/GameRecorder.h"
#include "match/running/AttackAIManager.h"
#include "match/running/Running.h"
#include "match/simulation/AISimulationDataTBL.h"

using namespace Running;
using Match::GameRecorder;
using Match::GameSituationType;
using Turn = SimulationTurnResult;
using enum SimulationResult;

bool MatchSimulator::Start(const std::function<void()>& afterTurn) {
  GameStart();
  Match::TeamAbilityCasting::RefreshGamePlayers();
  Turn result = Turn::_NONE;
  while (GameUpdate(result) && result != Turn::_GAME_END) {
    if (afterTurn) afterTurn();
  }
  GameFinish();
  return result == Turn::_GAME_END;
}

void MatchSimulator::GameStart() {
  InitDefender();
  InitBatter();
  GameRecorder::OnGameStart();
}

void MatchSimulator::GameFinish() {
  for (auto& team : {Game().awayTeam, Game().homeTeam}) KeepPitcherStamina(*team, *team->pitcher());
  GameRecorder::OnGameEnd();
  Match::Instance::dataMgr->gameResult->GatherBy(Game());
}

void MatchSimulator::InitDefender() {
  for (auto& team : {Game().defenseTeam, Game().attackTeam}) {
    for (Role role : Match::kFielderRoles) {
      auto fielder = team->GetDefender(static_cast<PlayerPosition>(role));
      bool isOnBase = fielder && fielder->isRunner() && Game().playerMgr.GetPlayer(fielder->playerRole) == fielder;
      if (fielder && !isOnBase)
        fielder->Initialize(role, Match::Utility::IsLeftHand(true, fielder->playerBase->batterHand()));
    }
    // Includes the bench, because the managers compare it with the men on the field.
    for (auto& player : team->batters) {
      if (player) player->playerStatus->RefreshStatus();
    }
  }
}

void MatchSimulator::InitBatter() {
  Player& batter = *Game().attackTeam->curBatter();
  batter.Initialize(ePP_BATTER, Match::Utility::IsLeftHand(false, batter.playerBase->batterHand()));
}

bool MatchSimulator::GameUpdate(Turn& result) {
  result = BatterCalc();
  if (result == Turn::_NEXT_BATTER || result == Turn::_SCORE) {
    Game().attackTeam->IncBattingOrder();
    InitBatter();
    EditInfo().SetStrikeCount(0);
    EditInfo().SetBallCount(0);
  }
  return CloseTurn(result);
}

bool MatchSimulator::CloseTurn(Turn result) {
  if (result == Turn::_INNING_CHANGE) ChangeSides();
  Game().gameRecorder.ChangeScore();
  return turnCount <= kMaxTurns;
}

void MatchSimulator::ChangeSides() {
  Game().RecoveryPitcherStamina();
  GameRecorder::InningPitcherRecord().Reset();
  EditInfo().ChangeInning();
  Game().ChangeInning(Info().inningType(), true);
  Game().playerMgr.ClearRunner();
  InitBatter();
  bSteal = false;
}

SimulationTurnResult MatchSimulator::BatterCalc() {
  simResult = _NONE;
  scorers.clear();
  ++turnCount;
  if (Info().IsGameEnd()) {
    CalcError();
    return Turn::_GAME_END;
  }
  if (Info().isThreeOuts()) return Turn::_INNING_CHANGE;
  if (CheckChangePlayer()) {
    bSteal = false;  // A new batter or pitcher begins a new at-bat.
    return Turn::_CHANGE_PITCHER;
  }

  ResetTurn();
  Match::TeamAbilityCasting::RefreshGamePlayers();
  onBase[0]->playerStatus->RefreshStatus();
  Game().defenseTeam->pitcher()->playerStatus->RefreshStatus();
  Match::SkillCasting::RefreshGamePlayers();

  bSteal = CheckStealBase();
  if (!bSteal) {
    ProcessPitching();
    DecreasePitcherStamina();
  }
  Recording();
  return CalcAITurnEnd(!bSteal);
}

void MatchSimulator::ResetTurn() {
  onBase[0] = Game().attackTeam->curBatter();
  for (int base = 1; base < kHomeBase; ++base) onBase[base] = Game().playerMgr.GetPlayer(RoleAt(base));
  isBatterOut = false;
  if (!onBase[0]->aiAttack()) InitBatter();
  if (bSteal) return;
  Game().playerMgr.runnerMgr->SetRunnerPlayer(*onBase[0]);
  GameRecorder::OnEnterAtBat(onBase[0], Game().defenseTeam->pitcher());
}

SimulationTurnResult MatchSimulator::CalcAITurnEnd(bool bIncBatting) {
  AttackAIManager& runners = *Game().playerMgr.runnerMgr;
  runners.TurnEnd(isRelay());
  if (GetScore() > 0) EditInfo().AddScore(GetScore());
  runners.RunEnd();
  return !bIncBatting ? Turn::_STEAL_BASE : GetScore() > 0 ? Turn::_SCORE : Turn::_NEXT_BATTER;
}

int MatchSimulator::GetPitchCount(SimulationResult result) {
  bool isWalk = result == _BALLS || result == _BALLS_1POINT, isStrikeOut = result == _STRIKE_OUT;
  auto drawnUpTo = [](int count, int limit) { return limit > count ? Random::Int(count, limit) : count; };
  if (isWalk) EditInfo().SetBallCount(4);
  if (isStrikeOut) EditInfo().SetStrikeCount(3);
  EditInfo().SetStrikeCount(drawnUpTo(Info().strikeCount, Random::Int(1, 3)));
  EditInfo().SetBallCount(drawnUpTo(Info().ballCount, Random::Int(2, 4)));
  return Info().strikeCount + Info().ballCount + (isWalk || isStrikeOut ? 0 : 1);
}

void MatchSimulator::DecreasePitcherStamina() {
  using enum Match::DecreaseStaminaType;
  int count = GetPitchCount(simResult);
  Game().defenseTeam->pitcher()->IncPitchCount(count);
  EditInfo().pitch.pitchRelease =
      static_cast<Match::PitchRelease>(TruncToInt(GameRuleTBL::GetData(GameRuleData::PITCH_RELEASE_SELECT)));
  EditInfo().pitch.SetReleaseRate(AISimulationDataTBL::GetData(Key::APM_PITCHING_RELEASE_RATE));
  bool isHit = simResult >= _HIT && simResult <= _HIT_3BASE_3POINT;
  Game().CalcPitcherStamina(simResult >= _HOMERUN_1RUNNER ? Homerun : isHit ? Hit : Throw, count);
}

void MatchSimulator::KeepPitcherStamina(const Match::Team& team, const Player& pitcher) {
  if (auto& keeper = Game().gameKeeper)
    keeper->AddPitcherStamina(team.userCode, pitcher.matchId(), TruncToInt(pitcher.StaminaValue()));
}

std::optional<MatchSimulator::Substitution> MatchSimulator::WantedPitcher() {
  Match::Team& team = *Game().defenseTeam;
  int slot =
      Game().isAllStar() ? AIPlayerFunction::CheckPitcherChange_AllStar() : AIPlayerFunction::CheckPitcherChange();
  if (slot < 0) return {};
  return Substitution{team, *team.pitcher(), *At(team.pitchers, slot)};
}

std::optional<MatchSimulator::Substitution> MatchSimulator::WantedBatter() {
  Match::Team& team = *Game().attackTeam;
  int slot = AIPlayerFunction::CheckBatterChange();
  if (slot < 0) return {};
  return Substitution{team, *team.curBatter(), *At(team.batters, slot)};
}

std::optional<MatchSimulator::Substitution> MatchSimulator::WantedFielder() {
  Match::Team& team = *Game().defenseTeam;
  PlayerPosition position;
  int slot = AIPlayerFunction::CheckDefenderChange(position);
  if (slot < 0) return {};
  return Substitution{team, *team.GetDefender(position), *At(team.batters, slot)};
}

bool MatchSimulator::CheckChangePlayer() {
  bool isChanged = false;
  auto make = [&](const Substitution& change) {
    bool isMade = change.team.ChangePlayer(change.out.matchId(), change.in.matchId());
    isChanged |= isMade;
    return isMade;
  };
  if (auto change = WantedPitcher(); change && make(*change)) KeepPitcherStamina(change->team, change->out);
  if (auto change = WantedBatter(); change && make(*change)) {
    GameRecorder::OnSituation(GameSituationType::CHANGE_OUT, change->out);
    GameRecorder::OnSituation(GameSituationType::CHANGE_IN, change->in);
  }
  if (auto change = WantedFielder()) make(*change);
  return isChanged;
}

// No single play of a simulated game is an error. The scoreboard gets a number of errors that suits the team's
// fielding.
void MatchSimulator::CalcError() {
  auto errorsOf = [](const Match::Team& team) {
    float fewest = AISimulationDataTBL::GetData(Key::APM_ERROR_COUNT_MIN);
    float most = AISimulationDataTBL::GetData(Key::APM_ERROR_COUNT_MAX);
    return TruncToInt(Random::Float(fewest, Match::Utility::CalcStatus(fewest, most + 1, RateFielders(team).defense)));
  };
  Info().gameScore->awayRecord.errors = errorsOf(*Game().awayTeam);
  Info().gameScore->homeRecord.errors = errorsOf(*Game().homeTeam);
}

void MatchSimulator::Recording() {
  for (int base = 1; base < kHomeBase; ++base) {
    int stolen = ToInt(_STEAL_12BASE) + 2 * (base - 1);
    if (ToInt(simResult) == stolen || ToInt(simResult) == stolen + 1) RecordSteal(base, ToInt(simResult) == stolen);
  }
  if (!bSteal) RecordBatter();
  for (auto& runner : scorers) GameRecorder::OnRunsSocred(runner);
}

void MatchSimulator::RecordSteal(int base, bool isSafe) {
  GameRecorder::OnStolenBase(onBase[base], isSafe);
  OnSituation(isSafe ? GameSituationType::SB : GameSituationType::CS, onBase[base]);
}

void MatchSimulator::RecordBatter() {
  using enum GameSituationType;
  auto record = [&](void (*count)(GameRecorder::Who), GameSituationType situation) {
    count(onBase[0]);
    if (GetScore() > 0) GameRecorder::OnRunsBattedIn(onBase[0], GetScore());
    OnSituation(situation, onBase[0], GetScore());
  };
  // If a runner was thrown out in the batter's place, the pitcher has been credited with that out already.
  auto grounder = isBatterOut ? GameRecorder::OnHitOut : GameRecorder::OnAtBat;

  if (simResult >= _HOMERUN_1RUNNER) return record(GameRecorder::OnHomeRun, HR);
  if (simResult == _INFIELD_B_2OUT) return record(grounder, GDP);
  if (simResult == _INFIELD_B_2BASE_2_3BASE_OUT) return record(grounder, G_RO);
  if (simResult >= _INFIELD_B_OUT) return record(grounder, GO);
  if (simResult == _OUTFIELD_F_OUT_3BASE_2_HOME_1POINT) return record(GameRecorder::OnSacrificeHit, SF);
  if (simResult >= _OUTFIELD_F_OUT) {
    record(GameRecorder::OnHitOut, AO);
    if (simResult == _OUTFIELD_F_OUT_2BASE_2_3BASE_OUT) OnSituation(OOB, onBase[2]);
    if (simResult == _OUTFIELD_F_OUT_3BASE_2_HOME_OUT) OnSituation(OOB, onBase[3]);
    return;
  }
  if (simResult >= _HIT_3BASE) return record(GameRecorder::OnTripleHit, HIT_3B);
  if (simResult >= _HIT_2BASE) return record(GameRecorder::OnDoubleHit, HIT_2B);
  if (simResult >= _HIT) return record(GameRecorder::OnSingleHit, HIT);
  if (simResult == _STRIKE_OUT) return record(GameRecorder::OnStrikeOut, SO);
  record(GameRecorder::OnBaseOnBalls, BB);
}

void MatchSimulator::OnSituation(GameSituationType type, const Ref<Player>& player, int extraValue) {
  if (Game().attackTeam->isMyTeam() || Game().defenseTeam->isMyTeam())
    GameRecorder::OnSituation(type, player, extraValue);
}
