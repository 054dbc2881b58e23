/*
 * Derives all of a player's match numbers from his card, his stamina and his position.
 * `RefreshStatus` compares what they depend on with the stored `Source` and stops if nothing has
 * changed. Otherwise the steps run in a fixed order, since each reads values that earlier ones
 * left in `statusValue`: the position first, then stats and pitches, then what a script forces,
 * and last running, fielding and the overall rating. A script thus reaches the later steps through
 * the stats it replaces.
 */
#include "cards/PlayerBase.h"
#include "cards/tables/PlayerDefinePositionPenaltyTBL.h"
#include "league/GameGlobal.h"
#include "match/actors/Player.h"
#include "match/core/GameForceSystem.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Utility.h"
#include "match/core/tables/GlobalConstTBL.h"
#include "match/fielding/tables/AIDefenseConstTBL.h"
#include "match/physics/tables/StatCurves.h"
#include "match/running/tables/AIRunnerConstTBL.h"

namespace Match {
namespace {

using Stat = PlayerAddStat;
using Defense = AIDefenseConstantsType;
using Running = AIRunnerConstType;

constexpr float kCatchingHeight = 1.8f;
constexpr int kFastball = 1;

float Tuned(Defense key) { return AIDefenseConstTBL::GetData(key); }

float Scaled(Defense best, Defense worst, float stat) { return Utility::CalcStatus(Tuned(best), Tuned(worst), stat); }

float Scaled(Running best, Running worst, float stat) {
  return Utility::CalcStatus(AIRunnerConstTBL::GetData(best), AIRunnerConstTBL::GetData(worst), stat);
}

/// A fielding constant, scaled by the match's difficulty, which changes how quickly fielders react.
float AtLevel(Defense key, GlobalConstType factor) { return Tuned(key) * GlobalConstTBL::GetValue(factor); }

/// Null unless the script of the tutorial sets the stats of the player's team.
const StatForceData* ScriptFor(const Player& player) {
  // Players also exist without a running match, and then no script applies.
  if (!Instance::gameMgr) return nullptr;
  const StatForceData& script = Instance::gameMgr->gameForce.statForce;
  return (player.isHomeTeam ? script.isHomeAdjust : script.isAwayAdjust) ? &script : nullptr;
}

template <class Read>
void FillPitch(PlayerPitchStat& pitch, Read read) {
  for (int kind = 0; kind < Count(pitch.pitchStat); ++kind) {
    // Fractions are cut off, not rounded: 63.9 becomes 63.
    pitch.pitchStat[kind] = TruncToInt(read(ConvertStatType(PlayerStatPitcherPitch{kind})));
  }
}

}  // namespace

void PlayerStatus::RefreshStatus() {
  const Player& owner = *player;
  PlayerBase& card = *owner.playerBase;
  const StatForceData* script = ScriptFor(owner);
  Source now{&card, card.playerStatus.revision(), owner.position(), owner.isPitcher(),
             FindStaminaDecRate(owner.StaminaRate())};
  // `Source` does not cover the script's values, so while a script applies the numbers are derived
  // on each call.
  if (!script && now == source) return;
  // Staying empty under a script makes the first refresh after it derive the card's numbers again.
  source = script ? std::nullopt : std::optional(now);

  // Must be set before anything else, because `isOutOfPosition`, `PitchingShare` and
  // `DeriveFielding` all read it.
  value(D_Position) = card.GetPositionStat(now.position);
  float spoiledCondition = PlayerDefinePositionPenaltyTBL::GetData(PositionPenaltyType::Condition_Penalty);
  // This changes the card itself and not just the match numbers. A table value of -1 or less
  // leaves the condition alone.
  if (isOutOfPosition() && spoiledCondition > -1) card.condition = ConditionState{TruncToInt(spoiledCondition)};

  DeriveStats(now.freshness);
  DerivePitches(now.freshness);
  // Has to come after the card's stats, which would overwrite the forced ones, and before running
  // and fielding, which are worked out from speed, throw and defense.
  if (script) ForceStats(*script);
  DeriveRunning();
  DeriveFielding();
  DeriveOverall();
  // Comes last, so the steps above still work with the card's position stat and only later readers
  // see the script's.
  if (script) value(D_Position) = script->GetPosition(card.playerID(), now.position, !owner.isHomeTeam);
}

void PlayerStatus::DeriveStats(float freshness) {
  using enum PositionPenaltyType;
  const PlayerBase& card = *player->playerBase;
  // Multiplies first and limits afterwards. With a freshness of 0.9 and a position stat of 50, a
  // spirit of 80 becomes 36, while a recovery of 80, which ignores the position, becomes 72, both
  // within the limits.
  auto share = [&](Stat stat, float factor) { return CalcBaseStatus(card.GetStat(stat), factor); };
  // Taken as it is, with neither a factor nor a limit.
  value(P_Stamina) = card.GetStat(Stat::P_Stamina);
  value(P_Spirit) = share(Stat::P_Spirits, PitchingShare(freshness));
  value(P_Recovery) = share(Stat::P_Recovery, freshness);
  value(B_ContactR) = share(Stat::B_RContact, GetPositionPenalty(Rcontact_Penalty));
  value(B_ContactL) = share(Stat::B_LContact, GetPositionPenalty(Lcontact_Penalty));
  value(B_Power) = share(Stat::B_Power, GetPositionPenalty(Power_Penalty));
  value(B_BattingEye) = share(Stat::B_Eye, GetPositionPenalty(Eye_Penalty));
  value(C_Speed) = share(Stat::B_Speed, GetPositionPenalty(Speed_Penalty));
  value(C_Throw) = share(Stat::B_Throw, GetPositionPenalty(Throw_Penalty));
  // Out of position, the card's defense does not count at all. In position, tiredness lowers it,
  // unlike speed and throw.
  value(C_Defense) = isOutOfPosition() ? GameGlobal::minStatusLimit() : share(Stat::B_Defense, freshness);
}

void PlayerStatus::DerivePitches(float freshness) {
  const PlayerBase& card = *player->playerBase;
  float share = PitchingShare(freshness);
  // Clears the old entries first, so that a slot whose pitch is gone does not keep its former
  // stats.
  pitchValue = {};
  for (int slot = 0; slot < kPitchSlotCount; ++slot) pitchValue[slot].pitchID = card.GetPitchID(PitchType{slot});
  // A fielder who has to pitch throws fastballs only.
  if (player->isPitcher() && GetFirstPitchID() == 0) pitchValue[0].pitchID = kFastball;
  for (int slot = 0; slot < kPitchSlotCount; ++slot) {
    PlayerPitchStat& pitch = pitchValue[slot];
    if (!pitch.isValid()) continue;
    FillPitch(pitch, [&](Stat stat) { return CalcBaseStatus(card.GetPitchStat(PitchType{slot}, stat), share); });
  }
  // This is no mean of the slots above: it reads the card's general pitching stats and applies the
  // same share to them.
  FillPitch(pitchAverageValue, [&](Stat stat) { return CalcBaseStatus(card.GetStat(stat), share); });
}

void PlayerStatus::ForceStats(const StatForceData& script) {
  static constexpr std::pair<PlayerStatusType, Stat> kForced[] = {
      {P_Spirit, Stat::P_Spirits},    {P_Recovery, Stat::P_Recovery}, {B_ContactR, Stat::B_RContact},
      {B_ContactL, Stat::B_LContact}, {B_Power, Stat::B_Power},       {B_BattingEye, Stat::B_Eye},
      {C_Speed, Stat::B_Speed},       {C_Throw, Stat::B_Throw},       {C_Defense, Stat::B_Defense}};
  // Forced values go in as the script gives them, with no limit, tiredness or position penalty.
  auto forced = [&](Stat stat) { return script.GetStat(player->playerID(), stat, !player->isHomeTeam); };
  for (auto [type, stat] : kForced) value(type) = forced(stat);
  // The script is not asked by slot, so all the pitches end up with equal stats.
  for (PlayerPitchStat& pitch : pitchValue) FillPitch(pitch, forced);
}

void PlayerStatus::DeriveRunning() {
  using enum AIRunnerConstType;
  float speed = value(C_Speed);
  value(R_SpeedTime) =
      Scaled(BestBaseRun100MeterTime, WorstBaseRun100MeterTime, speed) + RunnerRunTimeCorrectionTBL::GetData(speed);
  // The range uses whole points of speed and the correction the exact value: a speed of 72.8 is
  // read as 72 in the first and as 72.8 in the second.
  value(R_NextBaserunningDistance) =
      Scaled(BestNextBaseRunJudgmentRange, WorstNextBaseRunJudgmentRange, std::trunc(speed)) +
      NextBaseRunJRCorrectionTBL::GetData(speed);
}

void PlayerStatus::DeriveFielding() {
  using enum AIDefenseConstantsType;
  using Level = GlobalConstType;
  // A negative position stat marks a player who cannot field there; he gets the fixed `Non_`
  // values below, even if he is a pitcher.
  bool canField = value(D_Position) >= 0;
  // All pitchers field alike.
  bool isPitcher = canField && player->isPitcher();
  float legs = isPitcher ? Tuned(PITCHER_SPEED_STAT) : value(C_Speed);
  // A defense of 80 with a position stat of 75 counts as 60. The pitcher's constant skips this
  // scaling.
  float glove = isPitcher ? Tuned(PITCHER_DEFENSE_STAT) : LimitStatus(value(C_Defense) * value(D_Position) * 0.01f);
  float arm = isPitcher ? Tuned(PITCHER_THROW_STAT) : value(C_Throw);

  float runTime =
      Scaled(Best_Run_100Meter_Time, Worst_Run_100Meter_Time, legs) + DefenseRunTimeCorrectionTBL::GetData(legs);
  value(D_Height) = kCatchingHeight;
  value(D_ThrowPower) = Scaled(Throw_Best_Speed, Throw_Worst_Speed, arm) + ThrowSpeedCorrectionTBL::GetData(arm);
  if (!canField) {
    // The early return skips the formulas below, so each value that they set needs its fixed
    // counterpart here.
    value(D_MoveSpeedTime) = runTime / Tuned(Non_Run_Offset);
    value(D_ReactionTime) = Tuned(Non_Reaction_Time_Infielder);
    value(D_ReactionTimeOutField) = Tuned(Non_Reaction_Time_Outfielder);
    value(D_DirectThrowLimit) = Tuned(Non_Direct_Throw_Limit);
    return;
  }
  // The offset divides the time, so a larger one makes the fielder faster: a run time of 12 over
  // an offset of 1.2 gives 10.
  value(D_MoveSpeedTime) =
      runTime / (Scaled(Best_Run_Offset, Worst_Run_Offset, glove) + RunOffsetCorrectionTBL::GetData(glove));
  // The difficulty scales both ends of the range before the stat picks a point between them; the
  // correction is added unscaled.
  value(D_ReactionTime) =
      Utility::CalcStatus(AtLevel(Best_Reaction_Time_Infielder, Level::Best_Reaction_Time_Infielder),
                          AtLevel(Worst_Reaction_Time_Infielder, Level::Worst_Reaction_Time_Infielder), glove) +
      ReactionTimeINCorrectionTBL::GetData(glove);
  value(D_ReactionTimeOutField) =
      Utility::CalcStatus(AtLevel(Best_Reaction_Time_Outfielder, Level::Best_Reaction_Time_Outfielder),
                          AtLevel(Worst_Reaction_Time_Outfielder, Level::Worst_Reaction_Time_Outfielder), glove) +
      ReactionTimeOUTCorrectionTBL::GetData(glove);
  // Depends on the arm, where the reaction times depend on the glove.
  value(D_DirectThrowLimit) =
      Scaled(Best_Direct_Throw_Limit, Worst_Direct_Throw_Limit, arm) + DirectThrowLimitCorrectionTBL::GetData(arm);
}

void PlayerStatus::DeriveOverall() {
  auto sum = [&](std::initializer_list<PlayerStatusType> types) {
    int total = 0;
    // Each stat is rounded before it is added, so 70.5 and 70.4 do not count the same.
    for (PlayerStatusType type : types) total += RoundToInt(value(type));
    return total;
  };
  const auto& pitching = pitchAverageValue.pitchStat;
  // The card decides here and not the role on the field, so a fielder who has to pitch is still
  // rated by his batting and fielding.
  int total = player->playerBase->isPitcher()
                  ? sum({P_Recovery, P_Spirit, P_Stamina}) + std::reduce(pitching.begin(), pitching.end())
                  : sum({B_ContactL, B_ContactR, B_Power, B_BattingEye, C_Speed, C_Defense, C_Throw});
  // The division is between whole numbers and drops the rest: a total of 524 gives 74, not 75.
  overall = RoundToInt(LimitStatus(total / 7));
}

}  // namespace Match
