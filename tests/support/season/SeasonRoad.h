#pragma once

#include "modes/season/SeasonManager.h"
#include "modes/season/scene/SeasonScene.h"
#include "tests/support/Road.h"

namespace StandIn {
struct RunningSeason;
}

/// A signed-in user who works the season's screens by hand.
class SeasonRoad : public Road {
 protected:
  using SubScene = SeasonSubScene::Type;

  SeasonRoad();

  /// From the main menu or the lobby, through its tile.
  void EnterSeason();
  /// From the main menu to the home of a new season.
  void StartSeason(int level = 1);
  /// From the home; `way` is the tab of the box that asks how to play.
  void StartGame(std::string_view way);
  /// From the home to the home of the next round.
  void QuickPlay();
  /// Until that sub-scene is there and takes taps.
  void UntilIn(SubScene subScene);
  /// Waits for a popup that opens in this tap.
  void Open(const std::string& button);

  static constexpr std::string_view kByHand = "uiToggle.0", kWatched = "uiToggle.3", kQuick = "uiToggle.4";
  static bool IsIn(SubScene subScene) { return SeasonScene::Current() && SeasonScene::Current()->IsIn(subScene); }
  /// What the stand-in keeps.
  StandIn::RunningSeason& kept();

  SeasonManager& season = SeasonManager::Inst();
};
