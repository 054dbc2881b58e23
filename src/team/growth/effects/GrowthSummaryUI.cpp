/*
 * Puts a card's figures before and after growth into labels. `Apply` fills in the overall, the
 * price and the stat rows, with `StatsOf` deciding which stat belongs to which row; callers can
 * then overwrite single rows through `SetRow`. The colour of the new figures depends on the
 * verdict, not on whether a figure has gone up or down.
 */
#include "team/growth/effects/GrowthSummaryUI.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/utility/StatUtility.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(GrowthSummaryUI)

namespace {
constexpr int kSuccessColor = 22, kFailureColor = 15, kFormerColor = 11;
}

const GrowthSummaryUI::Stats& GrowthSummaryUI::StatsOf(bool isPitcher) {
  using enum PlayerAddStat;
  static constexpr Stats kPitcher{P_Control, P_Movement, P_Power, P_Speed, P_Stamina, P_Spirits, P_Recovery};
  static constexpr Stats kBatter{B_LContact, B_RContact, B_Power, B_Eye, B_Throw, B_Defense, B_Speed};
  return isPitcher ? kPitcher : kBatter;
}

Color GrowthSummaryUI::VerdictColor(bool isSuccess) {
  return ContentsColorTBL::GetColor(isSuccess ? kSuccessColor : kFailureColor);
}

void GrowthSummaryUI::Describe(Fields& f) {
  FIELDS(group_SuccessStat, Label_Old, Label_New, go_Price, label_Auction_Price);
}

// `before` decides the list of stats for both cards, so both have to be pitchers or both batters.
void GrowthSummaryUI::Apply(const PlayerBase& before, const PlayerBase& after, bool isSuccess) {
  UIUtil::SetLabel(Label_Old, std::to_string(before.overall()), ContentsColorTBL::GetColor(kFormerColor));
  UIUtil::SetLabel(Label_New, std::to_string(after.overall()), VerdictColor(isSuccess));
  UIUtil::SetLabel(label_Auction_Price, Manage::Utility::GetMoneyText(after.price));
  for (int row = 0; PlayerAddStat stat : StatsOf(before.isPitcher())) {
    UIUtil::SetLabel(At(group_SuccessStat, row).Label_1, Manage::Utility::GetAddStatName(stat));
    SetRow(row++, before.GetStat(stat), after.GetStat(stat), isSuccess);
  }
}

// 70 and 73 give "+3"; 70 and 68 give "-2", where the number brings its own sign. Equal figures
// keep the arrow but show no gain, and without `after` the arrow goes too.
void GrowthSummaryUI::SetRow(int row, int before, std::optional<int> after, bool isSuccess) {
  const StatRow& labels = At(group_SuccessStat, row);
  int gain = after.value_or(before) - before;
  UIUtil::SetLabel(labels.Label_2, std::to_string(before));
  UIUtil::SetActive(labels.go_Arrow, after.has_value());
  UIUtil::SetLabel(labels.Label_3, after ? std::to_string(*after) : "", VerdictColor(isSuccess));
  UIUtil::SetLabel(labels.label_Gain, gain ? Format("{0}{1}", gain > 0 ? "+" : "", gain) : "", VerdictColor(isSuccess));
}
