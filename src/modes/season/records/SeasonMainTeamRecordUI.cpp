/*
 * Turns a club's results and its batting and pitching totals into a row of text cells, once for
 * the current season and once for the club's overall totals. SeasonMainTeamRecordUI picks the data
 * and skips a row whose data is missing; SeasonTeamFiguresUI formats it. The figures are matched
 * to the labels by position alone.
 */
#include "modes/season/records/SeasonMainTeamRecordUI.h"

#include "app/frame/Config.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "modes/season/SeasonManager.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/Records/TeamFigures", SeasonTeamFiguresUI)
COMPONENT(SeasonMainTeamRecordUI)

namespace {

std::string Whole(int value) { return std::to_string(value); }
std::string Average(float value) { return Format("{0:#.000}", value); }
std::string Hundredths(float value) { return Format("{0:0.00}", value); }
// A count of 0 gives 0 instead of a division by zero. The casts keep the fraction: 3 of 4 gives
// 0.75, where integers would give 0.
float Ratio(int value, int count) { return count < 1 ? 0 : float(value) / float(count); }

}  // namespace

void SeasonTeamFiguresUI::Describe(Fields& f) { FIELDS(label_Values, go_Draws); }

void SeasonTeamFiguresUI::Apply(const Season::OtherRecord& results, const TeamTotalRecord& total) {
  using Batting = BatterRecord::Type;
  const BatterRecord& batting = total.batterRecords;
  const PitcherRecord& pitching = total.pitcherRecords;
  // The order here must be that of label_Values. The winning rate divides by rateCount, not by
  // gameCount: 12 wins with a rateCount of 20 read .600. Runs are per game, so 90 in 20 games read
  // 4.50.
  const std::string figures[] = {Whole(results.gameCount()),
                                 Average(Ratio(results.winCount, results.rateCount())),
                                 Whole(results.winCount),
                                 Whole(results.loseCount),
                                 Whole(results.drawCount),
                                 Hundredths(Ratio(batting.GetRecord(Batting::Runs), results.gameCount())),
                                 Average(batting.AVG()),
                                 Whole(batting.HIT()),
                                 Whole(batting.GetRecord(Batting::Homerun)),
                                 Whole(batting.GetRecord(Batting::StealSuccess)),
                                 Hundredths(pitching.ERA()),
                                 Average(pitching.OBA()),
                                 Hundredths(pitching.WHIP()),
                                 Whole(pitching.GetRecord(PitcherRecord::Type::PStrikeOut)),
                                 Whole(pitching.BSD())};
  // Needs a label for each of the fifteen figures.
  for (int cell = 0; const std::string& figure : figures) UIUtil::SetLabel(At(label_Values, cell++), figure);
  go_Draws->SetActive(!Config::isQSL());
}

void SeasonMainTeamRecordUI::Describe(Fields& f) {
  FIELDS(label_RegularSeasonRoundNum, uiRegularRecord, uiTotalRecord);
}

void SeasonMainTeamRecordUI::Apply(const SeasonManager& seasonMgr) {
  constexpr StringId kAllGamesPlayed{911044}, kDaysPlayed{911073};
  // Relies on the order of SeasonSeries: PennantResult and all stages after it count as over.
  bool isOver = seasonMgr.seriesType() >= SeasonSeries::PennantResult;
  // During the race the current round is still to be played, so round 31 means 30 days played.
  UIUtil::SetLabel(label_RegularSeasonRoundNum, Manage::Utility::GetStringFormat(isOver ? kAllGamesPlayed : kDaysPlayed,
                                                                                 seasonMgr.roundNumber() - 1));
  Ptr<Season::Team> team = seasonMgr.userTeam();
  // The caption is already set by now, so it is right even without a team.
  if (!team) return;
  // Comes before the check of recordInfo.totalRecord below; keep this order.
  team->recordInfo.ApplyTeamRecord();
  if (team->recordInfo.totalRecord) uiRegularRecord->Apply(*team->rankInfo, *team->recordInfo.totalRecord);
  // Needs both the record and the result; with either missing, the row keeps its earlier text.
  if (team->totalRecord && team->totalResult) uiTotalRecord->Apply(*team->totalResult, *team->totalRecord);
}
