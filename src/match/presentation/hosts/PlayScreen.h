#pragma once

#include "engine/scene/FieldList.h"
#include "match/core/GameStateUI.h"
#include "ui/screens/UIBase.h"

namespace Match {

class GameManager;

/// True from `first` to `last`, including both.
constexpr bool IsBetween(StateType state, StateType first, StateType last) { return state >= first && state <= last; }
/// True from the pitcher's entrance until the runs are counted, and while somebody is replaced.
constexpr bool IsDuringHalf(StateType state) {
  return IsBetween(state, StateType::PitcherAdmission, StateType::Score) || state == StateType::ChangePlayer;
}

}  // namespace Match

/// A panel or a group of controls of a running match. Whenever the match enters a new state, such as the choice of a
/// pitch, the panel is either filled in and shown, or hidden.
class PlayScreen : public UIBase, public Match::IGameStateUI {
 public:
  using StateType = Match::StateType;

  bool isActive() const final { return UIBase::isActive(); }
  void OnEnter(StateType state) override;
  void OnUpdate(StateType) override {}
  void OnExit(StateType) override {}

 protected:
  using UIBase::OnUpdate;

  static Match::GameManager& gameMgr();
  /// True once the umpire has called the third out. The play goes on for a moment, but no order can change it any more.
  static bool isThirdOutCalled();

  virtual bool IsShownIn(StateType) const { return false; }
  virtual void Apply() {}
};
