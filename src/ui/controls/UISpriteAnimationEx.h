#pragma once

#include "engine/ui/SpriteAnimation.h"

/// A sprite animation that starts from its first frame whenever it is shown.
class UISpriteAnimationEx : public SpriteAnimation {
 public:
  void Describe(Fields& f) override;

  bool bActiveReset = true;

 protected:
  void OnEnable() override;
};
