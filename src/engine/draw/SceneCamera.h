#pragma once

#include "engine/draw/Texture.h"
#include "engine/scene/Listed.h"

/// Looks along its object's z axis into the 3D scene, for the screen behind the interface or for a texture.
class SceneCamera : public Listed<SceneCamera> {
 public:
  /// The camera that fills the screen: of those without a target, the one that was enabled last.
  static Ref<SceneCamera> Main();

  void Describe(Fields& f) override;

  glm::ivec2 pixelSize() const;
  float aspect() const;
  /// From the world to the graphics card's clip space.
  Mat4 viewProjection() const;

  // x and y run from 0 at the bottom left to 1 at the top right; z is the depth in metres, below 0 behind the camera.
  Vec3 WorldToViewport(Vec3 world) const;
  Vec3 ViewportToWorld(Vec3 viewport) const;
  /// Whether the place is in the picture. With `room`, the picture counts as larger on each side by that share of its
  /// width and height.
  bool Shows(Vec3 place, float room = 0) const;
  // In these, x and y are in the interface's units, from the centre of the screen.
  Vec3 WorldToUnits(Vec3 world) const;
  Vec3 UnitsToWorld(Vec3 units) const;

  /// From bottom to top, in degrees.
  float fieldOfView = 60;
  float nearClip = 0.3f, farClip = 1000;
  /// The layers of objects that it shows, one bit for each.
  uint32_t cullingMask = ~0u;
  Color background = Color::Black();
  /// Made by `Texture::Blank`; a `Picture` or a material can show it.
  Ptr<Texture> target;

  /// How many samples each pixel gets, to smooth the edges; and how many each look-up in a texture may take, to keep
  /// slanted surfaces sharp.
  int samples = 4, anisotropy = 8;
  /// From 0 to 1: makes bright parts brighter and dark parts darker, and darkens the corners.
  float contrast = 0;

 private:
  /// Half the width and height of the view, one metre ahead.
  Vec2 halfView() const;
};
