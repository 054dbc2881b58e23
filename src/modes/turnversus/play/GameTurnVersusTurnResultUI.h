#pragma once

#include "match/presentation/hosts/PlayScreen.h"
#include "modes/turnversus/tables/TurnVersusActivePointTBL.h"

class ClipPlayer;
class Label;
class ProgressBar;
namespace Unit {
class ItemUnitUI;
}

/// As a batter steps in, names what the last one has earned and fills a gauge towards the next item of the match.
class GameTurnVersusTurnResultUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void OnEnter(StateType state) override;
  void OnExit(StateType state) override;

 private:
  /// In seconds: the count of all the points of a play, and the rest after it.
  static constexpr float playOriSpeed = 1.3f, exitTime = 1;

  void Apply() override;
  Routine CountUp(std::vector<TurnVersusActivePoint> earned);
  /// Up to `sumValue`, with a halt at each item on the way.
  Routine Fill(float seconds);
  Routine OnGetRewardItem();
  Routine Close();
  static Routine Play(Ref<ClipPlayer> player, const char* clip);
  /// Gives up what is left of the count.
  void JumpToTotal();
  /// Between the items that lie around these points.
  void Refresh(int points);

  Ref<ProgressBar> progress_Gauge, progress_PreGauge;
  Ref<Label> label_TurnResult, label_CurPoint, label_MaxPoint;
  Ref<Unit::ItemUnitUI> rewardItem;
  Ref<ClipPlayer> animation_UI, animation_RewardItem;
  /// What the gauge shows, and where it is going.
  float curValue = 0;
  int sumValue = 0;
};
