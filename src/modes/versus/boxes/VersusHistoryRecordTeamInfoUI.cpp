/*
 * Shows how the user's team has done in one mode: its points, a set of figures and its latest
 * matches. `Apply` takes everything from one `VersusInfo`. `FiguresOf` returns the figures as
 * texts in the order of the labels, and `SetRecentGamesList` hands each row a match or null. The
 * row turns the numbers stored in the match into texts through the helpers for result, score and
 * points.
 */
#include "modes/versus/boxes/VersusHistoryRecordTeamInfoUI.h"

#include "app/text/TextUtility.h"
#include "cards/records/TeamRecord.h"
#include "cards/widgets/TeamMarks.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "league/TeamUtility.h"
#include "modes/versus/VersusInfo.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"

TEMPLATE("Versus/VersusLatestMatchListItem", VersusLatesMatchListItemUI)
COMPONENT(VersusHistoryRecordTeamInfoUI)

using namespace Manage::Utility;
using Outcome = Versus::MatchPoint::Result;

namespace {

constexpr int kLatestMatches = 10;
constexpr UIColor kWinText{247, 60, 60}, kLossText{61, 176, 254}, kWinPlate{214, 84, 84}, kLossPlate{80, 140, 179};

// The names must follow the order of `Outcome`: loss, win, draw. The result is a stored number
// that is merely cast, so a value outside the three gives an empty text.
Text ResultText(Outcome result) {
  constexpr StringId kLoss{913084}, kWin{913083}, kDraw{913085};
  constexpr std::array kNames{kLoss, kWin, kDraw};
  return HasIndex(kNames, result) ? Text(At(kNames, result)) : Text();
}

// The away score comes first, and the user's own score gets the colour `kOwn`. If the user played
// away and won 5 to 3, the format receives `kOwn`, 5, `kOther`, 3. A `btMyTeam` other than 1
// counts as away.
std::string ScoreText(const Versus::MatchPoint& match) {
  constexpr StringId kColoredScore{913098};
  constexpr const char *kOwn = "49DD4C", *kOther = "FFFFFF";
  bool isHome = match.btMyTeam == 1;
  return GetStringFormat(kColoredScore, isHome ? kOther : kOwn, match.awayScore, isHome ? kOwn : kOther,
                         match.homeScore);
}

/// What the match brought: points, or the outcome if the user's class was at stake.
Text PointText(const Versus::MatchPoint& match) {
  constexpr StringId kPromoted{913032}, kDemoted{913033}, kStayed{913034}, kPointsWon{915055}, kPointsLost{915056};
  auto result = Outcome(match.result);
  // Without this check an unknown result would pass for a loss below, as the branches test only
  // for a win or a draw.
  if (ResultText(result).empty()) return {};
  switch (Versus::eBalanceType(match.matchType)) {
    case Versus::eBalanceType::Rank:
      // A draw has no wording of its own, so the number keeps its sign. For a win or loss the
      // wording gives the direction, and -12 is shown as 12 points lost.
      if (result == Outcome::Draw) return std::to_string(match.rankPoint);
      return GetStringFormat(result == Outcome::Win ? kPointsWon : kPointsLost, std::abs(match.rankPoint));
    // In the two deciding matches only a win helps: a draw leaves a challenger in the old class,
    // and demotes a user who had a class to defend.
    case Versus::eBalanceType::Challenger:
      return result == Outcome::Win ? kPromoted : kStayed;
    case Versus::eBalanceType::Demotion:
      return result == Outcome::Win ? kStayed : kDemoted;
  }
  return {};
}

/// The texts for `label_Value`; only wins, losses and draws if there is nothing else to show.
std::vector<std::string> FiguresOf(const VersusInfo& info) {
  const VersusRateInfo& rate = info.rateInfo;
  std::vector figures{GetMoneyText(rate.nWinCount), GetMoneyText(rate.nLoseCount), GetMoneyText(rate.nDrawCount)};
  // The win rate divides by the number of matches, and the team figures need the records, so both
  // must be there. Otherwise the caller fills the remaining labels.
  if (info.matchTotalCount() < 1 || !info.userRecords) return figures;
  BatterRecord batting = info.userRecords->GetTeamBatterRecord();
  PitcherRecord pitching = info.userRecords->GetTeamPitcherRecord();
  // The order must match `label_Value`. The cast keeps the fraction of the win rate: 6 wins in 8
  // matches make 0.75.
  figures.insert(figures.end(),
                 {Format("{0:#.000}", float(rate.nWinCount) / info.matchTotalCount()),
                  GetMoneyText(rate.nMaxSuccessiveCount), Format("{0:#.000}", batting.AVG()),
                  std::to_string(batting.HIT()), std::to_string(batting.GetRecord(BatterRecord::Type::Homerun)),
                  std::to_string(batting.GetRecord(BatterRecord::Type::StealSuccess)), Format("{0:F2}", pitching.ERA()),
                  std::to_string(pitching.GetRecord(PitcherRecord::Type::PStrikeOut)),
                  std::to_string(pitching.GetRecord(PitcherRecord::Type::Balls))});
  return figures;
}

}  // namespace

void VersusLatesMatchListItemUI::Describe(Fields& f) {
  FIELDS(go_NonGroup, go_PlayerScoreGroup, sprite_TeamSymbol, sprite_NationalFlag, sprite_PointBG, label_TeamName,
         label_Result, label_Score, label_Point);
}

void VersusLatesMatchListItemUI::Apply(const Versus::MatchPoint* point) {
  go_NonGroup->SetActive(!point);
  go_PlayerScoreGroup->SetActive(point);
  if (!point) return;
  auto result = Outcome(point->result);
  Unit::TeamMarks::SetSymbol(sprite_TeamSymbol, GetTeamIDFromTeamNO(point->vsTeamID), UnitEnum::TeamSymbol::Symbol_32,
                             false);
  Unit::TeamMarks::SetNation(sprite_NationalFlag, point->vsTeamNational, false);
  UIUtil::SetLabel(label_TeamName, AsTyped(point->vsTeamName), CustomColor::Color_07);
  // A draw shares the text colour of a win, but gets a plate of its own below.
  UIUtil::SetLabel(label_Result, ResultText(result), result == Outcome::Lose ? kLossText : kWinText);
  UIUtil::SetLabel(label_Score, ScoreText(*point));
  UIUtil::SetLabel(label_Point, PointText(*point));
  UIUtil::SetColor(sprite_PointBG, result == Outcome::Win    ? kWinPlate
                                   : result == Outcome::Lose ? kLossPlate
                                                             : CustomColor::Color_10);
}

void VersusHistoryRecordTeamInfoUI::Describe(Fields& f) {
  FIELDS(label_TeamName, label_SeasonPoint, label_Value, uiList);
}

void VersusHistoryRecordTeamInfoUI::Apply(const VersusInfo& info) {
  UIUtil::SetLabel(label_TeamName, AsTyped(UserBase::Inst().TeamName));
  UIUtil::SetLabel(label_SeasonPoint, GetMoneyText(info.nowRankPoint()));
  std::vector<std::string> figures = FiguresOf(info);
  // Makes the texts as many as the labels, so the loop below stays within both. With twelve
  // labels, a user without a match gets three counts and nine dashes; if there were matches but no
  // records, the nine are zeros.
  figures.resize(label_Value.size(), info.matchTotalCount() < 1 ? "-" : "0");
  for (int cell = 0; cell < Count(figures); ++cell) UIUtil::SetLabel(label_Value[cell], figures[cell]);
  SetRecentGamesList(info.vsHistory.matchResultPoints);
}

void VersusHistoryRecordTeamInfoUI::SetRecentGamesList(const std::vector<Versus::MatchPoint>& matches) {
  uiList->RemoveAll();
  // The list has ten rows however many matches there are: with four matches, rows 4 to 9 get null,
  // and matches after the tenth are left out. A row uses the pointer only during `Apply`.
  for (int row = 0; row < kLatestMatches; ++row)
    uiList->AddItem<VersusLatesMatchListItemUI>()->Apply(HasIndex(matches, row) ? &matches[row] : nullptr);
  uiList->ResetPosition();
}
