/*
 * Turns a player's skills into bonuses on his stats for the current situation. `AddSkill` sorts
 * each skill into one of three lists by its type, and the apply methods check the conditions and
 * rebuild one layer of stats each: own skills, skills of user-created players, or debuffs. Each
 * layer starts from zero, so a skill whose condition no longer holds loses its effect without
 * being subtracted.
 */
#include "match/core/skills/SkillCaster.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/tables/SkillListTBL.h"
#include "match/actors/Player.h"
#include "match/core/skills/Refill.h"
#include "match/core/skills/SkillCasting.h"

namespace Match {
namespace {

// Values of `SkillData::skillType`.
constexpr int kMyPlayerSkill = 3, kDebuffSkill = 4;

// Returns null for an id of 0 or less, which is not looked up, and for an id that is not in the
// table.
Ptr<SkillInfo> NewSkill(int skillID, bool isSkill) {
  const SkillData* row = skillID > 0 ? SkillListTBL::GetData(skillID) : nullptr;
  return row ? MakePtr<SkillInfo>(SkillInfo{SkillListTBL::Keep(row), isSkill}) : nullptr;
}

/// Adds the skill's bonuses to `layer` if its condition holds for the player; returns whether it does.
bool Cast(const SkillData& skill, const Player& player, StatUnit& layer, bool isDebuff = false) {
  // If the condition fails, the layer is left untouched.
  if (!SkillCasting::IsSatisfySituation(skill, player)) return false;
  for (const AddStatData& bonus : skill.addStat) {
    if (!bonus.isValid()) continue;
    if (bonus.statType == AddStatType::AllStats) {
      // A bonus to all stats has to know whether the player pitches or bats; one for a single stat
      // does not.
      isDebuff ? bonus.MinusApply(layer, player.isPitcher()) : bonus.Apply(layer, player.isPitcher());
    } else {
      isDebuff ? bonus.MinusApply(layer) : bonus.Apply(layer);
    }
  }
  return true;
}

}  // namespace

std::string SkillInfo::ToString() const {
  return Format("{0}.{1}.({2},{3}) is {4}!", skillData->uniqueID, Manage::Utility::GetString(skillData->nameID),
                skillData->termsType, skillData->termsValue, isActive ? "active" : "unactive");
}

// Returns false and adds nothing if the skill does not exist. Types other than the two named ones
// go to `skills`.
bool SkillCaster::AddSkill(int skillID, bool isSkill) {
  Ptr<SkillInfo> skill = NewSkill(skillID, isSkill);
  if (!skill) return false;
  int type = skill->skillData->skillType;
  (type == kMyPlayerSkill ? myPlayerSkills : type == kDebuffSkill ? debuffSkills : skills).push_back(skill);
  return true;
}

void SkillCaster::ApplyTo(Player& player) {
  if (skills.empty()) return;
  Refill(player.playerBase->skillStatus(), [&](StatUnit& layer) {
    // The flags are set while the layer is being filled. `Refill` does this on every call, so they
    // are up to date even if the stats turn out unchanged.
    for (const auto& skill : skills) skill->isActive = Cast(*skill->skillData, player, layer);
  });
}

void SkillCaster::MyPApplyTo(Player& player, const PlayerSkills& mypSkillData) {
  if (mypSkillData.empty()) return;
  Refill(player.playerBase->myplayerSkillStatus(), [&](StatUnit& layer) {
    for (const auto& [owner, skill] : mypSkillData) skill->isActive = Cast(*skill->skillData, player, layer);
  });
}

void SkillCaster::DebuffApplyTo(Player& player, const PlayerSkills& debuffSkillData) {
  // An empty list is not enough to stop here: if a debuff was in effect last time, the layer has
  // to be rebuilt once more to clear it. After that `isWeakened` is false and later calls return
  // at once.
  if (debuffSkillData.empty() && !isWeakened) return;
  isDebuffActive = isWeakened = false;
  Refill(player.playerBase->debuffStatus(), [&](StatUnit& layer) {
    for (const auto& [owner, skill] : debuffSkillData) {
      isDebuffActive = Cast(*skill->skillData, player, layer, true);
      // Stays true once any debuff holds, even if the next one in the list does not.
      isWeakened |= isDebuffActive;
    }
  });
}

// Clears the layer of own skills together with their flags; the other two layers keep their
// values.
void SkillCaster::ApplyResetTo(Player& player) {
  for (const auto& skill : skills) skill->isActive = false;
  player.playerBase->skillStatus().Reset();
}

bool SkillCaster::GetisSkillActive() const {
  // The first entry marked `isSkill` decides. Without one the answer is false.
  auto* own = FindIf(skills, [](const Ptr<SkillInfo>& skill) { return skill->isSkill; });
  return own && (*own)->isActive;
}

}  // namespace Match
