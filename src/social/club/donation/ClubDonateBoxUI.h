#pragma once

#include "social/club/donation/DonateCalc.h"
#include "social/club/donation/DonateMessages.h"
#include "ui/screens/UIBase.h"

class ClubBoxBaseFrameUI;
class ClubDonateButtonUI;
class Label;
class ScrollView;
class WrapContent;

/// What the user gives to their club, what the club gets for it, and who has given most.
class ClubDonateBoxUI : public UIBase {
 public:
  static Ref<ClubDonateBoxUI> Open();
  /// Shows the donors and donations that the server has sent; does nothing if the box was closed meanwhile.
  static void Refresh(Club::Users::List users, const Net::GProtocol::ClubDonateInfo& info);
  static void Close();

  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;
  void OnClose() { Close(); }
  void OnDonate();

  /// Called with the gold and the diamonds that the user gives, and the points and the experience that the club gets.
  Callback<int, int, int, int> onClickDonate;

 private:
  void Apply();
  void ShowAmounts(const Net::GProtocol::ClubDonateInfo& info);
  void ShowSum();
  /// False if the user can't donate this; then tells them why.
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
