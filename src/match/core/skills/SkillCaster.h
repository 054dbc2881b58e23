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

/// A skill that affects other players, and the player who has it.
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

  // A card adds up its stats in layers. Each of these functions fills one layer: with the bonuses of the player's own
  // `skills`, of the `myPlayerSkills` of his whole side, or of the opponent's `debuffSkills`. A skill only counts while
  // its condition holds for the player.
  void ApplyTo(Player& player);
  void MyPApplyTo(Player& player, const PlayerSkills& mypSkillData);
  void DebuffApplyTo(Player& player, const PlayerSkills& debuffSkillData);
  /// Switches the player's own skills off.
  void ApplyResetTo(Player& player);

  /// True if the condition of the card's own skill holds.
  bool GetisSkillActive() const;

  /// `skills` affect the player himself, `debuffSkills` the other side, and `myPlayerSkills` his whole side.
  std::vector<Ptr<SkillInfo>> skills, debuffSkills, myPlayerSkills;
  /// True if the last of the opponent's debuffs works on the player; only tests read it.
  bool isDebuffActive = false;

 private:
  /// True if any of the opponent's debuffs works on the player.
  bool isWeakened = false;
};

}  // namespace Match
