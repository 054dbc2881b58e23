#pragma once

#include "modes/season/ending/pages/SeasonResultPageUI.h"

class Label;
class RewardRowUI;
class SeasonManager;
class Sprite;

/// The season at a glance, and the reward for the action points that certain plays have earned in it.
class SeasonResultFinalPageUI : public SeasonResultPageUI {
 public:
  void Describe(Fields& f) override;
  void ApplyResult();

 private:
  void SetLevelInfo(const SeasonManager& season);
  void SetPennantRaceInfo(const SeasonManager& season);
  void SetPostSeasonInfo(const SeasonManager& season);

  Ref<Label> label_LevelMainValue, label_PennantRaceMainValue, label_PennantRaceSubValue, label_PostSeasonMainValue,
      label_PostSeasonSubValue, label_UserActionPointValue;
  Ref<Sprite> sprite_Level, sprite_Series;
  Ref<RewardRowUI> uxRewardItems;
  Ref<Object> go_Champion;
};
