#pragma once

#include "ui/screens/UIBase.h"

class Sprite;

/// Shows on the club's main screen whether the club war is open: while it is, members earn points for their club with
/// their matches.
class ClubBattleInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply();

 private:
  Ref<Object> goBattleActive;
  Ref<Sprite> sprite_BattleIcon;
};
