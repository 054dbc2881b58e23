#pragma once

#include "modes/season/ending/pages/SeasonResultPageUI.h"

class Label;
class Picture;
class RewardRowUI;
class SeasonResultPostSeasonTournamentUI;

/// The finished bracket, how far the user came and what that has earned. For a champion it opens with a celebration.
class SeasonResultPostSeasonPageUI : public SeasonResultPageUI {
 public:
  void Describe(Fields& f) override;
  void ApplyResult();

 private:
  void Celebrate();
  void OnCelebrated();

  Ref<SeasonResultPostSeasonTournamentUI> uiTournamentInfo;
  Ref<Label> label_UserAwardRankDesc, label_RankResultDesc;
  Ref<RewardRowUI> uxRewardItems;

  Ref<Object> go_Celebration, go_Confetti;
  Ref<Picture> texture_Champion;
  Ref<Label> label_Champion;
};
