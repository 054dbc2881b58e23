#pragma once

#include "social/club/ClubBase.h"
#include "ui/boxes/PopupUI.h"
#include "ui/screens/UIBase.h"

class ClubBoxBaseFrameUI;

/// Founds a club, or changes the user's own. Its panels edit a copy, which only the server's answer makes real.
class ClubCreateBoxUI : public PopupUI {
 public:
  NESTED_ENUM(State, int, CreateMain, SetupMain, Nation, Emblem, BackSkin, Result, Max)

  /// One of its panels.
  class IState : public UIBase {
   public:
    virtual void OnEnter(ClubBoxBaseFrameUI& boxUI, const Club::ClubBase& club) = 0;
    virtual void OnExit(Club::ClubBase& /*club*/) {}
    /// OK was pressed: the user's choices go into the copy.
    virtual void Adjust(Club::ClubBase& /*club*/) {}
  };

  static constexpr int kLongestName = 16, kLongestDescription = 60;

  /// `state` is one of the first two.
  static Ref<ClubCreateBoxUI> Open(Club::ClubBase club, State state);
  // These act on a box that is open.
  static void Change(State state);
  static void Close();

  void Describe(Fields& f) override;
  void Init() override;

  void OnOK();
  void OnCancel();
  void OnClose() override;

 private:
  void ChangeState(State state);
  /// True, or he has been told what is wrong.
  bool CheckEntries();
  bool CheckMoney(int64_t cash, int64_t gold, StringId question) const;
  void CheckCreateClub();
  void CheckSetup();

  Ref<ClubBoxBaseFrameUI> uiBoxFrame;
  /// By `State`.
  std::vector<Ref<IState>> stateMachine;
  Club::ClubBase club;
  State curState = State::Max, mainState = State::CreateMain;
};
