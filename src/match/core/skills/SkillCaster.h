#pragma once

struct SkillData;

namespace Match {

class Player;

/// One skill of one player.
struct SkillInfo {
  std::string ToString() const;

  Ptr<const SkillData> skillData;
  /// True for the card's own skill, false for one that a complete set of teammates (a synergy) adds.
  bool isSkill = false;
  /// True if the skill's condition held when it was last checked.
  bool isActive = false;
};

/// A skill that affects other players, with its owner.
struct PlayerSkillInfo {
  Ref<Player> player;
  Ptr<SkillInfo> skillInfo;
};

using PlayerSkills = std::vector<PlayerSkillInfo>;

/// The skills of one player.
class SkillCaster {
 public:
  // Returns false if there is no such skill.
  bool AddSkill(int skillID, bool isSkill);

  // A card adds up its stats in layers, one for each source. These fill the layer for one kind of skill with the
  // bonuses of those skills whose conditions hold for the player now.
  void ApplyTo(Player& player);
  void MyPApplyTo(Player& player, const PlayerSkills& mypSkillData);
  void DebuffApplyTo(Player& player, const PlayerSkills& debuffSkillData);
  /// Switches the player's own skills off.
  void ApplyResetTo(Player& player);

  /// True if the condition of the card's own skill holds.
  bool GetisSkillActive() const;

  /// The skills that affect the player himself, the other side, and his whole side.
  std::vector<Ptr<SkillInfo>> skills, debuffSkills, myPlayerSkills;
  /// True if the condition of the last in the list of the opponent's debuffs holds for the player.
  bool isDebuffActive = false;

 private:
  /// True if the condition of any of the opponent's debuffs holds for the player.
  bool isWeakened = false;
};

}  // namespace Match
