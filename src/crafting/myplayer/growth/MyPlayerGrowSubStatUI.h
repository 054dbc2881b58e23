#pragma once

#include "cards/PlayerBase.h"
#include "ui/screens/UIBase.h"

class Label;
class ScrollView;
class WrapContent;

/// The next grade of a fielder at one of his positions, and the lessons that it takes.
struct PositionStep {
  static std::vector<PositionStep> Of(const PlayerBase& card);

  PlayerPosition position = PlayerPosition::None;
  std::string grade;
  /// Empty at the top.
  std::string nextRank;
  int itemId = -1, itemCount = 0;
};

/// One such position.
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

/// The positions of a fielder, one of which may be selected.
class MyPlayerGrowSubStatUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply(const PlayerBase& card);
  void Refresh(const PlayerBase& card);
  /// Null for none.
  const PositionStep* selected() const;

  Callback<> onClick_Pos;

 private:
  void FillRow(Object& row, int wrapIndex, int index);

  Ref<ScrollView> uiScrollView;
  Ref<WrapContent> uiWrapContent;
  std::vector<PositionStep> steps;
  PlayerPosition selection = PlayerPosition::None;
};
