/*
 * Keeps line segments in world space and, on each draw, turns them into thin quads that face the
 * main camera. Add converts with the object's transform of that moment, so lines already added do
 * not follow the object when it moves.
 */
#include "devtools/frame/Lines.h"

#include "engine/draw/SceneCamera.h"
#include "engine/draw/SceneList.h"
#include "engine/scene/Object.h"

void Lines::Add(Vec3 from, Vec3 to, Color color) {
  lines.push_back({object().ToWorld(from), object().ToWorld(to), color});
}

void Lines::AddPath(std::span<const Vec3> points, Color color) {
  for (size_t i = 1; i < points.size(); ++i) Add(points[i - 1], points[i], color);
}

void Lines::AddMark(Vec3 place, float radius, Color color) {
  for (Vec3 axis : {kAxisRight, kAxisUp, kAxisForward}) Add(place - axis * radius, place + axis * radius, color);
}

void Lines::Draw(SceneList& list) {
  constexpr float kShareOfView = 0.004f;
  Ref<SceneCamera> camera = SceneCamera::Main();
  if (!camera || lines.empty()) return;
  material->shader = "Unlit";
  mesh->Clear();
  for (const auto& [from, to, color] : lines) {
    Vec3 side = glm::cross(to - from, from - camera->object().position());
    // The cross product is zero for a line without length or one that points straight at the
    // camera, and normalizing it would give NaN corners.
    if (glm::length(side) == 0) continue;
    side = glm::normalize(side) * (kShareOfView / list.SizeInView({from, 1}));
    mesh->AddQuad({from + side, to + side, to - side, from - side}, color, color);
  }
  mesh->ClosePart();
  list.AddInWorld(*mesh, *material);
}
