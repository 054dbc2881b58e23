#pragma once

#include "ui/screens/UIBase.h"

class Sprite;

/// Whether the club war is on, in the club house.
class ClubBattleInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply();

 private:
  Ref<Object> goBattleActive;
  Ref<Sprite> sprite_BattleIcon;
};
