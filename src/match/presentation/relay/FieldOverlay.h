#pragma once

#include "engine/scene/FieldList.h"

/// Lays a drawing of the field over the real one, whatever the screen's shape: its origin is home plate.
class FieldOverlay : public Component {
 public:
  void Describe(Fields& f) override { FIELD(secondBase); }

 private:
  void OnLateUpdate() override;

  /// How far above home plate second base is in the drawing.
  float secondBase = 1;
};

/// Leaves a dotted line behind a moving object, from where it was when this was shown.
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
