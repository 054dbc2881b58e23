#pragma once

#include "engine/draw/Texture.h"

/// What a person would see now, at `Screen::pixelSize()`; it needs no display.
Pixels Screenshot();
/// Saves that picture as a PNG file, in a folder that is made when missing; false, and logged, when that fails.
bool Screenshot(const std::filesystem::path& path);
