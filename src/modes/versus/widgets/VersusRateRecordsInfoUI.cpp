#include "modes/versus/widgets/VersusRateRecordsInfoUI.h"

#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"
#include "user/UserVsRankInfo.h"

namespace {

void ShowColumn(const std::vector<Ref<Label>>& cells, const UserVsRankInfo* user, Versus::eModeType mode) {
  const VsModeRankInfo* found = user ? user->GetModeRankInfo(mode) : nullptr;
  VsModeRankInfo rank = found ? *found : VsModeRankInfo();
  using std::to_string;
  const std::array figures{to_string(rank.rankPoint),          to_string(rank.winCount),
                           to_string(rank.loseCount),          to_string(rank.drawCount),
                           Format("{0:0.00}", rank.winRate()), to_string(rank.maxWinContinue),
                           to_string(rank.lastRanking)};
  for (int row = 0; row < Count(figures); ++row) UIUtil::SetLabel(AtOrEmpty(cells, row), figures[row]);
}

}  // namespace

void VersusRateRecordsInfoUI::Describe(Fields& f) { FIELDS(uiActionRateInfos, uiSimulRateInfos); }

void VersusRateRecordsInfoUI::Apply(const UserVsRankInfo* userVsRank) {
  ShowColumn(uiActionRateInfos, userVsRank, Versus::eModeType::Action);
  ShowColumn(uiSimulRateInfos, userVsRank, Versus::eModeType::Simulation);
}
