#pragma once

#include "modes/versus/widgets/RankGradeIconUI.h"
#include "ui/screens/UIBase.h"

class RewardRowUI;
struct TurnVersusPointResultItemData;
namespace Unit {
class ItemUnitUI;
class ScrollViewUI;
class TrophyUnitUI;
}  // namespace Unit

// Two panels that list what turn versus pays for a week, for a match and for a turn, which is a half-inning that the
// user plays. They only show tables, so they are filled once.

/// A grade with its weekly reward, and the gold for the first turn of a match.
class TurnVersusGradeInfoRewardItem : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const TurnVersusActivePointGrade& row);

 private:
  RankGradeIconUI uiGrade;
  Ref<RewardRowUI> uiRewards, inningResultRewardItem;
};

/// All grades, from the highest.
class TurnVersusRewardInfo : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

 private:
  Ref<Unit::ScrollViewUI> uiScrollView;
};

class TurnVersusActivePointRewardItem : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const TurnVersusPointResultItemData& row);

 private:
  Ref<Label> label_ActivePoint;
  Ref<Unit::ItemUnitUI> rewardItem;
};

/// The items for the points of a single match, and the trophy for the points of a single turn.
class TurnVersusActiveInfo : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

 private:
  Ref<Unit::ScrollViewUI> uiScrollView;
  Ref<Unit::TrophyUnitUI> uiTrophy;
};
