#pragma once

#include "devtools/frame/ToolPark.h"
#include "devtools/playermodel/PlayerViewer.h"
#include "engine/ui/TouchArea.h"

/// Shows a player on the grass of a stadium. Dragging turns him, or the light while Ctrl is held; the right mouse
/// button moves the camera, and the wheel zooms.
class Turntable : public Component, public TouchListener {
 public:
  /// Opens it with the first player of the league, in the home uniform of his club.
  static Ref<Turntable> Open(const Ref<Object>& parent);

  void ResetView();
  void ResetCamPos();
  void ResetModelRotation();
  void OnDrag(Vec2 delta) override;
  bool OnWheel(Vec2 notches) override;

  Ref<PlayerViewer> viewer;
  /// Called before a drag moves anything.
  Callback<> onMove;

 protected:
  void OnUpdate() override;

 private:
  std::optional<ToolPark> park;
  Ref<Object> light;
  Vec3 vLightC{0};
  /// The position of the mouse in the last frame.
  Vec2 vStartC{0};
};
