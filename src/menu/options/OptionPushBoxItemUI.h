/*
 * Declares a row that knows its kind and state but passes each click to its owner.
 */
#pragma once

#include "economy/shop/LocalPush.h"
#include "ui/screens/UIBase.h"

class Label;
class OptionSwitch;

/// The switch for one kind of notification.
class OptionPushBoxItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(PushType type, StringId titleString, StringId descString);
  void Refresh(bool isPush);

  Callback<PushType, bool> onClickToggle;
  // Stays `None` until `Apply`; the box uses it to find the row's bit.
  PushType pushType = PushType::None;

 private:
  void OnClickToggle();

  Ref<Label> label_Title, label_Desc;
  Ref<OptionSwitch> toggle_State;
};
