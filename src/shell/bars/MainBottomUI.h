#pragma once

#include "app/frame/SceneType.h"
#include "ui/screens/UIBase.h"

class BannerSpacialUI;
class Button;
class Label;
class MissionNoticeUI;
class Panel;
class QuickMenuUI;
class Sprite;
class UIButtonEx;
class UserBase;
struct BannerSpacialData;
struct MissionNoticeData;

/// The bar below every lobby screen: the user's team, the tickers and the quick menu. Without it the statics do
/// nothing.
class MainBottomUI : public UIBase {
 public:
  /// `Main` is for the main menu: a left button in place of the team, the home button and the quick menu.
  NESTED_ENUM(Type, int, Default, Main)

  static inline Ref<MainBottomUI> main;

  /// Without `leftBtnAction` the left button acts as the back key. Depth -1 is that of the layout.
  static void Active(Type type = Type::Default, Callback<> leftBtnAction = {}, int depth = -1);
  static void InActive();
  /// What the bar shows. A screen that covers another one borrows the bar, and gives it back as it was.
  struct State {
    bool isActive = false;
    Type type = Type::Default;
    Callback<> leftBtnAction;
  };
  static State GetState();
  static void Restore(const State& state);
  static void ApplyQuickMenu(int depth);
  static void ApplyMyTeamInfo(const UserBase& userBase);
  static void RefreshClubInfo();
  /// Keeps the user on the screen: the home button refuses and the quick menu is gone.
  static void SetBtnLock(bool isLock);
  /// True shows the quick menu.
  static void SetQuickBtnLock(bool isLock);
  static void SetActiveQuickButton(bool isActive);
  static void CheckScene(SceneType sceneType, int subType);
  /// The button that answers an invitation to a friendly match.
  static void OnActiveFriendButton(bool bActive);
  static void ApplySpacialShop(const Ptr<BannerSpacialData>& data);

  void Describe(Fields& f) override;
  /// The back key closes the quick menu before it leaves the screen.
  bool Shuts() override;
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
  bool m_bPlayBroadCast = false, m_bPlayClubNotice = false, isLockBtn = false;
  Callback<> LeftBtnAction;
};
