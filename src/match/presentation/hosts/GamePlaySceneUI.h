#pragma once

#include "match/core/GameStateUI.h"
#include "ui/screens/UIManager.h"

namespace Match {
class ModuleUI;
}

GAME_ENUM(MatchScreen, int, GamePlay, ActionPlay, RelayPlay, VersusPlay, Batter, Runner, Pitcher, Defender,
          TurnVersusPlay, HRModePlay, HRDerbyPlay, StadiumDisplay, StadiumTime, StadiumHR, Max)

/// Holds the screens of a match and passes its states on to them.
class GamePlaySceneUI : public UIManager, public Match::IGameStateUI {
 public:
  void Init() override;
  void Clear() override;

  /// Creates the screens for this way to play, such as by hand or watched; null if there are none.
  Ptr<Match::ModuleUI> CreateModuleUI(Match::PlayModuleType type);
  /// Shows a screen, which is created on first use, and from then on passes the states of the match on to it.
  void Open(MatchScreen screen);
  /// Destroys a screen that hangs in the stadium, such as its clock.
  void Close(MatchScreen screen);
  template <class T>
  Ref<T> Get(MatchScreen screen) const {
    return At<T>(ToInt(screen));
  }

  bool isActive() const final { return UIManager::isActive(); }
  void OnEnter(Match::StateType state) override { gameStateUI.OnEnter(state); }
  using UIManager::OnUpdate;
  void OnUpdate(Match::StateType state) override { gameStateUI.OnUpdate(state); }
  void OnExit(Match::StateType state) override { gameStateUI.OnExit(state); }

  Match::GameStateUI gameStateUI;

 private:
  Ref<UIBase> OpenInStadium(MatchScreen screen);
};
