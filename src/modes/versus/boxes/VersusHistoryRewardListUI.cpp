/*
 * Lists what one ranking pays in a mode, a row for each reward band, together with the trophy if
 * the ranking has one. `Apply` fetches the bands, puts them in order and hands each to a new row.
 * The row takes its look from the band's own `rankKind`: a class shows its grade, while places
 * show a number or a range on a coloured plate.
 */
#include "modes/versus/boxes/VersusHistoryRewardListUI.h"

#include "app/text/TextUtility.h"
#include "cards/utility/ColorUtility.h"
#include "engine/layout/Template.h"
#include "league/tables/VersusUserGroupPointTBL.h"
#include "modes/versus/tables/VersusNewWeeklyResultRewardTBL.h"
#include "modes/versus/widgets/HistoryRankInfoItemUI.h"
#include "team/widgets/TrophyUnitUI.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/UIUtil.h"
#include "user/trophies/TrophyTBL.h"

TEMPLATE("Versus/VersusRewardListItem", VersusHistoryRewardListItemUI)
COMPONENT(VersusHistoryRewardListUI)

using Versus::eRankKind;

/// The trophy for the winner of a ranking by streak, home runs or strike-outs.
static TrophyDefineType TrophyOf(eRankKind kind, Versus::eModeType mode) {
  using enum TrophyDefineType;
  // Any mode other than `Action` gets the `SIMUL` trophies.
  auto forStreak =
      mode == Versus::eModeType::Action ? eGCOM_LIVEBATTLE_ACTION_WIN_RESULT : eGCOM_LIVEBATTLE_SIMUL_WIN_RESULT;
  // Counts on from the streak trophy: streak adds 0, home runs 1 and strike-outs 2. The trophies
  // must therefore be declared in the order of the rankings, and a kind before `MaxSuccessive`
  // must not be passed.
  return TrophyDefineType(ToInt(forStreak) + ToInt(kind) - ToInt(eRankKind::MaxSuccessive));
}

void VersusHistoryRewardListItemUI::Describe(Fields& f) {
  FIELDS(sprite_RankBG, label_Rank, label_RankSmall, uiGrade, uiReward);
}

void VersusHistoryRewardListItemUI::Apply(const VersusNewResultRewardData& band) {
  constexpr StringId kRange{913009};
  bool isClass = band.rankKind == eRankKind::UserClass, isOnePlace = band.rankMin == band.rankMax;
  uiReward->Apply(band, !isClass);
  // In a class band `rankMin` is the ID of the class, not a place.
  uiGrade.Apply(isClass ? VersusUserGroupPointTBL::GetDataByClassID(band.modeType, band.rankMin) : nullptr, 0);
  UIUtil::SetActive(sprite_RankBG, !isClass);
  UIUtil::SetColor(sprite_RankBG, Manage::Utility::GetColorByRankBG(band.rankMin));
  // Both labels are filled and one is shown: places 1 to 1 appear as a single number, places 4 to
  // 10 as a range in the small label.
  UIUtil::SetActive(UIUtil::SetLabel(label_Rank, std::to_string(band.rankMin)), isOnePlace);
  UIUtil::SetLabel(label_RankSmall, Manage::Utility::GetStringFormat(kRange, band.rankMin, band.rankMax));
  UIUtil::SetActive(label_RankSmall, !isOnePlace);
}

void VersusHistoryRewardListUI::Describe(Fields& f) { FIELDS(label_BandTitle, uiTrophy, uiList); }

void VersusHistoryRewardListUI::Apply(eRankKind kind, Versus::eModeType mode) {
  constexpr StringId kClass{912027}, kPlace{912234};
  // Depends on the order of `eRankKind`, where the rankings with a trophy start at
  // `MaxSuccessive`.
  bool isClass = kind == eRankKind::UserClass, hasTrophy = kind >= eRankKind::MaxSuccessive;
  UIUtil::SetLabel(label_BandTitle, isClass ? kClass : kPlace);
  uiTrophy->SetActive(hasTrophy);
  if (hasTrophy) uiTrophy->Apply(TrophyOf(kind, mode), 1);

  // The best comes first. `rankMin` is a class, of which the highest is the best, or a place, of which 1 is the best.
  auto bands = VersusNewWeeklyResultRewardTBL::GetDataList(mode, kind);
  // Negating the key reverses the order for classes: 1, 2 and 3 become -1, -2 and -3, so class 3
  // comes first. Bands with an equal `rankMin` keep the order of the table.
  std::ranges::stable_sort(bands, {}, [&](const auto* band) { return isClass ? -band->rankMin : band->rankMin; });
  uiList->RemoveAll();
  for (const auto* band : bands) uiList->AddItem<VersusHistoryRewardListItemUI>()->Apply(*band);
  uiList->ResetPosition();
}
