#pragma once

/// What the buttons of the season's home screen ask of its sub-scene.
struct SeasonHomeActions {
  /// Called with the cards' unique ids, and that of the item to spend on them.
  using Recovery = Callback<std::vector<int>, int>;

  Callback<> onMatchStart, onSeasonExit, onSeasonProgressInfo, onSeasonActionPoint;
  Callback<int> onRosterChange;
  Recovery onRecoveryCondition, onRecoveryStamina;
};
