#pragma once

#include "ui/boxes/PopupUI.h"

class Label;
class SeasonRewardInfoUI;

/// Asks whether to start a season at a level of difficulty, and says how the user's team measures up to it.
class SeasonCreateConfirmBoxUI : public PopupUI {
 public:
  static Ref<SeasonCreateConfirmBoxUI> Open(int level, Callback<> onOk);
  static StringId Recommendation(int teamPower, int recommendTeamPower);

  void Describe(Fields& f) override;

 private:
  void Apply(int level);

  Ref<Label> label_LevelName, label_GameCountValue, label_RecommendNoti;
  Ref<SeasonRewardInfoUI> uiRewardInfo;
};
