/*
 * Fills seven rows in one of two ways: two cards side by side, or the bonuses of one staff member.
 * Both ways draw through `ShowSide`, which treats a value below 1 as absent and shows it as a
 * dash.
 */
#include "cards/widgets/TeamManagePlayerStatCompareUI.h"

#include "cards/PlayerBase.h"
#include "cards/staff/StaffBase.h"
#include "cards/utility/StatUtility.h"
#include "cards/widgets/PlayerStatUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(TeamManagePlayerStatCompareUI)

namespace {

std::string GetStatLabel(int myStat) { return myStat < 1 ? "-" : std::to_string(myStat); }
UIColor GetColorStatLabel(int myStat) { return myStat < 1 ? CustomColor::Color_09 : CustomColor::Color_07; }

UIColor GetColorStatBG(int myStat, int compareStat) {
  // Only two present and different values are marked. With 80 against 75, the 80 gets `Color_14`
  // and the 75 gets `Color_19`.
  if (myStat < 1 || compareStat < 1 || myStat == compareStat) return CustomColor::Color_08;
  return myStat > compareStat ? CustomColor::Color_14 : CustomColor::Color_19;
}

void ShowSide(const Ref<Label>& label, const Ref<Sprite>& background, int myStat, int compareStat) {
  UIUtil::SetLabel(label, GetStatLabel(myStat), GetColorStatLabel(myStat));
  UIUtil::SetColor(background, GetColorStatBG(myStat, compareStat));
}

}  // namespace

void TeamManagePlayerStatCompareUI::StatCompareUI::Apply(const Ptr<PlayerBase>& destPlayer,
                                                         const Ptr<PlayerBase>& srcPlayer) const {
  int dest = destPlayer ? destPlayer->GetStat(statType) : 0, src = srcPlayer ? srcPlayer->GetStat(statType) : 0;
  UIUtil::SetLabel(label_StatName, Manage::Utility::GetAddStatName(statType));
  ShowSide(label_DestStat, sprite_DestBG, dest, src);
  // The arguments are swapped, so that each side is judged from its own point of view.
  ShowSide(label_SrcStat, sprite_SrcBG, src, dest);
}

void TeamManagePlayerStatCompareUI::Apply(const Ptr<PlayerBase>& destPlayer, const Ptr<PlayerBase>& srcPlayer,
                                          bool bPitcher) {
  for (int row = 0; row < Count(uiStatCompare); ++row) {
    // Set on each call, because the same rows serve pitchers and batters.
    uiStatCompare[row].statType = Unit::ConvertTo(Unit::ListedStats(bPitcher)[row]);
    uiStatCompare[row].Apply(destPlayer, srcPlayer);
  }
}

void TeamManagePlayerStatCompareUI::StatCompareUI::Apply(PlayerAddStat stat, int added) const {
  using namespace Manage::Utility;
  UIUtil::SetLabel(label_StatName, added < 1 ? "-" : GetAddStatName(GetAddStatType(stat)), GetColorStatLabel(added));
  // Comparing with 0 keeps the background neutral, as there is no second value.
  ShowSide(label_DestStat, sprite_DestBG, added, 0);
  ShowSide(label_SrcStat, sprite_SrcBG, 0, 0);
}

void TeamManagePlayerStatCompareUI::Apply(const Ptr<StaffBase>& staff) {
  auto row = uiStatCompare.begin();
  // Without staff the loop is skipped and the rows are all cleared below. It also ends when the
  // rows run out, so further bonuses are not shown.
  for (int index = 0; staff && index < kStatCount && row != uiStatCompare.end(); ++index) {
    auto stat = static_cast<PlayerAddStat>(index);
    int added = staff->GetStatValue(stat);
    // A row is used up only by a stat that is shown, which leaves no gaps: two bonuses fill the
    // first two rows, and the other five become dashes.
    if (added > 0 && stat != PlayerAddStat::B_RContact) row++->Apply(stat, added);
  }
  while (row != uiStatCompare.end()) row++->Apply(PlayerAddStat::Max, 0);
}
