#pragma once

/// The surface that the interface fills. Units count from its centre, y up; pixels from its top left corner.
namespace Screen {

/// The units that every screen shows at least. A screen of another shape shows more in one direction.
constexpr Vec2 designSize{800, 480};

glm::ivec2 pixelSize();
void SetPixelSize(glm::ivec2 pixels);
float pixelsPerUnit();
Vec2 size();
Vec2 ToUnits(Vec2 pixel);

}  // namespace Screen
