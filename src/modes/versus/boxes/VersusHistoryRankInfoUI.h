#pragma once

#include "league/VersusTypes.h"
#include "modes/versus/widgets/RankGradeIconUI.h"
#include "ui/screens/UIBase.h"

class VersusRewardBandUI;
struct VersusInfo;

/// Where the user stands in one ranking, and what that would earn at the end of the week.
class VersusHistoryRankInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(Versus::eRankKind kind, const VersusInfo& info);

 private:
  void ShowRank(bool isShown, int rank);

  Ref<Label> label_RankTitle, label_Rank, label_RankSmall, label_RecordTitle, label_Record, label_NoReward;
  RankGradeIconUI uiGrade;
  Ref<VersusRewardBandUI> uiReward;
};
