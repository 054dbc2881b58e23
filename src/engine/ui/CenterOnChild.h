#pragma once

#include "engine/scene/Fields.h"

class ScrollView;

/// Belongs on the content of a scroll view: after each drag it glides the nearest child to the middle.
class CenterOnChild : public Component {
 public:
  void Describe(Fields& f) override;

  Ref<Object> centeredObject() const { return centered_; }
  void Recenter();
  void CenterOn(const Ref<Object>& child, bool instant = false);

  /// Raised when a child is chosen, and when it has arrived.
  Event onCenter, onFinished;
  /// A drag of this many units is enough to turn to the next child, even if the old one is still the nearest. 0 turns
  /// this off.
  float nextPageThreshold = 40;

 protected:
  void OnStart() override;

 private:
  Ref<ScrollView> View();
  Ref<Object> Nearest(Vec2 offset, const Ref<Object>& beyond = {});
  void Settle();

  Ref<ScrollView> view_;
  Ref<Object> centered_;
  bool arriving_ = false;
};
