/*
 * Finds the colour behind the interface by walking the running cameras, where a later one that
 * clears replaces an earlier one.
 */
#include "engine/ui/Camera.h"

#include "engine/scene/FieldList.h"

COMPONENT(Camera)

void Camera::Describe(Fields& f) { FIELDS(clearFlags, background); }

Color Camera::Background() {
  Color color = Color::Black();
  for (const Camera* camera : Running()) {
    bool clears = camera->clearFlags == ClearFlags::Skybox || camera->clearFlags == ClearFlags::SolidColor;
    if (clears) color = camera->background;
  }
  return color;
}
