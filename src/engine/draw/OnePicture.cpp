#include "engine/draw/OnePicture.h"

#include <ranges>

#include "engine/draw/SceneCamera.h"

void OnePicture::Move(Object& object, Vec3 way) {
  if (way == Vec3(0)) return;
  Keep(object);
  object.SetPosition(object.position() + way);
}

void OnePicture::Keep(Object& object) { poses_.push_back({object, object.localPosition, object.localRotation}); }

void OnePicture::KeepView(SceneCamera& camera) { views_.push_back({camera, camera.fieldOfView, camera.nearClip}); }

Vec3 OnePicture::WayOf(const Object& object) const {
  // Finds the figure that the object belongs to, if it was moved. Its bones may have been moved, too, but only after
  // the whole figure, so the first entry found is the figure.
  const Pose* figure = FindIf(poses_, [&](const Pose& pose) { return pose.object && object.IsUnder(*pose.object); });
  if (!figure) return Vec3(0);
  Ref<Object> ground = figure->object->parent();
  return figure->object->position() - (ground ? ground->ToWorld(figure->position) : figure->position);
}

OnePicture::~OnePicture() {
  // An object or a view may have been changed twice. Then the first entry holds its true state, so that is restored
  // last.
  for (const auto& [object, position, rotation] : std::views::reverse(poses_)) {
    if (!object) continue;
    object->localPosition = position;
    object->localRotation = rotation;
  }
  for (const auto& [camera, fieldOfView, nearClip] : std::views::reverse(views_)) {
    if (!camera) continue;
    camera->fieldOfView = fieldOfView;
    camera->nearClip = nearClip;
  }
}
