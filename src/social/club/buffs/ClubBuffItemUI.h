#pragma once

#include "social/club/buffs/Buffs.h"
#include "ui/screens/UIBase.h"

class Label;
class Picture;

/// One buff slot: what is in it and for how long, or that it is empty or closed.
class ClubBuffItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// `idx` counts from 1.
  void Apply(const Club::BuffSlot& buffSlot, int idx);
  /// Shows a buff that is in no slot.
  void Apply(int buffID);
  /// Says whether the user can choose the slot, after `Apply`. If not, it doesn't look like a button.
  void SetChoosable(bool isChoosable);
  void SetSelected(bool isSelected);
  void OnClickAction();

  Callback<> onAction;
  /// Called when the buff's time is over.
  Callback<> onExpire;

 protected:
  void OnUpdate() override;

 private:
  void ShowBuff(int buffID);

  Ref<Object> object_LockGroup, object_EmptyGroup, object_BuffGroup, object_Selected;
  Ref<Picture> texture_Icon;
  Ref<Label> label_Value, label_Time, label_Level;
  std::optional<Club::BuffSlot> slot;
  /// True once `onExpire` was called for the buff.
  bool isExpire = false;
};
