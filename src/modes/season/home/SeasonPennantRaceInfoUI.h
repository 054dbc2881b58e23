#pragma once

#include "ui/screens/UIBase.h"

class Label;
class ProgressBar;
class SeasonTeamRankUI;

/// The pennant race on the home screen: the club's place and record, the season's progress and the division's table.
class SeasonPennantRaceInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply();

 private:
  Ref<SeasonTeamRankUI> uiMainTeamRank;
  Ref<Label> label_RankInfo, label_MatchRecordInfo, label_LevelInfo, label_MatchCountMax;
  Ref<ProgressBar> uiProgressBar;
};
