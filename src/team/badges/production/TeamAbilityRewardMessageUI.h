#pragma once

#include "ui/screens/UIBase.h"

class ClipPlayer;
class Sprite;
struct TeamAbilityData;
namespace Unit {
class TeamAbilityUnitUI;
}

/// Shows a badge that the user has just got, and closes by itself.
class TeamAbilityRewardMessageUI : public UIBase {
 public:
  static void Open(const TeamAbilityData& data);

  void Describe(Fields& f) override;
  bool Shuts() override;
  void EndEffect() { SetActive(false); }

 private:
  Ref<Unit::TeamAbilityUnitUI> teamAbilityUnitUI;
  Ref<Sprite> sprite_Effect;
  Ref<ClipPlayer> animation;
};
