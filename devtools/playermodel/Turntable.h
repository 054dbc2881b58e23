#pragma once

#include "devtools/frame/ToolPark.h"
#include "devtools/playermodel/PlayerViewer.h"
#include "engine/ui/TouchArea.h"

/// A player on the grass of a stadium, in front of the camera. A drag turns him, or the light while Ctrl is held;
/// the right button pans, and the wheel zooms.
class Turntable : public Component, public TouchListener {
 public:
  /// With the league's first player in his club's home uniform.
  static Ref<Turntable> Open(const Ref<Object>& parent);

  void ResetView();
  void ResetCamPos();
  void ResetModelRotation();
  void OnDrag(Vec2 delta) override;
  bool OnWheel(Vec2 notches) override;

  Ref<PlayerViewer> viewer;
  /// Before anything moves.
  Callback<> onMove;

 protected:
  void OnUpdate() override;

 private:
  std::optional<ToolPark> park;
  Ref<Object> light;
  Vec3 vLightC{0};
  /// Where the mouse was a frame ago.
  Vec2 vStartC{0};
};
