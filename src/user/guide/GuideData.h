#pragma once

/// Identifies a guide (the pages that explain a screen) by the screen's scene and sub-scene.
struct GuideData {
  bool operator==(const GuideData&) const = default;

  int mainScene = 0, subScene = 0;
};
