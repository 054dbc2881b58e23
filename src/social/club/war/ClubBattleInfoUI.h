#pragma once

#include "ui/screens/UIBase.h"

class Sprite;

/// Shows in the club house whether the club war is open.
class ClubBattleInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply();

 private:
  Ref<Object> goBattleActive;
  Ref<Sprite> sprite_BattleIcon;
};
