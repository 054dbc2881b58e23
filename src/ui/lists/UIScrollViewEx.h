#pragma once

#include "engine/ui/ScrollView.h"

/// A scroll view that reports when its end is pulled, and lets a background follow it.
class UIScrollViewEx : public ScrollView {
 public:
  void Describe(Fields& f) override;
  void ResetPosition() override;
  bool RestrictWithinBounds(bool instant) override;
  void SetOnlyBottomEndCheck(bool value) { m_OnlyBottomEndCheck = value; }

  /// Called with four widths: of the content hidden on the left, of the content hidden on the right, of the whole
  /// content, and of the view. The last value is always false.
  Callback<float, float, float, float, bool> scrollingBackground;
  Callback<> onItemListEnd;

 protected:
  void UpdateScrollbars() override;

 private:
  /// Keeps `onItemListEnd` quiet at the start of the list.
  bool m_OnlyBottomEndCheck = true;
  /// The offset at the start of the list, as the first `ResetPosition` gave it.
  std::optional<Vec2> firstLocalPos;
};
