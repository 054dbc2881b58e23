#pragma once

#include "match/presentation/hosts/PlayScreen.h"
#include "ui/screens/UIManager.h"

class GameOptionUI;
class MatchGameMenuUI;
class MatchPausePopupUI;

/// Holds play screens that belong together and, while it is shown, passes the match's states on to them.
class PlayScreenHost : public UIManager, public Match::IGameStateUI {
 public:
  using StateType = Match::StateType;

  void Describe(Fields& f) override;
  void Clear() override;

  bool isActive() const final { return UIManager::isActive(); }
  void OnEnter(StateType state) override;
  void OnUpdate(StateType state) override { stateUIs.OnUpdate(state); }
  void OnExit(StateType state) override { stateUIs.OnExit(state); }

 protected:
  using UIManager::OnUpdate;

  static Match::GameManager& gameMgr();

  virtual bool IsShownIn(StateType state) const = 0;
  /// Makes room for the screens; the first step of `Init`.
  template <class Slot>
  void MakeSlots(Slot count) {
    NewBases(ToInt(count));
    UIManager::Init();
  }
  /// Takes the layout's child of that name, if there is one. Children get the states in the order in which they are
  /// loaded, and the back key in the order of their slots.
  template <class T = PlayScreen, class Slot>
  Ref<T> LoadUI(Slot slot, const char* name) {
    Ref<T> child = AddByFind<T>(ToInt(slot), name);
    if (child) stateUIs.Add(child);
    return child;
  }
  /// Makes the menu's time button, and any pause from outside, open the popup, and the popup open the options.
  void OfferPause(MatchGameMenuUI& menu, MatchPausePopupUI& popup, GameOptionUI& options);

 private:
  // For the buttons of its layout.
  void OnClickOKSound();
  void OnClickCancelSound();
  void OnSelectSound();
  void OnTimeSound();

  Match::GameStateUI stateUIs;
};
