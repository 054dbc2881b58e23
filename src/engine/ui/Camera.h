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

  /// Among the cameras that clear the screen, returns the background of the one that was enabled last; black without
  /// one.
  static Color Background();
};
