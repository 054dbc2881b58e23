#pragma once

#include "ui/screens/UIBase.h"

class RewardRowUI;
struct SeasonInfo;

/// Asks whether to give the season up, and shows what its action points have earned. A box, or a page of another box.
class SeasonInitUI : public UIBase {
 public:
  static Ref<SeasonInitUI> Open(const SeasonInfo& sInfo);

  void Describe(Fields& f) override;
  bool Shuts() override;
  void Apply(const SeasonInfo& sInfo);

  /// After a yes this stays open, because its opener asks once more.
  Callback<> onSeasonInit, onCancel;

 private:
  void OnOk();
  void OnCancel();

  Ref<RewardRowUI> uxRewardItems;
};
