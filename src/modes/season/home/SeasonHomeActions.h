#pragma once

/// What the buttons of the season's home ask of its sub-scene.
struct SeasonHomeActions {
  /// The cards, and the unique id of the item to spend on them.
  using Recovery = Callback<std::vector<int>, int>;

  Callback<> onMatchStart, onSeasonExit, onSeasonProgressInfo, onSeasonActionPoint;
  Callback<int> onRosterChange;
  Recovery onRecoveryCondition, onRecoveryStamina;
};
