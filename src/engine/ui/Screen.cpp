/*
 * Converts pixels to units with one scale for both axes.
 */
#include "engine/ui/Screen.h"

namespace Screen {
namespace {

glm::ivec2 pixels{800, 480};

}  // namespace

glm::ivec2 pixelSize() { return pixels; }

// At least one pixel each way keeps the scale above 0, since other functions divide by it.
void SetPixelSize(glm::ivec2 size) { pixels = glm::max(size, 1); }

// The tighter axis decides: 1600 by 900 pixels give min(2, 1.875) = 1.875.
float pixelsPerUnit() { return std::min(pixels.x / designSize.x, pixels.y / designSize.y); }

Vec2 size() { return Vec2(pixels) / pixelsPerUnit(); }

Vec2 ToUnits(Vec2 pixel) { return Vec2(pixel.x - pixels.x * 0.5f, pixels.y * 0.5f - pixel.y) / pixelsPerUnit(); }

}  // namespace Screen
