#pragma once

class Label;
class UserVsRankInfo;

/// A user's versus record as a table: points, wins, losses, draws, rate, best streak and last rank, for both modes.
// Partial: only what the view of another user's lineup shows.
struct VersusRateRecordsInfoUI {
  void Describe(Fields& f);
  /// Null shows zeros.
  void Apply(const UserVsRankInfo* userVsRank);

  std::vector<Ref<Label>> uiActionRateInfos, uiSimulRateInfos;
};
