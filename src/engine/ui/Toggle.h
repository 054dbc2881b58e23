#pragma once

#include "engine/ui/TouchArea.h"

/// On or off; of the toggles of one group on a screen, at most one is on.
class Toggle : public Component, public TouchListener {
 public:
  /// In layouts: `value`, and the rest under their names.
  void Describe(Fields& f) override;
  void AddCompanions() override;

  bool value() const { return value_; }
  /// An equal value raises nothing. The group's other toggles go off, and say so, first.
  void Set(bool value) { Change(value, true); }
  /// Shows the value without raising anything.
  void SetQuietly(bool value) { Change(value, false); }

  Event onChange;
  /// 0 is none. A group ends at the nearest panel above, or sooner at a layout that holds two of its members.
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
