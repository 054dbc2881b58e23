#pragma once

#include "match/core/skills/SkillCaster.h"

namespace Match {

/// The skills by which user-created players help their whole side: the best one for each condition.
class SkillCacheData {
 public:
  /// Collects the skills; called whenever the sides change.
  void Initalize();

  PlayerSkills myPlayerSkillAttack, myPlayerSkillDefense;
};

/// Switches the players' skills on and off as the situation changes.
class SkillCasting {
 public:
  /// Checks the skills of all batters of the side at bat, and of the fielders.
  static void RefreshGamePlayers();

  /// The player's debuffs, which weaken the other side.
  static PlayerSkills SetDebuffSkill(const Ref<Player>& player);
  /// True if the skill's condition holds for the player now.
  static bool IsSatisfySituation(const SkillData& skill, const Player& player);
  /// True if the skill works where the player is now, in the field or at bat.
  static bool CheckPlayerRole(const SkillData& skill, const Player& player);
};

}  // namespace Match
