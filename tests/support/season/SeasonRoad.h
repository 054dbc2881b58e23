#pragma once

#include "modes/season/SeasonManager.h"
#include "modes/season/scene/SeasonScene.h"
#include "tests/support/Road.h"

namespace StandIn {
struct RunningSeason;
}

/// A signed-in user who plays a season through its screens.
class SeasonRoad : public Road {
 protected:
  using SubScene = SeasonSubScene::Type;

  SeasonRoad();

  /// Enters the season through its tile, from the main menu or the lobby.
  void EnterSeason();
  /// Starts a new season from the main menu, and ends at its home screen.
  void StartSeason(int level = 1);
  /// Starts a game from the home screen; `way` is the tab of the box that asks how to play.
  void StartGame(std::string_view way);
  /// Plays a quick game, from the home screen to that of the next round.
  void QuickPlay();
  /// Waits until this sub-scene is shown and takes taps.
  void UntilIn(SubScene subScene);
  /// Taps a button and waits for the popup that it opens.
  void Open(const std::string& button);

  static constexpr std::string_view kByHand = "uiToggle.0", kWatched = "uiToggle.3", kQuick = "uiToggle.4";
  static bool IsIn(SubScene subScene) { return SeasonScene::Current() && SeasonScene::Current()->IsIn(subScene); }
  /// The season as the stand-in stores it.
  StandIn::RunningSeason& kept();

  SeasonManager& season = SeasonManager::Inst();
};
