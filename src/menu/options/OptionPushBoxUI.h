#pragma once

#include "economy/shop/LocalPush.h"
#include "ui/boxes/PopupUI.h"

class OptionPushBoxItemUI;

/// Lets the user choose which kinds of reminders the device shows for the game.
class OptionPushBoxUI : public PopupUI {
 public:
  /// `onClickOK` gets the chosen kinds, one bit for each `PushType`; the box itself stores nothing.
  static Ref<OptionPushBoxUI> Open(Callback<int> onClickOK);

  void Describe(Fields& f) override;

 private:
  void Apply();
  void OnClickToggle(PushType type, bool isActive);
  void OnClickOK();

  bool IsSet(PushType type) const { return gamePushFlag & 1 << ToInt(type); }
  void SetPushOption(PushType type, bool isActive);
  void RefreshAllPushState(bool isActive);
  void RefreshPushState();
  void ShowItems();

  Callback<int> onClickOK;
  int gamePushFlag = 0;
  std::array<Ref<OptionPushBoxItemUI>, 4> lstOptionItem;
};
