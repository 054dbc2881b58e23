#pragma once

#include "cards/myplayer/GrowthStep.h"
#include "ui/screens/UIBase.h"

class Label;
class ProgressBar;

/// A row of the growth list: a stat with its growth and the price of the next step; or the name of a pitch.
class MyPlayerGrowBarUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const GrowthStep& step, bool isSelected);

  Callback<> onclickSelect;

 private:
  void OnClickSelectBox() { onclickSelect(); }

  Ref<Object> go_SubTitle, go_Stat, go_SelectBox;
  Ref<Label> label_SubTitle, label_Kind, label_Value, label_AddValue, label_Point;
  Ref<ProgressBar> progress_MyAbility, progress_AddAbility;
};
