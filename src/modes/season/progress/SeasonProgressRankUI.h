#pragma once

#include "ui/screens/UIBase.h"

class SeasonPennantRaceProgressRankUI;
class SeasonPostSeasonProgressRankUI;

/// The first tab of the progress box: the standings, and after the pennant race the bracket.
class SeasonProgressRankUI : public UIBase {
 public:
  void Apply();

 private:
  Ref<SeasonPennantRaceProgressRankUI> ProgressRankUI;
  Ref<SeasonPostSeasonProgressRankUI> ProgressPostRankUI;
};
