#pragma once

#include "engine/draw/Drawable.h"

/// All the light of a scene.
struct Lighting {
  Color color = Color::Bytes(219, 210, 191);
  float intensity = 1, shadowStrength = 0.4f;
  /// The light that falls on a surface from above, from the side and from below.
  Color skyColor = Color::Bytes(149, 159, 184), equatorColor = Color::Bytes(133, 140, 153);
  Color groundColor = Color::Bytes(114, 117, 114);
  /// Shadows fall on the ground, which is level at height 0. Only one round hill, such as a pitcher's mound, can rise
  /// from it: `hillTop` is the middle of its top, and `hillRadii` are the radii of its level top and of its foot.
  Vec3 hillTop{0};
  Vec2 hillRadii{0, 1};
  /// The share of the light that comes from floodlights, which give everything four faint shadows.
  float floodlights = 0;
  /// How high the roofs are that keep the sun off; 0 when there are none.
  float roofHeight = 0;
};

/// The sun: it shines along its object's z axis.
class DirectionalLight : public Drawable, public Lighting {
 public:
  void Describe(Fields& f) override;
  void Draw(SceneList& list) override;
};
