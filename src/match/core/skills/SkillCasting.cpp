#include "match/core/skills/SkillCasting.h"

#include "cards/tables/SkillListTBL.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"

namespace Match {
namespace {

// Values of `SkillData::skillSituation`: the skill does not work in the field, or not at bat.
constexpr int kNotInTheField = 1, kNotAtBat = 2;

/// A player's `myPlayerSkills` help his whole side, whose list has only one skill for each condition. If the list has a
/// skill with the same condition as one of his, the better of the two stays. Otherwise his last skill is added.
void CheckEqualMySkill(PlayerSkills& list, Player& player) {
  const auto& skills = player.skillCaster.myPlayerSkills;
  for (const auto& skill : skills) {
    const SkillData& mine = *skill->skillData;
    PlayerSkillInfo* rival = FindIf(list, [&](const PlayerSkillInfo& entry) {
      const SkillData& listed = *entry.skillInfo->skillData;
      return listed.termsType == mine.termsType && listed.termsValue == mine.termsValue;
    });
    if (!rival) continue;
    if (rival->skillInfo->skillData->skillGrade < mine.skillGrade) *rival = {player, skill};
    return;
  }
  if (!skills.empty()) list.push_back({player, skills.back()});
}

PlayerSkills MyPlayerSkillsOf(const Team& team) {
  PlayerSkills list;
  for (const auto& player : team.players()) CheckEqualMySkill(list, *player);
  return list;
}

void Refresh(Player& player, const PlayerSkills& sideSkills, const PlayerSkills& debuffs) {
  player.skillCaster.ApplyTo(player);
  player.skillCaster.MyPApplyTo(player, sideSkills);
  player.skillCaster.DebuffApplyTo(player, debuffs);
  player.playerStatus->RefreshStatus();
}

}  // namespace

void SkillCacheData::Initalize() {
  myPlayerSkillAttack = MyPlayerSkillsOf(*Instance::gameMgr->attackTeam);
  myPlayerSkillDefense = MyPlayerSkillsOf(*Instance::gameMgr->defenseTeam);
}

void SkillCasting::RefreshGamePlayers() {
  const GameManager& game = *Instance::gameMgr;
  PlayerSkills ofBatter = SetDebuffSkill(game.attackTeam->curBatter());
  PlayerSkills ofPitcher = SetDebuffSkill(game.defenseTeam->pitcher());
  for (const auto& batter : game.attackTeam->batters) {
    if (batter) Refresh(*batter, game.skillCache.myPlayerSkillAttack, ofPitcher);
  }
  for (const auto& fielder : game.defenseTeam->defender) {
    if (fielder) Refresh(*fielder, game.skillCache.myPlayerSkillDefense, ofBatter);
  }
}

PlayerSkills SkillCasting::SetDebuffSkill(const Ref<Player>& player) {
  PlayerSkills debuffs;
  if (!player) return debuffs;
  for (const auto& skill : player->skillCaster.debuffSkills) debuffs.push_back({player, skill});
  return debuffs;
}

bool SkillCasting::CheckPlayerRole(const SkillData& skill, const Player& player) {
  if (player.isDefender()) return skill.skillSituation != kNotInTheField;
  return (player.isBatter() || player.isRunner()) && skill.skillSituation != kNotAtBat;
}

}  // namespace Match
