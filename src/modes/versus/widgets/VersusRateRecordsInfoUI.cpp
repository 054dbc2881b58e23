/*
 * Writes a user's record into two columns of labels, one per mode. The order of the array in
 * `ShowColumn` decides which label gets which figure, so the layout has to list its labels in that
 * order.
 */
#include "modes/versus/widgets/VersusRateRecordsInfoUI.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "team/users/UserVsRankInfo.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Versus/VersusRateRecordsInfoUI", VersusRateRecordsInfoUI)

namespace {

void ShowColumn(const std::vector<Ref<Label>>& cells, const UserVsRankInfo* user, Versus::eModeType mode) {
  const VsModeRankInfo* found = user ? user->GetModeRankInfo(mode) : nullptr;
  // A missing user or mode falls back to a default record, so the figures of an earlier user are
  // overwritten.
  VsModeRankInfo rank = found ? *found : VsModeRankInfo();
  using Manage::Utility::GetMoneyText;
  // The rate has two decimals, so 0.5 appears as 0.50.
  const std::array figures{GetMoneyText(rank.rankPoint),       GetMoneyText(rank.winCount),
                           GetMoneyText(rank.loseCount),       GetMoneyText(rank.drawCount),
                           Format("{0:0.00}", rank.winRate()), GetMoneyText(rank.maxWinContinue),
                           GetMoneyText(rank.lastRanking)};
  // The loop follows the figures, so labels beyond the seventh keep their text.
  for (int row = 0; row < Count(figures); ++row) UIUtil::SetLabel(AtOrEmpty(cells, row), figures[row]);
}

}  // namespace

void VersusRateRecordsInfoUI::Describe(Fields& f) { FIELDS(uiActionRateInfos, uiSimulRateInfos); }

void VersusRateRecordsInfoUI::Apply(const UserVsRankInfo* userVsRank) {
  ShowColumn(uiActionRateInfos, userVsRank, Versus::eModeType::Action);
  ShowColumn(uiSimulRateInfos, userVsRank, Versus::eModeType::Simulation);
}
