#pragma once

#include "engine/scene/FieldList.h"

/// The widgets that report a simulated match, such as the ball's path, lie over the picture of the field. This moves
/// and scales them with it on any screen: their origin is at home plate.
class FieldOverlay : public Component {
 public:
  void Describe(Fields& f) override { FIELD(secondBase); }

 private:
  void OnLateUpdate() override;

  /// How far above home plate the widgets have second base, in units, before they are scaled.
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
