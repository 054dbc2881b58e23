#pragma once

#include "app/frame/SceneType.h"
#include "ui/screens/UIBase.h"

struct BannerSpacialData;

/// The bar below every lobby screen: the user's team, tickers with lines of news, and the quick menu, which leads to
/// other screens. Screens use the static functions, which do nothing if there is no bar. `MainBottomBar` is the bar
/// itself.
class MainBottomUI : public UIBase {
 public:
  /// In the main menu the bar has type `Main`: it shows a left button, but no team, home button or quick menu.
  NESTED_ENUM(Type, int, Default, Main)

  static inline Ref<MainBottomUI> main;

  /// What the bar shows. A screen that covers another one saves this, changes the bar, and restores it when it closes.
  struct State {
    bool isActive = false;
    Type type = Type::Default;
    Callback<> leftBtnAction;
  };
  static State GetState() { return main ? main->state() : State(); }
  static void Restore(const State& state) { state.isActive ? Active(state.type, state.leftBtnAction) : InActive(); }

  /// Without `leftBtnAction` the left button acts as the back key. Depth -1 means the depth that the layout has set.
  static void Active(Type type = Type::Default, Callback<> leftBtnAction = {}, int depth = -1) {
    if (main) main->Show(type, std::move(leftBtnAction), depth);
  }
  static void InActive() {
    if (main) main->Hide();
  }
  static void RefreshClubInfo() {
    if (main) main->ShowClub();
  }
  /// Keeps the user on the current screen: the home button refuses to leave it, and the quick menu is hidden.
  static void SetBtnLock(bool isLock) {
    if (main) main->Lock(isLock);
  }
  /// Shows the quick menu if `isLock` is true, despite its name; otherwise hides it.
  static void SetQuickBtnLock(bool isLock) {
    if (main) main->ShowQuickMenu(isLock);
  }
  /// Shows the button of the quick menu, unless `QuickMenuBlockTBL` forbids it in this scene and sub-scene.
  static void CheckScene(SceneType sceneType, int subType) {
    if (main) main->ShowQuickButtonFor(sceneType, subType);
  }
  /// Shows the button that answers an invitation to a friendly match.
  static void OnActiveFriendButton(bool bActive) {
    if (main) main->ShowInvitation(bActive);
  }
  static void ApplySpacialShop(const Ptr<BannerSpacialData>& data) {
    if (main) main->ShowSale(data);
  }

 private:
  virtual State state() const = 0;
  virtual void Show(Type type, Callback<> leftBtnAction, int depth) = 0;
  virtual void Hide() = 0;
  virtual void ShowClub() = 0;
  virtual void Lock(bool isLocked) = 0;
  virtual void ShowQuickMenu(bool isShown) = 0;
  virtual void ShowQuickButtonFor(SceneType sceneType, int subType) = 0;
  virtual void ShowInvitation(bool isShown) = 0;
  virtual void ShowSale(const Ptr<BannerSpacialData>& data) = 0;
};
