#pragma once

#include "engine/ui/TouchArea.h"

/// A switch that is on or off. Of the toggles of one group on a screen, at most one is on.
class Toggle : public Component, public TouchListener {
 public:
  /// Layouts can set `value` and the public fields.
  void Describe(Fields& f) override;
  void AddCompanions() override;

  bool value() const { return value_; }
  /// Raises `onChange` if the value changes. When a toggle goes on, the others of its group first go off and raise
  /// theirs.
  void Set(bool value) { Change(value, true); }
  /// Shows the value without raising anything.
  void SetQuietly(bool value) { Change(value, false); }

  Event onChange;
  /// The number of the group; 0 is none. The toggles with the same number in the same layout belong to it. If there are
  /// none, those in the layout around it count, and so on up to the panel of the screen.
  int group = 0;
  /// Whether the user can turn off the toggle that is on, so that none of its group is.
  bool allowsNone = false;
  /// Objects that are shown while the toggle is on, and others that are shown while it is off.
  std::vector<Ref<Object>> whenOn, whenOff;
  /// If given, the pictures that the sprite on the toggle's own object shows while the toggle is on, and while it is
  /// off.
  std::string onSprite, offSprite;

  void OnClick() override;
  bool AcceptsTouches() const override { return enabled(); }

 protected:
  void OnCreate() override { ShowValue(); }
  virtual void ShowValue();

 private:
  void Change(bool value, bool notify);
  std::vector<Ref<Toggle>> OthersOfGroup();

  bool value_ = false;
};
