#pragma once

#include "engine/ui/Arranger.h"
#include "engine/ui/Sprite.h"

/// Shows a value from 0 to 1 by the length of `foreground`, or by its fill when that sprite has a fill direction.
class ProgressBar : public Arranger {
 public:
  /// Layouts can set `value` and the public fields.
  void Describe(Fields& f) override;
  void AddCompanions() override;
  void PlaceChildren(int axis) override;

  float value() const { return value_; }
  /// Keeps the value between 0 and 1, rounds it to the nearest of the `steps`, and raises `onChange` if it has changed.
  void Set(float value);
  /// Does the same without raising `onChange`.
  void SetQuietly(float value);

  Event onChange;
  /// Children of the bar. If the layout has no `background`, the bar's own sprite is used.
  Ref<Widget> foreground, background;
  Ref<Object> thumb;
  /// The side that it grows from: Left, Right, Bottom or Top.
  Pivot growsFrom = Pivot::Left;
  /// How many values there are; below 2 it is continuous.
  int steps = 0;

 protected:
  void OnCreate() override;
  int barAxis() const { return growsFrom == Pivot::Top || growsFrom == Pivot::Bottom; }

 private:
  void ShowValue();

  float value_ = 0;
};
