#pragma once

#include "ui/screens/UIBase.h"

class Label;
class UserVsRankInfo;

/// A user's versus record as a table: points, wins, losses, draws, rate, best streak and last rank. One column is for
/// the matches played by hand, the other for the simulated ones.
class VersusRateRecordsInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows zeros for null.
  void Apply(const UserVsRankInfo* userVsRank);

 private:
  std::vector<Ref<Label>> uiActionRateInfos, uiSimulRateInfos;
};
