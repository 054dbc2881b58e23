#pragma once

#include "engine/scene/Component.h"

class Animator;

/// While enabled, turns the head of its model towards a point.
class AIHeadLookAt : public Component {
 public:
  void SetWeight(float weight) { Weight = weight; }

  Vec3 TargetPos{0};

 protected:
  void OnCreate() override;
  void OnAnimate() override;

 private:
  Ref<Animator> animator;
  float Weight = 0.3f;
};
