#pragma once

#include "match/presentation/hosts/PlayScreen.h"
#include "ui/screens/UIManager.h"

class GameOptionUI;
class MatchGameMenuUI;
class MatchPausePopupUI;

/// Holds play screens that belong together. While it is shown, it tells them of each state of the match that begins or
/// ends, such as the choice of a pitch.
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
  /// Finds the layout's child of that name, if there is one. The children are told of the match's states in the order
  /// in which they are loaded, and of the back key in the order of their slots.
  template <class T = PlayScreen, class Slot>
  Ref<T> LoadUI(Slot slot, const char* name) {
    Ref<T> child = AddByFind<T>(ToInt(slot), name);
    if (child) stateUIs.Add(child);
    return child;
  }
  /// Connects the pause popup. It opens when the user taps the menu's time button or presses the back key, and when the
  /// app goes to the background. From it the user can open the options.
  void OfferPause(MatchGameMenuUI& menu, MatchPausePopupUI& popup, GameOptionUI& options);

 private:
  // For the buttons of its layout.
  void OnClickOKSound();
  void OnClickCancelSound();
  void OnSelectSound();
  void OnTimeSound();

  Match::GameStateUI stateUIs;
};
