#pragma once

#include "devtools/frame/ToolPark.h"
#include "devtools/playermodel/PlayerViewer.h"
#include "engine/ui/TouchArea.h"

/// What a drag over the scene moves.
GAME_ENUM(DragTarget, int, Model, Light, Camera)

/// A player on the grass of a stadium, in front of the camera. A drag turns him, and the wheel zooms.
class Turntable : public Component, public TouchListener {
 public:
  /// With the league's first player in his club's home uniform.
  static Ref<Turntable> Open(const Ref<Object>& parent);

  void ResetView();
  void OnDrag(Vec2 delta) override;
  bool OnWheel(Vec2 notches) override;

  Ref<PlayerViewer> viewer;
  DragTarget drag = DragTarget::Model;
  /// Before anything moves.
  Callback<> onMove;

 private:
  std::optional<ToolPark> park;
  Ref<Object> light;
  Vec3 vLightC{0};
};
