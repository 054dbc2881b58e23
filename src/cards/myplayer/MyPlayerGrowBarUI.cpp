/*
 * Shows one `GrowthStep` as a row of a list: a pitch's name as a heading, or a stat with its
 * value, growth, price and two bars. `Apply` sets the visible parts each time, so the same row can
 * change from one form to the other.
 */
#include "cards/myplayer/MyPlayerGrowBarUI.h"

#include "app/text/TextUtility.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/utility/StatUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ProgressBar.h"
#include "league/GameGlobal.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Legend/MyPlayer/MyPlayerGrowBarUI", MyPlayerGrowBarUI)

void MyPlayerGrowBarUI::Describe(Fields& f) {
  FIELDS(go_SubTitle, go_Stat, go_SelectBox, label_SubTitle, label_Kind, label_Value, label_AddValue, label_Point,
         progress_MyAbility, progress_AddAbility);
  METHOD(OnClickSelectBox);
}

void MyPlayerGrowBarUI::Apply(const GrowthStep& step, bool isSelected) {
  using namespace Manage::Utility;
  constexpr int kGrown = 940620, kNone = 940628;
  UIUtil::SetActive(go_SubTitle, step.isHeading());
  UIUtil::SetActive(go_Stat, !step.isHeading());
  UIUtil::SetActive(go_SelectBox, isSelected);
  // A heading has no stat, so nothing below applies to it.
  if (step.isHeading()) return void(UIUtil::SetLabel(label_SubTitle, GetPitchTypeString(step.pitchID)));
  // As a `float`, it keeps the divisions below from being cut to whole numbers.
  float most = GameGlobal::maxStatusLimit();
  UIUtil::SetLabel(label_Kind, GetAddStatName(step.stat));
  UIUtil::SetLabel(label_Value, std::to_string(step.value));
  UIUtil::SetLabel(label_AddValue, step.grown > 0 ? GetStringFormat(kGrown, step.grown) : "");
  UIUtil::SetLabel(label_Point, step.needPoint > 0 ? GetMoneyText(step.needPoint) : GetString(kNone));
  UIUtil::SetProgressBar(progress_MyAbility, step.value / most);
  // Takes the sum, so that this bar ends beyond the first by the growth: with a limit of 120,
  // value 60 and growth 12 give 0.5 and 0.6.
  UIUtil::SetProgressBar(progress_AddAbility, (step.value + step.grown) / most);
}
