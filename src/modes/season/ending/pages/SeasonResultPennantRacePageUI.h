#pragma once

#include "modes/season/ending/pages/SeasonResultPageUI.h"

class Label;
class RewardRowUI;
class SeasonTeamRankUI;

/// The final standings of the user's division, and what the club's place has earned.
class SeasonResultPennantRacePageUI : public SeasonResultPageUI {
 public:
  void Describe(Fields& f) override;
  void ApplyResult();

 private:
  Ref<SeasonTeamRankUI> uiTeamRankList;
  Ref<Label> label_UserRank, label_PostSeasonDesc;
  Ref<RewardRowUI> uxRewardItems;
  /// Only shown for first place.
  Ref<Object> go_Pennant;
};
