#pragma once

/// The key of a help guide.
struct GuideData {
  bool operator==(const GuideData&) const = default;

  int mainScene = 0, subScene = 0;
};
