#pragma once

#include "ui/bars/MainBottomUI.h"

class BannerSpacialUI;
class Button;
class Label;
class MissionNoticeUI;
class Panel;
class QuickMenuUI;
class Sprite;
class UIButtonEx;
class UserBase;
struct MissionNoticeData;

/// The bottom bar, with the announcements and notices that run across it. Other code uses it through `MainBottomUI`.
class MainBottomBar : public MainBottomUI {
 public:
  void Describe(Fields& f) override;
  /// The back key closes the quick menu before it leaves the screen.
  bool Shuts() override;
  /// Hides the bar, and clears what it still shows of the user who has left.
  void ForgetUser();
  bool isMissionNoticeActive() const;
  void SetBroadCast(const std::string& text);
  void SetNotice(const std::map<int, MissionNoticeData>& entries);
  void SetNotice(const std::string& text);
  void SetClubNotice(const std::string& text);

  void OnLeftClick();
  void OnHomeClick();
  void OnRightClick();
  void OnClick_Friend();
  void OnFriendInvite(bool bInvite);
  void OnFinishBroadCast();
  void OnFinishMissionNotice();

 protected:
  void OnCreate() override;
  void OnUpdate() override;

 private:
  State state() const override { return {isActive(), type_, LeftBtnAction}; }
  void Show(Type type, Callback<> leftBtnAction, int depth) override;
  void Hide() override;
  void ShowClub() override;
  void Lock(bool isLocked) override;
  void ShowQuickMenu(bool isShown) override;
  void ShowQuickButtonFor(SceneType sceneType, int subType) override;
  void ShowInvitation(bool isShown) override;
  void ShowSale(const Ptr<BannerSpacialData>& data) override;
  void ShowGuideButton();
  void ShowTeam();
  void SetDepth(int depth);
  void PlaceBanner();
  void StartTicker(const Ref<Object>& ticker, StringId caption, const std::string& text);

  Ref<Panel> panel, panel_Left, panel_LeftBtn, panel_Notice, panel_BroadCast;
  Ref<Label> label_Broadcast, label_MissionNotice, label_mission, label_friend, label_TeamName;
  Ref<Object> MissionNotice, ClubNotice, goTeamInfo, panel_Right;
  Ref<UIButtonEx> btn_Left, btn_Friend;
  Ref<Button> btn_Home, Btn_Guide;
  Ref<Sprite> sprite_TeamColor, sprite_TeamLogo, sprite_ClubIcon;
  Ref<QuickMenuUI> quickMenuUI;
  Ref<BannerSpacialUI> banner_Spacial;
  Ref<MissionNoticeUI> missionNotice;
  Type type_ = Type::Default;
  int defalutDepth = -1;
  double invitationEnds_ = 0;
  bool m_bPlayBroadCast = false, m_bPlayClubNotice = false, isLockBtn = false;
  Callback<> LeftBtnAction;
};
