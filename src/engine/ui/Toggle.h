#pragma once

#include "engine/ui/TouchArea.h"

/// On or off; of the toggles of one group on a screen, at most one is on.
class Toggle : public Component, public TouchListener {
 public:
  /// In layouts: `value`, and the rest under their names.
  void Describe(Fields& f) override;
  void AddCompanions() override;

  bool value() const { return value_; }
  /// An equal value raises nothing. The group's other toggles go off first, and raise their events.
  void Set(bool value) { Change(value, true); }
  /// Shows the value without raising anything.
  void SetQuietly(bool value) { Change(value, false); }

  Event onChange;
  /// The number of the group; 0 is none. The other members are looked for in the layout around the toggle, then in the
  /// next one around that, and so on up to the nearest panel, until there are any.
  int group = 0;
  /// Whether a tap may turn off the one of its group that is on.
  bool allowsNone = false;
  /// Shown only while on, and only while off.
  std::vector<Ref<Object>> whenOn, whenOff;
  /// When given, the pictures of the sprite on its own object.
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
