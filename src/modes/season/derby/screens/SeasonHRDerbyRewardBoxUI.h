#pragma once

#include "ui/boxes/PopupUI.h"

class MatchRewardViewFrameUI;
namespace Unit {
class ScrollViewUI;
}

/// The derby's rewards at the season's level: for each place, and for the number of home runs.
class SeasonHRDerbyRewardBoxUI : public PopupUI {
 public:
  static void Open();

  void Describe(Fields& f) override;

 private:
  void Apply(int level);

  /// The winner's reward comes first.
  std::vector<Ref<MatchRewardViewFrameUI>> frame_rewards;
  Ref<Unit::ScrollViewUI> sv_slots;
};
