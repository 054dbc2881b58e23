#pragma once

namespace Homerun {
GAME_ENUM(HomerunState, int, Main, Start, Playing, Result)
}

/// Where the user stands in the home run mode, across scene loads.
// Partial: only what the login, the main menu and the card screens need.
class HomerunManager : public Singleton<HomerunManager> {
 public:
  void Initialize() { sceneState = Homerun::HomerunState::Main; }

  Homerun::HomerunState sceneState = Homerun::HomerunState::Main;
};
