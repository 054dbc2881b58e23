/*
 * Arranges everything before the capture, and writes the file only if the capture did not fail.
 */
#include "engine/draw/Screenshot.h"

#include "engine/draw/Canvas.h"
#include "engine/ui/Arrange.h"

Pixels Screenshot() {
  ArrangeAll();
  return Canvas::Any().Capture();
}

bool Screenshot(const std::filesystem::path& path) {
  Pixels pixels;
  return Guarded("Screenshot", [&] { pixels = Screenshot(); }) && pixels.SavePng(path);
}
