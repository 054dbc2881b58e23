#pragma once

#include "engine/draw/Texture.h"

/// What a person would see now, at `Screen::pixelSize()`; it needs no display.
Pixels Screenshot();
/// Saves that picture as a PNG file, and creates its folder if needed. A failure is logged, and gives false.
bool Screenshot(const std::filesystem::path& path);
