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

  /// The screens that go with a play module; empty for no module.
  Ptr<Match::ModuleUI> CreateModuleUI(Match::PlayModuleType type);
  /// Shows a screen, made on first use, and lets it follow the states.
  void Open(MatchScreen screen);
  /// Destroys one of the stadium's screens.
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
