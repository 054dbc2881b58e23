/*
 * Fills the panel with the user's own place in one ranking, the record behind it, and the reward
 * band that it would earn. `StandingIn` picks the titles and numbers for the ranking, and `Apply`
 * spreads them over the labels. The class ranking takes the same path, but shows a grade instead
 * of a rank.
 */
#include "modes/versus/boxes/VersusHistoryRankInfoUI.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "modes/versus/VersusInfo.h"
#include "modes/versus/VersusUtility.h"
#include "modes/versus/tables/VersusNewWeeklyResultRewardTBL.h"
#include "modes/versus/widgets/HistoryRankInfoItemUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(VersusHistoryRankInfoUI)

using Manage::Utility::GetMoneyText;
using Versus::eRankKind;

namespace {

// What the panel shows of one ranking. A `rank` below 1 is shown as unranked, and a `record` of 0
// or less as a dash.
struct Standing {
  StringId rankTitle, recordTitle;
  int rank, record;
};

Standing StandingIn(eRankKind kind, const VersusInfo& info) {
  constexpr StringId kRank{954017}, kClass{912095}, kPoints{900163}, kStreak{900161}, kHomeRuns{912096},
      kStrikeouts{912087};
  const VersusRateInfo& rate = info.rateInfo;
  bool hasPlayed = info.matchTotalCount() >= 1;
  // The rows must follow the order of `eRankKind`. The first two hold the same numbers and differ
  // only in the title. Home runs and strike-outs count as 0 until a match has been played, which
  // `Apply` turns into a dash.
  const std::array<Standing, ToInt(eRankKind::Max)> byKind{
      {{kRank, kPoints, rate.currRankUser(), rate.currSeasonCurrPoint},
       {kClass, kPoints, rate.currRankUser(), rate.currSeasonCurrPoint},
       {kRank, kStreak, rate.currRankSuccessive(), rate.nMaxSuccessiveCount},
       {kRank, kHomeRuns, rate.currRankHomerun(), hasPlayed ? rate.nBatterHomerunCount : 0},
       {kRank, kStrikeouts, rate.currRankStrikeOut(), hasPlayed ? rate.nPitcherStrikeOutCount : 0}}};
  return At(byKind, kind);
}

}  // namespace

void VersusHistoryRankInfoUI::Describe(Fields& f) {
  FIELDS(label_RankTitle, label_Rank, label_RankSmall, label_RecordTitle, label_Record, label_NoReward, uiGrade,
         uiReward);
}

void VersusHistoryRankInfoUI::Apply(eRankKind kind, const VersusInfo& info) {
  constexpr StringId kPlayToBeRanked{912088}, kNoReward{912242};
  auto [rankTitle, recordTitle, rank, record] = StandingIn(kind, info);
  bool isClass = kind == eRankKind::UserClass;
  UIUtil::SetLabel(label_RankTitle, rankTitle);
  UIUtil::SetLabel(label_RecordTitle, recordTitle);
  UIUtil::SetLabel(label_Record, record > 0 ? GetMoneyText(record) : "-");
  ShowRank(!isClass, rank);
  uiGrade.Apply(isClass ? info.nowGrade() : nullptr, rank);

  // A class is looked up by points, which `record` holds for that ranking; the other rankings pay
  // by place and pass `rank`. Null means that no reward is due.
  const VersusNewResultRewardData* band = isClass
                                              ? Versus::Utility::GetDataByRankClass(info.modeType(), kind, record)
                                              : VersusNewWeeklyResultRewardTBL::GetData(info.modeType(), kind, rank);
  // The text matters only without a band: a rank of -1 asks the user to play, while 0 or a place
  // too low for a reward gets `kNoReward`.
  UIUtil::SetActive(UIUtil::SetLabel(label_NoReward, rank < 0 ? kPlayToBeRanked : kNoReward), !band);
  uiReward->SetActive(band);
  if (band) uiReward->Apply(*band, !isClass);
}

// Fills both labels and shows at most one: 99999 goes to the large label, while 100000 and the
// text for unranked go to the small one. The class ranking shows neither.
void VersusHistoryRankInfoUI::ShowRank(bool isShown, int rank) {
  constexpr StringId kUnranked{912086};
  constexpr int kLongestLarge = 99999;
  bool isLarge = rank >= 1 && rank <= kLongestLarge;
  Text text = rank >= 1 ? Text(GetMoneyText(rank)) : Text(kUnranked);
  UIUtil::SetActive(UIUtil::SetLabel(label_Rank, text), isShown && isLarge);
  UIUtil::SetActive(UIUtil::SetLabel(label_RankSmall, text), isShown && !isLarge);
}
