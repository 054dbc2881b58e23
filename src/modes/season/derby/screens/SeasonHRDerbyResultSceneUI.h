#pragma once

#include "ui/screens/UIBase.h"

class Label;
class MatchRewardViewFrameUI;
class MatchTopTitleUI;
class SeasonManager;

/// The page of the derby's rewards.
class SeasonHRDerbyResultSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const SeasonManager& sMgr);

  Callback<> onAction;

 private:
  Ref<MatchTopTitleUI> uiTitle;
  Ref<Label> label_count;
  Ref<MatchRewardViewFrameUI> frame_result, frame_count;
};
