#pragma once

#include "match/presentation/hosts/PlayScreen.h"
#include "modes/turnversus/tables/TurnVersusActivePointTBL.h"

class ClipPlayer;
class Label;
class ProgressBar;
namespace Unit {
class ItemUnitUI;
}

/// Appears between two batters if the last plays have earned points. It names each of these plays, and fills a gauge
/// towards the next item that the points win.
class GameTurnVersusTurnResultUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void OnEnter(StateType state) override;
  void OnExit(StateType state) override;

 private:
  /// In seconds: how long the points of one play count up, and how long the total stays.
  static constexpr float playOriSpeed = 1.3f, exitTime = 1;

  void Apply() override;
  Routine CountUp(std::vector<TurnVersusActivePoint> earned);
  /// Counts up to `sumValue`, and pauses at each item on the way.
  Routine Fill(float seconds);
  Routine OnGetRewardItem();
  Routine Close();
  static Routine Play(Ref<ClipPlayer> player, const char* clip);
  /// Skips the rest of the count.
  void JumpToTotal();
  /// Redraws the gauge. It reaches from the last item before `points` to the next one.
  void Refresh(int points);

  Ref<ProgressBar> progress_Gauge, progress_PreGauge;
  Ref<Label> label_TurnResult, label_CurPoint, label_MaxPoint;
  Ref<Unit::ItemUnitUI> rewardItem;
  Ref<ClipPlayer> animation_UI, animation_RewardItem;
  /// The points that the gauge shows, and those that it counts up to.
  float curValue = 0;
  int sumValue = 0;
};
