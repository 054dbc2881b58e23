#pragma once

#include "ui/screens/UIBase.h"

class Label;
class RewardRowUI;
class SeasonPostSeasonProgressInfoUI;
class SeasonResultPostSeasonTournamentUI;

/// The post-season's tab of the progress box: the bracket, the user's way through it, and what the title is worth.
class SeasonPostSeasonProgressRankUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply();

 private:
  Ref<SeasonResultPostSeasonTournamentUI> tournamentUI;
  Ref<SeasonPostSeasonProgressInfoUI> uiProgress;
  Ref<Label> label_mySeries;
  Ref<RewardRowUI> uxRewardItems;
};
