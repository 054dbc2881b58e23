#include "engine/ui/Camera.h"

#include "engine/scene/FieldList.h"

COMPONENT(Camera)

namespace {

std::vector<Camera*>& Running() {
  static auto* cameras = new std::vector<Camera*>;
  return *cameras;
}

}  // namespace

void Camera::Describe(Fields& f) { FIELDS(clearFlags, background); }

Color Camera::Background() {
  Color color = Color::Black();
  for (const Camera* camera : Running()) {
    bool clears = camera->clearFlags == ClearFlags::Skybox || camera->clearFlags == ClearFlags::SolidColor;
    if (clears) color = camera->background;
  }
  return color;
}

void Camera::OnEnable() { Running().push_back(this); }

void Camera::OnDisable() { std::erase(Running(), this); }
