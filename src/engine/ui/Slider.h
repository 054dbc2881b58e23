#pragma once

#include "engine/ui/ProgressBar.h"
#include "engine/ui/TouchArea.h"

/// A bar whose value follows the finger.
class Slider : public ProgressBar, public TouchListener {
 public:
  void Describe(Fields& f) override;
  void AddCompanions() override;

  /// Raised when the finger leaves, also after a mere tap.
  Event onDragFinished;

  bool OnPressInside(bool pressed) override;
  bool TakesDrag(Vec2) override { return held_; }
  void OnDrag(Vec2) override { FollowTouch(); }
  bool AcceptsTouches() const override { return enabled(); }

 private:
  void FollowTouch();

  bool held_ = false;
};
