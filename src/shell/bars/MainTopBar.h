#pragma once

#include "ui/bars/MainTopUI.h"

class Label;
class Panel;
class UIButtonEx;
class UITweenNumber;

/// The top bar: money, mail, the club's buffs and the button of the guide. Other code uses it through `MainTopUI`.
class MainTopBar : public MainTopUI {
 public:
  void Describe(Fields& f) override;

  void OnClickBack();
  void OnGuideClick();
  void OnClickMailBox();
  void OnStarShop();
  void OnMileageShop();
  void OnClickClubBuff();

 protected:
  void OnCreate() override;
  void OnUpdate() override;

 private:
  State state() const override { return {isActive(), mainTitle_, subTitle_, onBackBtn}; }
  void Show(State state, int depth) override;
  void ShowTitle(const std::string& mainTitle, const std::string& subTitle) override;
  void ShowMoney() override;
  void ShowCount(Counter counter) override;
  bool OpenUnreadGuide(int mainScene, int subScene) override;
  void ShowGuideButton(bool isShown) override;
  void ShowTopRightGroup(bool isShown) override;
  void Lock(bool isLocked) override { isBlockedButtonClick = isLocked; }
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
