#pragma once

#include "league/VersusTypes.h"
#include "modes/versus/widgets/RankGradeIconUI.h"
#include "ui/screens/UIBase.h"

class VersusRewardBandUI;
struct VersusNewResultRewardData;
namespace Unit {
class ScrollViewUI;
class TrophyUnitUI;
}  // namespace Unit

/// One row of a ranking's rewards: a range of places, or a class, and what it earns.
class VersusHistoryRewardListItemUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const VersusNewResultRewardData& band);

 private:
  Ref<Sprite> sprite_RankBG;
  Ref<Label> label_Rank, label_RankSmall;
  RankGradeIconUI uiGrade;
  Ref<VersusRewardBandUI> uiReward;
};

/// The weekly rewards of one ranking, with the trophy for its winner if it has one.
class VersusHistoryRewardListUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(Versus::eRankKind kind, Versus::eModeType mode);

 private:
  Ref<Label> label_BandTitle;
  Ref<Unit::TrophyUnitUI> uiTrophy;
  Ref<Unit::ScrollViewUI> uiList;
};
