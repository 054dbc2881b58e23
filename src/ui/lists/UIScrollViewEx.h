#pragma once

#include "engine/ui/ScrollView.h"

/// A scroll view that reports when its end is pulled, and lets a background follow it.
class UIScrollViewEx : public ScrollView {
 public:
  void Describe(Fields& f) override;
  void ResetPosition() override;
  bool RestrictWithinBounds(bool instant) override;
  void SetOnlyBottomEndCheck(bool value) { m_OnlyBottomEndCheck = value; }

  /// Along x: the content hidden on the left and on the right, its size, the view's size, and "inverted" (never).
  Callback<float, float, float, float, bool> scrollingBackground;
  Callback<> onItemListEnd;

 protected:
  void UpdateScrollbars() override;

 private:
  /// Keeps `onItemListEnd` quiet at the start of the list.
  bool m_OnlyBottomEndCheck = true;
  /// The offset that the first reset gave.
  std::optional<Vec2> firstLocalPos;
};
