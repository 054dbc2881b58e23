#pragma once

#include "ui/screens/UIBase.h"

class RewardRowUI;
struct SeasonInfo;

/// Asks whether to give the season up, and shows the rewards that the user's action points have reached; certain plays
/// earn such points. It is a box of its own, or a page of the progress box.
class SeasonInitUI : public UIBase {
 public:
  static Ref<SeasonInitUI> Open(const SeasonInfo& sInfo);

  void Describe(Fields& f) override;
  bool Shuts() override;
  void Apply(const SeasonInfo& sInfo);

  /// `onSeasonInit` is called after a yes; the box then stays open, because the screen behind it asks once more.
  Callback<> onSeasonInit, onCancel;

 private:
  void OnOk();
  void OnCancel();

  Ref<RewardRowUI> uxRewardItems;
};
