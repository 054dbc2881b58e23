#pragma once

/// The inner rectangle that the interface keeps to on a screen with cut-outs, in pixels.
struct XModeInfo {
  XModeInfo(Rect orgRect, Rect newRect, Vec2 offset);

  /// In either orientation.
  bool IsEqualScreenSize(int width, int height) const;
  int GetAdjustedHeight(int manualHeight) const;
  /// Sets `rect` to the inner rectangle, in fractions of the screen, and `size` to its size in pixels. Scales `y0` and
  /// `y1` down to its height.
  void GetAdjustedAspect(Rect& rect, Vec2& size, float& y0, float& y1) const;
  /// Adds the offset to the four sides: left, top, right, bottom.
  void GetAdjustedOffset(std::array<Vec3, 4>& sides) const;

  Rect orgRect, newRect;
  Vec2 offset;
  float heightInvRate;
};

namespace XModeUtil {

/// The rectangle for the current screen; null if that has no cut-outs, or if `isXMode` is false.
const XModeInfo* GetXModeInfo(bool isXMode);
/// A screen size that is known already keeps its rectangle.
void AddXmodeInfo(Rect orgRect, Rect newRect, Vec2 offset);

}  // namespace XModeUtil
