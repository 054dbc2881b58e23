#pragma once

#include "ui/screens/UIBase.h"

class Sprite;

namespace GameUI {

/// Marks that show who has won: one for each side, and one for the user.
class ResultUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(int awayScore, int homeScore, bool isUserAway);
  void SetUserWin(bool value);
  void SetUserLose(bool value);
  void SetUserDraw(bool value);

 private:
  Ref<Sprite> sprite_AwayWin, sprite_AwayLose, sprite_AwayDraw, sprite_HomeWin, sprite_HomeLose, sprite_HomeDraw,
      sprite_UserWin, sprite_UserLose, sprite_UserDraw;
  Ref<Object> go_WinEffect;
};

}  // namespace GameUI
