#pragma once

/// Callbacks from the buttons of the season's home screen.
struct SeasonHomeActions {
  /// Called with the cards' unique ids, and that of the item to spend on them.
  using Recovery = Callback<std::vector<int>, int>;

  Callback<> onMatchStart, onSeasonExit, onSeasonProgressInfo, onSeasonActionPoint;
  Callback<int> onRosterChange;
  Recovery onRecoveryCondition, onRecoveryStamina;
};
