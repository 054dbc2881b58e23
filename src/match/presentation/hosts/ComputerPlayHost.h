#pragma once

#include "match/presentation/hosts/PlayScreenHost.h"

class GameOptionUI;
class GameSimulLineupUI;
class GameSimulMenuUI;
class MatchGameMenuUI;
class MatchPausePopupUI;

/// What the two views of a match that the computer plays have in common: their menus, and when they are shown.
class ComputerPlayHost : public PlayScreenHost {
 protected:
  bool IsShownIn(StateType state) const override;
  /// Connects the menus with their screens; the last step of `Init`.
  void ConnectMenus();
  virtual void OnLineup();

  Ref<MatchGameMenuUI> gameMenuUI;
  Ref<GameSimulMenuUI> simulMenuUI;
  Ref<GameSimulLineupUI> lineupUI;
  Ref<MatchPausePopupUI> pausePopupUI;
  Ref<GameOptionUI> optionUI;
};
