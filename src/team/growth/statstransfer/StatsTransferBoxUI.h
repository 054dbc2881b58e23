#pragma once

#include "ui/boxes/PopupUI.h"

class Button;
class CardUI;
class Label;
class PlayerBase;
class Toggle;

/// A card can be given up to pass some of its stats on to another. Lets the user choose how many, and shows what that
/// costs.
class StatsTransferBoxUI : public PopupUI {
 public:
  void Describe(Fields& f) override;
  /// Opens the box for the card that is given up.
  void Apply(const Ptr<PlayerBase>& resource, bool isSameKind);

  /// Called with the number of stats, if the user can pay for it.
  Callback<int> onClickOK;

 private:
  void OnSetInfo(int count);
  bool CanPay() const;
  void OnClickTransCount_A() { OnSetInfo(1); }
  void OnClickTransCount_B() { OnSetInfo(2); }
  void OnClickTransCount_C() { OnSetInfo(3); }
  void OnClickOK();

  Ref<CardUI> uiCard;
  Ref<Object> obj_oneCost, obj_duoCost;
  Ref<Label> label_Notice, label_Cost, label_DuoCost_A, label_DuoCost_B;
  Ref<Toggle> toggle_Select;
  std::vector<Ref<Label>> label_Toggles;
  Ref<Button> btn_OK;
  int transCount = 1, cost_ = 0;
  bool isSametype = true;
};
