/*
 * Reads a card's stats through `playerStatus` and fills the layers that come from the player's
 * row, the uniform and the condition. The getters pass a flag along with each query. `GetPower`
 * uses the overall flag, the others the status flag unless the caller gives one. The setters
 * overwrite their layer, so calling them again does not add a value twice.
 */
#include "cards/PlayerBase.h"
#include "cards/equipment/ManageUniformSpecTBL.h"
#include "league/tables/GameConfigTBL.h"

int PlayerBase::GetPower(bool asPitcher) const {
  Bit32Flag flag = playerStatus.overallFlag();
  return asPitcher ? playerStatus.GetPitcherPower(flag) : playerStatus.GetBatterPower(flag);
}

int PlayerBase::GetStat(PlayerAddStat statType, std::optional<Bit32Flag> flag) const {
  return playerStatus.GetStat(statType, flag.value_or(playerStatus.statusFlag()));
}

int PlayerBase::GetPitchAverage(PitchType pitchType, std::optional<Bit32Flag> flag) const {
  return playerStatus.GetStat(pitchType, flag.value_or(playerStatus.statusFlag()));
}

int PlayerBase::GetPitchAverage(int pitchID, std::optional<Bit32Flag> flag) const {
  return GetPitchAverage(GetPitchType(pitchID), flag);
}

int PlayerBase::GetPitchStat(PitchType pitchType, PlayerAddStat statType, std::optional<Bit32Flag> flag) const {
  return playerStatus.GetStat(pitchType, statType, flag.value_or(playerStatus.statusFlag()));
}

int PlayerBase::GetPitchStat(int pitchID, PlayerAddStat statType, std::optional<Bit32Flag> flag) const {
  return GetPitchStat(GetPitchType(pitchID), statType, flag);
}

void PlayerBase::InitStatus() {
  // Assigning a fresh layer first brings in the pitch ids and sets the values to 0, so that a
  // repeated call does not add the row's stats on top of the old ones.
  baseStatus() = StatUnit::Build(row());
  baseStatus().Add(row().batterStat, row().pitcherStat, row().pitchStat);
}

void PlayerBase::SetBaseStatus_MyPlayer() {
  InitStatus();
  CopyPitchIDs();
}

// Copies the player's pitch ids into layers of his card's stats. A user-created player gets his pitches only after the
// layers were made.
void PlayerBase::CopyPitchIDs() {
  using L = StatusCategory;
  for (L key : {L::Equip, L::Badge, L::BadgeEx, L::Skill, L::Buff, L::Dynamic, L::Uniform, L::Condition, L::Staff,
                L::Grow, L::Debuff, L::MyPlayerSkill, L::SpecialBonus}) {
    StatUnit& layer = playerStatus[key];
    // The ids matter even where the values are 0: a slot without an id is left out of averages,
    // and adding to it replaces its value.
    for (int slot = 0; slot < kPitchSlotCount; ++slot) layer.pitchStats[slot].pitchID = row().pitchStat[slot].pitchID;
    // Needed because the line above writes `pitchStats` directly.
    layer.OnRefresh();
  }
}

void PlayerBase::SetUniformState(int uniformUID) {
  const auto* buff = uniformUID > 0 ? ManageUniformSpecTBL::GetBuffInfo(uniformUID) : nullptr;
  // Without a uniform, without a table entry or with another type of buff, this writes 0 and so
  // clears the previous uniform's bonus.
  uniformStatus().Set(buff && buff->Type == UniformBuffData::BuffType::stat_all ? buff->Value : 0);
}

void PlayerBase::SetConditionStatus() {
  using enum GameConfigType;
  // Must stay in the order of `ConditionState`, whose value is the index: `Worst` (0) picks the
  // first entry.
  constexpr GameConfigType effects[] = {ConditionEffectWorst, ConditionEffectBad, ConditionEffectNormal,
                                        ConditionEffectGood, ConditionEffectBest};
  conditionStatus().Set(HasIndex(effects, condition) ? TruncToInt(GameConfigTBL::GetData(At(effects, condition))) : 0);
  // Has to come after the line above, which sets all fourteen stats; the condition leaves stamina
  // unchanged.
  conditionStatus().Set(PlayerAddStat::P_Stamina, 0);
}
