#pragma once

#include "match/core/GameStateUI.h"
#include "ui/screens/UIBase.h"

/// A screen that stands in the stadium and follows the state of the match.
class StadiumScreen : public UIBase, public Match::IGameStateUI {
 public:
  bool isActive() const final { return UIBase::isActive(); }
  void OnEnter(Match::StateType) override { SetActive(true); }
  void OnUpdate(Match::StateType) override {}
  void OnExit(Match::StateType) override {}

 protected:
  using UIBase::OnUpdate;
};
