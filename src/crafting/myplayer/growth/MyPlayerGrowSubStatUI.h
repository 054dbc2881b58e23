#pragma once

#include "cards/PlayerBase.h"
#include "ui/screens/UIBase.h"

class Label;
class ScrollView;
class WrapContent;

/// A fielder's grade at one of his positions, and what he needs for the next grade: a number of lessons, which are
/// items.
struct PositionStep {
  static std::vector<PositionStep> Of(const PlayerBase& card);

  PlayerPosition position = PlayerPosition::None;
  std::string grade;
  /// Empty if he has the highest grade.
  std::string nextRank;
  int itemId = -1, itemCount = 0;
};

/// A row with one of the fielder's positions.
class GrowPositionStatUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const PositionStep& step, bool isSelected);

  Callback<> onClick;

 private:
  void OnClickSelect() { onClick(); }

  Ref<Label> label_Position, label_Skill, label_UpgradeSkill, label_NeedItemCount;
  Ref<Object> go_SelectBox, go_UpgradeSkill;
};

/// The positions of a fielder. The user can select one of them.
class MyPlayerGrowSubStatUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply(const PlayerBase& card);
  void Refresh(const PlayerBase& card);
  /// Null if no position is selected.
  const PositionStep* selected() const;

  Callback<> onClick_Pos;

 private:
  void FillRow(Object& row, int wrapIndex, int index);

  Ref<ScrollView> uiScrollView;
  Ref<WrapContent> uiWrapContent;
  std::vector<PositionStep> steps;
  PlayerPosition selection = PlayerPosition::None;
};
