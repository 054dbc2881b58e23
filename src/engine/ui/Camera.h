#pragma once

#include "engine/scene/Fields.h"
#include "engine/scene/Listed.h"

GAME_ENUM(ClearFlags, int, Skybox = 1, SolidColor, Depth, Nothing)

/// Says what lies behind the interface: a colour, or whatever was drawn before it.
class Camera : public Listed<Camera> {
 public:
  void Describe(Fields& f) override;

  ClearFlags clearFlags = ClearFlags::SolidColor;
  Color background = Color::Black();

  /// The background of the camera that was enabled last, of those that clear the screen; black without one.
  static Color Background();
};
