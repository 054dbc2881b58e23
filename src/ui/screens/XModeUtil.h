#pragma once

/// The inner rectangle that the interface keeps to on a screen with cut-outs, in pixels.
struct XModeInfo {
  XModeInfo(Rect orgRect, Rect newRect, Vec2 offset);

  /// In either orientation.
  bool IsEqualScreenSize(int width, int height) const;
  int GetAdjustedHeight(int manualHeight) const;
  /// Gives the inner rectangle in fractions of the screen and its size, and scales the vertical extents to it.
  void GetAdjustedAspect(Rect& rect, Vec2& size, float& y0, float& y1) const;
  /// Adds the offset to the four sides: left, top, right, bottom.
  void GetAdjustedOffset(std::array<Vec3, 4>& sides) const;

  Rect orgRect, newRect;
  Vec2 offset;
  float heightInvRate;
};

namespace XModeUtil {

/// The mode of the current screen; null when it has none or `isXMode` is off.
const XModeInfo* GetXModeInfo(bool isXMode);
/// A screen size that is known already keeps its mode.
void AddXmodeInfo(Rect orgRect, Rect newRect, Vec2 offset);

}  // namespace XModeUtil
