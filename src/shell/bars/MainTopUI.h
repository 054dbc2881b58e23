#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Panel;
class UIButtonEx;
class UITweenNumber;

/// The bar above every lobby screen: the way back, the titles and the user's money. Without it the statics do nothing.
class MainTopUI : public UIBase {
 public:
  static inline Ref<MainTopUI> main;

  /// Without `onBackBtn` the back button acts as the back key. Depth -1 is that of the layout.
  static void Active(bool bActive, const Text& mainTitle = {}, const Text& subTitle = {}, Callback<> onBackBtn = {},
                     int depth = -1);
  /// What the bar shows. A screen that covers another one borrows the bar, and gives it back as it was.
  struct State {
    bool isActive = false;
    std::string mainTitle, subTitle;
    Callback<> onBackBtn;
  };
  static State GetState();
  static void Restore(const State& state) { Active(state.isActive, state.mainTitle, state.subTitle, state.onBackBtn); }
  static void RefreshTitle(const Text& mainTitle, const Text& subTitle);
  static void RefreshMyMoney();
  /// For a scene that shows the money itself, in place of the bar.
  static inline Callback<> onMoneyRefreshed;
  static void RefreshRecruitTicket();
  static void RefreshPotentialItem();
  static void RefreshStatTransferItem();
  static void SetGuideButton(bool bActive);
  /// Shows the button when that place has a guide, and opens one that is unread.
  static void SetGuideButton(int mainScene, int subScene);
  static void SetTopRightGroup(bool bActive);
  /// Until the next `Active`.
  static void SetBtnLock(bool isOn);

  void Describe(Fields& f) override;
  void RefreshMoneyUI();

  void OnClickBack();
  void OnGuideClick();
  void OnClickMailBox();
  void OnStarShop();
  void OnMileageShop();
  void OnClickClubBuff();

 protected:
  void OnCreate() override;

 private:
  void ShowItemGroups();

  Ref<UITweenNumber> label_Gold, label_Cash, label_Mileage, label_TP;
  Ref<UITweenNumber> label_RecruitTicket, label_PotentialItem, label_StatItem;
  Ref<Object> go_TopRightGroup, go_MailBox, go_RecruitTicket, go_TPGroup, go_PotentialItem, go_StatTransferItem,
      Btn_ClubBuff;
  Ref<UIButtonEx> button_Guide;
  Ref<Label> label_MainTitle, label_SubTitle;
  std::string mainTitle_, subTitle_;
  Ref<Panel> panel;
  int defalutDepth = -1;
  Callback<> onBackBtn;
  bool isBlockedButtonClick = false;
};
