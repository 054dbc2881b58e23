#pragma once

#include "engine/draw/Drawable.h"
#include "engine/draw/Material.h"
#include "engine/draw/Mesh.h"

/// Draws a ribbon behind a moving object, such as the ball. Whenever the trail is shown again, a new ribbon begins.
class Trail : public Drawable {
 public:
  void Describe(Fields& f) override;
  void Draw(SceneList& list) override;

  void Clear() { points_.clear(); }

  Ptr<Material> material;
  /// How long each point of the trail is kept.
  float seconds = 0.3f;
  /// In metres, at the object. From there the ribbon narrows to a point.
  float thickness = 0.1f;
  /// The least thickness at the object, as a part of the view's height.
  float leastSize = 0;
  Color color, endColor = Color::White().WithAlpha(0);

 protected:
  void OnEnable() override;

 private:
  void Follow();

  struct Point {
    Vec3 position;
    double time;
  };

  /// The newest first.
  std::deque<Point> points_;
  Ptr<Mesh> mesh_;
};
