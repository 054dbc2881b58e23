#pragma once

#include "engine/ui/Sprite.h"
#include "match/presentation/controls/Joystick_N.h"
#include "match/presentation/hosts/PlayScreen.h"

/// The stick on the screen, with which the batter aims and the pitcher chooses and aims.
class MatchJoystickUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void OnEnter(StateType state) override;

  /// Reads the touches; call it in every frame. It does nothing in a tutorial, which calls `ForceRefresh` itself.
  void Refresh();
  void ForceRefresh();
  void MoveStick(Vec2 offset) { sprite_StickMain->object().localPosition = {offset, 0}; }
  void SetEnable(bool value) { joystick.isAvailable = value; }
  bool isEnable() const { return joystick.isAvailable; }
  bool isDraging() const { return joystick.isDragStart(); }

  Callback<const Joystick_N::Result&> onBeginEvent, onMoveEvent, onEndEvent;
  /// True if the stick goes back to its corner when it is let go.
  bool isReleaseReset = false;
  /// If set, the size of this sprite limits how far the stick reaches, instead of the stick's own ring.
  Ref<Sprite> sprite_StrikcZone;

 private:
  bool IsShownIn(StateType state) const override;
  void OnInitStickEvent(Vec2 touchDown);
  void ResetBack();

  Ref<Object> go_Joystick;
  Ref<Sprite> sprite_StickMain, widget_StickBack;
  Ref<Object> widget_InputArea;
  Joystick_N joystick;
  /// True if the stick moves to where the finger comes down.
  bool isSticked = false;
};
