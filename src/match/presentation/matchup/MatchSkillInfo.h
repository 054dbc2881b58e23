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

/// A player's skill or synergy; it glows while it is at work.
class MatchSkillInfo : public UIBase {
 public:
  struct Look {
    /// True if the icon of a resting skill is half transparent.
    bool bAlpha = false;
    /// Either makes the name stand out although the skill rests.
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
