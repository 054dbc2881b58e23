/*
 * Fills the reward screen of the club war: one list of rows for the club's rank and one for
 * points, each read from its own table. Init installs the handlers that fill a row by its index,
 * and Apply then sets the row counts from the same tables, so Init has to come first. Both lists
 * use the same row type, and the type of the band picks the overload.
 */
#include "social/club/war/ClubWarRewardInfoUI.h"

#include "app/text/TextUtility.h"
#include "cards/utility/ColorUtility.h"
#include "economy/items/widgets/RewardRowUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/WrapContent.h"
#include "social/club/war/ClubBattleRewardTables.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/War/RewardItem", ClubWarRewardItemUI)
TEMPLATE("Club/War/RewardInfo", ClubWarRewardInfoUI)

using namespace Manage::Utility;

/// Writes "4~10", "11~" or "1".
static std::string RangeText(int from, int to, int mostShown) {
  // With a limit of 9998, the band 11 to 9999 loses its upper end and becomes "11~", while 4 to 10
  // keeps both ends. Equal ends return earlier, so they show one number even above the limit.
  constexpr StringId kRange{970518};
  if (from == to) return std::to_string(from);
  return GetStringFormat(kRange, GetMoneyText(from), to > mostShown ? "" : GetMoneyText(to));
}

void ClubWarRewardItemUI::Describe(Fields& f) { FIELDS(sprite_RankBG, sprite_RankIcon, label_Range, rewards); }

void ClubWarRewardItemUI::Apply(const ClubBattleRankingRewardData& band) {
  constexpr int kMostShown = 9'998;
  UIUtil::SetSprite(sprite_RankIcon, band.rankIcon);
  UIUtil::SetColor(sprite_RankBG, GetColorByRankBG(band.rankMin));
  UIUtil::SetLabel(label_Range, RangeText(band.rankMin, band.rankMax, kMostShown));
  rewards->Apply(band.rewards);
}

// Nothing here turns the background on again, so a row that has shown points can't serve for ranks
// later.
void ClubWarRewardItemUI::Apply(const ClubBattlePointRewardData& band) {
  constexpr int kMostShown = 999'999'998;
  UIUtil::SetActive(sprite_RankBG, false);
  UIUtil::SetLabel(label_Range, RangeText(band.pointMin, band.pointMax, kMostShown));
  rewards->Apply(band.rewards);
}

void ClubWarRewardInfoUI::Describe(Fields& f) { FIELDS(rankRows, pointRows); }

void ClubWarRewardInfoUI::Init() {
  rankRows->onFill = {this, [](Object& row, int, int index) {
                        row.Get<ClubWarRewardItemUI>()->Apply(At(ClubBattleRankingRewardTBL::Rows(), index));
                      }};
  pointRows->onFill = {this, [](Object& row, int, int index) {
                         // Show the reward for the most points first.
                         const auto& bands = ClubBattlePointRewardTBL::Rows();
                         // With five bands, row 0 takes band 4 and row 4 takes band 0. This relies
                         // on the table running from few points to many.
                         row.Get<ClubWarRewardItemUI>()->Apply(At(bands, Count(bands) - 1 - index));
                       }};
}

void ClubWarRewardInfoUI::Apply() {
  rankRows->SetCount(Count(ClubBattleRankingRewardTBL::Rows()));
  pointRows->SetCount(Count(ClubBattlePointRewardTBL::Rows()));
}
