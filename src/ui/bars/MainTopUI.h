#pragma once

#include "ui/screens/UIBase.h"

/// The bar above every lobby screen: the back button, the titles and the user's money. Screens use the static
/// functions, which do nothing if there is no bar. `MainTopBar` is the bar itself.
class MainTopUI : public UIBase {
 public:
  static inline Ref<MainTopUI> main;

  /// What the bar shows. A screen that covers another one saves this, changes the bar, and restores it when it closes.
  struct State {
    bool isActive = false;
    std::string mainTitle, subTitle;
    Callback<> onBackBtn;
  };
  static State GetState() { return main ? main->state() : State(); }
  static void Restore(const State& state) { Active(state.isActive, state.mainTitle, state.subTitle, state.onBackBtn); }

  /// Without `onBackBtn` the back button acts as the back key. Depth -1 means the depth that the layout has set.
  static void Active(bool bActive, const Text& mainTitle = {}, const Text& subTitle = {}, Callback<> onBackBtn = {},
                     int depth = -1) {
    if (main) main->Show({bActive, mainTitle.str(), subTitle.str(), std::move(onBackBtn)}, depth);
  }
  static void RefreshTitle(const Text& mainTitle, const Text& subTitle) {
    if (main) main->ShowTitle(mainTitle.str(), subTitle.str());
  }
  static void RefreshMyMoney() {
    if (main) main->ShowMoney();
    onMoneyRefreshed();
  }
  /// Called whenever the money is refreshed, for a scene that shows it in a place of its own.
  static inline Callback<> onMoneyRefreshed;
  static void RefreshRecruitTicket() { Refresh(Counter::RecruitTicket); }
  static void RefreshPotentialItem() { Refresh(Counter::PotentialItem); }
  static void RefreshStatTransferItem() { Refresh(Counter::StatTransferItem); }
  static void SetGuideButton(bool bActive) {
    if (main && main->isActive()) main->ShowGuideButton(bActive);
  }
  /// Shows the guide button if this sub-scene has a guide, and opens the guide if the user has not read it yet.
  static void SetGuideButton(int mainScene, int subScene) {
    if (main && main->isActive()) main->ShowGuideButton(main->OpenUnreadGuide(mainScene, subScene));
  }
  static void SetTopRightGroup(bool bActive) {
    if (main) main->ShowTopRightGroup(bActive);
  }
  /// Blocks the bar's buttons until the next `Active`.
  static void SetBtnLock(bool isOn) {
    if (main) main->Lock(isOn);
  }

 protected:
  enum class Counter { RecruitTicket, PotentialItem, StatTransferItem };

 private:
  static void Refresh(Counter counter) {
    if (main) main->ShowCount(counter);
  }

  virtual State state() const = 0;
  virtual void Show(State state, int depth) = 0;
  virtual void ShowTitle(const std::string& mainTitle, const std::string& subTitle) = 0;
  virtual void ShowMoney() = 0;
  virtual void ShowCount(Counter counter) = 0;
  /// Opens the sub-scene's guide if the user has not read it yet. True if the sub-scene has a guide.
  virtual bool OpenUnreadGuide(int mainScene, int subScene) = 0;
  virtual void ShowGuideButton(bool isShown) = 0;
  virtual void ShowTopRightGroup(bool isShown) = 0;
  virtual void Lock(bool isLocked) = 0;
};
