#pragma once

#include "social/club/donation/DonateCalc.h"
#include "social/club/donation/DonateMessages.h"
#include "ui/screens/UIBase.h"

class ClubBoxBaseFrameUI;
class ClubDonateButtonUI;
class Label;
class ScrollView;
class WrapContent;

/// What the user gives to his club, what that brings it, and who has given most.
class ClubDonateBoxUI : public UIBase {
 public:
  static Ref<ClubDonateBoxUI> Open();
  /// An answer for a box that was closed meanwhile is dropped.
  static void Refresh(Club::Users::List users, const Net::GProtocol::ClubDonateInfo& info);
  static void Close();

  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;
  void OnClose() { Close(); }
  void OnDonate();

  /// Gold, diamonds, and the club's points and experience for them.
  Callback<int, int, int, int> onClickDonate;

 private:
  void Apply();
  void ShowAmounts(const Net::GProtocol::ClubDonateInfo& info);
  void ShowSum();
  /// Tells the user why he can't donate this.
  bool IsAbleDonate() const;

  DonateCalc goldCalc, cashCalc;
  Club::Users::List donors;
  Ref<ClubBoxBaseFrameUI> uiFrame;
  Ref<ClubDonateButtonUI> uiGold, uiCash;
  Ref<Label> label_GoldCondition, label_CashCondition, label_Sum;
  Ref<Object> go_Empty;
  Ref<ScrollView> scroll;
  Ref<WrapContent> rows;
};
