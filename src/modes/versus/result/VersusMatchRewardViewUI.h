#pragma once

#include "ui/screens/UIBase.h"

class Label;
class MatchRewardRecordMissionUI;
class MatchRewardViewFrameUI;
class VersusManager;
namespace Match {
class GameReward;
}

/// All that a ranked match has earned, and how far it has brought the record mission.
class VersusMatchRewardViewUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply(VersusManager& versusMgr);

 private:
  void SetRewardInfo(const Match::GameReward& reward);
  void SetEventBadge();

  Ref<MatchRewardViewFrameUI> uiRewardResult, uiRewardMatch, uiRewardAdd, uiRewardPick, uiRewardTraining,
      uiRewardPlayPoint;
  Ref<MatchRewardRecordMissionUI> uiRewardRecordMission;
  Ref<Object> go_Event;
  Ref<Label> label_EventDesc;
};
