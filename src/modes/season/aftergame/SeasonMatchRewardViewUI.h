/*
 * Declares the reward page, whose Apply spreads one game's reward and the cleared season missions
 * over a fixed set of rows.
 */
#pragma once

#include "ui/screens/UIBase.h"

class MatchRewardViewFrameUI;
class SeasonEventNoticeUI;
class SeasonManager;
namespace Match {
class GameReward;
}
namespace Season {
class MissionManager;
}

/// The last page after a game: everything that the user has earned in it.
class SeasonMatchRewardViewUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const SeasonManager& seasonMgr);

 private:
  void SetRewardInfo(const Match::GameReward& reward);
  // This and SetMatchMissionRewardInfo are alternatives that write to the same row; Apply chooses
  // by whether the game is an all-star game.
  void SetAllStarGameRewardInfo(const Match::GameReward& reward);
  void SetMatchMissionRewardInfo(const Match::GameReward& reward);
  void SetSeasonMissionRewardInfo(const Season::MissionManager& missionMgr);

  // These are bound through Describe and used without a null check, so the layout must provide
  // each of them.
  Ref<MatchRewardViewFrameUI> uiRewardResult, uiRewardMatch, uiRewardMVP, uiRewardMyPlayerGrow, uiRewardActionPoint,
      uiRewardMatchMission, uiRewardSeasonMission, uiRewardTrainingPoint;
  Ref<SeasonEventNoticeUI> uiEvent;
};
