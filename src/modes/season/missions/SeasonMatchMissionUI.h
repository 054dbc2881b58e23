#pragma once

#include "modes/season/missions/MissionTarget.h"
#include "ui/screens/UIBase.h"

class Label;

/// The mission of the next game, in a strip.
class SeasonMatchMissionUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Season::MatchMission& info);

 private:
  Ref<Label> label_MissionCount, label_MissionDesc, label_RewardValue;
  MissionTarget target;
};
