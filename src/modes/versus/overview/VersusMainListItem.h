#pragma once

#include "modes/versus/widgets/RankGradeIconUI.h"
#include "ui/screens/UIBase.h"

class Button;
class ClassBarUI;
class VersusRosterUI;
class VersusRuleUI;
struct VersusInfo;

/// One ranked mode in the overview: the user's class, results and choices, and the button that starts a match.
class VersusMainListItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(VersusInfo& vsInfo);

  Callback<VersusInfo&> onHistory, onMatchJoin, onPrevResult;

 private:
  void ApplyClass(const VersusInfo& vsInfo);
  void Click(const Callback<VersusInfo&>& action);
  void OnClick_History() { Click(onHistory); }
  void OnClick_MatchJoin() { Click(onMatchJoin); }
  void OnClick_PrevResult() { Click(onPrevResult); }

  Ref<Label> label_TitleName, label_MatchRecord, label_TopRank;
  Ref<Sprite> sprite_ModeType;
  RankGradeIconUI uiGrade;
  Ref<ClassBarUI> go_RankingPointGroup;
  Ref<Object> go_InningTypeGroup;
  Ref<VersusRuleUI> go_RuleTypeGroup;
  Ref<VersusRosterUI> uiRoster;
  Ref<Button> button_MatchJoin, button_PrevResult;
  VersusInfo* currVsInfo = nullptr;
};
