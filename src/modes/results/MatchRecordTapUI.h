#pragma once

#include "ui/screens/UIBase.h"

class Toggle;

/// The three tabs of a match's record.
class MatchRecordTapUI : public UIBase {
 public:
  NESTED_ENUM(Tap, int, None = -1, Match, Pitcher, Batter)

  void Describe(Fields& f) override;
  /// Selects a tab without calling `onClickTap`.
  void Apply(Tap type);

  Callback<Tap> onClickTap;
  Tap currTap = Tap::None;

 private:
  void OnClickMatchRecord() { OnChangeTap(Tap::Match); }
  void OnClickPitcherRecord() { OnChangeTap(Tap::Pitcher); }
  void OnClickBatterRecord() { OnChangeTap(Tap::Batter); }
  void OnChangeTap(Tap type);

  std::vector<Ref<Toggle>> uiToggle;
};
