#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class GameActionInningChangeUI;
class Label;
class RewardRowUI;
namespace TurnVersus {
struct MatchReward;
}
namespace Unit {
class TrophyUnitUI;
}

/// The screen after the half-inning that the user has just played: its runs, and what the server has paid for it.
class GameTurnVersusResultUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  /// Once opened, the screen stays while the match ends.
  void OnEnter(StateType state) override;
  void Open(const TurnVersus::MatchReward& reward);

 private:
  void SetHalf();
  void SetEarnings(const TurnVersus::MatchReward& reward);
  void SetPrizes(const TurnVersus::MatchReward& reward);

  Ref<GameActionInningChangeUI> item_InningInfo;
  Ref<Label> label_Title, label_Score, label_AddPoint, label_Reward, label_TrainingPoint, label_Event, label_Desc,
      label_NoTrophy;
  Ref<Object> go_EventGroup;
  Ref<RewardRowUI> uiItems;
  Ref<Unit::TrophyUnitUI> uiTrophyUnit;
};
