#pragma once

struct SkillData;

namespace Match {

class Player;

/// One skill of one player.
struct SkillInfo {
  std::string ToString() const;

  Ptr<const SkillData> skillData;
  /// The card's own skill, not one that a synergy adds.
  bool isSkill = false;
  /// Its condition held when it was last looked at.
  bool isActive = false;
};

/// A skill that acts on others, with its owner.
struct PlayerSkillInfo {
  Ref<Player> player;
  Ptr<SkillInfo> skillInfo;
};

using PlayerSkills = std::vector<PlayerSkillInfo>;

/// The skills of one player.
class SkillCaster {
 public:
  // False for an unknown skill.
  bool AddSkill(int skillID, bool isSkill);

  // Each rewrites one stat layer of the player's card with the bonuses of the skills that hold for him now.
  void ApplyTo(Player& player);
  void MyPApplyTo(Player& player, const PlayerSkills& mypSkillData);
  void DebuffApplyTo(Player& player, const PlayerSkills& debuffSkillData);
  /// Switches his own skills off.
  void ApplyResetTo(Player& player);

  /// Whether the card's own skill is at work.
  bool GetisSkillActive() const;

  /// They act on himself, on the other side, and on all of his side.
  std::vector<Ptr<SkillInfo>> skills, debuffSkills, myPlayerSkills;
  /// The last of the opponent's debuffs held against him.
  bool isDebuffActive = false;

 private:
  /// Any of them held.
  bool isWeakened = false;
};

}  // namespace Match
