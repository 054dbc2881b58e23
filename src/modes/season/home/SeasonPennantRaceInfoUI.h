#pragma once

#include "ui/screens/UIBase.h"

class Label;
class ProgressBar;
class SeasonTeamRankUI;

/// The pennant race on the home: the club's place and record, how far the season has come, and its division's table.
class SeasonPennantRaceInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply();

 private:
  Ref<SeasonTeamRankUI> uiMainTeamRank;
  Ref<Label> label_RankInfo, label_MatchRecordInfo, label_LevelInfo, label_MatchCountMax;
  Ref<ProgressBar> uiProgressBar;
};
