#pragma once

#include "ui/screens/UIBase.h"

class ClipPlayer;
class Label;
class Sprite;
class ToolTip;
namespace Match {
class Player;
}
namespace Synergy {
struct IDs;
}

/// Shows a player's own skill, or the skills that he gains from playing together with others (his synergy). The icon
/// glows while the skill is at work.
class MatchSkillInfo : public UIBase {
 public:
  struct Look {
    /// True if the icon is half transparent while the skill is not at work.
    bool bAlpha = false;
    /// These let the skill's name stand out even while it is not at work: `isOtherCard` for a teammate's skill that
    /// helps the current pitcher or batter, `isDebuff` for one that weakens the opponent.
    bool isOtherCard = false, isDebuff = false;
  };

  void Describe(Fields& f) override;
  void ApplySkill(const Match::Player& player, Look look);
  /// Shows the skills that the player gains from playing together with others.
  void ApplySynergy(const Match::Player& player, const Synergy::IDs& synergyIDs);

 private:
  void SetGlow(bool isActive);
  void EndEffectBegin();

  Ref<Sprite> sprite_Icon;
  Ref<Label> label_Name;
  Ref<ToolTip> frame_ToolTip;
  Ref<ClipPlayer> animation;
};
