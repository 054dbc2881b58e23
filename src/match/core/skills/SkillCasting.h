#pragma once

#include "match/core/skills/SkillCaster.h"

namespace Match {

/// The skills of user-created players, which act on their whole side: the best one for each condition.
class SkillCacheData {
 public:
  /// Whenever the sides change.
  void Initalize();

  PlayerSkills myPlayerSkillAttack, myPlayerSkillDefense;
};

/// Switches the players' skills on and off as the situation changes.
class SkillCasting {
 public:
  /// The batters of the side at bat, and the fielders.
  static void RefreshGamePlayers();

  /// The debuffs that this player casts on the other side.
  static PlayerSkills SetDebuffSkill(const Ref<Player>& player);
  /// Whether the skill's condition holds for him now.
  static bool IsSatisfySituation(const SkillData& skill, const Player& player);
  /// Whether the skill can act on the side that he is playing on.
  static bool CheckPlayerRole(const SkillData& skill, const Player& player);
};

}  // namespace Match
