#pragma once

#include "engine/ui/Arranger.h"
#include "engine/ui/Sprite.h"

/// Shows a value from 0 to 1 by the length of `foreground`, or by its fill when that sprite has a fill direction.
class ProgressBar : public Arranger {
 public:
  /// In layouts: `value`, and the rest under their names.
  void Describe(Fields& f) override;
  void AddCompanions() override;
  void PlaceChildren(int axis) override;

  float value() const { return value_; }
  /// Clamps, and snaps to the steps. An equal value raises nothing.
  void Set(float value);
  /// Shows the value without raising anything.
  void SetQuietly(float value);

  Event onChange;
  /// Children of the bar; `background` is the bar's own sprite unless the layout has one of that name.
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
