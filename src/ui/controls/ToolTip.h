#pragma once

#include "engine/ui/TouchArea.h"

class Label;
class Sprite;
class Widget;

/// A help bubble that shows while a finger rests on its touch area.
class ToolTipRC : public Component, public TouchListener {
 public:
  /// Returns a new bubble; null if its layout is missing.
  static Ref<ToolTipRC> Load(const Ref<Object>& parent = {});

  void Describe(Fields& f) override;
  void OnPress(bool pressed) override;

  void Apply(const Text& szdesc, Pivot pivot, Pivot alignment, bool isActiveIcon, bool inGameVisible);
  /// Fits the bubble around its text, with its `pivot` at the origin.
  void CaculateRect(Pivot pivot);
  void SetLabelColor(Color color);
  void SetVisibleIcon(bool value);
  void SetColliderSize(int x, int y);

 protected:
  void OnCreate() override { OnPress(false); }
  void OnStart() override;
  void OnDisable() override { OnPress(false); }

 private:
  Ref<Object> group_Guide, go_Icon;
  Ref<Label> label_ToolTip;
  Ref<Sprite> sprite_ToolTipBG, sprite_ToolTipBG2;
  Ref<TouchArea> collider;
  Vec2 spacing{20};
  bool isInGameVisible = true;
};

/// Gives its object a help bubble that opens on a touch anywhere on the object. The object itself no longer gets these
/// touches.
class ToolTip : public Component {
 public:
  /// In layouts `pivot` is written `tipPivot`, because objects have one of their own.
  void Describe(Fields& f) override;

  Ref<ToolTipRC> Load();
  void ApplyRC() { SetString(stringID); }
  void SetString(const Text& str);
  void SetStringColor(Color color);
  void SetVisibleIcon(bool value);
  void SetColliderSize(const Widget& widget);
  void SetColliderSize(int x, int y);

  bool initOnAwake = true;
  StringId stringID{-1};
  /// The point of the bubble that is placed at the object's origin.
  Pivot pivot = Pivot::BottomRight;
  Pivot alignment = Pivot::Center;
  bool isActiveIcon = true, isInGameVisible = true;

 protected:
  void OnCreate() override;

 private:
  Ref<ToolTipRC> MarkRC;
};
