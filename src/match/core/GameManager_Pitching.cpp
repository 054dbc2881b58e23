// The pitcher's stamina, the computer's pitches (also those that nobody sees), and where the fielders stand.

#include "app/frame/GameSetting.h"
#include "cards/PlayerBase.h"
#include "league/GameGlobal.h"
#include "league/tables/GameConfigTBL.h"
#include "match/actors/PlayerManager.h"
#include "match/computer/AIPlayerFunction.h"
#include "match/core/GameManager.h"
#include "match/core/GameSituation.h"
#include "match/core/GameUtil.h"
#include "match/core/PitchCost.h"
#include "match/core/Team.h"
#include "match/core/skills/SkillCasting.h"
#include "match/core/skills/TeamAbilityCasting.h"
#include "match/core/tables/GameRuleTBL.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/fielding/tables/AIDefenseConstTBL.h"
#include "match/fielding/tables/AutoDefenseFormationTBL.h"
#include "match/physics/BallManager.h"
#include "match/physics/tables/BallDataTBL.h"
#include "match/physics/tables/StatCurves.h"
#include "match/running/AttackAIManager.h"

namespace Match {
namespace {

/// The number of batters in the half-inning before, in which the pitcher could rest.
int BattersInPreviousHalf(const GameSituation& playByPlay, const GameInfo& info) {
  using enum GameSituationType;
  constexpr std::array kPlateResults{HIT, HIT_2B, HIT_3B, HR, BB, HBP, SF, SAC, SO, GO, G_RO, AO, GDP, TP};
  bool isTop = info.inningType() == InningType::Top;
  return std::ranges::count_if(playByPlay.lstInfo, [&](const GameSituationInfo& entry) {
    return entry.inning == info.inning() - isTop && entry.inningType != info.inningType() &&
           Contains(kPlateResults, entry.situation);
  });
}

/// The part of its path that a pitch has covered when it is `timing` metres away from the pitcher.
float FindContactRatio(const Spline& path, float timing) {
  constexpr float kFirstGuess = 0.8f, kFallback = 0.7f, kStep = 0.005f, kFineStep = 0.001f;
  constexpr int kMostRounds = 40, kFineSteps = 5;
  float pitcherDepth = GameConfigTBL::GetData(GameConfigType::ThrowDistance) - 1;
  auto isShort = [&](float ratio) { return std::abs(path.FindPosition(ratio).z - pitcherDepth) < timing; };

  float ratio = kFirstGuess;
  if (!isShort(ratio)) return kFallback;
  for (int round = 0; round < kMostRounds; ++round, ratio += kStep) {
    if (ratio >= 1) return kFallback;
    if (isShort(ratio)) continue;
    ratio -= kStep;
    for (int i = 0; i < kFineSteps && isShort(ratio); ++i) ratio += kFineStep;
  }
  return ratio;
}

// These play one pitch without showing it, and return true if it only changed the count.

bool BuntQuietly(GameManager& match) {
  constexpr float kBuntRatio = 0.9f;
  GameInfo& info = match.EditInfo();
  info.swing.hitRatio = kBuntRatio - GameGlobal::buntTiming / info.pitch.ballSpeed;
  info.swing.isBuntReady = true;
  match.playerMgr.DecideBunt();
  info.swing.isBuntReady = false;
  if (!info.isFoul && (info.isHit || info.isSteal())) return false;
  if (info.strikeCount >= 2) return false;
  info.IncStrikeCount();
  return true;
}

bool SwingQuietly(GameManager& match) {
  GameInfo& info = match.EditInfo();
  info.swing.hitRatio = FindContactRatio(match.ballMgr.splineBall, info.swing.aiHitTiming) -
                        GameGlobal::hitMotionTime / info.pitch.ballSpeed;
  match.playerMgr.DecideSwing(info.swing.hitIndicatorPos);
  if (!info.isFoul && (info.isHit || info.strikeCount >= 2 || info.isSteal())) return false;
  if (info.strikeCount < 2) info.IncStrikeCount();
  return true;
}

bool TakeQuietly(GameManager& match) {
  GameInfo& info = match.EditInfo();
  bool isStrike = GameUtil::IsStrike({match.ballMgr.splineZeroPos, 0});
  if (isStrike ? info.strikeCount >= 2 : info.ballCount >= 3) return false;
  isStrike ? info.IncStrikeCount() : info.IncBallCount();
  return !info.isSteal();
}

bool PitchQuietly(GameManager& match) {
  GameInfo& info = match.EditInfo();
  Player &pitcher = *match.defenseTeam->pitcher(), &batter = *match.attackTeam->curBatter();
  info.ResetResult();
  SkillCasting::RefreshGamePlayers();
  TeamAbilityCasting::RefreshGamePlayers();
  info.swing.hitIndicatorPos = Utility::strikeZoneCenter;
  match.playerMgr.runnerMgr->OnEnterPitchAndSteal();

  info.pitch.pitchID = pitcher.playerStatus->GetRandomPitchID();
  AIPlayerFunction::CalcPitching(pitcher, true);
  info.swing.aiHitTiming = AIPlayerFunction::CalcAIHitTimming(info.pitch.pitchRelease);
  match.CalcAIPitchIndicatorPos();
  match.ballMgr.BuildSplinePoint(match.CurrentPitch(true), info.pitch.ballMovement, GameUtil::aiSimulPitchStart,
                                 {info.pitch.pitchPos, 0}, true,
                                 pitcher.playerBase->GetStat(PlayerAddStat::P_Movement));
  info.isHitByPitch = match.playerMgr.CheckHitByPitch();
  if (info.isHitByPitch) return false;

  AIPlayerFunction::CalcRunnerSteal();
  AIPlayerFunction::CalcRunnerLead();
  match.DecideAISwing(batter);
  return info.swing.aiBunt ? BuntQuietly(match) : info.swing.aiSwing ? SwingQuietly(match) : TakeQuietly(match);
}

bool Fits(const AutoFormationData& row, const GameManager& match) {
  auto stat = [](const Player& player, PlayerStatusType type) { return player.playerStatus->GetStatus(type); };
  for (int base = 0; base < Count(kRunnerRoles); ++base) {
    Ref<Player> runner = match.playerMgr.GetPlayer(kRunnerRoles[base]);
    if (runner && !row.runnerSpeed[base].Contains(stat(*runner, PlayerStatusType::C_Speed))) return false;
  }
  using Side = AutoFormationData::Side;
  const GameInfo& info = match.gameInfo;
  const Player& batter = *match.playerMgr.batter();
  int lead = (info.homeScore() - info.awayScore()) * (match.homeTeam->isMyTeam() ? 1 : -1);
  return row.score.Contains(lead) && row.inning.Contains(info.inning()) && row.outCount.Contains(info.outCount) &&
         row.strikeCount.Contains(info.strikeCount) && row.ballCount.Contains(info.ballCount) &&
         At(row.runners, match.playerMgr.runnerMgr->GetBaseRunnerState()) &&
         row.hitterSpeed.Contains(stat(batter, PlayerStatusType::C_Speed)) &&
         row.hitterPower.Contains(stat(batter, PlayerStatusType::B_Power)) &&
         (row.HitType == Side::Any || row.HitType == (batter.isLeftHand ? Side::Left : Side::Right));
}

int ChooseFormation(const GameManager& match) {
  const AutoFormationData* best = nullptr;
  if (match.playerMgr.batter() && !match.isTutorial()) {
    for (const AutoFormationData& row : AutoDefenseFormationTBL::Rows()) {
      if ((!best || row.uID < best->uID) && Fits(row, match)) best = &row;
    }
  }
  return best ? best->formationGroupID
              : TruncToInt(AIDefenseConstTBL::GetData(AIDefenseConstantsType::Default_Formation_ID));
}

}  // namespace

void GameManager::CalcPitcherStamina(DecreaseStaminaType type, int count) {
  if (isNetworkGame()) return;
  Player& pitcher = *defenseTeam->pitcher();
  float loss = PitchCost(
      {pitcher.pitcherPos(), gameInfo.pitch.pitchRelease, gameInfo.pitch.pitchReleaseRate, gameInfo.rules.gameRule},
      type, count);
  pitcher.SetStaminaValue(std::max(pitcher.StaminaValue() - loss, 0.f));
}

void GameManager::RecoveryPitcherStamina() {
  using enum GameRuleData;
  if (gameInfo.inning() < 2) return;
  Player& pitcher = *defenseTeam->pitcher();
  float stat = pitcher.playerStatus->GetStatus(PlayerStatusType::P_Recovery);
  float gift = Utility::CalcStatus(RECOVERY_INN_PROTAGE_MAX, RECOVERY_INN_PROTAGE_MIN, stat) +
               RecoveryINNProtageCorrectionTBL::GetData(TruncToInt(stat));
  int outs = std::max(pitcher.pitcherRec()->GetRecord(PitcherRecord::Type::Outs), 1);
  int rest = BattersInPreviousHalf(gameSituation, gameInfo) * pitcher.playerBase->pitchCount;
  float variable = Rule(RECOVERY_INN_VARIABLE_DECREASE_CON) * rest / outs / Rule(RECOVERY_INN_VARIABLE_BASIC);
  float recovery = std::min(Rule(RECOVERY_INN_LIMIT), gift * (Rule(RECOVERY_INN_BASIC) + variable));
  pitcher.SetStaminaValue(pitcher.StaminaValue() + recovery);
}

const BallData& GameManager::CurrentPitch(bool isAI) const {
  const BallData* data = BallDataTBL::GetBallData(gameInfo.pitch.pitchID, isAI);
  if (!data) throw GameError(Format("there is no pitch {0}", gameInfo.pitch.pitchID));
  return *data;
}

void GameManager::OnSelectPitchType() {
  Player& pitcher = *defenseTeam->pitcher();
  if (gameInfo.pitch.pitchID < 1) EditInfo().pitch.pitchID = pitcher.playerStatus->GetFirstPitchID();
  AIPlayerFunction::CalcPitching(pitcher, defenseTeam->isAI());
}

void GameManager::PickAIPitch() {
  EditInfo().pitch.pitchID = defenseTeam->pitcher()->playerStatus->GetRandomPitchID();
  OnSelectPitchType();
}

void GameManager::CalcAIPitchIndicatorPos() {
  Vec2 movement = CurrentPitch(true).SPMax.back() - CurrentPitch(false).SPMax.back();
  EditInfo().pitch.pitchIndicatorPos = gameInfo.pitch.pitchPos + Vec2(-movement.x, movement.y);
}

void GameManager::CalcAIPitchAndSteal() {
  while (PitchQuietly(*this)) {
    if (!isNetworkGame()) defenseTeam->pitcher()->IncPitchCount(1);
    CalcPitcherStamina(DecreaseStaminaType::Throw, 1);
  }
}

void GameManager::AdjustDefenseFormation() {
  int& formationId = defenseTeam->defenseForm.formationId;
  if (defenseTeam->isAI() || (defenseTeam->isMyTeam() && GameSetting::IsPlayOptionAutoDefShift)) {
    formationId = ChooseFormation(*this);
  }
  defenseAIMgr.SetFormation(formationId, false);
}

}  // namespace Match
