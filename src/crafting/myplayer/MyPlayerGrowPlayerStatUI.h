#pragma once

#include "ui/screens/UIBase.h"

class MyPlayerBase;
class ScrollView;
class WrapContent;
struct GrowthStep;

/// What a user-created player can grow with play points: his stats or his pitches, one of which may be selected.
class MyPlayerGrowPlayerStatUI : public UIBase {
 public:
  NESTED_ENUM(PlayerStat, int, None, P_Control, P_Movement, P_Power, P_Speed, P_Stamina, P_Spirits, P_Recovery,
              B_LContact, B_RContact, B_Power, B_Eye, B_Speed, B_Defense, B_Throw, Max)

  MyPlayerGrowPlayerStatUI();
  ~MyPlayerGrowPlayerStatUI();

  void Describe(Fields& f) override;
  void Init() override;
  /// From the top, with nothing selected.
  void Apply(std::vector<GrowthStep> newSteps);
  /// The same list with other figures.
  void Refresh(std::vector<GrowthStep> newSteps);
  /// Null for none.
  const GrowthStep* selected() const;

  Callback<> onclickSelect;

 private:
  void FillRow(Object& row, int wrapIndex, int index);

  Ref<ScrollView> uiScrollView;
  Ref<WrapContent> uiWrapContent;
  std::vector<GrowthStep> steps;
  std::unique_ptr<GrowthStep> selection;
};
