/*
 * Converts places between the world, the camera's picture and the interface, and builds the matrix
 * that the scene is drawn with. `halfView` is the common base: the matrix, `WorldToViewport` and
 * `ViewportToWorld` scale by it, so they agree on where a point appears. The interface's units go
 * through the viewport form.
 */
#include "engine/draw/SceneCamera.h"

#include <glm/gtc/matrix_transform.hpp>

#include "engine/scene/FieldList.h"
#include "engine/ui/Screen.h"

COMPONENT(SceneCamera)

Ref<SceneCamera> SceneCamera::Main() {
  // Stays null if each running camera has a target.
  SceneCamera* main = nullptr;
  for (SceneCamera* camera : Running()) {
    if (!camera->target) main = camera;
  }
  return main;
}

void SceneCamera::Describe(Fields& f) {
  FIELDS(fieldOfView, nearClip, farClip, cullingMask, background, samples, anisotropy, contrast);
}

glm::ivec2 SceneCamera::pixelSize() const { return target ? target->size() : Screen::pixelSize(); }

float SceneCamera::aspect() const { return static_cast<float>(pixelSize().x) / std::max(pixelSize().y, 1); }

Vec2 SceneCamera::halfView() const {
  // The clamp keeps the tangent positive and finite. At 60 degrees and 16:9, half the height is
  // 0.577 and half the width 1.026.
  return Vec2(aspect(), 1) * std::tan(glm::radians(std::clamp(fieldOfView, 0.1f, 179.f)) / 2);
}

Mat4 SceneCamera::viewProjection() const {
  Vec2 half = halfView() * nearClip;
  Mat4 view = glm::translate(glm::mat4_cast(glm::inverse(object().rotation())), -object().position());
  return glm::frustumLH_NO(-half.x, half.x, -half.y, half.y, nearClip, farClip) * view;
}

Vec3 SceneCamera::WorldToViewport(Vec3 world) const {
  Vec3 seen = glm::inverse(object().rotation()) * (world - object().position());
  // Level with the camera there is nothing to divide by, so x and y fall back to the middle;
  // `Shows` rejects such a place by its depth.
  if (seen.z == 0) return {0.5f, 0.5f, 0};
  return {Vec2(seen) / (halfView() * seen.z) * 0.5f + 0.5f, seen.z};
}

bool SceneCamera::Shows(Vec3 place, float room) const {
  Vec3 seen = WorldToViewport(place);
  auto isWithin = [room](float share) { return share > -room && share < 1 + room; };
  return seen.z > 0 && isWithin(seen.x) && isWithin(seen.y);
}

Vec3 SceneCamera::ViewportToWorld(Vec3 viewport) const {
  Vec3 seen((Vec2(viewport) * 2.f - 1.f) * halfView() * viewport.z, viewport.z);
  return object().position() + object().rotation() * seen;
}

Vec3 SceneCamera::WorldToUnits(Vec3 world) const {
  Vec3 viewport = WorldToViewport(world);
  return {(Vec2(viewport) - 0.5f) * Screen::size(), viewport.z};
}

Vec3 SceneCamera::UnitsToWorld(Vec3 units) const {
  return ViewportToWorld({Vec2(units) / Screen::size() + 0.5f, units.z});
}
