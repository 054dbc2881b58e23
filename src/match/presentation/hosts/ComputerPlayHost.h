#pragma once

#include "match/presentation/hosts/PlayScreenHost.h"

class GameOptionUI;
class GameSimulLineupUI;
class GameSimulMenuUI;
class MatchGameMenuUI;
class MatchPausePopupUI;

/// The screens of a match that the computer plays. `MatchRelayPlayUI` and `MatchSimulPlayUI` have the same menus, and
/// are shown by the same rule.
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
