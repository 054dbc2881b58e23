#pragma once

#include "ui/screens/UIBase.h"

class MyPlayerBase;
class ScrollView;
class WrapContent;
struct GrowthStep;

/// The stats or the pitches of a user-created player. They can be raised for play points, which he earns in matches.
/// The user can select one of them.
class MyPlayerGrowPlayerStatUI : public UIBase {
 public:
  NESTED_ENUM(PlayerStat, int, None, P_Control, P_Movement, P_Power, P_Speed, P_Stamina, P_Spirits, P_Recovery,
              B_LContact, B_RContact, B_Power, B_Eye, B_Speed, B_Defense, B_Throw, Max)

  MyPlayerGrowPlayerStatUI();
  ~MyPlayerGrowPlayerStatUI();

  void Describe(Fields& f) override;
  void Init() override;
  /// Shows the list from the top, with nothing selected.
  void Apply(std::vector<GrowthStep> newSteps);
  /// Shows the same list with new values; the selection stays.
  void Refresh(std::vector<GrowthStep> newSteps);
  /// Null if nothing is selected.
  const GrowthStep* selected() const;

  Callback<> onclickSelect;

 private:
  void FillRow(Object& row, int wrapIndex, int index);

  Ref<ScrollView> uiScrollView;
  Ref<WrapContent> uiWrapContent;
  std::vector<GrowthStep> steps;
  std::unique_ptr<GrowthStep> selection;
};
