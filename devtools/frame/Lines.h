#pragma once

#include "engine/draw/Drawable.h"
#include "engine/draw/Material.h"
#include "engine/draw/Mesh.h"

/// Lines in the 3D scene, which have the same thickness at any distance and stay until they are cleared.
class Lines : public Drawable {
 public:
  static constexpr Color kRed{1, 0.15f, 0.1f, 1}, kYellow{1, 0.92f, 0.1f, 1}, kBlue{0.1f, 0.45f, 1, 1};

  void Clear() { lines.clear(); }
  /// Adds a line, in the coordinates of the object that this component belongs to.
  void Add(Vec3 from, Vec3 to, Color color);
  void AddPath(std::span<const Vec3> points, Color color);
  /// Marks a point by a small star.
  void AddMark(Vec3 place, float radius, Color color);
  void Draw(SceneList& list) override;

 private:
  struct Line {
    Vec3 from, to;
    Color color;
  };

  std::vector<Line> lines;
  Ptr<Mesh> mesh = MakePtr<Mesh>();
  Ptr<Material> material = MakePtr<Material>();
};
