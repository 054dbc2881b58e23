#pragma once

#include "engine/scene/FieldList.h"

/// The widgets that report a simulated match, such as the ball's path, lie over the picture of the field. This moves
/// and scales them so that they fit it on any screen; their origin is at home plate.
class FieldOverlay : public Component {
 public:
  void Describe(Fields& f) override { FIELD(secondBase); }

 private:
  void OnLateUpdate() override;

  /// The place of second base in the widgets' own layout: this many units above home plate.
  float secondBase = 1;
};

/// Leaves a dotted line behind the moving object `leader`. The line begins where that object is when this is shown.
class DottedTrail : public Component {
 public:
  void Describe(Fields& f) override { FIELDS(leader, dot, spacing); }

 private:
  void OnEnable() override;
  void OnLateUpdate() override;
  void OnDisable() override { object().DestroyChildren(); }

  Ref<Object> leader, dot;
  float spacing = 8;
  Vec3 start{0}, lastPlace{0};
};
