#pragma once

#include "league/VersusTypes.h"
#include "ui/boxes/PopupUI.h"

class Label;
class VersusRewardBandUI;
struct VersusInfo;
namespace Unit {
class ScrollViewUI;
}

/// One line of the box: the user's place in one ranking at the end of the week, and the reward for it.
class VersusWeeklyRewardListItem : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(Versus::eRankKind kind, const VersusInfo& vsInfo);

 private:
  Ref<Label> label_Title, label_Achievement, label_RewardEmpty;
  Ref<VersusRewardBandUI> uiReward;
};

/// Where the user stood at the end of a week, and what that earned. Closing it shows the class in which their points
/// put them for the new week.
class VersusWeeklyRewardBoxUI : public PopupUI {
 public:
  /// Opens nothing for a mode without a finished week.
  static void Open(VersusInfo& vsInfo);

  void Describe(Fields& f) override;

 private:
  void ShowRewards();
  void ShowTrophies();
  void OnClose() override;

  Ref<Unit::ScrollViewUI> uiRewards, uiTrophies;
  Ref<Label> label_RewardEmpty, label_TrophyEmpty, label_Mode;
  /// Indexed by `eRankKind`.
  std::vector<Ref<VersusWeeklyRewardListItem>> uiLines;
  const VersusInfo* curInfo = nullptr;
};
